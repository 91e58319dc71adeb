/*
 * Presents the custom options of a piece of furniture as a tree of questions and makes a SKU from
 * the filled-in tree. The app sends back the same tree with its choices, so chosenIds has to
 * understand the nodes that question and the query handler build.
 */
import type { CustomNode } from '@/module/decoration/sku/types';
import { type Body, number, Refusal } from '../endpoint';
import type { Handlers } from '../handlers';
import { slotOfDefault } from '../sku/slots';
import { askedSku } from '../solution/catalogue/catalogue';
import { priceDiffOf } from '../solution/prices';
import { listOf } from '../solution/requests';
import { defaultSkuOf } from '../solution/views/items';
import { skuPicture } from '../solution/views/pictures';
import { isHardware, optionId, type Property } from './properties';
import { make, optionOf, propertiesOf, type Recipe, recipeOf } from './recipes';

const QUESTION = 2;

/**
 * Calls itself for an option's follow-up, wrapped in a title node. Only question nodes carry a
 * nodeType; chosenIds uses that to tell them from the wrappers, which it merely walks through.
 */
const question = (recipe: Recipe, property: Property): CustomNode => ({
  id: property.id,
  name: property.name,
  nodeType: QUESTION,
  optionId: optionId(property, optionOf(recipe, property)),
  attrs: property.options.map((option) => ({
    id: optionId(property, option),
    name: option.name,
    imageUrl: option.picture,
    parentId: property.id,
    attrs: option.followUp
      ? [{ titleNode: true, name: option.name, attrs: [question(recipe, option.followUp)] }]
      : [],
  })),
});

/** The ids of the chosen options, without the questions under options that were not chosen. */
const chosenIds = (nodes: Body[]): number[] =>
  nodes.flatMap(({ nodeType, optionId: id, attrs }) =>
    nodeType === QUESTION
      ? [number(id), ...chosenIds(listOf(attrs).filter((option) => number(option.id) === number(id)))]
      : chosenIds(listOf(attrs)),
  );

export const furnitureHandlers: Handlers = {
  '/customOptional/queryCustomAttrs': ({ skuId }, { world }) => {
    const sku = askedSku(world, skuId);
    const recipe = recipeOf(world, sku);
    // Refuses a SKU without properties, which would otherwise give a form with two empty groups.
    if (!propertiesOf(sku).length) throw new Refusal('该商品不支持定制');
    // Each question sits in a wrapper whose id is scaled up to keep the two apart: property 3 gets
    // wrapper 30000.
    const customItemList = ['主体', '五金'].map((name, index) => ({
      id: index + 1,
      name,
      attrs: propertiesOf(sku)
        .filter((property) => isHardware(property) === (name === '五金'))
        .map((property) => ({
          id: property.id * 10_000,
          name: property.name,
          appCustomizable: true,
          attrs: [question(recipe, property)],
        })),
    }));
    return { imageUrl: skuPicture(sku), customItemList };
  },

  '/customOptional/createCustomSku': ({ skuId, skuCount, customItemList }, { world }) => {
    const item = slotOfDefault(skuId, skuCount);
    // Builds on the slot's default SKU. If option 7 is chosen and its follow-up has 9, the ids are
    // 7 and 9; answers left under an unchosen option 8 are dropped.
    const sku = make(world, { base: defaultSkuOf(item), optionIds: chosenIds(listOf(customItemList)) });
    return {
      skuId: sku.skuId,
      skuName: sku.name,
      kelvraPrice: sku.price,
      priceDiff: priceDiffOf(item, sku),
      smallImage: skuPicture(sku),
      image: skuPicture(sku),
    };
  },
};

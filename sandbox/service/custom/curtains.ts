/*
 * Serves the curtain configurator: the parts of a curtain, the materials to choose from for each,
 * and the saving of a choice as a SKU. Cloth is handled apart from the other parts, since its
 * materials are SKUs with filters and a price difference, while those of sheer, rod and hooks are
 * options with a fee. Both are brought into the same material shape, so the pages can treat them
 * alike. Saving combines one cloth and the option ids into a recipe, which the detail queries
 * later read back from the SKU.
 */
import type { CurtainMaterial, CustomGoodsDetail } from '@/module/decoration/custom/types';
import { number, Refusal, reply } from '../endpoint';
import type { Handlers } from '../handlers';
import { pageOf } from '../page';
import { attributesOf, describe, detailHtml } from '../sku/descriptions';
import { offersFor, slotOfDefault } from '../sku/slots';
import { askedSku } from '../solution/catalogue/catalogue';
import { brands, categories } from '../solution/catalogue/categories';
import type { Sku } from '../solution/catalogue/skus';
import type { Item } from '../solution/designs/items';
import { toCents } from '../solution/money';
import { priceDiffOf } from '../solution/prices';
import { idsOf, listOf } from '../solution/requests';
import { styles } from '../solution/styles';
import { defaultSkuOf } from '../solution/views/items';
import { skuPicture } from '../solution/views/pictures';
import { hooks, type Option, optionId, type Property, rod, sheer } from './properties';
import { askedOption, chosenOptions, make, optionOf, recipeOf } from './recipes';

// The cloth of a curtain is the SKU that it is made from; its other parts are options.

const CLOTH = 10;
const { curtain } = categories;
const parts = [sheer, rod, hooks];
/**
 * One brand stands for all parts other than the cloth, as options carry none of their own.
 */
const [partBrand] = curtain.section.brands;

/**
 * In each filter, of must return a string of the kind listed in values. The app refers to a value
 * by its position counted from one, so the query for options and the paged search must see the
 * same order.
 */
const filters = [
  { id: 1, name: '面料', values: curtain.materials, of: (sku: Sku) => sku.material },
  { id: 2, name: '款式', values: curtain.models, of: (sku: Sku) => curtain.models[sku.model] },
  { id: 3, name: '风格', values: styles.map(({ name }) => name), of: (sku: Sku) => sku.style.name },
];

const pictures = (address: string) => [{ smallImage: address, bigImage: address }];

/**
 * Knows just the option parts. The cloth's id is refused as well, so callers deal with it first.
 */
function askedPart(componentId: unknown): Property {
  const part = parts.find(({ id }) => id === number(componentId));
  if (!part) throw new Refusal('窗帘部件不存在');
  return part;
}

/**
 * The given fields are spread last, so a cloth's own showFreeFlag replaces the 0 set here. A
 * brand's id is its position in brands plus one, which makes the first brand 1; without a brand it
 * is null.
 */
const material = (brandName: string | undefined, picture: string, fields: CurtainMaterial) => ({
  brandId: brandName ? brands.indexOf(brandName) + 1 : null,
  brandName,
  showFreeFlag: 0,
  banners: pictures(picture),
  materialImageList: pictures(picture),
  ...fields,
});

/**
 * A gift gets flag 2 even if it is also the slot's default. Flag 4 needs both a slot that allows
 * free items and the very SKU it came with; any other cloth there gets 0.
 */
const clothView = (item: Item, sku: Sku): CurtainMaterial =>
  material(sku.brand, skuPicture(sku), {
    materialId: sku.skuId,
    materialName: `${sku.name} ${sku.material} ${sku.color.name}`,
    materialCategoryId: CLOTH,
    showFreeFlag: sku.isGift ? 2 : item.isFreeAble && sku.skuId === item.skuId ? 4 : 0,
    priceDifferences: priceDiffOf(item, sku),
  });

/**
 * The fee counts per unit of the item: a fee of 15 for a quantity of 4 comes to 60, which toCents
 * then converts. An option that stands for leaving the part out shows no brand.
 */
const partView = (item: Item, part: Property, option: Option): CurtainMaterial =>
  material(option.isNone ? undefined : partBrand, option.picture, {
    materialId: optionId(part, option),
    materialName: option.name,
    materialCategoryId: part.id,
    priceDifferences: toCents(option.fee * item.quantity),
  });

/**
 * Price and free flag come from the chosen material, not the default one. The rod is the one part
 * with a count of 2, and the hooks are the one part marked as not replaceable.
 */
const component = (id: number, name: string, defaultMaterial: CurtainMaterial, chosen: CurtainMaterial) => ({
  componentId: id,
  componentCategoryId: id,
  componentCategoryName: name,
  componentNum: id === rod.id ? 2 : 1,
  replaceMaterialFlag: id !== hooks.id,
  priceDifferences: chosen.priceDifferences,
  showFreeFlag: chosen.showFreeFlag,
  defaultMaterial,
  replaceMaterial: chosen,
});

const element = (title: string, picture: string, attributes: [string, string][]) => ({
  title,
  imageList: pictures(picture),
  attributeList: attributes.map(([attributeName, attributeValue]) => ({ attributeName, attributeValue })),
});

const partElement = (part: Property, option: Option) =>
  element(part.name, option.picture, [['名称', option.name]]);

/**
 * With satisfies the shape is checked while the type stays exact, so queryGroupDetail can spread
 * elementList without asking whether it is there.
 */
const skuDetail = (sku: Sku) =>
  ({
    title: sku.name,
    description: describe(sku),
    headImages: pictures(skuPicture(sku)),
    elementList: [
      element(sku.category === curtain ? '布帘' : sku.category.name, skuPicture(sku), attributesOf(sku)),
    ],
    graphicDetail: detailHtml(sku),
    lastCategoryId: sku.category.id,
    topCategoryId: sku.category.id,
  }) satisfies CustomGoodsDetail;

/**
 * Sets the slot's default beside the current choice for each component. For the cloth that is the
 * default SKU against the recipe's base; for a part, its first option against the one in the
 * recipe. Both replace-detail addresses share this handler.
 */
const replaceDetail: Handlers['/customGoods/curtain/queryGroupReplaceDetail'] = (body, { world }) => {
  const item = slotOfDefault(body.defaultGroupId, body.defaultGroupNum, body.freeAble);
  // Before anything has been replaced there is no replaceGroupId, and the default group is shown
  // as the current one.
  const group = askedSku(world, body.replaceGroupId ?? body.defaultGroupId);
  const recipe = recipeOf(world, group);
  return {
    replaceGroupName: group.name,
    replaceGroupImageList: pictures(skuPicture(group)),
    defaultYarnPrice: sheer.options[0].fee,
    componentList: [
      component(CLOTH, '布帘', clothView(item, defaultSkuOf(item)), clothView(item, recipe.base)),
      ...parts.map((part) =>
        component(
          part.id,
          part.name,
          partView(item, part, part.options[0]),
          partView(item, part, optionOf(recipe, part)),
        ),
      ),
    ],
  };
};

export const curtainHandlers: Handlers = {
  '/customGoods/curtain/queryGroupReplaceDetail': replaceDetail,
  '/customGoods/curtain/queryGroupReplaceDetailSimple': replaceDetail,

  '/customGoods/curtain/queryMaterialOptions': ({ componentId }) =>
    number(componentId) === CLOTH
      ? filters.map(({ id, name, values }) => ({
          optionId: id,
          optionValue: name,
          options: values.map((attrValue, index) => ({ attrId: index + 1, attrValue })),
        }))
      : reply({}),

  '/customGoods/curtain/querMaterialForPage': (body) => {
    const item = slotOfDefault(body.defaultGroupId, body.defaultGroupNum, body.freeAble);
    // A cloth must satisfy every filter sent, but one matching value is enough within each: two
    // materials and one style mean either material in that style. A filter id that isn't known is
    // ignored, whereas a known one with no values lets nothing through.
    const matches = (sku: Sku) =>
      listOf(body.optionValueIdList).every(({ optionId: id, attrIdList }) => {
        const filter = filters.find((entry) => entry.id === number(id));
        return !filter || idsOf(attrIdList).some((attrId) => filter.values[attrId - 1] === filter.of(sku));
      });
    // Undefined here means cloth. Filters apply to cloth alone; a part lists all its options.
    const part = number(body.componentId) === CLOTH ? undefined : askedPart(body.componentId);
    const materials = part
      ? part.options.map((option) => partView(item, part, option))
      : offersFor(item)
          .filter(matches)
          .map((sku) => clothView(item, sku));
    // Sort type 1 puts the dearest first and 2 the cheapest: for differences of 100 and 300, type
    // 1 gives 300, 100. Any other type multiplies by 0, so all compare as equal and the stable
    // sort leaves the order alone.
    const direction = [0, -1, 1][number(body.sortType)] ?? 0;
    materials.sort((a, b) => direction * (number(a.priceDifferences) - number(b.priceDifferences)));
    // Paging comes after sorting, as the order must hold across pages and not just within one.
    return { records: pageOf(materials, body.pageNo, body.pageSize).items };
  },

  '/customGoods/curtain/saveGroup': (body, { world }) => {
    const item = slotOfDefault(body.defaultGroupId, body.defaultGroupNum);
    // Starts from the slot's default cloth, so a request that changes only a part keeps that
    // cloth.
    const recipe = { base: defaultSkuOf(item), optionIds: [] as number[] };
    for (const { componentId, replaceMaterialId } of listOf(body.materialReplaceList)) {
      // An entry without a replacement leaves its part as it was.
      if (replaceMaterialId == null) continue;
      if (number(componentId) === CLOTH) {
        // Takes just the cloth from a curtain that may itself be customised; its other parts don't
        // carry over.
        recipe.base = recipeOf(world, askedSku(world, replaceMaterialId)).base;
      } else {
        const part = askedPart(componentId);
        // The option is looked up within its part first, so an id belonging to another part isn't
        // taken over unchecked.
        recipe.optionIds.push(optionId(part, askedOption(part, replaceMaterialId)));
      }
    }
    // Checked after the loop, when the final cloth is known. It covers both a cloth from the
    // request and the default of a slot that isn't a curtain.
    if (recipe.base.category !== curtain) throw new Refusal('该物料不能用于窗帘');
    const group = make(world, recipe);
    return {
      groupId: group.skuId,
      groupName: `${group.name} ${group.material} ${group.color.name}`,
      images: pictures(skuPicture(group)),
      priceDifferences: priceDiffOf(item, group),
    };
  },

  '/customGoods/curtain/queryGroupDetail': ({ groupId }, { world }) => {
    const group = askedSku(world, groupId);
    const detail = skuDetail(group);
    // Read from the recipe, so the parts chosen on saving appear after the cloth in the element
    // list.
    const options = chosenOptions(recipeOf(world, group));
    return {
      ...detail,
      elementList: [
        ...detail.elementList,
        ...options.map(({ property, option }) => partElement(property, option)),
      ],
    };
  },

  '/customGoods/curtain/queryMaterialDetail': ({ componentId, materielId, defaultMaterielId }, { world }) => {
    // Shows the default material if none has been chosen.
    const id = materielId ?? defaultMaterielId;
    if (number(componentId) === CLOTH) return skuDetail(askedSku(world, id));
    const part = askedPart(componentId);
    const option = askedOption(part, id);
    return {
      title: option.name,
      description: `定制窗帘的${part.name}，按窗户实际尺寸制作。`,
      headImages: pictures(option.picture),
      elementList: [partElement(part, option)],
      graphicDetail: undefined,
      lastCategoryId: curtain.id,
      topCategoryId: curtain.id,
    };
  },
};

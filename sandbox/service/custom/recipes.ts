import { number, Refusal } from '../endpoint';
import { addCustomSku } from '../solution/catalogue/catalogue';
import { type Sku, seededSkuOf } from '../solution/catalogue/skus';
import { sumOf } from '../solution/money';
import { type World, worldPart } from '../World';
import { type Option, optionId, type Property, propertiesByCategory } from './properties';

/** How a made-to-measure product is made: a seeded SKU, and the ids of the options chosen on it. */
export interface Recipe {
  base: Sku;
  optionIds: number[];
}

const made = worldPart(() => [] as { sku: Sku; recipe: Recipe }[]);

export const propertiesOf = (sku: Sku) => propertiesByCategory[sku.category.key] ?? [];

export const recipeOf = (world: World, sku: Sku): Recipe =>
  made(world).find((entry) => entry.sku.skuId === sku.skuId)?.recipe ?? {
    base: seededSkuOf(sku.baseSkuId ?? sku.skuId),
    optionIds: [],
  };

export const optionOf = ({ optionIds }: Recipe, property: Property): Option =>
  property.options.find((option) => optionIds.includes(optionId(property, option))) ?? property.options[0];

export function askedOption(property: Property, id: unknown): Option {
  const option = property.options.find((entry) => optionId(property, entry) === number(id));
  if (!option) throw new Refusal(`${property.name}没有该选项`);
  return option;
}

interface Chosen {
  property: Property;
  option: Option;
  /** Of a follow-up question: the property at the top of its chain. */
  parent?: Property;
}

export function chosenOptions(recipe: Recipe): Chosen[] {
  const chain = (property: Property, parent?: Property): Chosen[] => {
    const option = optionOf(recipe, property);
    return [
      { property, option, parent },
      ...(option.followUp ? chain(option.followUp, parent ?? property) : []),
    ];
  };
  return propertiesOf(recipe.base).flatMap((property) => chain(property));
}

/** The SKU of a recipe. The same recipe always gives the same SKU, and the standard one gives the base. */
export function make(world: World, recipe: Recipe): Sku {
  const { base } = recipe;
  const extras = chosenOptions(recipe).filter(({ property, option }) => option !== property.options[0]);
  if (!extras.length) return base;
  const optionIds = extras.map(({ property, option }) => optionId(property, option));
  const known = made(world).find(
    (entry) => entry.recipe.base === base && String(entry.recipe.optionIds) === String(optionIds),
  );
  if (known) return known.sku;
  const price = sumOf([base.price, ...extras.map(({ option }) => option.fee)]);
  const sku = addCustomSku(world, base, { price, name: `${base.name}(定制)` });
  made(world).push({ sku, recipe: { base, optionIds } });
  return sku;
}

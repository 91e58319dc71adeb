import { number, Refusal } from '../../endpoint';
import { type World, worldPart } from '../../World';
import { toCents } from '../money';
import type { Category, Craft } from './categories';
import { noBorder, type Sku, seededSkus } from './skus';

const customSkus = worldPart(() => new Map<number, Sku>());

export const findSku = (world: World, skuId: unknown) =>
  seededSkus.get(number(skuId)) ?? customSkus(world).get(number(skuId));

export function askedSku(world: World, skuId: unknown): Sku {
  const sku = findSku(world, skuId);
  if (!sku) throw new Refusal('商品不存在');
  return sku;
}

/** What is on sale in these categories. Custom products are only found by their id. */
export const skusIn = (...wanted: Category[]) =>
  wanted.flatMap((category) =>
    [...seededSkus.values()].filter(
      (sku) => sku.category === category && !sku.isOffShelf && sku !== noBorder,
    ),
  );

/** Adds a made-to-measure variant of a SKU or group, which can then be chosen and priced like any other. */
export function addCustomSku(
  world: World,
  base: Sku,
  fields: Pick<Sku, 'price'> & Partial<Pick<Sku, 'name' | 'material' | 'color' | 'size'>>,
): Sku {
  const sku = {
    ...base,
    ...fields,
    skuId: 900_000_000 + world.newId(),
    price: toCents(fields.price),
    isGift: false,
    baseSkuId: base.baseSkuId ?? base.skuId,
  };
  customSkus(world).set(sku.skuId, sku);
  return sku;
}

/** The named craft of a SKU, else its default; none for furniture and groups. */
export const craftOf = ({ category: { crafts } }: Sku, craftId?: number): Craft | undefined =>
  crafts.find((craft) => craft.craftId === craftId) ?? crafts[0];

/** What a quantity of a SKU costs, laid or installed. */
export const costOf = (sku: Sku, quantity: number, craftId?: number) =>
  sku === noBorder ? 0 : toCents((sku.price + (craftOf(sku, craftId)?.fee ?? 0)) * quantity);

export function fitsBed(bed: Sku, mattress: Sku) {
  return bed.size === mattress.size && (mattress.mattressHeight ?? 0) <= (bed.mattressHeight ?? 0);
}

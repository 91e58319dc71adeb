import { number, Refusal } from '../endpoint';
import type { World } from '../World';
import { askedSku, costOf } from './catalogue/catalogue';
import { type Sku, seededSkuOf } from './catalogue/skus';
import { type Change, dropsBorder } from './changes';
import { type Item, isSoft } from './designs/items';
import { askedDesign, askedItem } from './designs/solutions';
import { sumOf, toCents } from './money';

/** What the item's default and its child contribute to the room's price. */
function includedCost({ skuId, childSkuId, quantity, role }: Item): number {
  if (role === 'optional' || !skuId) return 0;
  return sumOf([costOf(seededSkuOf(skuId), quantity), childSkuId ? costOf(seededSkuOf(childSkuId), 1) : 0]);
}

/** What choosing a SKU for an item adds to the total, before any child. Every `priceDiff` is this. */
export function priceDiffOf(item: Item, sku: Sku, craftId?: number): number {
  const replaced = dropsBorder(item, sku) ? [item, ...item.parts] : [item];
  return toCents(costOf(sku, item.quantity, craftId) - sumOf(replaced.map(includedCost)));
}

export function amountOf(world: World, { itemId, choice, child }: Change): number {
  const { item } = askedItem(itemId);
  if (!choice) return isSoft(item) ? 0 : -includedCost(item);
  return sumOf([
    priceDiffOf(item, askedSku(world, choice.skuId), choice.craftId),
    child ? costOf(askedSku(world, child.skuId), 1, child.craftId) : 0,
  ]);
}

export const basePriceOf = (rooms: readonly number[]) => sumOf(rooms.map((id) => askedDesign(id).price));

/** The one sum behind every total that the service shows or charges. */
export const priceOf = (world: World, rooms: readonly number[], changes: readonly Change[]) =>
  sumOf([basePriceOf(rooms), ...changes.map((change) => amountOf(world, change))]);

/** A price that the client sends is never charged; it only proves that the customer saw the right one. */
export function checkPostedPrice(posted: unknown, price: number) {
  if (toCents(number(posted, -1)) !== price) throw new Refusal('方案价格已变动，请刷新后重试');
}

import { type Body, number, Refusal } from '../endpoint';
import type { Sku } from '../solution/catalogue/skus';
import { skusFor } from '../solution/changes';
import { type Item, isAssembly } from '../solution/designs/items';
import { askedDesign, findItemWithDefault } from '../solution/designs/solutions';

/** The item or part of a room that one of these ids names, by its own id or by that of its default SKU. */
export function askedSlot(spaceId: unknown, ...ids: unknown[]): Item {
  const items = askedDesign(spaceId).items.flatMap((item) => [item, ...item.parts]);
  const [item] = ids.flatMap((id) =>
    items.filter(({ itemId, skuId }) => itemId === number(id) || skuId === number(id)),
  );
  if (!item) throw new Refusal('选配项不存在');
  return isAssembly(item) ? item.parts[0] : item;
}

/** For requests that name a default SKU and its count, but no room. Its `itemId` must not leave the service. */
export function slotOfDefault(skuId: unknown, count: unknown, freeAble?: unknown): Item {
  const item = findItemWithDefault(number(skuId));
  if (!item) throw new Refusal('商品不存在');
  return { ...item, role: 'fixed', quantity: number(count) || 1, isFreeAble: number(freeAble) === 1 };
}

/** What can fill the item: its default, then gifts, then what has the default's style. */
export function offersFor(item: Item): Sku[] {
  const skus = skusFor(item);
  const style = skus.find(({ skuId }) => skuId === item.skuId)?.style;
  const rank = (sku: Sku) => [sku.skuId === item.skuId, sku.isGift, sku.style === style, true].indexOf(true);
  return skus.sort((a, b) => rank(a) - rank(b));
}

/** An add-on's request names only its class. */
export function slotOfClass(spaceId: unknown, classId: unknown): Item {
  const item = askedDesign(spaceId).items.find(({ category }) => category.id === number(classId));
  if (!item) throw new Refusal('选配项不存在');
  return item;
}

const salesOf = ({ skuId }: Sku) => (skuId * 7919) % 997;

/** The order of the visual selection's lists: 1 is from high to low, 2 from low to high. */
export function sortedBy(skus: Sku[], { priceSort, salesSort }: Body<'priceSort' | 'salesSort'>): Sku[] {
  const sign = (sort: unknown) => [0, -1, 1][number(sort)] ?? 0;
  return skus.toSorted(
    (a, b) => sign(priceSort) * (a.price - b.price) || sign(salesSort) * (salesOf(a) - salesOf(b)),
  );
}

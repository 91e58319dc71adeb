import { Refusal } from '../endpoint';
import type { Goods } from '../goodsOrder/GoodsOrder';
import { goodsOrders } from '../goodsOrder/goodsOrders';
import type { World } from '../World';
import { type ArtworkOffer, artworkOf, artworkVariants } from './artworks';

/** An order holds its pieces until it is cancelled. */
export function stockOf(world: World, work: ArtworkOffer): number {
  const skuIds = artworkVariants(work).map(({ skuId }) => skuId);
  return goodsOrders(world)
    .flatMap(({ stage, lines }) => (stage === 'cancelled' ? [] : lines))
    .reduce((left, { skuId, count }) => left - (skuIds.includes(skuId) ? count : 0), work.stock);
}

/** The variants of an original share its stock; products are made to order. */
export function expectStock(world: World, goods: Goods[]): void {
  for (const { worksId } of goods) {
    const work = artworkOf(worksId);
    const wanted = goods.reduce((sum, line) => sum + (line.worksId === worksId ? line.count : 0), 0);
    if (work && wanted > stockOf(world, work)) throw new Refusal(`《${work.name}》库存不足`);
  }
}

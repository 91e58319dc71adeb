import { goodsOrders } from '../goodsOrder/goodsOrders';
import { type Painting, paintings } from '../pictures/art/paintings';
import type { World } from '../World';
import { combinations, trims, type Variant } from './specs';

export interface ArtworkOffer extends Painting {
  price: number;
  size: string;
  stock: number;
  isOffSale?: boolean;
  isFreeExchange: boolean;
  /** The artist allows no prints of it on products. */
  isExclusive?: boolean;
  /** The index of a variant that is not made. */
  missingVariant?: number;
}

const prices = [1280, 680, 960, 8600, 1580, 3200, 12_800, 760, 5800, 1880, 2400, 4600, 26_000];

const exceptions: Record<number, Partial<ArtworkOffer>> = {
  6101: { missingVariant: 5 },
  6111: { stock: 0 },
  6114: { isOffSale: true },
  6115: { isExclusive: true, stock: 1 },
  6118: { missingVariant: 0 },
};

export const artworks: ArtworkOffer[] = paintings.map((painting, index) => ({
  ...painting,
  price: prices[index % prices.length] + Math.floor(index / prices.length) * 60,
  size: `${painting.width / 10}×${painting.height / 10}cm`,
  stock: 6 + (index % 5),
  isFreeExchange: index % 6 === 1,
  ...exceptions[painting.id],
}));

export const artworkOf = (id: unknown) => artworks.find((work) => String(work.id) === String(id));

export const artworkVariants = (work: ArtworkOffer): Variant[] =>
  combinations(['卡纸装裱', '满幅装裱'], trims.wood).map(({ size, sizeIndex, trim, trimIndex }, index) => ({
    size,
    trim,
    skuId: work.id * 10 + index,
    price: work.price + sizeIndex * 120 + trimIndex * 40,
    picUrl: `picture://art-product/${sizeIndex ? 'canvas' : 'frame'}/${work.id}/${trim[1]}`,
  }));

export const madeVariants = (work: ArtworkOffer) =>
  artworkVariants(work).filter((_, index) => index !== work.missingVariant);

/** An order holds its pieces until it is cancelled. */
export function stockOf(world: World, work: ArtworkOffer): number {
  const skuIds = artworkVariants(work).map(({ skuId }) => skuId);
  return goodsOrders(world)
    .flatMap(({ stage, lines }) => (stage === 'cancelled' ? [] : lines))
    .reduce((left, { skuId, count }) => left - (skuIds.includes(skuId) ? count : 0), work.stock);
}

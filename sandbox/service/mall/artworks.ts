/*
 * Turns the paintings into offers with price, size and stock, and derives the print products made
 * from each. Prices and stock follow from a painting's position in the list, so inserting one in
 * the middle shifts those after it.
 */
import { type Painting, paintings } from '../pictures/art/paintings';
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

/**
 * Each further round through the 13 prices adds 60, so position 13 costs 1280 + 60 = 1340.
 */
const prices = [1280, 680, 960, 8600, 1580, 3200, 12_800, 760, 5800, 1880, 2400, 4600, 26_000];

/**
 * Spread last in each offer, so these values win over the derived ones.
 */
const exceptions: Record<number, Partial<ArtworkOffer>> = {
  6101: { missingVariant: 5 },
  6111: { stock: 0 },
  6114: { isOffSale: true },
  6115: { isExclusive: true },
  6118: { missingVariant: 0 },
};

export const artworks: ArtworkOffer[] = paintings.map((painting, index) => ({
  ...painting,
  price: prices[index % prices.length] + Math.floor(index / prices.length) * 60,
  size: `${painting.width / 10}×${painting.height / 10}cm`,
  // A print comes in an edition; everything else exists once.
  stock: painting.style === '版画' ? 6 + (index % 5) : 1,
  isFreeExchange: index % 6 === 1,
  ...exceptions[painting.id],
}));

export const artworkOf = (id: unknown) => artworks.find((work) => String(work.id) === String(id));

/**
 * The sku leaves one digit for the index, which allows ten variants for a work.
 */
export const artworkVariants = (work: ArtworkOffer): Variant[] =>
  combinations(['卡纸装裱', '满幅装裱'], trims.wood).map(({ size, sizeIndex, trim, trimIndex }, index) => ({
    size,
    trim,
    skuId: work.id * 10 + index,
    price: work.price + sizeIndex * 120 + trimIndex * 40,
    picUrl: `picture://art-product/${sizeIndex ? 'canvas' : 'frame'}/${work.id}/${trim[1]}`,
  }));

/**
 * Filters after numbering, so the remaining skus keep their numbers: 6101 lacks 61015.
 */
export const madeVariants = (work: ArtworkOffer) =>
  artworkVariants(work).filter((_, index) => index !== work.missingVariant);

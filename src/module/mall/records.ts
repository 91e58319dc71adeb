import type { Id } from '@/services';
import type { Artwork } from '@/shared/mall/records';
import type { Spec } from './spec/skuChoice';

export const PriceSortType = { NONE: 0, AEC: 1, DESC: 2 } as const;
export type PriceSortType = (typeof PriceSortType)[keyof typeof PriceSortType];

export interface ArtworkFilter {
  pageNo?: number;
  pageSize?: number;
  artistId?: Id;
  freeEx?: number;
  priceRangeList?: number[];
  priceSort?: PriceSortType;
  styleList?: number[];
  likeWorksName?: string;
}

export interface StyleType {
  styleId: number;
  styleName?: string;
}

export interface PriceSection {
  id: number;
  description?: string;
}

export interface ArtistInfo {
  artistId?: Id;
  artistName?: string;
  personPicUrl?: string;
  totalWorksNum?: number;
}

export interface Artist extends ArtistInfo {
  introduction?: string;
  introductionHtml?: string;
}

/** The `onlineStatus` of goods that are no longer sold. */
export const OFF_SALE = 1;

interface Goods {
  minPrice?: number;
  visitNum?: number;
  /** How many customised SKUs there are. */
  skuCount?: number;
  onlineStatus?: number;
  specialFlag?: number;
}

export interface ArtRecord extends Goods, Spec {
  worksName?: string;
  worksPicList?: string[];
  /** The price of the artwork itself; `minPrice` is that of the cheapest product made from it. */
  minWorksPrice?: number;
  worksSize?: string;
  styleName?: string;
  inventoryCount?: number;
  introductionHtml?: string;
  artistInfo?: ArtistInfo;
}

export interface ProductRow {
  productId: Id;
  productName?: string;
  productPicUrl?: string[];
  minPrice?: number;
}

export interface ProductRecord extends Goods, ProductRow {
  maxPrice?: number;
  specialDesc?: string;
  productDetail?: string;
}

/** A product with an artwork on it. */
export type CustomizedRecord = Spec & Pick<Goods, 'specialFlag'>;

/** An artwork that can go on a product, or a product that can carry an artwork. */
export type Candidate = Partial<Artwork & ProductRow>;

export interface Pairing {
  worksId: Id | null;
  productId: Id | null;
}

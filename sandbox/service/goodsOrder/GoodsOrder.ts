import type { OrderService } from '@/component/common/constants/OrderService';

/** The kinds of `OrderService` but the whole-home order. */
export type GoodsKind = Exclude<keyof typeof OrderService.orderType, 'wholeOrderAlatin'>;

export type GoodsStage =
  | 'unpaid'
  /** Paid, and not yet ordered from the maker: the customer can still cancel. */
  | 'paid'
  /** Some parcels may have left already. */
  | 'preparing'
  | 'shipped'
  | 'building'
  | 'finished'
  | 'refunding'
  | 'cancelled';

export interface Goods {
  skuId: number;
  name: string;
  image: string;
  /** The chosen attributes or the size. */
  attributes?: string;
  price: number;
  count: number;
  /** Of a SKU order: which detail page shows it. */
  skuType?: number;
  /** The art mall's id of a customisable product, or of an artwork. */
  productId?: string;
  worksId?: string;
  customization?: string;
}

interface GoodsReview {
  stars: number;
  text: string;
  images: string[];
  /** The customer wants it posted to show-my-home. */
  isShared: boolean;
  at: number;
}

export interface GoodsLine extends Goods {
  review?: GoodsReview;
}

export interface Parcel {
  logisticNum: string;
  skuIds: number[];
  shippedAt: number;
  deliveredAt?: number;
}

/** An order of the art mall, of single SKUs, or of an older service line. What is paid stands in the ledger. */
export interface GoodsOrder {
  orderId: number;
  ownerId: number;
  kind: GoodsKind;
  stage: GoodsStage;
  lines: GoodsLine[];
  parcels: Parcel[];
  receiver: { name: string; mobile: string; address: string; buildingName: string };
  createdAt: number;
  changedAt: number;
  /** An order on which nothing is paid by then is cancelled. */
  payBy?: number;
  /** Points spent on it; a hundred are worth one yuan. */
  points?: number;
  voucher?: number;
  remark?: string;
  /** The customer took it off their list. */
  isDeleted?: boolean;
}

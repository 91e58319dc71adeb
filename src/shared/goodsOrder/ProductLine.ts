import type { Id } from '@/services';

/** A product of a mall order, as the list, the detail, the shipments and the reviews hold it. */
export interface ProductLine {
  fidProduct?: Id;
  headImage?: string;
  productName?: string;
  selectAttr?: string;
  productPrice?: number;
  productAmount?: number;
  customizedContent?: string;
  /** The mall's id of a customisable product. */
  productId?: string;
  /** The mall's id of an artwork. */
  worksId?: string;
  /** The product has been reviewed. */
  commentResultTag?: boolean;
}

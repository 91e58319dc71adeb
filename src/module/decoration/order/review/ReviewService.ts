import { ask, type Id, Util } from '@/services';
import type { ProductLine } from '@/shared/goodsOrder/ProductLine';

export interface Review {
  nickImg?: string;
  nickName?: string;
  userStar?: number;
  userComment?: string;
  images?: { smallImage?: string; bigImage?: string }[];
  createTimeStr?: string;
}

export interface ReviewParams {
  orderId: Id;
  /** The products of the order; the pages of one review read the first. */
  data: ProductLine[];
}

export type ReviewBody = {
  orderId?: Id;
  productId?: Id;
  userStar: number;
  userComment: string;
  images: string[];
  /** Also posts the review to show-my-home. */
  toShareOrderTag: boolean;
};

export const ReviewService = {
  createArtComment: Util.operation('/artComment/createArtComment')<ReviewBody>(),
  viewArtComment: Util.operation('/artComment/viewArtComment')<{ orderId?: Id; productId?: Id }, Review>(),
};

/** The person's review of a product, if there is one. */
export const findReview = ({ orderId, productId }: Pick<ReviewBody, 'orderId' | 'productId'>) =>
  ask(ReviewService.viewArtComment, { orderId, productId }, { mayBeEmpty: true });

declare global {
  interface ServiceCalls {
    ReviewService: typeof ReviewService;
  }
}

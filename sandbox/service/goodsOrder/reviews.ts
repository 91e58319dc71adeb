/*
 * Stores the review of a bought product and reads it back. Both handlers reach the line through
 * askedLine, which goes from order to stage to line, and the review lives on the order line
 * itself.
 */
import { timeText } from '../dates';
import { type Body, type Call, number, Refusal, reply, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { askedGoodsOrder } from './goodsOrders';
import { expectStage } from './moves';

function askedLine({ orderId, productId }: Body<'orderId' | 'productId'>, call: Call) {
  const order = askedGoodsOrder(call, orderId);
  expectStage(order, 'finished');
  // The request's productId is compared with skuId, the value that productLine sends out as
  // fidProduct, not with the line's own productId.
  const line = order.lines.find(({ skuId }) => skuId === number(productId));
  if (!line) throw new Refusal('商品不存在');
  return line;
}

export const reviews: Handlers = {
  '/artComment/createArtComment': (body, call) => {
    const line = askedLine(body, call);
    if (line.review) throw new Refusal('该商品已评价');
    const stars = number(body.userStar);
    const comment = text(body.userComment);
    const images = Array.isArray(body.images) ? body.images.map(text) : [];
    // The list admits whole stars only, so 4.5 and NaN are refused. A comment of 120 characters
    // passes and one of 121 does not.
    const isSound = [1, 2, 3, 4, 5].includes(stars) && comment && comment.length <= 120 && images.length <= 9;
    if (!isSound) throw new Refusal('评价内容有误');
    // Sharing needs a literal true and at least one image. A second review of the line is refused
    // above, so a line earns the award at most once.
    const isShared = body.toShareOrderTag === true && images.length > 0;
    line.review = { stars, text: comment, images, isShared, at: Date.now() };
    if (isShared) call.award('评价晒单', 20);
  },
  '/artComment/viewArtComment': (body, call) => {
    const { review } = askedLine(body, call);
    if (!review) return reply({});
    return {
      nickImg: call.user.avatar,
      nickName: call.user.nickName,
      userStar: review.stars,
      userComment: review.text,
      images: review.images.map((image) => ({ smallImage: image, bigImage: image })),
      createTimeStr: timeText(review.at),
    };
  },
};

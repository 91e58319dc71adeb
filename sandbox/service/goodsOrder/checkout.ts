import { type Body, number, text } from '../endpoint';
import type { UndeclaredHandlers } from '../handlers';
import type { Goods } from './GoodsOrder';
import { askedGoodsOrder, placeGoodsOrder } from './goodsOrders';
import { dueOn, expectStage, payGoodsOrder } from './moves';

/** A record of the list that the art mall hands to the host. */
const readGoods = (record: Body): Goods => ({
  skuId: number(record.skuId),
  name: text(record.goodsName),
  image: text(record.goodsImage),
  attributes: text(record.goodsDescription),
  price: number(record.goodsPrice, -1),
  count: number(record.goodsAmount),
});

/** The requests of the host application's checkout and pay page. */
export const checkout: UndeclaredHandlers = {
  '/goodsOrder/place': ({ goods }, { world, user }) => ({
    orderId: placeGoodsOrder(world, user, { goods: Array.isArray(goods) ? goods.map(readGoods) : [] })
      .orderId,
  }),
  '/goodsOrder/bill': ({ orderId }, call) => {
    const order = askedGoodsOrder(call, orderId);
    expectStage(order, 'unpaid');
    return { title: order.lines.map(({ name }) => name).join('、'), amount: dueOn(call.world, order) };
  },
  '/goodsOrder/pay': ({ orderId }, call) => payGoodsOrder(call.world, askedGoodsOrder(call, orderId)),
};

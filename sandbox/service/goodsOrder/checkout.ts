import type { UndeclaredHandlers } from '../handlers';
import { goodsOf } from '../mall/goods';
import { expectStock } from '../mall/stock';
import { askedGoodsOrder, placeGoodsOrder } from './goodsOrders';
import { dueOn, expectStage, payGoodsOrder } from './moves';

/** The requests of the host application's checkout and pay page. */
export const checkout: UndeclaredHandlers = {
  // Of the page's records only the SKU and the amount count: the rest comes from the catalogue.
  '/goodsOrder/place': (body, { world, user }) => {
    const records = Array.isArray(body.goods) ? body.goods : [];
    const goods = records.map((record) => goodsOf(record?.skuId, record?.goodsAmount));
    expectStock(world, goods);
    return { orderId: placeGoodsOrder(world, user, { goods }).orderId };
  },
  '/goodsOrder/bill': ({ orderId }, call) => {
    const order = askedGoodsOrder(call, orderId);
    expectStage(order, 'unpaid');
    return { title: order.lines.map(({ name }) => name).join('、'), amount: dueOn(call.world, order) };
  },
  '/goodsOrder/pay': ({ orderId }, call) => payGoodsOrder(call.world, askedGoodsOrder(call, orderId)),
};

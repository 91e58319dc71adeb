/*
 * Joins the goods order handlers, links and staff actions into one feature, and answers the
 * detail, cancel and delete requests itself. These fetch the order through `askedGoodsOrder`,
 * which refuses one that is not the caller's, before they check its kind or stage.
 */
import { Refusal } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { checkout } from './checkout';
import { askedGoodsOrder } from './goodsOrders';
import { links } from './links';
import { lists } from './lists';
import { cancelGoodsOrder, expectStage } from './moves';
import { reviews } from './reviews';
import { shipments } from './shipments';
import { staffActions } from './staffActions';
import { mallOrderRecord, skuOrderInfo } from './views';

const details: Handlers = {
  '/artorder/298/orderDetail': ({ orderId }, call) =>
    mallOrderRecord(call.world, askedGoodsOrder(call, orderId)),
  '/artorder/querySkuOrderDetail': ({ orderId }, call) =>
    skuOrderInfo(call.world, askedGoodsOrder(call, orderId)),
  '/artorder/orderCancel': ({ orderId }, call) => {
    const order = askedGoodsOrder(call, orderId);
    // Tested before the stage, so a group order gets this answer whatever stage it is in.
    if (order.kind === 'tuangou') throw new Refusal('拼团订单不支持取消');
    expectStage(order, 'unpaid', 'paid');
    cancelGoodsOrder(call.world, order);
  },
  '/artorder/cancelSkuOrder': ({ orderId }, call) => {
    const order = askedGoodsOrder(call, orderId);
    // Stricter than the request above, which also takes a `paid` order and refunds it.
    expectStage(order, 'unpaid');
    cancelGoodsOrder(call.world, order);
  },
  '/art/deleteOrder': ({ orderId }, call) => {
    const order = askedGoodsOrder(call, orderId);
    expectStage(order, 'cancelled');
    // Only hides the order: `goodsOrders` filters it out, while the record and its ledger entries
    // stay.
    order.isDeleted = true;
  },
};

export default feature({
  handlers: [lists, details, shipments, reviews],
  undeclaredHandlers: checkout,
  links,
  staffActions,
});

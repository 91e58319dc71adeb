/*
 * Answers questions about parcels: the trace of one waybill, the list of an order's shipments, and
 * the delivery summary. Nothing about a parcel's journey is stored beyond its shipping and
 * delivery times; traceOf works out the events from these and the clock at each request.
 */
import { DAY, timeText } from '../dates';
import { number, Refusal } from '../endpoint';
import type { Handlers } from '../handlers';
import type { Parcel } from './GoodsOrder';
import { askedGoodsOrder, goodsOrders } from './goodsOrders';
import { unshippedLines } from './moves';
import { countOf, deliveryInfo, productLine, waybillOf } from './views';

const PICKUP_TIME = 60_000;

/** With the share of the way that lies behind. */
const stops = [
  ['【佛山市】快件已揽收', 0],
  ['【佛山市】快件离开佛山转运中心，发往杭州', 0.2],
  ['【杭州市】快件已到达西湖配送中心', 0.7],
  ['【杭州市】包裹正在派送中，快递员：李师傅，电话：13801380138', 0.9],
] as const;

/** A parcel travels two days, or less when staff deliver it sooner. Newest event first. */
function traceOf({ shippedAt, deliveredAt }: Parcel) {
  const end = deliveredAt ?? Date.now();
  // Normally pickup comes a minute after shipping. A parcel delivered within that minute is picked
  // up at the moment of delivery, so no event falls after the signature.
  const start = Math.min(shippedAt + PICKUP_TIME, deliveredAt ?? Number.POSITIVE_INFINITY);
  // An undelivered parcel is spread over the full 48 hours, which puts the stops at 0, 9.6, 33.6
  // and 43.2 hours after pickup. An earlier delivery squeezes them into the time it really took.
  const travelTime = deliveredAt ? Math.min(2 * DAY, end - start) : 2 * DAY;
  const events: [string, number][] = stops.map(([context, share]) => [context, start + share * travelTime]);
  if (deliveredAt) events.push(['【杭州市】快件已签收，感谢使用，期待再次为您服务', deliveredAt]);
  const data = events.filter(([, at]) => at <= end).map(([context, at]) => ({ context, time: timeText(at) }));
  // The number of events so far is the index: none means waiting for pickup, two or three in
  // transit, five signed for. A new stop therefore needs a new entry here too.
  const stateDesc = ['待揽件', '已揽收', '运输中', '运输中', '派件中', '已签收'][data.length];
  return { stateDesc, data: data.reverse() };
}

export const shipments: Handlers = {
  // Comes without a token: the order's id and the waybill number must fit each other.
  '/kuaidi100/viewKuadi100ByOrder': ({ orderId, logisticNum }, { world }) => {
    const order = goodsOrders(world).find((candidate) => candidate.orderId === number(orderId));
    const parcel = order?.parcels.find((candidate) => candidate.logisticNum === logisticNum);
    if (!parcel) throw new Refusal('物流单不存在');
    const trace = traceOf(parcel);
    const isPickedUp = trace.data.length > 0;
    return {
      ...trace,
      result: Number(isPickedUp),
      message: isPickedUp ? 'ok' : '商家已下单，等待快递员揽收',
    };
  },
  '/artorder/getLogisticList': ({ orderId }, call) => {
    const order = askedGoodsOrder(call, orderId);
    // A parcel knows its goods by skuId only, so the lines are looked up in the order. The counts
    // are pieces, not lines.
    const logisticList = order.parcels.map((parcel) => {
      const lines = order.lines.filter(({ skuId }) => parcel.skuIds.includes(skuId));
      return {
        ...waybillOf(parcel),
        ...traceOf(parcel),
        orderDetailRespList: lines.map(productLine),
        goodsCount: countOf(lines),
      };
    });
    return {
      logisticList,
      unfilledCount: countOf(unshippedLines(order)),
      productCount: countOf(order.lines),
    };
  },
  '/artorder/queryDeliveryInfoByOrderId': ({ orderId }, call) => ({
    ...deliveryInfo(askedGoodsOrder(call, orderId)),
    stateDesc: '待发货',
  }),
};

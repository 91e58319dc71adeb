/*
 * Turns goods orders into the shapes that the client reads. goodsRow is the base: the list row
 * that mallOrderRecord widens with delivery, receiver and payment fields, and that the web page of
 * an order draws on too. skuOrderInfo builds a separate shape straight from the stage table.
 * Nothing here changes an order; amounts come from the moves module and the ledger when a view is
 * built.
 */
import { timeText } from '../dates';
import { paidFor } from '../order/ledger';
import type { World } from '../World';
import { kinds, states, subStatuses } from './codes';
import type { GoodsLine, GoodsOrder, GoodsStage, Parcel } from './GoodsOrder';
import { payableOf, pointsValueOf, totalOf } from './moves';

/**
 * One row per stage: the state code and its text, then the coarser status that skuOrderInfo sends.
 * Several stages share such a status, as paid and preparing are both 2. The Record type makes a
 * new stage fail to compile until it has a row.
 */
const stageFacts: Record<GoodsStage, [state: number, stateDesc: string, skuStatus: number]> = {
  unpaid: [states.daifukuan, '待付款', 1],
  paid: [states.waitingForOrder, '待接单', 2],
  preparing: [states.daifahuo, '待发货', 2],
  shipped: [states.daishouhuo, '待收货', 3],
  building: [states.shigongzhong, '施工中', 3],
  finished: [states.yiwancheng, '已完成', 4],
  refunding: [states.daituikuan, '待退款', 5],
  cancelled: [states.yiquxiao, '已取消', 5],
};

/**
 * Adds up pieces, so two lines with counts 2 and 3 give 5, and an empty list gives 0.
 */
export const countOf = (lines: GoodsLine[]) => lines.reduce((sum, { count }) => sum + count, 0);

/**
 * Empty attributes are passed on as they are, so that no empty pair of brackets shows.
 */
export const productLine = (line: GoodsLine) => ({
  fidProduct: line.skuId,
  headImage: line.image,
  productName: line.name,
  selectAttr: line.attributes && `（${line.attributes}）`,
  productPrice: line.price,
  productAmount: line.count,
  customizedContent: line.customization,
  productId: line.productId,
  worksId: line.worksId,
  commentResultTag: Boolean(line.review),
});

export function goodsRow(world: World, order: GoodsOrder) {
  const { orderId, stage, lines } = order;
  const paidMoney = paidFor(world, orderId);
  // A parcel has left but the order still stands at preparing. Only the text and the subStatus
  // tell this; the state code stays that of preparing.
  const isPartlyShipped = stage === 'preparing' && order.parcels.length > 0;
  // An unpaid order with money in the ledger is shown as partly paid. This is derived for the
  // view: the stage itself remains unpaid.
  const [state, stateDesc] =
    stage === 'unpaid' && paidMoney ? [states.bufenfukuan, '部分付款'] : stageFacts[stage];
  return {
    orderId,
    orderType: kinds[order.kind],
    state,
    stateDesc: isPartlyShipped ? '部分发货' : stateDesc,
    subStatus: isPartlyShipped ? subStatuses.partlyShipped : subStatuses.normal,
    createTime: timeText(order.createdAt),
    buildingName: order.receiver.buildingName,
    orderDetailRespList: lines.map(productLine),
    productCount: countOf(lines),
    productCommentCount: lines.filter(({ review }) => review).length,
    totalPrice: totalOf(order),
    actualPayMent: payableOf(order),
    paidMoney,
  };
}

/**
 * Without a parcel all three fields are undefined, yet the object keeps its shape and can be
 * spread into a reply.
 */
export const waybillOf = (parcel?: Parcel) => ({
  logisticCompanyCode: parcel && 'shunfeng',
  logisticCompanyName: parcel && '顺丰速运',
  logisticNum: parcel?.logisticNum,
});

/** One parcel with everything in it has a page of its own; else the shipments are listed. */
export function deliveryInfo({ parcels, stage }: GoodsOrder) {
  return {
    ...waybillOf(parcels[0]),
    logisticSkipType: parcels.length === 1 && stage !== 'preparing' ? 0 : 1,
  };
}

const receiverFields = ({ receiver }: GoodsOrder) => ({
  receiverName: receiver.name,
  receiverTel: receiver.mobile,
  receiverAddress: receiver.address,
});

/**
 * The lastPayTime is the milliseconds left to pay: 20000 when the deadline is 20 seconds ahead,
 * and 0 when it has passed, when none is set or when the order is no longer unpaid.
 */
export const mallOrderRecord = (world: World, order: GoodsOrder) => ({
  ...goodsRow(world, order),
  ...deliveryInfo(order),
  ...receiverFields(order),
  orderNum: String(order.orderId),
  kvbMoney: pointsValueOf(order),
  voucherMoney: order.voucher ?? 0,
  createDateStr: timeText(order.createdAt),
  remark: order.remark,
  lastPayTime: order.stage === 'unpaid' && order.payBy ? Math.max(0, order.payBy - Date.now()) : 0,
});

/**
 * Reads the stage table directly, so partly paid and partly shipped orders carry the plain text of
 * their stage here, unlike in goodsRow.
 */
export function skuOrderInfo(world: World, order: GoodsOrder) {
  const [, appOrderStatusName, appOrderStatus] = stageFacts[order.stage];
  return {
    ...receiverFields(order),
    orderTime: timeText(order.createdAt),
    appOrderStatus,
    appOrderStatusName,
    totalPrice: totalOf(order),
    receivedAmount: paidFor(world, order.orderId),
    commodityList: order.lines.map((line) => ({
      skuType: line.skuType,
      skuId: line.skuId,
      productName: line.name,
      productImage: line.image,
      productCount: line.count,
      itemSize: line.attributes,
    })),
  };
}

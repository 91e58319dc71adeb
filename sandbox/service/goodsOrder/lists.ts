/*
 * Answers the two order list requests with rows in the client's shape. The first returns three
 * lists: whole-home orders mixed with the older service lines, art mall orders, and SKU orders.
 * The second returns the art mall orders alone. Both start from the caller's own houses or goods
 * orders, so no ownership check is needed further on.
 */
import { timeText } from '../dates';
import { softList } from '../decorationHome/softList';
import type { Call } from '../endpoint';
import type { Handlers } from '../handlers';
import { housesOf } from '../house/houses';
import { listed } from '../house/houseViews';
import { rightsVersionOf } from '../order/grades';
import { houseOf, type Order, orderOf } from '../order/orders';
import { finalPriceOf } from '../order/price';
import { hasReached, stages } from '../order/stages';
import { ADVISER_MOBILE } from '../order/whole/facts';
import { pageOf } from '../page';
import { styleOf } from '../solution/styles';
import { coverOf } from '../solution/views/pictures';
import type { World } from '../World';
import { kinds, states } from './codes';
import type { GoodsKind } from './GoodsOrder';
import { goodsOrdersOf } from './goodsOrders';
import { goodsRow, skuOrderInfo } from './views';

/**
 * Marks the extra card of a chosen solution; it is not among the order types in `kinds`.
 */
const DESIGN_CASE = 11;

/** By the stage's `orderStatus`. */
const wholeStates: Record<number, [state: number, stateDesc: string]> = {
  1: [states.stateTouch, '接触阶段'],
  2: [states.stateTrend, '意向阶段'],
  3: [states.statePayment, '定金阶段'],
  4: [states.stateSign, '签约阶段'],
  5: [states.statePay, '交付中'],
  6: [states.yiwancheng, '已完成'],
  7: [states.yiquxiao, '已取消'],
};

function wholeOrderRow(world: World, order: Order) {
  const { orderId, stage, solution, traits } = order;
  const { buildingAddress, roomAddress, orderSource, houseImage } = listed(world, houseOf(world, order));
  // Two lookups: the stage gives its `orderStatus`, and that gives the code and text. A stage with
  // status 4, for instance, is sent as state 16 with 签约阶段. A status without an entry in
  // `wholeStates` would make this line throw.
  const [state, stateDesc] = wholeStates[stages[stage].orderStatus];
  // Only the presence of a group deadline counts here, not whether it has passed. The mark goes
  // once the order is cancelled or reaches `scheduled`.
  const isGroupUnpaid = traits?.groupDeadline && stage !== 'cancelled' && !hasReached(stage, 'scheduled');
  return {
    orderId,
    orderType: kinds.wholeOrderAlatin,
    state,
    stateDesc: traits?.isMigrated ? '已迁移' : stateDesc,
    createTime: timeText(order.history[0].at),
    productImage: solution ? coverOf(world, solution) : houseImage,
    allProductOrder: {
      orderSource,
      rightsVersion: rightsVersionOf(order),
      gradeId: hasReached(stage, 'deposited') ? order.gradeId : undefined,
      houseInfo: { buildingAddress, roomAddress },
    },
    orderGroupBooking: isGroupUnpaid
      ? { groupBookingOrderStatus: 1, groupBookingOrderStatusName: '团购待付款' }
      : undefined,
  };
}

/** A solution that is chosen but not signed yet has a card of its own. */
function caseRows(world: World, order: Order) {
  const { orderId, solution, stage } = order;
  // An array comes back in either case, so the caller can spread it: an unsigned order with a
  // solution shows two rows, others just one.
  if (!solution || stage !== 'unsigned') return [];
  const solutionDetail = {
    solutionHeadImgURL: coverOf(world, solution),
    solutionName: solution.name,
    solutionStyleName: styleOf(solution.styleId).name,
    solutionSeriesName: '全屋系列',
    solutionTotalItemCount: softList(world, order).softTotal,
    solutionTotalDiscountPrice: finalPriceOf(order),
    solutionTotalSalePrice: solution.price,
    userInfo: { adviserMobileNum: ADVISER_MOBILE },
  };
  return [{ orderId, orderType: DESIGN_CASE, solutionDetail }];
}

const ordersOfKinds = (call: Call, ...wanted: GoodsKind[]) =>
  goodsOrdersOf(call).filter(({ kind }) => wanted.includes(kind));

/**
 * Shared by both requests, so they agree on which kinds belong to the art mall.
 */
const artRows = (call: Call) =>
  ordersOfKinds(call, 'yishupin', 'tuangou', 'doz', 'wenlv').map((order) => goodsRow(call.world, order));

/** The service sends no list instead of an empty one. */
const unlessEmpty = <Row>(rows: Row[]) => (rows.length ? rows : undefined);

export const lists: Handlers = {
  '/artorder/queryUserOrderList': ({ pageNo, pageSize }, call) => {
    const { world } = call;
    const wholeOrders = housesOf(call).map((house) => orderOf(world, house));
    // Rows carry their time beside them for sorting only. An order's two cards have the same time,
    // and since the sort is stable the whole-home card stays ahead of the solution's.
    const rows = [
      ...wholeOrders.flatMap((order) =>
        [wholeOrderRow(world, order), ...caseRows(world, order)].map((row) => ({
          row,
          at: order.history[0].at,
        })),
      ),
      ...ordersOfKinds(call, 'ruanzhuang', 'yingzhuang', 'tavora').map((order) => ({
        row: goodsRow(world, order),
        at: order.createdAt,
      })),
    ].sort((one, other) => other.at - one.at);
    // Only the art list is paged. The other two are sent in full whatever page is asked for, so a
    // client that adds up pages must not add these again.
    return {
      masterOrderList: unlessEmpty(rows.map(({ row }) => row)),
      artOrderList: unlessEmpty(pageOf(artRows(call), pageNo, pageSize).items),
      skuOrderList: unlessEmpty(
        ordersOfKinds(call, 'sku').map((order) => ({
          orderId: order.orderId,
          orderType: kinds.sku,
          skuOrderInfoDto: skuOrderInfo(world, order),
        })),
      ),
    };
  },
  '/artorder/orderList295': ({ pageNo, pageSize }, call) => {
    // The page is sent as it is, without `unlessEmpty`, and the number of pages goes with it.
    const { items, totalPages } = pageOf(artRows(call), pageNo, pageSize);
    return { list: items, totalPages };
  },
};

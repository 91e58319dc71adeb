/*
 * Builds the answer for the family's view of one order. familyOrderDetail first works out what is
 * due, then uses that and the order's stage to decide which entries and sections the page gets.
 * Sections that do not apply are null, while an order without a solution gets an empty
 * solutionInfo object.
 */
import type { FamilyOrderDetail } from '@/module/decoration/order/whole/FamilyOrderDetail';
import { timeText } from '../../dates';
import { hasWaitingChange } from '../../productChange/batches';
import { promotionSummary } from '../../promotion/promotions';
import { coverOf } from '../../solution/views/pictures';
import type { World } from '../../World';
import { rightsVersionOf } from '../grades';
import { paidFor } from '../ledger';
import type { Order } from '../orders';
import { dues } from '../payments';
import { discountOf, finalPriceOf } from '../price';
import { hasReached, type Stage } from '../stages';
import { hiddenMobile, houseFacts, ownerOf, refundedFor, refundRules, stateOf, timeOf } from './facts';

/**
 * The two values of nodeStatus. REFUNDED below has the same number as REACHED but belongs to
 * refundStatus, so the constants are not interchangeable.
 */
const TO_COME = 1;
const REACHED = 2;
const REFUNDED = 2;

/**
 * The nodes are sent in this order, which follows the course of the delivery.
 */
const milestones: [nodeName: string, stage: Stage][] = [
  ['施工排期', 'scheduled'],
  ['硬装开工', 'building'],
  ['软装进场', 'furnishing'],
  ['竣工验收', 'checking'],
  ['交付入住', 'finished'],
];

/**
 * The remark and the status have separate sources: the recorded time, cut to its first ten
 * characters, and the comparison of stages. A node without a recorded time reads 未开始.
 */
const deliveryNodes = (order: Order) =>
  milestones.map(([nodeName, stage]) => ({
    nodeName,
    remark: timeOf(order, stage)?.slice(0, 10) ?? '未开始',
    nodeStatus: hasReached(order.stage, stage) ? REACHED : TO_COME,
  }));

/**
 * The early return also lets the lines below read the solution's price and rights without further
 * checks.
 */
function solutionInfo(world: World, order: Order) {
  const { solution, traits } = order;
  if (!solution) return {};
  return {
    // Staff put such orders together from single goods: they have a checklist, but no solution page.
    solutionId: traits?.isOld || traits?.isValet ? undefined : solution.solutionId,
    pictureUrl: coverOf(world, solution),
    originalPrice: solution.price,
    upgradeDisAmount: solution.rights.rightAmount,
    otherDisAmount: discountOf(order),
    finalOrderPrice: finalPriceOf(order),
  };
}

/**
 * An amount of 0 means that nothing was paid back, and the status is then 0 as well. The cancel
 * time goes out under two field names with the same value.
 */
function refundInfo(world: World, order: Order) {
  const refundAmount = refundedFor(world, order);
  const cancelTime = timeOf(order, 'cancelled');
  return {
    refundDescList: refundRules,
    refundStatus: refundAmount > 0 ? REFUNDED : 0,
    refundAmount,
    cancelTime,
    orderCancelTime: cancelTime,
  };
}

export function familyOrderDetail(world: World, order: Order) {
  const { stage, traits = {} } = order;
  const owner = ownerOf(world, order);
  const { stageRemainAmount: restAmount, depositMoneyLeft } = dues(world, order);
  // A remaining amount counts as due only once the order has reached the unsigned stage. Both the
  // payment entry and the group booking section depend on this, so a paid group order shows no
  // deadline.
  const isDue = hasReached(stage, 'unsigned') && restAmount > 0;
  return {
    orderInfo: {
      orderId: String(order.orderId),
      state: stateOf(order),
      transferDes: Number(Boolean(traits.isMigrated)),
      offlineMode: Number(Boolean(order.solution?.isOffline)),
      oldFlag: Number(Boolean(traits.isOld)),
      changeFlag: Number(hasWaitingChange(world, order)),
      createTime: timeOf(order, 'created'),
      paidAmount: paidFor(world, order.orderId),
    },
    transformInfo: { downEntry: Number(depositMoneyLeft > 0), imEntry: 1, payEntry: Number(isDue) },
    orderGroupBookingInfo:
      isDue && traits.groupDeadline
        ? { groupBookingOrderStatus: 1, payPastDueTime: timeText(traits.groupDeadline), restAmount }
        : null,
    orderRefundInfo: stage === 'cancelled' ? refundInfo(world, order) : null,
    userInfo: {
      userName: owner.nickName,
      mobile: hiddenMobile(owner.mobile),
      gradeId: hasReached(stage, 'deposited') ? order.gradeId : 0,
      rightsVersion: rightsVersionOf(order),
    },
    houseInfoResponseVo: houseFacts(world, order),
    solutionInfo: solutionInfo(world, order),
    deliveryNode: hasReached(stage, 'scheduled') ? deliveryNodes(order) : null,
    promotionInfo: promotionSummary(world, order),
  } satisfies FamilyOrderDetail;
}

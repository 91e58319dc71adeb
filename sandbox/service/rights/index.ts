/*
 * Answers the membership rights endpoints: an order's own rights, the general rules per grade, the
 * choice of privileges and the window that announces them. Requests that name an order first
 * resolve it through askedOrder, and the calculations are left to ownRights and privileges.
 * Dismissed windows and vouchers are kept per world. The membership and subsidy handlers are
 * joined in at the export.
 */
import { daysAgo, dayText } from '../dates';
import { type Call, number, Refusal, reply } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import { isPaidInFull } from '../order/whole/moves';
import { worldPart } from '../World';
import { links } from './links';
import { membershipOrders } from './memberships';
import { choose, consumptionsOf, hasRights, itemsOf, ownRights, versionFlagOf } from './ownRights';
import { Classify, choiceLimits, classifyNames, gradeNames, privilegesOf } from './privileges';
import { gradeRights, rightsRules } from './rules';
import { subsidyHandlers } from './subsidies';

/** Orders whose customer has put the rights window away. */
const dismissed = worldPart<Set<number>>(() => new Set());

/**
 * Only the resident holds a voucher, valid for sixty more days; for anyone else the endpoint
 * replies with an empty object.
 */
const vouchers = worldPart(({ people: { resident } }) => [
  {
    voucherId: 71,
    userId: resident.id,
    voucherName: '软装焕新券',
    amount: 500,
    expireDate: dayText(daysAgo(-60)),
  },
]);

/**
 * The window is due once the order has rights and until it is put away. Two endpoints share this
 * answer, so dismissing it silences both.
 */
function popup(call: Call, orderNum: unknown) {
  const order = askedOrder(call, orderNum);
  const isDue = hasRights(order) && !dismissed(call.world).has(order.orderId);
  return { popupFlag: isDue ? 1 : 0, orderNum: order.orderId, gradeId: order.gradeId };
}

/**
 * A grade exists if gradeNames has a name at its number; the number is returned for use as an
 * index.
 */
function askedGrade(gradeId: unknown): number {
  if (!gradeNames[number(gradeId)]) throw new Refusal('会员等级不存在');
  return number(gradeId);
}

/**
 * Shared by reading and confirming a choice, so both refuse an order without rights and a
 * classification that leaves nothing to choose.
 */
function orderWithChoice(call: Call, orderNum: unknown, classifyNo: unknown) {
  const order = askedOrder(call, orderNum);
  if (!hasRights(order)) throw new Refusal('支付定金后即可享受会员权益');
  if (number(classifyNo) !== Classify.CHOICE) throw new Refusal('该类权益无需选择');
  return order;
}

const handlers: Handlers = {
  '/doz/getValidVoucher': (_, { world, user }) =>
    vouchers(world).find(({ userId }) => userId === user.id) ?? reply({}),
  '/right/mine': ({ orderNum }, call) => ownRights(call.world, askedOrder(call, orderNum)),
  '/right/detail': () => rightsRules,
  '/right/license': ({ orderNum }, call) => {
    const order = askedOrder(call, orderNum);
    // The order of the checks decides: a cancelled order gives 4 even if it was paid in full, and
    // full payment gives 2 even if there is a group deadline.
    if (order.stage === 'cancelled') return { code: 4 };
    if (isPaidInFull(call.world, order)) return { code: 2 };
    return { code: order.traits?.groupDeadline ? 1 : 0 };
  },
  '/right/classification': ({ gradeId, classifyId }) => {
    // The future list is what grade 3 has beyond the current grade. The comparison is by object
    // identity, so privilegesOf must hand out the same objects for both grades.
    const currentList = privilegesOf(number(classifyId), askedGrade(gradeId));
    return {
      currentList,
      futureList: privilegesOf(number(classifyId), 3).filter((item) => !currentList.includes(item)),
    };
  },
  '/right/queryGradeClassifyInfo': ({ gradeId, orderNum }, call) => {
    // The order is optional. Without one the general rules are returned with version flag 2 and no
    // consumption.
    const order = orderNum ? askedOrder(call, orderNum) : undefined;
    return {
      ...gradeRights(askedGrade(gradeId)),
      versionFlag: versionFlagOf(order),
      rightsItemConsumeDtoList: order ? consumptionsOf(call.world, order) : [],
    };
  },
  '/right/mine/single/classify': ({ orderNum, classifyNo }, call) => {
    const order = orderWithChoice(call, orderNum, classifyNo);
    const { gradeId } = order;
    return {
      classifyDto: {
        gradeId,
        classifyName: classifyNames[Classify.CHOICE],
        rightsConfirmedLimit: choiceLimits[gradeId],
      },
      itemDetailList: itemsOf(call.world, order, Classify.CHOICE),
    };
  },
  '/right/classify/confirm': ({ orderNum, classifyNo, itemIds }, call) => {
    // Wrapping and flattening accepts a single id as well as a list. A choice that breaks a rule
    // throws inside choose, so true is returned only after it was stored.
    choose(
      call.world,
      orderWithChoice(call, orderNum, classifyNo),
      [itemIds].flat().map((id) => number(id)),
    );
    return true;
  },
  '/right/judgeOrderRightPopup': ({ orderNum }, call) => popup(call, orderNum),
  '/popup/judgeRightPopup': ({ orderNum }, call) => popup(call, orderNum),
  '/popup/cancelRightPopup': ({ orderNum }, call) => {
    // A set, so putting the window away twice changes nothing.
    dismissed(call.world).add(askedOrder(call, orderNum).orderId);
  },
};

export default feature({ handlers: [handlers, membershipOrders, subsidyHandlers], links });

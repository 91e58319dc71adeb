import { daysAgo, dayText } from '../dates';
import { type Call, Refusal, reply } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { gradeDeadline, gradeTerms } from '../order/grades';
import { askedOrder, gradeName, type Order } from '../order/orders';
import { hasReached } from '../order/stages';
import { worldPart } from '../World';
import { membershipOrders } from './memberships';

const NOT_CHOSEN = 0;
const CHOSEN = 1;

/** Orders whose customer has put the rights window away. */
const dismissed = worldPart<Set<number>>(() => new Set());

const vouchers = worldPart(({ people: { resident } }) => [
  {
    voucherId: 71,
    userId: resident.id,
    voucherName: '软装焕新券',
    amount: 500,
    expireDate: dayText(daysAgo(-60)),
  },
]);

const hasRights = (order: Order) => hasReached(order.stage, 'deposited');

const gradeNodes = (order: Order) =>
  gradeTerms.map(({ amount, days }) => ({
    gradeAmount: amount,
    getCurrentNodeTimeStr: dayText(gradeDeadline(order, days)),
  }));

function popup(call: Call, orderNum: unknown) {
  const order = askedOrder(call, orderNum);
  const isDue = hasRights(order) && !dismissed(call.world).has(order.orderId);
  return { popupFlag: isDue ? 1 : 0, orderNum: order.orderId, gradeId: order.gradeId };
}

const handlers: Handlers = {
  '/doz/getValidVoucher': (_, { world, user }) =>
    vouchers(world).find(({ userId }) => userId === user.id) ?? reply({}),
  '/right/mine': ({ orderNum }, call) => {
    const order = askedOrder(call, orderNum);
    if (!hasRights(order)) throw new Refusal('支付定金后即可享受会员权益');
    const { gradeId, orderId } = order;
    return {
      orderId,
      gradeId,
      gradeName: gradeName(order),
      itemCount: 4 + 2 * gradeId,
      currentTime: dayText(Date.now()),
      nodeDtoList: gradeNodes(order),
      loan: gradeId > 1 ? { consumeStatus: CHOSEN } : undefined,
      cash: gradeId > 2 ? { consumeStatus: NOT_CHOSEN } : undefined,
    };
  },
  '/right/judgeOrderRightPopup': ({ orderNum }, call) => popup(call, orderNum),
  '/popup/judgeRightPopup': ({ orderNum }, call) => popup(call, orderNum),
  '/popup/cancelRightPopup': ({ orderNum }, call) => {
    dismissed(call.world).add(askedOrder(call, orderNum).orderId);
  },
};

export default feature({ handlers: [handlers, membershipOrders] });

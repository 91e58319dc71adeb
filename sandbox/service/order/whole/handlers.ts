/*
 * Maps the request paths of whole orders to their handlers. Handlers for a particular order get it
 * through askedOrder, which refuses orders the user may not see, and then pass it to the builders
 * of the views or to the moves. The handlers that confirm something change the order in place.
 */
import { number, Refusal, reply, text } from '../../endpoint';
import { isShared } from '../../family/families';
import type { Handlers } from '../../handlers';
import { askedOrder, orders } from '../orders';
import { finalPriceOf, priceDropOf } from '../price';
import { canMove, moveOrder } from '../stages';
import { checklistOf } from './contents';
import { ADVISER_MOBILE } from './facts';
import { familyOrderDetail } from './familyOrderDetail';
import { awaitsConfirmation, confirmSolution } from './moves';
import { chosenSolutionWithRooms, orderRecord } from './orderRecord';

const NOT_OWN_GROUP_ORDER = 103007;

const serviceFlow = [
  ['预约咨询', '留下您的房产信息，专属置家顾问将在24小时内与您联系，了解您的居住需求。'],
  ['支付定金', '支付定金后即可锁定会员权益，设计师开始为您的户型量身设计。'],
  ['选择方案', '在线查看全屋效果，自由调整硬装材料与软装家具，价格实时可见。'],
  ['签约付款', '核对Tavora清单并签署电子合同，付清款项后订单进入交付阶段。'],
  ['施工交付', '您同意开工后，Kel管家统筹采购、施工与家具进场，每个节点在线可查。'],
  ['验收入住', '全屋保洁后与您逐项验收。入住后如有问题，可随时通过“极速报修”联系我们。'],
];

export const wholeOrderHandlers: Handlers = {
  '/programOrder/queryAllProductOrderDetailById': ({ orderId }, call) =>
    orderRecord(call.world, askedOrder(call, orderId)),
  '/programOrder/queryValetOrderDetailById': ({ orderId }, call) =>
    orderRecord(call.world, askedOrder(call, orderId)),
  '/programOrder/queryFamilyOrderDetail': ({ orderId }, call) => {
    // Searches the orders of all users, because a stranger's group order needs its own refusal
    // code. This must come before askedOrder, whose general refusal would otherwise win.
    const named = orders(call.world).find((order) => order.orderId === number(orderId));
    if (named?.traits?.groupDeadline && !isShared(call.world, call.user, named.ownerId))
      throw new Refusal('所选订单与拼团订单不一致', NOT_OWN_GROUP_ORDER);
    return familyOrderDetail(call.world, askedOrder(call, orderId));
  },
  '/programOrder/querySolutionOrderInfo': ({ orderId }, call) =>
    chosenSolutionWithRooms(call.world, askedOrder(call, orderId)) ?? reply({}),
  '/productprogram/queryFlowDesc': () => ({
    descList: serviceFlow.map(([keyDesc, valueDesc]) => ({ keyDesc, valueDesc })),
  }),

  '/programOrder/querySoftAndHardListById': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    return {
      ...checklistOf(call.world, order),
      homeAdviserMobile: ADVISER_MOBILE,
      preConfirmFlag: awaitsConfirmation(call.world, order),
    };
  },
  '/programOrder/v5/preConfirmSolution': ({ orderId, feedBack }, call) => {
    // confirmSolution throws when the order cannot be confirmed, so feedback is stored only after
    // a successful confirmation.
    const order = askedOrder(call, orderId);
    confirmSolution(call.world, order);
    if (feedBack) order.complaints.push(text(feedBack));
  },
  // Confirms whatever the order waits for: the design demand, or the start of the work.
  '/programOrder/demandConfirmation': ({ orderId, feedBack }, call) => {
    // Here the feedback is stored first and is kept even if no move turns out to be possible.
    const order = askedOrder(call, orderId);
    if (feedBack) order.complaints.push(text(feedBack));
    // Takes the first move that the current stage allows, so one request makes at most one step.
    // With none, the user gets a message and demandResult is false, but the prices are still
    // returned.
    const move = (['submitDemand', 'startWork'] as const).find((name) => canMove(order.stage, name));
    if (move) moveOrder(order, move);
    else call.say('当前订单状态不支持此操作');
    // Only confirming the demand earns the award; consenting to the start of the work does not.
    if (move === 'submitDemand') call.award('确认设计需求', 100);
    return {
      demandResult: move !== undefined,
      finalOrderPrice: finalPriceOf(order),
      preferentialAmount: priceDropOf(order),
    };
  },
};

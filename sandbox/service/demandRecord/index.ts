/*
 * Answers requests about the design demands of an order: its list of records, the state and
 * answers of one record, the owner's confirmation by SMS code, and the houses a person could
 * submit for. A handler first resolves its order or demand through askedOrder or askedDemand, or
 * checks the sharing right itself, and only then reads the world. Rows and answers are shaped in
 * the views module, while the rules for submitting and confirming come from the demands module.
 * The feature at the end joins the handlers with the sample links.
 */
import { verifySms } from '../account/sms';
import { number, Refusal, text } from '../endpoint';
import { families, isShared } from '../family/families';
import { feature } from '../feature';
import { pushNews } from '../feed/push';
import type { Handlers } from '../handlers';
import { listed } from '../house/houseViews';
import { askedOrder, houseOf, type Order, orders } from '../order/orders';
import { stages } from '../order/stages';
import { isPaidInFull } from '../order/whole/moves';
import {
  askedDemand,
  confirmDemand,
  demandsOf,
  openDemand,
  statusNames,
  submitStatus,
  TaskStatus,
} from '../submitDesign/demands';
import { roomsOfType } from '../submitDesign/layouts';
import type { World } from '../World';
import { links } from './links';
import { listedDemand, questionsOf } from './views';

/** 1: the house can't get a demand at all; 2: not just now. */
function obstacleOf(world: World, order: Order) {
  // Tested before submitStatus, so a house type without room layouts gives 1 whatever state the
  // order is in.
  if (!roomsOfType(houseOf(world, order).houseTypeId).length)
    return { errorStatus: 1, errorStatusStr: '户型图绘制中，暂不能提交' };
  const { code, message } = submitStatus(world, order);
  // Every non-zero code becomes 2, so the precise reason survives only in the message.
  return { errorStatus: code ? 2 : 0, errorStatusStr: message };
}

const handlers: Handlers = {
  '/personalneed/queryStyleRecord': ({ orderId }, call) => {
    const { world, user } = call;
    const order = askedOrder(call, orderId);
    const submitterId = openDemand(world, order)?.submitterId;
    // The search covers the members of all families, not just the caller's. A submitter who is in
    // none of them is shown as 家人.
    const member = families(world)
      .flatMap(({ members }) => members)
      .find(({ userId }) => userId === submitterId);
    const { orderStatus, orderSubStatus } = stages[order.stage];
    // The cover reminder needs an open demand from somebody else: with none open submitterId is
    // undefined, and one's own demand raises no reminder.
    return {
      styleRecordList: demandsOf(world, order).map((demand) => listedDemand(world, order, demand)),
      allMoney: Number(isPaidInFull(world, order)),
      isLoan: 0,
      orderStatus,
      orderSubStatus,
      whetherCoverReminder: submitterId !== undefined && submitterId !== user.id,
      whetherUserName: member?.tagName ?? '家人',
    };
  },

  '/style/queryQuestionAnwserSimpleInfo': ({ orderId, commitRecordId }, call) => {
    const { world } = call;
    // A usable record id decides both demand and order, and orderId is then ignored.
    const named = number(commitRecordId) ? askedDemand(call, commitRecordId) : undefined;
    const order = named?.order ?? askedOrder(call, orderId);
    const { code, message } = submitStatus(world, order);
    // Without a named record, taskStatus is that of the first demand in the list, or null when
    // there is none. lastTaskIsUnderDesign looks at the open demand even if another record was
    // named.
    return {
      taskStatus: (named?.demand ?? demandsOf(world, order)[0])?.status ?? null,
      solutionId: order.solution?.solutionId,
      allMoney: Number(isPaidInFull(world, order)),
      specialFlag: code,
      specialMessage: message,
      solutionsHasRead: order.solution !== undefined,
      lastTaskIsUnderDesign: openDemand(world, order)?.status === TaskStatus.designing,
      isConfirmed: order.history.some(({ stage }) => stage === 'signed'),
    };
  },

  '/style/queryQuestionAnwserDetail': ({ commitRecordId }, call) =>
    questionsOf(askedDemand(call, commitRecordId).demand),

  // Only a code that went to the owner's own phone counts, whatever number the request names.
  '/designDemand/affirmDesignDemand': ({ designDemandId, authCode }, call) => {
    const { world } = call;
    const { demand, order } = askedDemand(call, designDemandId);
    const owner = Object.values(world.people).find(({ id }) => id === order.ownerId);
    // The result is not used, so a wrong code can stop the confirmation only by throwing. That is
    // why this call must stay ahead of confirmDemand and the news.
    verifySms(world, { mobile: text(owner?.mobile), kind: 'demand' }, authCode);
    confirmDemand(world, order, demand);
    pushNews(world, order, 1);
    return { taskId: demand.taskId };
  },

  '/designDemand/queryUserHouseListForDesignDemandTool': ({ userId }, { world, user }) => {
    // The userId comes from the request and the filter below runs over the orders of everyone, so
    // this check has to come first.
    if (!isShared(world, user, number(userId))) throw new Refusal('无权查看该用户的房产');
    const houseList = orders(world)
      .filter(({ ownerId }) => ownerId === number(userId))
      .map((order) => {
        const { houseTypeId, buildingName, houseType } = listed(world, houseOf(world, order));
        // The first demand stands for the house. Without one the row reports 0 and 未提交.
        const status = demandsOf(world, order).at(0)?.status;
        return {
          orderNum: order.orderId,
          houseTypeId,
          buildingName,
          houseLayoutName: houseType,
          taskStatus: status ?? 0,
          taskStatusName: status ? statusNames[status] : '未提交',
          ...obstacleOf(world, order),
        };
      });
    return { houseCount: houseList.length, houseList };
  },
};

export default feature({ handlers, links });

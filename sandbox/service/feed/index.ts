/*
 * Answers the home screen's requests: the main card, the message lists, two reminders to staff and
 * the customer's final check of the home. The card and the messages are also built for a caller
 * without a visitor, with no house or order of their own. The reminders and the final check need
 * an order, fetched by `askedOrder`, and test its stage before they answer or change anything.
 */
import { number, Refusal, text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { housesOf } from '../house/houses';
import { askedOrder, orderOf } from '../order/orders';
import { canMove } from '../order/stages';
import { acceptHome } from '../order/whole/moves';
import { pageOf } from '../page';
import { coreCard } from './coreCard';
import { demo, demoButtons } from './demo';
import { feed } from './feed';
import { links } from './links';
import { staffActions } from './staffActions';

const handlers: Handlers = {
  '/mainPage/v600/mainCore': ({ orderId, customerHouseId }, call) => {
    const own = call.visitor ? housesOf(call) : [];
    // The house id wins; the order id is tried only when no house matches it. With no match at
    // all, `house` and `order` stay undefined and are passed to `coreCard` like that.
    const house =
      own.find((candidate) => candidate.customerHouseId === number(customerHouseId)) ??
      own.find((candidate) => candidate.orderId === number(orderId));
    const order = house && orderOf(call.world, house);
    const card = coreCard(call.world, house, order, Boolean(call.visitor));
    return { coreOperationAreaInfo: card, alertInfo: {} };
  },
  '/message/getMessageFlowTabList': ({ orderId, tabFlag, pageNo, pageSize }, call) => {
    const order = call.visitor && orderId ? askedOrder(call, orderId) : undefined;
    return pageOf(feed(number(tabFlag, 1), call.world, call.visitor, order), pageNo, pageSize).items;
  },
  '/message/getDefaultMessageFlowList': ({ pageNo, pageSize }, { world }) =>
    pageOf(feed(1, world, undefined, undefined), pageNo, pageSize).items,

  '/task/urge/designDemand': ({ orderId }, call) => {
    if (askedOrder(call, orderId).stage !== 'designing') throw new Refusal('当前没有进行中的设计任务');
    return { message: '催单成功', subMessage: '设计师会加快出图，请耐心等待' };
  },
  '/task/urge/deliveryPlan': ({ orderId }, call) => {
    if (askedOrder(call, orderId).stage !== 'scheduled') throw new Refusal('当前没有待排期的交付计划');
    return { message: '催单成功', subMessage: '交付管家将尽快与您确认开工时间' };
  },
  '/delivery/finalCheck': ({ orderId, comment, confirm }, call) => {
    const order = askedOrder(call, orderId);
    if (!canMove(order.stage, 'accept')) throw new Refusal('新家尚未完工，暂不能验收');
    // Any value but 1 counts as a complaint: the text is kept on the order and its stage is not
    // touched here, so the customer can still accept later.
    if (number(confirm) === 1) {
      acceptHome(call.world, order);
      call.say('验收通过，欢迎回家');
    } else {
      order.complaints.push(text(comment));
      call.say('反馈已提交，交付管家会尽快联系您');
    }
  },
};

export default feature({ handlers: [handlers, demo], undeclaredHandlers: demoButtons, links, staffActions });

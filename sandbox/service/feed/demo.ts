import { Refusal, text } from '../endpoint';
import type { Handlers, UndeclaredHandlers } from '../handlers';
import { askedOrder } from '../order/orders';
import { renderPicture } from '../solution/renders';
import { pushNews, recommendCases } from './push';
import { nextStep } from './steps';

/**
 * In milliseconds, as setTimeout takes it.
 */
const PUSH_DELAY = 1500;

export const demo: Handlers = {
  '/demo/queryButtonList': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    const next = nextStep(call.world, order);
    const query = `?orderId=${order.orderId}`;
    const advance = next && {
      buttonName: next.name,
      icon: 'picture://icon/next',
      buttonUrl: `api://demo/advance${query}`,
    };
    const remark = {
      buttonName: '推送新推荐',
      icon: 'picture://icon/bell',
      buttonUrl: `api://demo/push${query}`,
    };
    // Advancing comes first while a step is left; a completed order keeps only the push button.
    return { buttonList: advance ? [advance, remark] : [remark] };
  },
};

export const demoButtons: UndeclaredHandlers = {
  '/demo/advance': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    const next = nextStep(call.world, order);
    // A button from an older list can still be pressed after the last step, so the step is looked
    // up again here.
    if (!next) throw new Refusal('当前订单已完成全部流程');
    // Runs before pushNews, which therefore sees the order as the step left it.
    next.run(call.world, order);
    pushNews(call.world, order);
    call.say(`已完成：${next.name}`);
  },
  '/demo/push': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    // Delayed: the caller reloads the feed first, and cards that it already has would not count as new.
    setTimeout(() => recommendCases(call.world, order), PUSH_DELAY);
    call.say('新推荐马上送达');
  },
  '/demo/render': ({ topic }, { world }) => ({
    taskId: renderPicture(world, text(topic), 'picture://room/nordic-living-37'),
  }),
};

import type { Call } from '../endpoint';
import { Refusal, text } from '../endpoint';
import type { Handlers, UndeclaredHandlers } from '../handlers';
import { areaOf } from '../house/houses';
import { publish } from '../links';
import { noticesOf } from '../message/notices';
import { askedOrder, choose, houseOf, type Order } from '../order/orders';
import { dues, pay } from '../order/payments';
import { type Move, moveOrder, type Stage } from '../order/stages';
import { renderPicture } from '../solution/renders';
import type { World } from '../World';
import { feedCard } from './feed';

const PUSH_DELAY = 1500;

interface Step {
  name: string;
  run(world: World, order: Order): void;
}

const step = (name: string, move: Move): Step => ({ name, run: (_, order) => moveOrder(order, move) });
const payDues = (name: string): Step => ({
  name,
  run: (world, order) => pay(world, order, dues(world, order).stageRemainAmount, 91),
});

/** What moves a demonstration on, stage by stage: the part that staff or the customer would play. */
const steps: Partial<Record<Stage, Step>> = {
  created: payDues('支付定金'),
  interested: payDues('支付定金'),
  deposited: step('提交设计需求', 'submitDemand'),
  designing: step('完成设计方案', 'deliverDesign'),
  designed: {
    name: '确认设计方案',
    run(world, order) {
      const house = houseOf(world, order);
      choose(world, order, house.styleIds[0] ?? 1, areaOf(house));
    },
  },
  unsigned: step('生成服务合同', 'prepareContract'),
  signing: step('签署服务合同', 'sign'),
  signed: payDues('支付合同款'),
  scheduled: step('开工', 'startWork'),
  building: step('硬装完工', 'furnish'),
  furnishing: step('软装进场', 'finishWork'),
  checking: step('验收通过', 'accept'),
};

/** The host application hears of news on the topic "push/<user id>" and hands them to the home. */
function push({ world }: Call, order: Order, refreshType: 2 | 3) {
  const feedMessage = [[feedCard(noticesOf(order)[0])], [], [], []];
  publish(world, `push/${order.ownerId}`, { orderId: order.orderId, refreshType, feedMessage });
}

export const demo: Handlers = {
  '/demo/queryButtonList': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    const next = steps[order.stage];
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
    return { buttonList: advance ? [advance, remark] : [remark] };
  },
};

export const demoButtons: UndeclaredHandlers = {
  '/demo/advance': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    const next = steps[order.stage];
    if (!next) throw new Refusal('当前订单已完成全部流程');
    next.run(call.world, order);
    push(call, order, 3);
    call.say(`已完成：${next.name}`);
  },
  '/demo/push': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    // Whoever asked reloads the feed first, and what it holds already is no news.
    setTimeout(() => {
      const content = `小Kel为您挑选了第${order.remarks.length + 1}组同小区新案例`;
      order.remarks.push({ title: '案例推荐', content, at: Date.now() });
      push(call, order, 2);
    }, PUSH_DELAY);
    call.say('新推荐马上送达');
  },
  '/demo/render': ({ topic }, { world }) => ({
    taskId: renderPicture(world, text(topic), 'picture://room/nordic-living'),
  }),
};

/*
 * Lays out the construction calendar, from the first meeting to completion, as dates the customer
 * can expect. Each entry of planNodes gives a day of the standard plan, which siteOf's planned
 * turns into a real moment for this order. Before there is anything to count from, dates are null
 * and the length is 0.
 */
import { DAY, dayText } from '../dates';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import { PLAN_DAYS } from './phases';
import { dateOf, daysBetween } from './progress';
import { siteOf } from './sites';

/**
 * The keys become fields of the answer. The names also find an order's time changes, so renaming
 * one here would break that match.
 */
const planNodes: Record<string, [day: number, name: string, description: string]> = {
  start: [0, '开工交底', '设计师、Kel师傅和工长到场核对图纸，欢迎您一同参加。'],
  waterStart: [6, '水电开槽', '按交底确认的点位开槽布管，这几天现场噪音较大。'],
  waterproof: [30, '防水施工', '厨卫与阳台涂刷两遍防水，随后进行48小时闭水试验。'],
  waterCheck: [40, '水电验收', 'Kel师傅检查水路打压、电路绝缘和闭水结果，通过后邀请您评价。'],
  woodStart: [41, '瓦木进场', '瓦工、木工进场，搭建吊顶并找平墙地面。'],
  tiling: [73, '瓷砖铺贴', '按排版图铺贴厨卫墙地砖，铺贴后24小时内请勿踩踏。'],
  woodCheck: [84, '瓦木验收', '检查瓷砖空鼓、平整度和吊顶的牢固程度。'],
  painting: [85, '墙面涂刷', '批刮腻子、打磨后涂刷一底两面乳胶漆。'],
  fitting: [100, '主材安装', '安装地板、木门、灯具和洁具。'],
  finalEnd: [PLAN_DAYS, '竣工结束', '全屋保洁并完成竣工验收，之后软装家具陆续进场。'],
};

const publicHolidays = ['01-01', '01-02', '05-01', '05-02', '05-03', '10-01', '10-02', '10-03'];

const holidaysFrom = (start: number | undefined, days: number) =>
  start
    ? Array.from({ length: days }, (_, day) => dayText(start + day * DAY)).filter((date) =>
        publicHolidays.includes(date.slice(5)),
      )
    : [];

export const schedule: Handlers = {
  '/delivery/getHardSchedule': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    const { site, planned, end } = siteOf(call.world, order);
    const nodes = Object.fromEntries(
      Object.entries(planNodes).map(([key, [day, nodeName, nodeDesc]]) => {
        // A date that has moved counts once the customer has agreed to it.
        const startDate =
          order.timeChanges.find(({ name }) => name === nodeName)?.before ?? dateOf(planned(day));
        // Only the entry for day 0 carries holidays, and it covers the whole construction.
        return [
          key,
          { startDate, nodeName, nodeDesc, holidays: day ? [] : holidaysFrom(planned(0), site.planDays) },
        ];
      }),
    );
    // Once the construction has ended, the actual end replaces the planned one.
    const lastDay = end ?? planned(PLAN_DAYS);
    return {
      startDate: dateOf(planned(0)),
      endDate: dateOf(lastDay),
      days: daysBetween(planned(0), lastDay),
      daysUnit: '天',
      deliverStatus: end ? 7 : 6,
      scheduleDesc:
        '以上为计划日期，法定节假日按小区规定暂停施工。如因天气、物业要求或方案变更需要调整，Kel师傅会提前与您确认。',
      ...nodes,
      finalEnd: nodes.finalEnd,
    };
  },
};

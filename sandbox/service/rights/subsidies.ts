/*
 * Works out an order's decoration subsidy from its ledger and answers the requests about it. No
 * subsidy is stored: each request turns the ledger entries into records again and compares their
 * due dates with the clock, so a record becomes paid out merely by time passing. The state kept
 * here is a set of order ids whose amounts are hidden, which one handler toggles and another
 * reports.
 */
import type { SubsidyRecord } from '@/module/decoration/rights/subsidy/SubsidyApi';
import { DAY, dayText } from '../dates';
import type { Handlers } from '../handlers';
import { type Entry, ledger, paidFor } from '../order/ledger';
import { askedOrder, type Order } from '../order/orders';
import { isPaidInFull } from '../order/whole/moves';
import { type World, worldPart } from '../World';
import { hasRights } from './ownRights';
import { Classify } from './privileges';
import { sectionOf } from './rules';

/**
 * Yearly rate as a fraction. The text "4.8%" is written out separately in the rules and in each
 * record, so all three must change together.
 */
const RATE = 0.048;
const TERM = 30;
const LEAST_PAID = 20_000;
const Status = { TO_SETTLE: 0, PAID_OUT: 2 };

export const subsidyRules = [
  `装修款累计交满${LEAST_PAID}元后，每笔交款按年化4.8%计算${TERM}天的装修补贴。`,
  `补贴在交款满${TERM}天后结算，发放到您绑定的银行卡。`,
  '发生退款或取消订单时，退款部分对应的补贴将被回收。',
];

const masked = worldPart(() => new Set<number>());
/**
 * Rounds to two decimals. It is applied to each record and again to the total, because adding
 * rounded amounts can leave a floating point remainder.
 */
const cents = (yuan: number) => Math.round(yuan * 100) / 100;

/**
 * A payment falls due 30 days after it was made, a refund at its own time. Amounts come out
 * positive for both, so `subsidyType` alone tells a grant (1) from a recovery (2). A payment of
 * 100000 yields 100000 × 0.048 × 30 / 365 = 394.52.
 */
function recordOf({ amount, at }: Entry) {
  const due = amount > 0 ? at + TERM * DAY : at;
  return {
    status: due <= Date.now() ? Status.PAID_OUT : Status.TO_SETTLE,
    subsidyType: amount > 0 ? 1 : 2,
    subsidySettleAmount: cents((Math.abs(amount) * RATE * TERM) / 365),
    subsidySettleDate: dayText(due),
    totalAmount: Math.abs(amount),
    subsidyRate: '4.8%',
    subsidyDays: TERM,
  } satisfies SubsidyRecord;
}

export function subsidiesOf(world: World, order: Order) {
  const records = ledger(world)
    .filter(({ orderId, unit, isRebate }) => orderId === order.orderId && unit === 'yuan' && !isRebate)
    .map(recordOf);
  const [granted, recovered] = [1, 2].map((type) =>
    records.filter(({ subsidyType }) => subsidyType === type),
  );
  const sum = (list: typeof records) => list.reduce((total, record) => total + record.subsidySettleAmount, 0);
  // The total includes grants that are still to settle. A payment of 100000 and a refund of 50000
  // give 394.52 − 197.26 = 197.26.
  return {
    totalAmount: cents(sum(granted) - sum(recovered)),
    decorationSubsidyNormalFront: granted,
    decorationSubsidyRefundFront: recovered,
  };
}

/**
 * The assertion holds as long as the catalogue has a basic privilege for grade 0; otherwise
 * `sectionOf` returns undefined.
 */
const basics = sectionOf(Classify.BASIC, 0)!;
const allMoney = (world: World, order: Order) => (isPaidInFull(world, order) ? 1 : 0);

export const subsidyHandlers: Handlers = {
  '/right/queryMineRights': ({ orderNum }, call) => {
    const { world } = call;
    const order = askedOrder(call, orderNum);
    const paid = paidFor(world, order.orderId);
    return {
      ...subsidiesOf(world, order),
      mineDecorationSubsidyBgImg: 'picture://rights/subsidyCard',
      allMoney: allMoney(world, order),
      showSubsidyMoney: hasRights(order),
      achieveSubsidyStandardFlag: paid >= LEAST_PAID ? 2 : 1,
      confirmReapAmount: paid,
      orderNum: String(order.orderId),
      moneyHideStatus: masked(world).has(order.orderId),
      jiBenQuanYi: basics,
    };
  },
  '/right/updateMoneyHideStatus': ({ orderNum }, call) => {
    const { orderId } = askedOrder(call, orderNum);
    // `delete` returns false when the id was not in the set, so each request flips the state.
    if (!masked(call.world).delete(orderId)) masked(call.world).add(orderId);
  },
  '/right/queryPublicityInfo': ({ orderNum }, call) => {
    // An absent, zero or non-numeric order number asks for the page without an order; it then
    // reports 0 for `allMoney` and no right to apply.
    const order = Number(orderNum) ? askedOrder(call, orderNum) : undefined;
    // The items are copied before their picture changes from medal to plaque, because `basics` is
    // shared with the answer of `queryMineRights`.
    return {
      decorationSubsidyHeadImage: 'picture://rights/subsidyHead',
      decorationSubsidyExamplePic: 'picture://rights/subsidyExample',
      decorationSubsidyInfo: subsidyRules.map((rule, index) => `<p>${index + 1}. ${rule}</p>`).join(''),
      allMoney: order ? allMoney(call.world, order) : 0,
      canApplySubsidy: !!order && order.stage !== 'cancelled',
      jiBenQuanYi: {
        ...basics,
        classifyDetailList: basics.classifyDetailList.map((item) => ({
          ...item,
          url: item.url?.replace('medal', 'plaque'),
        })),
      },
    };
  },
};

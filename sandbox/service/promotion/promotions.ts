/*
 * Decides which offers an order may join, what state they are in and what joining them does to the
 * price. Offer dates count from today and so move along with it, while the chosen codes, their
 * total and the deadline are stored on the order. The status, the views and the joining share
 * mayJoin as their gate. Joining replaces earlier terms and then settles payments.
 */
import type { PromotionSummary } from '@/module/decoration/order/promotion/Promotion';
import { daysAgo, dayText } from '../dates';
import { Refusal } from '../endpoint';
import type { Order } from '../order/orders';
import { changePrice, dues, settle } from '../order/payments';
import { validPromotions } from '../order/price';
import { hasReached } from '../order/stages';
import { activityCoverAddress } from '../pictures/address';
import type { World } from '../World';

interface Offer {
  activityId: number;
  code: string;
  name: string;
  amount: number;
  rule: string;
  /** Its first and its last day, counted from today. */
  days: [number, number];
  /**
   * Codes that can't be joined together with this one; FULL_PAY and NEIGHBOUR name each other.
   */
  excludes: string[];
}

const offers: Offer[] = [
  {
    activityId: 311,
    code: 'FULL_PAY',
    name: '全款立减',
    amount: 5000,
    rule: '活动期内付清全款，立减5000元',
    days: [-20, 2],
    excludes: ['NEIGHBOUR'],
  },
  {
    activityId: 312,
    code: 'NEIGHBOUR',
    name: '邻里同装礼',
    amount: 3000,
    rule: '与同小区邻居一起签约，立减3000元',
    days: [-10, 20],
    excludes: ['FULL_PAY'],
  },
  {
    activityId: 313,
    code: 'APP',
    name: 'App下单专享',
    amount: 800,
    rule: '在App内支付订单，立减800元',
    days: [-30, 30],
    excludes: [],
  },
  {
    activityId: 314,
    code: 'ANNIVERSARY',
    name: '周年庆感恩回馈',
    amount: 6000,
    rule: '周年庆期间签约，立减6000元',
    days: [12, 19],
    excludes: [],
  },
];

const Status = { endingSoon: 1, running: 2, notStarted: 3, joined: 4 };
const Situation = { none: 1, offered: 3, awaitingPayment: 4, enjoyed: 6 };

const hasStarted = ({ days }: Offer) => days[0] <= 0;
/**
 * The count runs backwards into the past, hence the minus: a last day of 2 becomes 23:59 two days
 * from now.
 */
const endOf = ({ days }: Offer) => daysAgo(-days[1], 23, 59);
const dateOf = (days: number) => dayText(daysAgo(-days)).replaceAll('-', '.');

/** Once paid for, what the order has joined is final. */
function mayJoin(world: World, order: Order): boolean {
  // Having nothing left to pay is not enough by itself; without joined promotions the order can
  // still take part if its stage allows.
  const isEnjoyed = validPromotions(order) && dues(world, order).stageRemainAmount === 0;
  return hasReached(order.stage, 'unsigned') && !hasReached(order.stage, 'scheduled') && !isEnjoyed;
}
const isJoined = (order: Order, { code }: Offer) => validPromotions(order)?.codes.includes(code) ?? false;
/**
 * When joining is closed, just the offers already joined remain, so statusOf can call them joined
 * without looking them up.
 */
const offersFor = (world: World, order: Order) =>
  order.stage === 'cancelled'
    ? []
    : offers.filter((offer) => mayJoin(world, order) || isJoined(order, offer));

function statusOf(world: World, order: Order, offer: Offer) {
  if (!mayJoin(world, order)) return Status.joined;
  if (!hasStarted(offer)) return Status.notStarted;
  // Three days or fewer count as ending soon: FULL_PAY with 2 does, NEIGHBOUR with 20 is running.
  return offer.days[1] <= 3 ? Status.endingSoon : Status.running;
}

function situationOf(world: World, order: Order) {
  if (offersFor(world, order).length === 0) return Situation.none;
  // Past the check above, an order closed to joining has offers left just because it joined them.
  if (!mayJoin(world, order)) return Situation.enjoyed;
  return validPromotions(order) ? Situation.awaitingPayment : Situation.offered;
}

/**
 * The smallest amount is taken over the offers that have started, here 800, whether or not this
 * order may join them. At least one must have started, since Math.min of nothing is Infinity.
 */
export const promotionSummary = (world: World, order: Order): PromotionSummary => ({
  promotionCode: situationOf(world, order),
  minPromotionMoney: Math.min(...offers.filter(hasStarted).map(({ amount }) => amount)),
  totalPromotionMoney: validPromotions(order)?.amount ?? 0,
  minTime: validPromotions(order)?.deadline,
  promotionList: offersFor(world, order).map((offer) => ({
    actCode: offer.code,
    actName: offer.name,
    status: statusOf(world, order, offer),
    isSelect: Number(isJoined(order, offer)),
    promotionAmount: offer.amount,
    rewardRuleDesc: offer.rule,
    startTimeDesc: dateOf(offer.days[0]),
    endTimeDesc: dateOf(offer.days[1]),
    mutexPromotions: offer.excludes,
  })),
});

const coverScenes = ['modern-living', 'nordic-dining', 'cream-bedroom', 'japanese-living'];

/**
 * The offer must be an entry of offers itself: indexOf compares identity, and a copy would find no
 * scene.
 */
export const coverOf = (offer: Offer) =>
  activityCoverAddress(coverScenes[offers.indexOf(offer) % coverScenes.length], offer.name, offer.rule);

export const findOffer = (id: number) => offers.find(({ activityId }) => activityId === id);

export const activitiesOf = (world: World, order: Order) =>
  offersFor(world, order).map((offer) => ({
    activityId: offer.activityId,
    activityName: offer.name,
    headBanner: { imgUrl: coverOf(offer) },
    isIn: isJoined(order, offer),
    isAvailable: mayJoin(world, order) && hasStarted(offer),
  }));

/** The terms of joining these promotions together; without codes there are none. */
function termsOf(codes: string[]) {
  const chosen = offers.filter((offer) => codes.includes(offer.code) && hasStarted(offer));
  // Unknown, not yet started and repeated codes all make the counts differ: APP given twice finds
  // one offer for two codes.
  if (chosen.length !== codes.length) throw new Refusal('活动不存在或尚未开始');
  if (chosen.some(({ excludes }) => excludes.some((code) => codes.includes(code))))
    throw new Refusal('所选活动不能同时参与');
  if (chosen.length === 0) return undefined;
  // FULL_PAY with APP gives 5000 + 800 = 5800 and the deadline of FULL_PAY, the earlier of the
  // two.
  return {
    codes,
    amount: chosen.reduce((sum, { amount }) => sum + amount, 0),
    deadline: Math.min(...chosen.map(endOf)),
  };
}

/** Replaces the order's promotions. */
export function joinPromotions(world: World, order: Order, codes: string[]) {
  if (!mayJoin(world, order)) throw new Refusal('当前订单不能参加优惠活动');
  // Worked out before the price is touched, so that a refusal leaves the order's promotions as
  // they were. An empty list gives undefined, which removes them.
  const terms = termsOf(codes);
  changePrice(world, order, '活动优惠退款', () => {
    order.promotions = terms;
  });
  // Runs after the new terms are set, so that payments are settled with them in place.
  settle(world, order);
}

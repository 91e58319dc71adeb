import { daysAgo } from '../dates';
import { toCents } from '../solution/money';
import { type World, worldPart } from '../World';
import { DEPOSIT, orders } from './orders';
import { finalPriceOf, priceDropOf } from './price';

export interface Entry {
  id: number;
  userId: number;
  unit: 'yuan' | 'points';
  /** Positive when the customer pays or earns, negative when money goes back or points are spent. */
  amount: number;
  /** What it was for, as the customer reads it. */
  title: string;
  at: number;
  orderId?: number;
  /** 90 Alipay, 91 WeChat Pay, 92 bank card, 24 cash, 25 card terminal, 51 transfer, 146 loan */
  payType?: number;
  /** A reward for the customer, which leaves what is paid of the order as it is. */
  isRebate?: boolean;
}

export const DEPOSIT_TITLE = '定金';

/** What a customer who shows interest pays ahead of the deposit. */
export const INTEREST = { unit: 'yuan', payType: 90, amount: 1000, title: '意向金' } as const;

export const CASH = 24;
export const TRANSFER = 51;
export const BANK_CARD = 92;
export const LOAN = 146;

/** One seeded order was paid partly by a loan, overpaid a little, and has earned a rebate. */
const FINANCED = { orderId: 10012987, loan: 100_000, overpaid: 2000 };

/** All money and all points of a world. Balances are always summed up from here. */
export const ledger = worldPart<Entry[]>((world) => {
  const { owner } = world.people;
  const money = { unit: 'yuan', payType: 90 } as const;
  const payments = orders(world).flatMap((order) => {
    const { orderId, ownerId, history, traits } = order;
    const reached = (stage: string) => history.find((step) => step.stage === stage)?.at;
    const own = { ...money, orderId, userId: ownerId };
    const price = (finalPriceOf(order) ?? 0) + priceDropOf(order);
    const deposit = {
      ...own,
      amount: traits?.depositPaid ?? DEPOSIT,
      title: DEPOSIT_TITLE,
      at: reached('deposited'),
    };
    const paidAt = reached(traits?.isPrepaid ? 'unsigned' : 'scheduled');
    const rest = { ...own, amount: toCents(price - DEPOSIT), title: '合同款', at: paidAt };
    const refund = { ...own, amount: -DEPOSIT, title: '订单退款', at: deposit.at && reached('cancelled') };
    if (orderId !== FINANCED.orderId) return [deposit, rest, refund];
    const { loan, overpaid } = FINANCED;
    return [
      deposit,
      { ...rest, amount: toCents(rest.amount - loan + overpaid), payType: BANK_CARD, at: reached('signed') },
      { ...rest, amount: loan, payType: LOAN },
      { ...own, amount: -overpaid, title: '多收款退回', payType: TRANSFER, at: daysAgo(143, 15, 20) },
      { ...own, amount: -1500, title: '权益返现', payType: TRANSFER, isRebate: true, at: daysAgo(55, 11, 5) },
    ];
  });
  const interests = orders(world)
    .filter(({ stage }) => stage === 'interested')
    .map(({ orderId, ownerId, history }) => ({
      ...INTEREST,
      orderId,
      userId: ownerId,
      at: history.at(-1)?.at,
    }));
  const points = [
    { userId: owner.id, unit: 'points', amount: 1200, title: '新家签约礼', at: daysAgo(3) } as const,
    { userId: owner.id, unit: 'points', amount: 58, title: '完善个人资料', at: daysAgo(40) } as const,
    ...[2, 1].map(
      (days) =>
        ({ userId: owner.id, unit: 'points', amount: 5, title: '每日签到', at: daysAgo(days) }) as const,
    ),
  ];
  // Fixed ids, so that a link to a seeded record works in every world.
  return [...payments, ...points, ...interests].flatMap(({ at, ...entry }, index) =>
    at ? [{ ...entry, at, id: 800_001 + index }] : [],
  );
});

export function book(world: World, entry: Omit<Entry, 'id' | 'at'> & { at?: number }) {
  const booked = { at: Date.now(), ...entry, id: world.newId() };
  ledger(world).push(booked);
  return booked;
}

const sum = (entries: Entry[]) => toCents(entries.reduce((total, { amount }) => total + amount, 0));

export const paidFor = (world: World, orderId: number) =>
  sum(ledger(world).filter((entry) => entry.unit === 'yuan' && entry.orderId === orderId && !entry.isRebate));

export const depositPaidFor = (world: World, orderId: number) =>
  sum(ledger(world).filter((entry) => entry.orderId === orderId && entry.title === DEPOSIT_TITLE));

export const pointsOf = (world: World, userId: number) =>
  sum(ledger(world).filter((entry) => entry.unit === 'points' && entry.userId === userId));

import { daysAgo } from '../dates';
import { toCents } from '../solution/money';
import { type World, worldPart } from '../World';
import { DEPOSIT, orders } from './orders';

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
  /** 90 Alipay, 91 WeChat Pay, 24 cash, 25 card terminal, 146 loan */
  payType?: number;
}

/** All money and all points of a world. Balances are always summed up from here. */
export const ledger = worldPart<Entry[]>((world) => {
  const { owner } = world.people;
  const money = { unit: 'yuan', payType: 90 } as const;
  const payments = orders(world).flatMap(({ orderId, ownerId, history, solution }) => {
    const reached = (stage: string) => history.find((step) => step.stage === stage)?.at;
    const own = { ...money, orderId, userId: ownerId };
    const price = solution?.price ?? 0;
    return [
      { ...own, amount: DEPOSIT, title: '定金', at: reached('deposited') },
      { ...own, amount: toCents(price - DEPOSIT), title: '合同款', at: reached('scheduled') },
    ];
  });
  const points = [
    { userId: owner.id, unit: 'points', amount: 1200, title: '新家签约礼', at: daysAgo(3) } as const,
    { userId: owner.id, unit: 'points', amount: 68, title: '每日签到', at: daysAgo(1) } as const,
  ];
  return [...payments, ...points].flatMap(({ at, ...entry }) =>
    at ? [{ ...entry, at, id: world.newId() }] : [],
  );
});

export function book(world: World, entry: Omit<Entry, 'id' | 'at'> & { at?: number }) {
  const booked = { at: Date.now(), ...entry, id: world.newId() };
  ledger(world).push(booked);
  return booked;
}

const sum = (entries: Entry[]) =>
  Math.round(entries.reduce((total, { amount }) => total + amount, 0) * 100) / 100;

export const paidFor = (world: World, orderId: number) =>
  sum(ledger(world).filter((entry) => entry.unit === 'yuan' && entry.orderId === orderId));

export const pointsOf = (world: World, userId: number) =>
  sum(ledger(world).filter((entry) => entry.unit === 'points' && entry.userId === userId));

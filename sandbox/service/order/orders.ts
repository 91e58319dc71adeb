/*
 * Holds the whole-home orders of each world, seeded at stages from just created to finished, and
 * looks them up for others. House and order are matched through the house's `orderId` in both
 * directions. Lookups return the stored object itself, so other modules move an order on or raise
 * its grade by changing it in place. Requests go through `askedOrder`, which also checks who is
 * asking; `orderOf` and `houseOf` do not.
 */
import { daysAgo, dayText } from '../dates';
import { type Call, number, Refusal } from '../endpoint';
import { isShared } from '../family/families';
import { type House, houses } from '../house/houses';
import { selectionDraft } from '../solution/drafts';
import { seededOrderSolution } from '../solution/seeds';
import type { OrderedSolution } from '../solution/Version';
import { type World, worldPart } from '../World';
import type { Stage, Staged } from './stages';
import type { JoinedPromotions, OrderTraits } from './traits';
import { roadTo, sampleHouseId, sampleOrders } from './whole/samples';

/**
 * In yuan. It is also the second amount in `gradeTerms`, and what the ledger books for a seeded
 * deposit unless `traits.depositPaid` says otherwise.
 */
export const DEPOSIT = 10_000;

/** A whole-home order; each house has one from the day it is registered. */
export interface Order extends Staged {
  orderId: number;
  ownerId: number;
  customerHouseId: number;
  /** 1 gold, 2 platinum, 3 diamond */
  gradeId: 1 | 2 | 3;
  /** Only `orderSolution` sets it. */
  solution?: OrderedSolution;
  /** The selection that the customer left off with, as JSON text. */
  draft?: { text: string; progress: number; type: number };
  promotions?: JoinedPromotions;
  traits?: OrderTraits;
  complaints: string[];
  /** What staff sent the customer besides the news of each stage. */
  remarks: { title: string; content: string; at: number }[];
  /** Construction dates that moved and still wait for the customer's word. */
  timeChanges: { name: string; before: string; after: string }[];
}

const grades = { 1: '黄金会员', 2: '铂金会员', 3: '钻石会员' } as const;
export const gradeName = (order: Order) => grades[order.gradeId];

/** Stage by stage with the days ago when it was reached. */
const past = (...steps: [Stage, number][]): Staged => ({
  stage: steps[steps.length - 1][0],
  history: steps.map(([stage, days]) => ({ stage, at: daysAgo(days, 9 + (days % 8), (days * 7) % 60) })),
});

export const orders = worldPart<Order[]>((world) => {
  const { owner, partner, resident, landlord } = world.people;
  // A function, so that each order gets arrays of its own; with one shared object, a remark pushed
  // to one order would show up in all. Fields that differ from these must be spelled out after the
  // spread.
  const common = () => ({ complaints: [], remarks: [], timeChanges: [] });
  const draftOf = (houseId: number, styleId: number) => {
    // Relies on `houses` holding each id passed in below, as `!` checks nothing at run time.
    const house = houses(world).find(({ customerHouseId }) => customerHouseId === houseId)!;
    return { text: selectionDraft(world, house, styleId), progress: 0.25, type: 0 };
  };
  // The ledger derives seeded payments from these histories: a `deposited` step dates the deposit,
  // and a `scheduled` step normally dates the rest. Order 10013633 has only the first, so it
  // starts with 10,000 paid. Steps must run from oldest to newest, as `past` takes the last one as
  // the present stage.
  return [
    {
      orderId: 10013633,
      ownerId: owner.id,
      customerHouseId: 7001,
      gradeId: 2,
      solution: seededOrderSolution(world, 10013633, 2),
      draft: draftOf(7001, 4),
      ...past(
        ['created', 46],
        ['interested', 44],
        ['deposited', 40],
        ['designing', 37],
        ['designed', 22],
        ['unsigned', 3],
      ),
      ...common(),
    },
    {
      orderId: 10012987,
      ownerId: owner.id,
      customerHouseId: 7002,
      gradeId: 3,
      solution: seededOrderSolution(world, 10012987, 3),
      ...past(
        ['created', 190],
        ['deposited', 181],
        ['designing', 180],
        ['designed', 166],
        ['unsigned', 160],
        ['signing', 158],
        ['signed', 157],
        ['scheduled', 150],
        ['building', 62],
      ),
      ...common(),
      timeChanges: [{ name: '瓷砖铺贴', before: dayText(daysAgo(-4)), after: dayText(daysAgo(-11)) }],
    },
    {
      orderId: 10014210,
      ownerId: owner.id,
      customerHouseId: 7003,
      gradeId: 1,
      draft: draftOf(7003, 6),
      ...past(['created', 1]),
      ...common(),
    },
    {
      orderId: 10013902,
      ownerId: partner.id,
      customerHouseId: 7004,
      gradeId: 1,
      draft: draftOf(7004, 1),
      ...past(['created', 30], ['deposited', 25]),
      ...common(),
    },
    {
      orderId: 10009871,
      ownerId: resident.id,
      customerHouseId: 7005,
      gradeId: 2,
      solution: { ...seededOrderSolution(world, 10009871, 2), isOffline: true },
      ...past(
        ['created', 520],
        ['deposited', 515],
        ['designing', 510],
        ['designed', 490],
        ['unsigned', 484],
        ['signing', 483],
        ['signed', 480],
        ['scheduled', 470],
        ['building', 455],
        ['furnishing', 390],
        ['checking', 372],
        ['finished', 370],
      ),
      ...common(),
    },
    ...sampleOrders().map(
      ({ orderId, stage, styleId, isOffline, traits, promotions }): Order => ({
        orderId,
        ownerId: landlord.id,
        customerHouseId: sampleHouseId(orderId),
        gradeId: styleId ? 2 : 1,
        solution: styleId ? { ...seededOrderSolution(world, orderId, 2), isOffline } : undefined,
        traits,
        promotions,
        ...past(...roadTo(stage)),
        ...common(),
      }),
    ),
  ];
});

export const orderOf = (world: World, house: House): Order =>
  orders(world).find(({ orderId }) => orderId === house.orderId) as Order;

/**
 * Goes by the house's `orderId`, not by the order's `customerHouseId`. `openOrder` does not touch
 * the house, so a new order is found from here only once its id is set there.
 */
export const houseOf = (world: World, order: Order): House =>
  houses(world).find(({ orderId }) => orderId === order.orderId) as House;

/** The order that a request names, if the person may see it. */
export function askedOrder({ world, user }: Pick<Call, 'world' | 'user'>, orderId: unknown): Order {
  const order = orders(world).find((candidate) => candidate.orderId === number(orderId));
  // A missing order and one that is not shared with the person get the same refusal, so the answer
  // does not tell them apart.
  if (!order || !isShared(world, user, order.ownerId)) throw new Refusal('订单不存在');
  return order;
}

export function openOrder(world: World, ownerId: number, customerHouseId: number): Order {
  // The history must start with the present stage and never be empty, as `rightsVersionOf` reads
  // its first entry. The order id is the new id plus ten million: 500 gives 10000500, as long as
  // the seeded ones.
  const order: Order = {
    orderId: 10_000_000 + world.newId(),
    ownerId,
    customerHouseId,
    gradeId: 1,
    stage: 'created',
    history: [{ stage: 'created', at: Date.now() }],
    complaints: [],
    remarks: [],
    timeChanges: [],
  };
  orders(world).push(order);
  return order;
}

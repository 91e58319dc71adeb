/*
 * Keeps the proposed replacements of items in an order's solution and carries them through to the
 * order. Seeded batches exist for two orders; further ones are put in front of the same list.
 * Confirming hands their changes to the solution, marks the batches as decided and then settles
 * payments. A change names its item and product by id, and the details are looked up when a view
 * asks.
 */
import { daysAgo } from '../dates';
import { type Order, orders } from '../order/orders';
import { settle } from '../order/payments';
import { askedSku } from '../solution/catalogue/catalogue';
import type { CategoryKey } from '../solution/catalogue/categories';
import { type Change, changeOf, skusFor } from '../solution/changes';
import { Kind } from '../solution/designs/items';
import type { RoomKind } from '../solution/designs/rooms';
import { askedItem, askedSolution, designsOf } from '../solution/designs/solutions';
import { sumOf } from '../solution/money';
import { reviseSolution } from '../solution/orderSolution';
import { amountOf } from '../solution/prices';
import { swap } from '../solution/seeds';
import { defaultSkuOf } from '../solution/views/items';
import { type World, worldPart } from '../World';

export const ApplyStatus = { confirmed: 1, rejected: 2, waiting: 5 };

/** Replacements of items that were signed as designed. */
export interface Batch {
  /**
   * Seeds take ten times the order number plus their index, so 10012987 yields 100129870 to
   * 100129873.
   */
  batchId: number;
  orderId: number;
  status: number;
  changes: Change[];
  createdAt: number;
  /**
   * Absent while the batch is waiting.
   */
  decidedAt?: number;
}

type Swap = [room: RoomKind, category: CategoryKey, rank: number];

const seededOrders = [10012987, 10015005];

const seeds: [status: number, daysAgo: number, ...swaps: Swap[]][] = [
  [ApplyStatus.waiting, 1, ['living', 'coffeeTable', 2], ['living', 'rug', 1]],
  [ApplyStatus.waiting, 2, ['dining', 'diningTable', 1]],
  [ApplyStatus.rejected, 6, ['bedroom', 'nightstand', 2]],
  // The seeded orders hold this one already.
  [ApplyStatus.confirmed, 9, ['living', 'sofa', 2]],
];

/** Newest first. */
export const batches = worldPart((world): Batch[] =>
  orders(world)
    .filter(({ orderId }) => seededOrders.includes(orderId))
    .flatMap(({ orderId, solution }) =>
      seeds.map(([status, days, ...swaps], index) => ({
        batchId: orderId * 10 + index,
        orderId,
        status,
        changes: swaps.map((row) => swap(askedSolution(solution?.solutionId), ...row)),
        createdAt: daysAgo(days, 10, 24),
        decidedAt: status === ApplyStatus.waiting ? undefined : daysAgo(days - 1, 20, 5),
      })),
    ),
);

export const batchesOf = (world: World, order: Order) =>
  batches(world).filter(({ orderId }) => orderId === order.orderId);

export const isWaiting = ({ status }: Batch) => status === ApplyStatus.waiting;

export const hasWaitingChange = (world: World, order: Order) => batchesOf(world, order).some(isWaiting);

/**
 * Negative when the replacements lower the price.
 */
export const amountOfBatch = (world: World, { changes }: Batch) =>
  sumOf(changes.map((change) => amountOf(world, change)));

/**
 * The removed side is the item's default product, whatever the order holds by now; the added side
 * comes from the change's choice.
 */
export const replacementsOf = (world: World, { changes }: Batch) =>
  changes.map(({ itemId, choice }) => {
    const { item, design } = askedItem(itemId);
    return {
      room: design.room.markName,
      item,
      removed: defaultSkuOf(item),
      added: askedSku(world, choice?.skuId),
    };
  });

/** Another piece of furniture for an item that nothing has touched yet. */
export function nextProposal(world: World, order: Order): Change | undefined {
  // An order without a solution has no rooms to search and so yields undefined.
  const { rooms = [], changes = [] } = order.solution ?? {};
  // Batches of every status count as touched, so an item whose change was rejected isn't proposed
  // again.
  const touched = [...changes, ...batchesOf(world, order).flatMap((batch) => batch.changes)];
  // Beds and mattresses are passed over, and the search stops at the first item that fits.
  const item = designsOf(rooms)
    .flatMap(({ items }) => items)
    .find(
      (each) =>
        each.kind === Kind.furniture &&
        !['bed', 'mattress'].includes(each.category.key) &&
        !changeOf(touched, each),
    );
  // The product must differ from the designed one and not be a gift. If there is none, the result
  // is undefined; no later item is tried.
  const sku = item && skusFor(item).find(({ skuId, isGift }) => skuId !== item.skuId && !isGift);
  return item && sku && { itemId: item.itemId, choice: { skuId: sku.skuId } };
}

/** Writes the batches into the order's record. A higher price becomes due; what was paid beyond a lower one goes back. */
export function confirmBatches(world: World, order: Order, confirmed: Batch[]) {
  // Callers must pass waiting batches without repeats: nothing here checks that, and a batch given
  // twice would hand its changes over twice.
  const changes = confirmed.flatMap((batch) => batch.changes);
  reviseSolution(world, order, '商品变更退款', changes);
  for (const batch of confirmed)
    Object.assign(batch, { status: ApplyStatus.confirmed, decidedAt: Date.now() });
  // Payments come last, when the revised solution and the new statuses are in place.
  settle(world, order);
}

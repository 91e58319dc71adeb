import type { Order } from '../order/orders';
import { type World, worldPart } from '../World';

/** The customers' reviews of their finished homes, by order. */
export const reviews = worldPart(
  () => new Map<number, { score: number; comment: string; labelIds: number[] }>(),
);

/** An order's `checkFlag`: the home is accepted and has no review yet. */
export const awaitsReview = (world: World, order: Order) =>
  order.stage === 'finished' && !reviews(world).has(order.orderId);

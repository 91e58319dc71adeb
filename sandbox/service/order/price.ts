import type { Order } from './orders';
import { hasReached, reachedAt } from './stages';

/** The promotions that the order still profits from. */
export function validPromotions(order: Order) {
  const { solution, promotions } = order;
  const settledAt = reachedAt(order, 'scheduled') ?? Date.now();
  return solution && promotions && settledAt <= promotions.deadline ? promotions : undefined;
}

export const priceDropOf = ({ stage, traits }: Order) =>
  hasReached(stage, 'building') ? (traits?.priceDrop ?? 0) : 0;

export const discountOf = (order: Order) => (validPromotions(order)?.amount ?? 0) + priceDropOf(order);

/** What the order costs after all discounts; nothing without a solution. */
export const finalPriceOf = (order: Order) =>
  order.solution && Math.round((order.solution.price - discountOf(order)) * 100) / 100;

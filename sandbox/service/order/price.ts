import { toCents } from '../solution/money';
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

/** The part of it that the customer gets back once the delivery has ended. */
export const unpaidPriceDropOf = (order: Order) =>
  hasReached(order.stage, 'finished') ? 0 : priceDropOf(order);

/** Without what the upgrade rights pay, which pages show in a row of its own. */
export const discountOf = (order: Order) => (validPromotions(order)?.amount ?? 0) + priceDropOf(order);

/** What the order costs after all discounts; nothing without a solution. */
export const finalPriceOf = (order: Order) =>
  order.solution && toCents(order.solution.price - order.solution.rights.rightAmount - discountOf(order));

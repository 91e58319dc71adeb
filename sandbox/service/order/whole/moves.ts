import { Refusal } from '../../endpoint';
import { containsLoan } from '../../solution/designs/solutions';
import type { World } from '../../World';
import { book, paidFor } from '../ledger';
import type { Order } from '../orders';
import { changePrice, dues, settle } from '../payments';
import { canMove, hasReached, moveOrder } from '../stages';

export const isPaidInFull = (world: World, order: Order) =>
  hasReached(order.stage, 'unsigned') && dues(world, order).stageRemainAmount === 0;

/** Paid in full before signing: only the customer's confirmation keeps the order from delivery. */
export const awaitsConfirmation = (world: World, order: Order) =>
  isPaidInFull(world, order) && !hasReached(order.stage, 'signed');

/** Fixes the order's solution. Confirming again changes nothing, because the client may retry. */
export function confirmSolution(world: World, order: Order) {
  if (!hasReached(order.stage, 'unsigned')) throw new Refusal('请先选择方案');
  if (containsLoan(order.solution?.rooms ?? []))
    throw new Refusal('贷款专用方案不能用于施工交付，请修改方案');
  if (order.solution) order.solution.isConfirmed = true;
  if (canMove(order.stage, 'prepareContract')) moveOrder(order, 'prepareContract');
  settle(world, order);
}

/** Ends the delivery, and with it the price protection. */
export function acceptHome(world: World, order: Order) {
  changePrice(world, order, '保价优惠退款', () => moveOrder(order, 'accept'));
}

export function cancelAndRefund(world: World, order: Order) {
  moveOrder(order, 'cancel');
  const { orderId, ownerId } = order;
  const paid = paidFor(world, orderId);
  if (paid > 0)
    book(world, { userId: ownerId, orderId, unit: 'yuan', amount: -paid, title: '订单退款', payType: 90 });
}

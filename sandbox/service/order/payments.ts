import { type Body, type Call, number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { toCents } from '../solution/money';
import type { World } from '../World';
import { gradeTerms, raiseGrade } from './grades';
import { book, DEPOSIT_TITLE, type Entry, LOAN, paidFor, TRANSFER } from './ledger';
import { askedOrder, DEPOSIT, type Order } from './orders';
import { finalPriceOf, unpaidPriceDropOf } from './price';
import { canMove, hasReached, moveOrder, stages } from './stages';

/** The older numbering of an order's stages begins at 13 with the contact stage. */
const OLD_STAGES = 12;
const WRONG_AMOUNT = '支付金额有误';

/** Until a solution gives the order a price, the deposit may be added to up to the highest grade. */
const MAX_DEPOSIT = gradeTerms[3].amount;

const restOf = (total: number, paid: number) => Math.max(0, toCents(total - paid));

/** What the customer owes at the present stage: first the deposit, then the contract's price. */
export function dues(world: World, order: Order) {
  const paid = paidFor(world, order.orderId);
  const isDeposit = !hasReached(order.stage, 'deposited');
  const total = isDeposit ? DEPOSIT : (finalPriceOf(order) ?? DEPOSIT);
  const isOpen = order.stage !== 'cancelled';
  return {
    stageTotalAmount: total,
    stageFillAmount: paid,
    stageRemainAmount: isOpen ? restOf(total, paid) : 0,
    depositMoneyDefalut: DEPOSIT,
    depositMoneyLeft: isOpen ? restOf(DEPOSIT, paid) : 0,
  };
}

export const payments: Handlers = {
  '/programOrder/queryPaymentResultByOrderId': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    return { ...dues(call.world, order), orderStatus: stages[order.stage].orderStatus + OLD_STAGES };
  },
};

/** A sum of whole cents above 0, or a refusal. */
export function readAmount(value: unknown): number {
  if (!/^\d+(\.\d{1,2})?$/.test(text(value)) || number(value) === 0) throw new Refusal(WRONG_AMOUNT);
  return number(value);
}

/** Throws unless the order can take this amount now. */
export function checkPayable(world: World, order: Order, amount: number): void {
  readAmount(amount);
  if (order.stage === 'cancelled') throw new Refusal('订单已取消，无法支付');
  const most = restOf(finalPriceOf(order) ?? MAX_DEPOSIT, paidFor(world, order.orderId));
  if (most === 0) throw new Refusal('当前没有需要支付的款项');
  if (amount > most) throw new Refusal(`超出需支付金额，本次最多可支付${most}元`);
}

/**
 * Moves the order on if its stage is paid for. The contract takes effect with the full payment and the confirmed
 * checklist, whichever comes last.
 */
export function settle(world: World, order: Order): void {
  const { stageFillAmount, stageRemainAmount } = dues(world, order);
  if (canMove(order.stage, 'payDeposit') && stageFillAmount >= DEPOSIT) moveOrder(order, 'payDeposit');
  if (stageRemainAmount > 0) return;
  if (canMove(order.stage, 'sign') && order.solution?.isConfirmed) moveOrder(order, 'sign');
  if (canMove(order.stage, 'payInFull')) moveOrder(order, 'payInFull');
}

/** Changes what an order costs, and gives back what was paid beyond the new price. */
export function changePrice(world: World, order: Order, title: string, change: () => void): void {
  const { orderId, ownerId } = order;
  // Before the change, as the ledger's seeds follow the price.
  const paid = paidFor(world, orderId);
  change();
  const excess = toCents(paid - (finalPriceOf(order) ?? paid) - unpaidPriceDropOf(order));
  if (excess > 0)
    book(world, { userId: ownerId, orderId, unit: 'yuan', amount: -excess, title, payType: TRANSFER });
}

/** The one way in which money enters an order. */
export function pay(world: World, order: Order, amount: number, payType: number): Entry {
  checkPayable(world, order, amount);
  const isDeposit = !hasReached(order.stage, 'signing') && payType !== LOAN;
  const title = isDeposit ? DEPOSIT_TITLE : '合同款';
  const { orderId, ownerId } = order;
  const entry = book(world, { userId: ownerId, orderId, unit: 'yuan', amount, title, payType });
  raiseGrade(order, paidFor(world, orderId));
  settle(world, order);
  return entry;
}

/** The host application's ways to pay: 1 Alipay, 2 WeChat Pay, 3 a bank card. */
const payTypes: Record<number, number> = { 1: 90, 2: 91, 3: 25 };

/** What the host application's pay page reports; without an amount it is all that is due. */
export function receivePayment(body: Body, call: Call) {
  const payType = payTypes[number(body.way)] ?? 91;
  const order = askedOrder(call, body.orderId);
  const amount = readAmount(body.amount ?? dues(call.world, order).stageRemainAmount);
  return pay(call.world, order, amount, payType);
}

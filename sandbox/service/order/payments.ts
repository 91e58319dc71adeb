import { dayText, timeText } from '../dates';
import { type Body, type Call, number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { toCents } from '../solution/money';
import type { World } from '../World';
import { book, type Entry, ledger, paidFor } from './ledger';
import { askedOrder, DEPOSIT, type Order } from './orders';
import { finalPriceOf } from './price';
import { canMove, hasReached, moveOrder, stages } from './stages';

/** The older numbering of an order's stages begins at 13 with the contact stage. */
const OLD_STAGES = 12;
const PAYMENT = 1;
const REFUND = 2;
const WRONG_AMOUNT = '支付金额有误';

const channels: Record<number, string> = {
  24: '现金',
  25: 'POS刷卡',
  90: '支付宝',
  91: '微信支付',
  146: '装修贷款',
};

/** What the customer owes at the present stage: first the deposit, then the contract's price. */
export function dues(world: World, order: Order) {
  const paid = paidFor(world, order.orderId);
  const isDeposit = !hasReached(order.stage, 'deposited');
  const total = isDeposit ? DEPOSIT : (finalPriceOf(order) ?? DEPOSIT);
  return {
    stageTotalAmount: total,
    stageFillAmount: paid,
    stageRemainAmount: Math.max(0, toCents(total - paid)),
    depositMoneyDefalut: DEPOSIT,
    depositMoneyLeft: Math.max(0, DEPOSIT - paid),
  };
}

const record = ({ id, amount, title, payType = 0, at }: Entry) => ({
  id,
  transactionType: amount < 0 ? REFUND : PAYMENT,
  transactionAmount: Math.abs(amount),
  payType,
  payTypeStr: channels[payType] ?? '',
  paymentTypeStr: title,
  createTimeStr: timeText(at),
});

function recordsByDay(call: Call, orderId: unknown, type: string) {
  const order = askedOrder(call, orderId);
  const days = new Map<string, ReturnType<typeof record>[]>();
  const own = ledger(call.world).filter((entry) => entry.unit === 'yuan' && entry.orderId === order.orderId);
  for (const entry of own.sort((a, b) => b.at - a.at)) {
    const shown = record(entry);
    if (type && type !== String(shown.transactionType)) continue;
    const day = dayText(entry.at);
    days.set(day, [...(days.get(day) ?? []), shown]);
  }
  return [...days].map(([payTimeGroup, recordList]) => ({ payTimeGroup, recordList }));
}

export const payments: Handlers = {
  '/programOrder/queryPaymentResultByOrderId': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    return { ...dues(call.world, order), orderStatus: stages[order.stage].orderStatus + OLD_STAGES };
  },
  '/programOrder/queryPaymentRecordListByOrderId': ({ orderId, type }, call) =>
    recordsByDay(call, orderId, text(type)),
};

/** Books a payment, and moves the order on once a stage is paid for. */
export function pay(world: World, order: Order, amount: number, payType: number) {
  if (!(amount > 0)) throw new Refusal(WRONG_AMOUNT);
  const title = hasReached(order.stage, 'deposited') ? '合同款' : '定金';
  const { orderId, ownerId } = order;
  book(world, { userId: ownerId, orderId, unit: 'yuan', amount, title, payType });
  if (dues(world, order).stageRemainAmount > 0) return;
  if (canMove(order.stage, 'payDeposit')) moveOrder(order, 'payDeposit');
  else if (canMove(order.stage, 'payInFull')) moveOrder(order, 'payInFull');
}

/** The host application's ways to pay: 1 Alipay, 2 WeChat Pay, 3 a bank card. */
const payTypes: Record<number, number> = { 1: 90, 2: 91, 3: 25 };

/** What the host application's pay page reports; without an amount it is all that is due. */
export function receivePayment(body: Body, call: Call) {
  const payType = payTypes[number(body.way)] ?? 91;
  if (Array.isArray(body.goods)) {
    const amount = number(body.amount, -1);
    // Goods can be free of charge.
    if (amount < 0) throw new Refusal(WRONG_AMOUNT);
    const title = body.goods.map(({ goodsName }) => text(goodsName)).join('、');
    return book(call.world, {
      userId: call.user.id,
      unit: 'yuan',
      amount,
      title,
      payType,
    });
  }
  const order = askedOrder(call, body.orderId);
  const amount = number(body.amount ?? dues(call.world, order).stageRemainAmount);
  return pay(call.world, order, amount, payType);
}

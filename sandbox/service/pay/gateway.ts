import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { idNumbers, testCards } from '../bankCard/banks';
import { bankOf } from '../bankCard/checks';
import { dayText } from '../dates';
import { Refusal } from '../endpoint';
import type { Env } from '../feature';
import { BANK_CARD } from '../order/ledger';
import type { Order } from '../order/orders';
import { pay } from '../order/payments';
import { respond } from '../server/requests';
import { toCents } from '../solution/money';
import { type World, worldPart } from '../World';

interface PayCard {
  userId: number;
  cardNo: string;
  acctName: string;
  idNo: string;
}

interface PayOrder {
  order: Order;
  card: PayCard;
  amount: number;
  paidAt?: number;
}

/** The cards that have paid before. New ones come last, so a card keeps its place in the cashier. */
export const payCards = worldPart<PayCard[]>(({ people: { owner } }) =>
  [testCards.passes, testCards.lowLimit, testCards.declined].map((cardNo) => ({
    userId: owner.id,
    cardNo,
    acctName: owner.nickName,
    idNo: idNumbers.owner ?? '',
  })),
);

const payOrders = worldPart(() => new Map<string, PayOrder>());

/** Nothing is booked until the host calls the returned address. Its `amount` is for display only. */
export function openPayOrder(world: World, payOrder: PayOrder): string {
  const token = randomUUID();
  payOrders(world).set(token, payOrder);
  return `${world.url}/gateway/${token}?amount=${payOrder.amount}`;
}

function checkWithBank(world: World, { card, amount }: PayOrder): void {
  const today = dayText(Date.now());
  const spent = [...payOrders(world).values()]
    .filter((other) => other.card.cardNo === card.cardNo && other.paidAt && dayText(other.paidAt) === today)
    .reduce((sum, other) => sum + other.amount, amount);
  if (card.cardNo === testCards.declined) throw new Refusal('银行卡余额不足，请更换银行卡');
  if (toCents(spent) > bankOf(card.cardNo).dayAmount) throw new Refusal('支付金额超过该卡的日限额');
}

/** A repeated call for a paid order succeeds without booking again. */
function charge(world: World, payOrder?: PayOrder): void {
  if (!payOrder) throw new Refusal('支付订单不存在');
  if (payOrder.paidAt) return;
  const { order, card, amount } = payOrder;
  checkWithBank(world, payOrder);
  payOrder.paidAt = pay(world, order, amount, BANK_CARD).at;
  const cards = payCards(world);
  if (!cards.some(({ userId, cardNo }) => userId === card.userId && cardNo === card.cardNo)) cards.push(card);
}

export const gateway = new Hono<Env>().post('/:token', (context) =>
  respond(context, '/gateway', () => {
    const world = context.get('world');
    try {
      charge(world, payOrders(world).get(context.req.param('token')));
      return context.json({ ret_code: '0000', ret_msg: '支付成功' });
    } catch (reason) {
      if (!(reason instanceof Refusal)) throw reason;
      return context.json({ ret_code: '1100', ret_msg: reason.msg }, 402);
    }
  }),
);

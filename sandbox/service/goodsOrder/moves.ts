/*
 * Holds the rules of a goods order's life: what it costs, what is still due and how it changes
 * stage. An order starts as `unpaid`, goes through `paid` or straight to `preparing`, then to
 * `shipped` and `finished`; cancelling is open from the early stages and from `refunding`. Stage
 * changes go through `move`, and money and points through the ledger, so the amount paid is read
 * from there and not from the order.
 */
import type { User } from '../account/people';
import { Refusal } from '../endpoint';
import { housesOf } from '../house/houses';
import { listed } from '../house/houseViews';
import { book, paidFor, pointsOf } from '../order/ledger';
import { toCents } from '../solution/money';
import type { World } from '../World';
import type { Goods, GoodsKind, GoodsOrder, GoodsStage } from './GoodsOrder';

const POINTS_PER_YUAN = 100;
const PAY_TIME = 30 * 60_000;
const ALIPAY = 90;

export interface Purchase extends Pick<GoodsOrder, 'points' | 'voucher' | 'remark'> {
  /** An art order unless given. */
  kind?: GoodsKind;
  goods: Goods[];
}

export const totalOf = ({ lines }: GoodsOrder) =>
  toCents(lines.reduce((sum, line) => sum + line.price * line.count, 0));
export const pointsValueOf = ({ points = 0 }: GoodsOrder) => points / POINTS_PER_YUAN;
/**
 * Goods for 200 yuan with 500 points and a voucher of 50 come to 200 - 5 - 50 = 145. A voucher
 * worth more than the goods gives 0, not a negative price.
 */
export const payableOf = (order: GoodsOrder) =>
  Math.max(0, toCents(totalOf(order) - pointsValueOf(order) - (order.voucher ?? 0)));
export const dueOn = (world: World, order: GoodsOrder) =>
  toCents(payableOf(order) - paidFor(world, order.orderId));

/**
 * Matched by SKU id alone: a line counts as shipped in full once a parcel names its SKU, whatever
 * its `count`.
 */
export const unshippedLines = ({ lines, parcels }: GoodsOrder) =>
  lines.filter(({ skuId }) => !parcels.some(({ skuIds }) => skuIds.includes(skuId)));

/**
 * Uses the customer's first house and, without one, collection at the shop. The order keeps the
 * texts, so a later move or new number does not alter it.
 */
function receiverOf(world: World, user: User): GoodsOrder['receiver'] {
  const [house] = housesOf({ world, user });
  const place = house && listed(world, house);
  return {
    name: user.nickName,
    mobile: user.mobile,
    address: place ? `${place.buildingAddress} ${place.roomAddress}` : '到店自提',
    buildingName: place?.buildingName ?? '',
  };
}

/** An unpaid order that is not stored yet. */
export function newOrder(
  world: World,
  user: User,
  purchase: Purchase,
  orderId: number,
  at = Date.now(),
): GoodsOrder {
  const { kind = 'yishupin', goods, points = 0, voucher, remark } = purchase;
  const isSound = ({ price, count }: Goods) => price >= 0 && Number.isInteger(count) && count > 0;
  // `every` is true of an empty list, hence the separate length test. A price of NaN fails `>= 0`
  // and is refused too, while a price of 0 is allowed.
  if (!goods.length || !goods.every(isSound)) throw new Refusal('商品信息有误');
  if (points > pointsOf(world, user.id)) throw new Refusal('Kel积分不足');
  // Points are taken when the order is made, not when it is paid, so they cannot be spent twice
  // meanwhile. The checks above come first, so a refused purchase books nothing.
  if (points)
    book(world, { userId: user.id, orderId, unit: 'points', amount: -points, title: '订单抵扣', at });
  return {
    orderId,
    ownerId: user.id,
    kind,
    stage: 'unpaid',
    lines: goods.map((one) => ({ ...one })),
    parcels: [],
    receiver: receiverOf(world, user),
    createdAt: at,
    changedAt: at,
    payBy: kind === 'yishupin' || kind === 'tuangou' ? at + PAY_TIME : undefined,
    points,
    voucher,
    remark,
  };
}

export function expectStage(order: GoodsOrder, ...stages: GoodsStage[]): void {
  if (!stages.includes(order.stage)) throw new Refusal('当前订单状态不支持此操作');
}

/**
 * The check comes before both writes, so a refused move leaves the order as it was.
 */
function move(order: GoodsOrder, from: GoodsStage[], to: GoodsStage, at = Date.now()): void {
  expectStage(order, ...from);
  order.stage = to;
  order.changedAt = at;
}

/** Books a payment, by default of all that is due. */
export function payGoodsOrder(
  world: World,
  order: GoodsOrder,
  { amount = dueOn(world, order), payType = ALIPAY, at = Date.now() } = {},
): void {
  expectStage(order, 'unpaid');
  const { orderId, ownerId: userId, kind, lines } = order;
  const title = lines.map(({ name }) => name).join('、');
  book(world, { userId, orderId, unit: 'yuan', amount, title, payType, at });
  // Asked again after booking, since the ledger has changed. With 2920 due, a payment of 1000
  // leaves 1920 and the order stays `unpaid`; a second one of 1920 moves it on.
  if (dueOn(world, order) > 0) return;
  // These kinds wait in `paid` until staff accept them, and can be cancelled until then. The
  // others go straight to `preparing`, which `cancelGoodsOrder` refuses.
  const isFromMaker = kind === 'yishupin' || kind === 'tuangou' || kind === 'doz';
  move(order, ['unpaid'], isFromMaker ? 'paid' : 'preparing', at);
}

/** Money and points go back. */
export function cancelGoodsOrder(world: World, order: GoodsOrder, at = Date.now()): void {
  // Moving first guards the refund: a second cancel throws here, before anything is booked twice.
  move(order, ['unpaid', 'paid', 'refunding'], 'cancelled', at);
  const own = { userId: order.ownerId, orderId: order.orderId, at };
  const paid = paidFor(world, order.orderId);
  if (paid) book(world, { ...own, unit: 'yuan', amount: -paid, title: '订单取消退款' });
  if (order.points) book(world, { ...own, unit: 'points', amount: order.points, title: '订单取消退回' });
}

export const acceptGoodsOrder = (order: GoodsOrder, at?: number) => move(order, ['paid'], 'preparing', at);

/** A parcel holds up to two of the products that are left. */
export function shipParcel(order: GoodsOrder, at = Date.now()): void {
  const left = unshippedLines(order);
  // `left` was counted before this parcel: with three products left the order stays in
  // `preparing`, with two or one this parcel is the last.
  move(order, ['preparing'], left.length > 2 ? 'preparing' : 'shipped', at);
  // The running number tells an order's parcels apart: the second one of order 20010005 is
  // SF2001000502.
  const logisticNum = `SF${order.orderId}0${order.parcels.length + 1}`;
  order.parcels.push({ logisticNum, skuIds: left.slice(0, 2).map(({ skuId }) => skuId), shippedAt: at });
}

export function deliverGoodsOrder(order: GoodsOrder, at = Date.now()): void {
  // `building` is accepted as well, so an order can finish without having been shipped; the loop
  // below then covers whatever parcels there are, even none.
  move(order, ['shipped', 'building'], 'finished', at);
  for (const parcel of order.parcels) parcel.deliveredAt = at;
}

import type { User } from '../account/people';
import { type Call, number, Refusal } from '../endpoint';
import { paidFor } from '../order/ledger';
import { type World, worldPart } from '../World';
import type { GoodsOrder } from './GoodsOrder';
import { cancelGoodsOrder, newOrder, type Purchase } from './moves';
import { seedOrders } from './seeds';

const stored = worldPart(seedOrders);

/** All goods orders, newest first. Those whose time to pay has run out are cancelled on the way. */
export function goodsOrders(world: World): GoodsOrder[] {
  for (const order of stored(world)) {
    const { stage, payBy, orderId } = order;
    if (stage === 'unpaid' && payBy && payBy <= Date.now() && !paidFor(world, orderId)) {
      cancelGoodsOrder(world, order, payBy);
    }
  }
  return stored(world)
    .filter(({ isDeleted }) => !isDeleted)
    .sort((a, b) => b.createdAt - a.createdAt);
}

export const goodsOrdersOf = ({ world, user }: Pick<Call, 'world' | 'user'>) =>
  goodsOrders(world).filter(({ ownerId }) => ownerId === user.id);

/** The order that a request names, if it is the caller's own. */
export function askedGoodsOrder(call: Pick<Call, 'world' | 'user'>, orderId: unknown): GoodsOrder {
  const order = goodsOrdersOf(call).find((candidate) => candidate.orderId === number(orderId));
  if (!order) throw new Refusal('订单不存在');
  return order;
}

/** Places an unpaid order at the prices given; `payGoodsOrder` pays it. */
export function placeGoodsOrder(world: World, user: User, purchase: Purchase): GoodsOrder {
  const orders = stored(world);
  const order = newOrder(world, user, purchase, 20_000_000 + world.newId());
  orders.unshift(order);
  return order;
}

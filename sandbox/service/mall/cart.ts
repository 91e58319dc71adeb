/*
 * Keeps one list of goods for each user of a world and answers the cart requests from it. Changes
 * never edit a stored list: they build a new one and hand it to save. Lines come from goodsOf, so
 * price and name are the catalogue's, and expectStock has to pass before a list is saved with more
 * goods or placed as an order.
 */
import { type Call, number } from '../endpoint';
import type { Goods } from '../goodsOrder/GoodsOrder';
import { placeGoodsOrder } from '../goodsOrder/goodsOrders';
import type { Handlers, UndeclaredHandlers } from '../handlers';
import { worldPart } from '../World';
import { goodsOf } from './goods';
import { expectStock } from './stock';

const carts = worldPart(() => new Map<number, Goods[]>());

const cartOf = ({ world, user }: Call) => carts(world).get(user.id) ?? [];
const without = (call: Call, skuId: unknown) => cartOf(call).filter((line) => line.skuId !== number(skuId));

function save({ world, user }: Call, lines: Goods[]): void {
  carts(world).set(user.id, lines);
}

export const cart: Handlers = {
  '/userCart/addGoods': ({ goodsId, goodsAmount }, call) => {
    const { skuId, count } = goodsOf(goodsId, goodsAmount);
    const held = cartOf(call).find((line) => line.skuId === skuId)?.count ?? 0;
    // The sum goes through goodsOf again, so its limit covers the whole line: 60 held and 50 more
    // make 110, which is refused. The changed line moves to the front.
    const lines = [goodsOf(skuId, held + count), ...without(call, skuId)];
    expectStock(call.world, lines);
    save(call, lines);
  },
  '/userCart/goodsAmount': (_, call) => ({ count: cartOf(call).length }),
};

/** The requests of the host application's cart page. */
export const cartPage: UndeclaredHandlers = {
  '/goodsOrder/cart': (_, call) => ({ lines: cartOf(call) }),
  '/goodsOrder/removeFromCart': ({ skuId }, call) => save(call, without(call, skuId)),
  '/goodsOrder/placeCart': (_, call) => {
    const goods = cartOf(call);
    // Stock is checked again, since orders placed after the goods were added may have taken it.
    expectStock(call.world, goods);
    const { orderId } = placeGoodsOrder(call.world, call.user, { goods });
    // Emptied only once the order exists; if placing throws, the lines stay in the cart.
    save(call, []);
    return { orderId };
  },
};

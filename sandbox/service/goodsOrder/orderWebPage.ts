/*
 * Builds the title, text lines and pictures of a web page for one goods order. The access token
 * picks the user, and the order is sought only among that user's orders.
 */
import { number } from '../endpoint';
import type { World } from '../World';
import { goodsOrdersOf } from './goodsOrders';
import { goodsRow } from './views';

/** The mobile site's page of an older Tavora order. */
export function orderWebPage(
  { orderId, accessToken = '' }: Record<string, string | undefined>,
  world: World,
) {
  const user = world.whoHolds(accessToken);
  const order =
    user && goodsOrdersOf({ world, user }).find((candidate) => candidate.orderId === number(orderId));
  // A token that nobody holds and an id that is not among the holder's orders end in the same
  // page, so the answer does not tell which it was.
  if (!order) return { title: '订单不存在', lines: [], pictures: [] };
  const { stateDesc, buildingName, totalPrice, createTime } = goodsRow(world, order);
  return {
    title: '订单详情',
    lines: [
      `订单号：${order.orderId}（${stateDesc}）`,
      `所属项目：${buildingName}`,
      `下单时间：${createTime}`,
      ...order.lines.map(({ name, count }) => `${name} x${count}`),
      `订单总价：￥${totalPrice}`,
    ],
    pictures: order.lines.map(({ image }) => image),
  };
}

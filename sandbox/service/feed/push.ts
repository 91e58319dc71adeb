import { publish } from '../links';
import { noticesOf } from '../message/notices';
import type { Order } from '../order/orders';
import type { World } from '../World';
import { feedCard } from './feed';

/**
 * Sends the order's newest notice to the owner's home. With `refreshType` 1 the home reloads its main card at
 * once; with 2 the notice waits under a tip; with 3 a tap on that tip reloads the main card too.
 */
export function pushNews(world: World, order: Order, refreshType: 1 | 2 | 3 = 3) {
  const feedMessage = [[feedCard(noticesOf(order)[0])], [], [], []];
  publish(world, `push/${order.ownerId}`, { orderId: order.orderId, refreshType, feedMessage });
}

export function recommendCases(world: World, order: Order) {
  const content = `小Kel为您挑选了第${order.remarks.length + 1}组同小区新案例`;
  order.remarks.push({ title: '案例推荐', content, at: Date.now() });
  pushNews(world, order, 2);
}

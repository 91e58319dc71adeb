import type { Goods } from '../../service/goodsOrder/GoodsOrder';
import type { Host } from '../Host';
import type { Payment } from '../Phone';
import { askToPay } from './payments';

/** Resolves with the payload; a refusal shows as a toast. */
async function ask<Payload>(host: Host, operation: string, body: object): Promise<Payload | undefined> {
  const response = await host.service
    .call<Payload>(host.token, `goodsOrder/${operation}`, body)
    .catch(() => undefined);
  if (response?.code === 1) return response.obj;
  host.screen.toast?.(response?.ext?.msg ?? '网络异常，请稍后再试');
}

/** The pay page for what is still due on a goods order. Resolves with whether the service has booked it. */
export async function payGoodsOrder(host: Host, orderId: unknown): Promise<boolean> {
  const bill = await ask<Payment>(host, 'bill', { orderId });
  if (!bill || !(await askToPay(host, bill))) return false;
  return Boolean(await ask(host, 'pay', { orderId }));
}

/** The art mall's checkout. An order whose payment is broken off waits in the order list. */
export async function checkOut(host: Host, goods: unknown): Promise<void> {
  const order = await ask<{ orderId: number }>(host, 'place', { goods });
  if (order && (await payGoodsOrder(host, order.orderId))) await host.send('artPayResultSuccess');
}

export const readCart = async (host: Host) => (await ask<{ lines: Goods[] }>(host, 'cart', {}))?.lines;

export const removeFromCart = (host: Host, skuId: number) => ask(host, 'removeFromCart', { skuId });

export async function checkOutCart(host: Host): Promise<void> {
  const order = await ask<{ orderId: number }>(host, 'placeCart', {});
  if (order && (await payGoodsOrder(host, order.orderId))) host.screen.toast?.('支付成功');
}

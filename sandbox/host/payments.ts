import type { Host } from './Host';
import { launchProps } from './links';
import type { Payment } from './Phone';

/** The decoration bundle's page index of the result of a payment. */
const PAY_RESULT = 7;

interface PaidOrder {
  orderId: string | number;
  gradeId?: unknown;
  /** The page that asked to pay. */
  localFrom?: string;
}

interface OrderPayment extends PaidOrder {
  amount?: number;
  /** 1 Alipay, 2 WeChat, 3 bank card */
  way?: number;
}

interface Goods {
  goodsName: string;
  goodsPrice: number;
  goodsAmount: number;
}

/** The pay page, and what the person does there; without a page the phone's setting decides. */
export function askToPay({ screen, phone }: Host, payment: Payment): Promise<boolean> {
  if (!screen.openPage) return Promise.resolve(phone.paymentSucceeds);
  return new Promise((settle) => screen.openPage?.({ kind: 'pay', payment, settle }));
}

/** The service books the payment first, so that listeners find the order already updated. */
export async function payOrder(host: Host, { amount, way, ...order }: OrderPayment): Promise<void> {
  const { service, token } = host;
  const due = amount || (await service.amountDue(token, order.orderId));
  const isPaid = await askToPay(host, { title: `订单 ${order.orderId}`, amount: due });
  const isBooked = isPaid && (await service.pay(token, { orderId: order.orderId, amount: due, way }));
  await reportPayment(host, order, isBooked);
}

/** Broadcasts the payment; for the cashier, the host also shows the result above the refreshed home. */
export async function reportPayment(host: Host, order: PaidOrder, isSuccess: boolean): Promise<void> {
  const { localFrom, ...paid } = order;
  const result = { isSuccess, payResultMessage: isSuccess ? '支付成功' : '支付未完成', ...paid };
  host.callHooks('getPayCallBack', isSuccess, order.orderId);
  await host.send('payResult', result);
  if (localFrom !== 'HomePage') return;
  if (isSuccess) await host.raise('popToTop');
  host.screen.openBundle?.('decoration', launchProps(host.options.os, PAY_RESULT, result));
}

/** The art mall's checkout. */
export async function checkOut(host: Host, goods: Goods[]): Promise<void> {
  const payment = {
    title: goods.map(({ goodsName }) => goodsName).join('、'),
    amount: goods.reduce((sum, { goodsPrice, goodsAmount }) => sum + goodsPrice * goodsAmount, 0),
  };
  if (!(await askToPay(host, payment))) return;
  if (await host.service.pay(host.token, { goods, amount: payment.amount }))
    await host.send('artPayResultSuccess');
}

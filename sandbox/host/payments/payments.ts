import type { Host } from '../Host';
import type { Payment } from '../Phone';

interface PaidOrder {
  orderId: string | number;
  gradeId?: unknown;
}

interface OrderPayment extends PaidOrder {
  amount?: number;
  /** 1 Alipay, 2 WeChat, 3 bank card */
  way?: number;
}

export const NO_CONNECTION = '网络异常，请在支付明细中确认是否已扣款';

/** The pay page, and what the person does there; without a page the phone's setting decides. */
export function askToPay({ screen, phone }: Host, payment: Payment): Promise<boolean> {
  if (!screen.openPage) return Promise.resolve(phone.paymentSucceeds);
  return new Promise((settle) => screen.openPage?.({ kind: 'pay', payment, settle }));
}

/** The service books the payment first, so that listeners find the order already updated. */
export async function payOrder(host: Host, { amount, way, ...order }: OrderPayment): Promise<void> {
  const { service, token } = host;
  const due = amount || (await service.amountDue(token, order.orderId));
  const isPaid = await askToPay(host, { title: `订单 ${order.orderId}`, amount: due, way });
  if (!isPaid) return reportPayment(host, order, false);
  const { isBooked, reason } = await service.tryToPay(token, { orderId: order.orderId, amount: due, way });
  await reportPayment(host, order, isBooked, reason);
}

/** A painting for the picture screen. Its price comes from the order, not from the caller. */
export async function payPainting(host: Host, { orderId, way }: OrderPayment): Promise<void> {
  const call = <Payload>(operation: string) =>
    host.service.call<Payload>(host.token, `artGallery/${operation}`, { orderId });
  const bill = await call<Payment>('bill');
  const isConfirmed = bill.code === 1 && bill.obj && (await askToPay(host, { ...bill.obj, way }));
  const booking = isConfirmed ? await call('artPay') : undefined;
  await reportPayment(host, { orderId }, booking?.code === 1, (booking ?? bill).ext?.msg);
}

/**
 * Broadcasts the payment: booked, refused by the service or the person, or undefined when nobody knows. Showing its
 * result is up to the page that asked for it.
 */
export async function reportPayment(
  host: Host,
  order: PaidOrder,
  isSuccess: boolean | undefined,
  reason = '支付未完成',
) {
  host.callHooks('getPayCallBack', isSuccess, order.orderId);
  await host.send('payResult', { isSuccess, payResultMessage: isSuccess ? '支付成功' : reason, ...order });
}

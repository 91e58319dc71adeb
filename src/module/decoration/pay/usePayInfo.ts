import { useEffect, useRef, useSyncExternalStore } from 'react';
import { type LoadOptions, useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { type Id, sameId } from '@/services';
import type { OrderPayInfo } from '../order/OrderPayInfo';
import { knownId, type OrderRef } from './PayAction';
import { isPaymentHeld, watchDues } from './paymentHold';
import { isBookingAwaited, orderIdOf, queryDues } from './runningPayment';

const changing = { status: 'loading', message: '订单价格更新中，请稍候', data: undefined } as const;

/**
 * The record by which an order is paid. When its price or what was paid has changed, the old one is gone at once, so
 * that no page takes a payment by it.
 */
export function usePayInfo(
  order: Partial<Record<keyof OrderRef, Id | null>>,
  options?: LoadOptions<OrderPayInfo>,
) {
  const { customerHouseId } = order;
  const scope = usePageScope();
  const info = useLoad(() => queryDues({ orderId: orderIdOf(order), customerHouseId }, scope), [], options);
  const lastId = useRef<Id>(undefined);
  lastId.current = orderIdOf(order) ?? knownId(info.data?.orderNum) ?? lastId.current;
  const orderId = lastId.current;

  const isHeld = useSyncExternalStore(watchDues, () => isPaymentHeld(orderId));
  const { retry } = info;
  useEffect(
    () => watchDues((changed) => sameId(changed, orderId) && !isPaymentHeld(orderId) && void retry()),
    [orderId, retry],
  );
  // The wait may take a minute.
  const isAwaiting = info.status === 'loading' && isBookingAwaited(orderId);
  return {
    ...info,
    ...(isAwaiting && { message: '支付结果确认中，请稍候' }),
    ...(isHeld && changing),
    orderId,
  };
}

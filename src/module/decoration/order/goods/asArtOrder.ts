import { OrderService } from '@/component/common/constants/OrderService';

const { tuangou, yishupin } = OrderService.orderType;

/** A group purchase is shown and paid as an art order. */
export function asArtOrder<Order extends { orderType?: number }>(order: Order) {
  const isTuanGou = order.orderType === tuangou;
  return { ...order, orderType: isTuanGou ? yishupin : order.orderType, isTuanGou };
}

import type { Navigation } from 'pre_box';
import { listOf } from '@/services';
import type { OrderSummary } from '../mallOrder/MallOrderService';
import { isFullyReviewed } from '../mallOrder/mallOrderRules';

/** Several products lead to their list; a single one to its review, or to writing it. */
export function openReviews(navigation: Pick<Navigation, 'navigate'>, order: OrderSummary): void {
  const params = { orderId: order.orderId, data: listOf(order.orderDetailRespList) };
  if (params.data.length > 1) navigation.navigate('OrderEvaluationList', params);
  else if (isFullyReviewed(order)) navigation.navigate('MyEvaluation', params);
  else navigation.navigate('PublishEvaluation', params);
}

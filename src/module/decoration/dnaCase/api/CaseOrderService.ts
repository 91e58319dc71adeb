/*
 * Declares the server calls that create and price an order, both from the same OrderBody, and adds
 * the payment record lookup.
 */
import { BaseService, type Id } from '@/services';
import { PayRecordService } from '../../pay/PayService';
import type { OrderBody } from '../types';

export class CaseOrderService extends BaseService {
  static createOrder = BaseService.operation('/programOrder/createOrder')<OrderBody, { orderId?: Id }>();
  static queryOrderTotalPrice = BaseService.operation('/programOrder/queryOrderTotalPrice')<
    OrderBody,
    { contractAmount?: number }
  >();
  /**
   * Shares the operation object of PayRecordService, so both names stand for one and the same
   * call.
   */
  static queryPaymentRecordDetailById = PayRecordService.queryPaymentRecordDetailById;
}

declare global {
  interface ServiceCalls {
    CaseOrderService: typeof CaseOrderService;
  }
}

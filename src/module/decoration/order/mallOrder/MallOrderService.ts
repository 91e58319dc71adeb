import { type Id, Util } from '@/services';
import type { ProductLine } from '@/shared/goodsOrder/ProductLine';
import type { Waybill } from '../logistics/LogisticsService';

/** What the list and the detail both hold of an order. Kinds and states are those of `OrderService`. */
export interface OrderSummary {
  orderId: Id;
  orderType?: number;
  state?: number;
  stateDesc?: string;
  subStatus?: number;
  buildingName?: string;
  orderDetailRespList?: ProductLine[];
  productCount?: number;
  /** How many of the products have been reviewed. */
  productCommentCount?: number;
  totalPrice?: number;
  /** The amount payable. */
  actualPayMent?: number;
  paidMoney?: number;
}

interface MallOrderRecord extends OrderSummary, Waybill {
  orderNum?: string;
  receiverName?: string;
  receiverTel?: string;
  receiverAddress?: string;
  /** What points have paid for. */
  kvbMoney?: number;
  voucherMoney?: number;
  createDateStr?: string;
  remark?: string;
  /** Milliseconds left to pay, at the time of the response. */
  lastPayTime?: number;
  /** 0 one shipment, 1 several */
  logisticSkipType?: number;
}

export interface MallOrder extends MallOrderRecord {
  isTuanGou?: boolean;
}

export const MallOrderService = {
  orderDetail: Util.operation('/artorder/298/orderDetail')<{ orderId: Id; saleType?: Id }, MallOrderRecord>(),
  cancleOrder: Util.operation('/artorder/orderCancel')<{ orderId: Id; orderType?: number; state?: number }>(),
};

declare global {
  interface ServiceCalls {
    MallOrderService: typeof MallOrderService;
  }
}

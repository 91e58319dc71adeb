import type { Id } from '@/services';
import type { PromotionSummary } from '../promotion/Promotion';

export interface OrderInfo {
  orderId?: Id;
  /** One of `Code.state_*`. */
  state?: number;
  /** 1 when the order has moved to the mini program. */
  transferDes?: number | string;
  /** Above 0 for an order that is handled offline. */
  offlineMode?: number;
  /** The order has the older kind of checklist. */
  oldFlag?: number | boolean;
  /** Products of the order were changed. */
  changeFlag?: number | boolean;
  createTime?: string;
  paidAmount?: number;
}

interface RefundInfo {
  refundDescList?: string[];
  /** 2 when the money was refunded or migrated. */
  refundStatus?: number;
  refundAmount?: number;
  cancelTime?: string;
  orderCancelTime?: string;
}

export interface OrderHouse {
  buildingAddress?: string;
  houseFullName?: string;
  houseArea?: string;
  housePattern?: string;
  houseName?: string;
}

export interface SolutionInfo {
  solutionId?: Id;
  pictureUrl?: string;
  originalPrice?: number;
  upgradeDisAmount?: number;
  otherDisAmount?: number;
  finalOrderPrice?: number;
}

/** A whole-home order as its page shows it. Amounts are in yuan. */
export interface FamilyOrderDetail {
  orderInfo?: OrderInfo | null;
  orderRefundInfo?: RefundInfo | null;
  /** 1 offers the action: deposit, chat, payment. */
  transformInfo?: { downEntry?: number; imEntry?: number; payEntry?: number } | null;
  orderGroupBookingInfo?: {
    /** 1 while a payment is due. */
    groupBookingOrderStatus?: number | string;
    payPastDueTime?: string;
    restAmount?: number;
  } | null;
  userInfo?: { userName?: string; mobile?: string; gradeId?: number; rightsVersion?: number } | null;
  houseInfoResponseVo?: OrderHouse | null;
  solutionInfo?: SolutionInfo | null;
  /** `nodeStatus` 1: still to come. */
  deliveryNode?: { nodeName?: string; remark?: string; nodeStatus?: number }[] | null;
  promotionInfo?: PromotionSummary | null;
}

import type { SoftOrderRecord } from '@/component/row/ItemSoftOrderComponent';
import type { Id } from '@/services';
import type { PromotionSummary } from '../promotion/Promotion';

export interface OrderCustomer {
  customerHouseId?: Id;
  buildingId?: Id;
  buildingName?: string;
  /** The name of the house type. */
  houseName?: string;
  houseFullName?: string;
  housePattern?: string;
  houseArea?: string;
  userName?: string;
  mobileNum?: string;
  hideMobileNum?: string;
  buildingAddress?: string;
  maintainAddress?: string;
  adviserMobileNum?: string;
}

interface OfferedSolutions {
  selectSolutionNum?: number | null;
  houseTypeNum?: number;
  solutionList?: { headImgUrl?: string; name?: string }[];
}

export interface ChosenSolution {
  solutionId?: Id;
  solutionName?: string;
  seriesName?: string;
  styleNameList?: string[];
  headImgUrl?: string;
  category?: string;
  furnitureTotalNum?: number;
  roomAllUrls?: string[];
  roomAllUrlsAndNames?: { roomUrl?: string; roomName?: string; spaceName?: string }[];
}

interface HardConstruction {
  hardOrderStatus?: number | null;
  hardOrderStatusStr?: string;
  constructTime?: string;
}

interface SoftDelivery {
  softOrderId?: Id;
  softOrderStatus?: number | null;
  softOrderStatusStr?: string;
  softOrderStatusPraise?: string;
  valetSoftProductInfoList?: SoftOrderRecord[];
}

interface OrderRefund {
  refundStatusDesc?: string;
  subStatusPraise?: string;
  orderCancelTime?: string;
  refundDescList?: string[];
}

export interface HardIncrement {
  hardItemName?: string;
  hardCount?: number;
  measure?: string;
}

/** What was added to the order or taken out of it after signing. */
export interface IncrementItemInfo {
  incrementItemTotalCount?: number;
  totalAmount?: number;
  softProductInfoList?: SoftOrderRecord[];
  hardChargeInfoList?: HardIncrement[];
  hardReductionInfoList?: HardIncrement[];
}

/** A whole-home order with all its product orders. Amounts are in yuan. */
export interface WholeOrder {
  orderId?: Id;
  orderNum?: Id;
  /** One of `Code.state_*`. */
  state?: number;
  /** One of `Code.whole_order_*`. */
  orderType?: number;
  /** 6 when staff placed the order for the customer. */
  orderSource?: number;
  /** The checklist waits for the customer's check. */
  confirmationFlag?: boolean;
  /** A service review may be written. */
  checkFlag?: boolean;
  contractNum?: number;
  unpaidMoney?: number;
  paidMoney?: number;
  totalPrice?: number;
  actualPayMent?: number;
  depositMoneyDefalut?: number;
  paymentTime?: string;
  serviceMobile?: string;
  completeTime?: string;
  homeCarnivalFlag?: boolean;
  homeCarnivalTime?: string;
  addBagInfo?: object[];
  incrementItemInfo?: IncrementItemInfo | null;
  promotionInfo?: PromotionSummary | null;
  selectSolutionInfo?: OfferedSolutions | null;
  solutionOrderInfo?: ChosenSolution | null;
  hardConstructInfo?: HardConstruction | null;
  softDeliveryInfo?: SoftDelivery | null;
  userInfo?: OrderCustomer | null;
  orderRefundInfo?: OrderRefund | null;
}

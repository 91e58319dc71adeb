import type { Id } from '@/services';

/** What an order costs and what is paid of it, in yuan. */
export interface OrderPayInfo {
  orderNum?: Id;
  /** A `Code.state_…` */
  orderStatus?: number;
  orderSubStatus?: number;
  /** 1 or 2 once the order is fully paid. */
  allMoney?: number;
  hasDepositContract?: boolean;
  newRestAmount?: number;
  paidAmount?: number;
  finalOrderPrice?: { value?: number; copyWriter?: string } | null;
  minDeposit?: number;
  /** 6 for an order that staff placed for the customer. */
  orderSource?: number;
  houseInfo?: string;
  gradeId?: number;
  adviserMobile?: string;
  solutionAmount?: number;
  /** How much of the option items the upgrade rights may cover. */
  upGradeCouponAmount?: number;
  upItemAmount?: number;
  /** How much they did cover. */
  rightAmount?: number;
  otherDisAmount?: number;
  /** The price protection, refunded after delivery. */
  preferentialAmount?: number;
  canLoanAmount?: number;
}

export interface ContractTemplate {
  /** One of the documents of `Code`. */
  type?: number;
  typeName?: string;
  filePath?: string;
}

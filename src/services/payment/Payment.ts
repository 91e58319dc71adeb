/** One movement of an order's money, in yuan. */
export interface PaymentRecord {
  id: number;
  /** 1 payment, 2 refund, 3 rebate */
  transactionType?: number;
  /** The channel; 146 is the loan. */
  payType?: number;
  payTypeStr?: string;
  paymentTypeStr?: string;
  transactionAmount?: number;
  createTimeStr?: string;
}

export interface PaymentDay {
  payTimeGroup?: string;
  recordList?: PaymentRecord[];
}

/** A `transactionType`, or '' for all. */
export type RecordFilter = '' | 1 | 2 | 3;

export interface PaymentResult {
  /** In the older numbering of `OrderService`: 15 is the deposit stage. */
  orderStatus?: number;
  stageTotalAmount?: number;
  stageFillAmount?: number;
  stageRemainAmount?: number;
  depositMoneyDefalut?: number;
  depositMoneyLeft?: number;
}

/** For a payment whose page was covered before the bank's could open: that would seem to belong to the page in front. */
export const LEFT_BEFORE_PAYING = '您已离开支付页面，本次未扣款，请返回后重新支付';

/** Kinds and states of the orders in order lists and order details. */
export const OrderService = {
  orderType: {
    ruanzhuang: 1,
    yingzhuang: 2,
    tavora: 3,
    yishupin: 5,
    wenlv: 6,
    sku: 10,
    /** A whole-home order as the order list knows it; its states are the stages from `stateTouch` on. */
    wholeOrderAlatin: 13,
    /** Shown as `yishupin`, marked as a group purchase. */
    tuangou: 16,
    doz: 17,
  },
  orderState: {
    tijiao: 0,
    chulizhong: 1,
    yiwancheng: 2,
    yiquxiao: 3,
    daifukuan: 4,
    daishouhuo: 5,
    bufenfukuan: 6,
    daishigong: 7,
    shigongzhong: 8,
    daituikuan: 9,
    daifahuo: 10,
    daijiekuan: 11,
    jiaoyiguanbi: 12,
    stateTouch: 13,
    stateTrend: 14,
    statePayment: 15,
    stateSign: 16,
    statePay: 17,
  },
  /** Of art and `doz` orders; the same numbers are stages in a whole-home order. */
  newOrderState: {
    /** Paid, and not ordered from the maker yet. */
    waitingForOrder: 13,
    PartDelivery: 14,
  },
  /** `subStatus` of an order that waits for shipment. */
  STAYDELIVER_NORMAL: 1,
  STAYDELIVER_PART: 2,
} as const;

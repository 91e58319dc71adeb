/** Numbers on which the service, the screens and the shared widgets agree. */
export const Code = {
  // Result codes of the request layer
  RSP_OK: 1,
  /** No response at all. */
  RSP_ERROR: 0,
  RSP_NET_BAD: -1,

  OrderCase: 9,
  OrderSpace: 10,
  /** Space id of the living room. */
  LIVINGROOM: 1,

  // What a page shows in place of its content
  ERROR_NOCONTENT: 10,
  ERROR_NO_ORDER: 11,
  ERROR_NO_HOUSE: 12,
  /** Sent by the service: the user has already chosen a solution. */
  ERROR_USER: 1048580,
  ERROR_REFUND: 1048581,
  ERROR_NO_HARD: 21,
  ERROR_NO_PAY: 22,
  ERROR_NO_CONTRACT: 23,

  // Payments of an order, in their order
  PAYMENT_FRONT: 1,
  PAYMENT_DOWN: 2,
  PAYMENT_INTERIM: 3,
  PAYMENT_FINAL: 4,

  PAY_ALI: 1,
  PAY_WECHAT: 2,
  PAY_SCENE: 3,

  // Stages of a whole-home order: one counts as reached when it is at most the present one
  state_create: 0,
  state_touch: 1,
  state_trend: 2,
  state_payment: 3,
  state_sign: 4,
  state_pay: 5,
  state_after_sale: 6,
  /** Greater than all stages without being one: test for it first. */
  state_cancel: 7,

  // Hard decoration
  HARD_STATE_NO: -1,
  HARD_STATE_PAY: 0,
  HARD_STATE_ALLOC: 1,
  HARD_STATE_NOTSCHEDULE: 2,
  HARD_STATE_HAVESCHEDULE: 3,
  HARD_STATE_ONSTRUCT: 4,
  HARD_STATE_OVER: 5,
  HARD_STATE_CANCEL: 6,

  // Soft furnishing
  SOFT_STATE_PAY: 0,
  SOFT_STATE_PURCHASE: 1,
  SOFT_STATE_PURCHASE_ING: 2,
  SOFT_STATE_WAIT_DELIVERY: 3,
  SOFT_STATE_DELIVERY: 4,
  SOFT_STATE_OVER: 5,
  SOFT_STATE_CANCEL: 6,

  // Contact: is the house known (1, 2), is a solution offered (2, 4)
  cond_touch_1: 1,
  cond_touch_2: 2,
  cond_touch_3: 3,
  cond_touch_4: 4,
  // Intention: is the house known (1, 4), is a solution offered (3, 4)
  cond_trend_1: 10,
  cond_trend_2: 11,
  cond_trend_3: 12,
  cond_trend_4: 13,
  cond_trend_5: 14,
  // Deposit: house and solution (1, 2), house only (3, 4), solution only (5 to 7), neither (8)
  cond_payment_1: 20,
  cond_payment_2: 21,
  cond_payment_3: 22,
  cond_payment_4: 23,
  cond_payment_5: 24,
  cond_payment_6: 25,
  cond_payment_7: 26,
  cond_payment_8: 27,
  cond_sign_1: 30,
  // Delivery while furniture is still to be bought: hard work not scheduled, scheduled, going on, finished
  cond_pay_1: 40,
  cond_pay_2: 41,
  cond_pay_3: 42,
  cond_pay_4: 43,
  // Furniture on its way: hard work finished (5), going on (7); no hard work (6)
  cond_pay_5: 44,
  cond_pay_6: 45,
  cond_pay_7: 46,
  // Finished, with and without hard work
  cond_over_1: 50,
  cond_over_2: 51,
  cond_cancel_1: 60,

  // Kinds of whole-home orders: one solution, or spaces of several ("free"); with or without hard work
  whole_order_suit: 11,
  whole_order_soft: 12,
  whole_order_free_suit: 13,
  whole_order_free_soft: 14,

  // What a case row shows
  item_case: 1,
  item_space: 2,

  // Documents of an order
  subscribe_agreement: 0,
  /** Replaces the subscription agreement once a deposit is paid. */
  increase_deposit: 1,
  service_contract: 2,
  quotation: 3,
  soft_list: 4,
  hard_list: 5,
  service_description: 6,
} as const;

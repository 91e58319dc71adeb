/*
 * Lists the client's numeric codes for order types and states under the client's own keys, checked
 * against its types.
 */
import type { OrderService } from '@/component/common/constants/OrderService';

type Client = typeof OrderService;

export const kinds: Client['orderType'] = {
  ruanzhuang: 1,
  yingzhuang: 2,
  tavora: 3,
  yishupin: 5,
  wenlv: 6,
  sku: 10,
  wholeOrderAlatin: 13,
  tuangou: 16,
  doz: 17,
};

/**
 * `waitingForOrder` and `stateTouch` share 13, so a state has a meaning only together with the
 * order type.
 */
export const states = {
  yiwancheng: 2,
  yiquxiao: 3,
  daifukuan: 4,
  daishouhuo: 5,
  bufenfukuan: 6,
  shigongzhong: 8,
  daituikuan: 9,
  daifahuo: 10,
  waitingForOrder: 13,
  stateTouch: 13,
  stateTrend: 14,
  statePayment: 15,
  stateSign: 16,
  statePay: 17,
} satisfies Partial<Client['orderState'] & Client['newOrderState']>;

export const subStatuses = { normal: 1, partlyShipped: 2 };

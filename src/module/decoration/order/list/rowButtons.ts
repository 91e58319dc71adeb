import { OrderService } from '@/component/common/constants/OrderService';
import { isAnyOf, isFullyReviewed } from '../mallOrder/mallOrderRules';
import type { OrderRow } from './OrderListService';

const { orderType: kinds, orderState: states, newOrderState } = OrderService;

export type RowButton = 'service' | 'pay' | 'payRest' | 'delivery' | 'review' | 'viewReview' | 'delete';

function mallButtons(row: OrderRow): RowButton[] {
  switch (row.state) {
    case states.daifukuan:
      return ['service', 'pay'];
    case states.bufenfukuan:
      return ['payRest'];
    case states.daifahuo:
      return row.subStatus === OrderService.STAYDELIVER_PART ? ['service', 'delivery'] : ['service'];
    case states.daishouhuo:
    case newOrderState.PartDelivery:
      return ['service', 'delivery'];
    case states.yiwancheng:
      return ['service', isFullyReviewed(row) ? 'viewReview' : 'review'];
    case states.yiquxiao:
      return ['delete', 'service'];
    default:
      return [];
  }
}

/** The buttons of an art card or a kind card, from left to right. */
export function rowButtons(row: OrderRow): RowButton[] {
  const { orderType, state } = row;
  const isOver = isAnyOf(state, states.yiwancheng, states.yiquxiao);
  switch (orderType) {
    case kinds.ruanzhuang:
      if (state === states.daifukuan) return ['pay'];
      return isOver ? ['service'] : [];
    case kinds.yingzhuang:
      return isOver || isAnyOf(state, states.daifukuan, states.daituikuan, states.shigongzhong)
        ? ['service']
        : [];
    case kinds.tavora:
      return ['service'];
    case kinds.yishupin:
    case kinds.wenlv:
    case kinds.doz:
      return mallButtons(row);
    default:
      return [];
  }
}

/** Whether a hairline stands above the buttons. */
export const getHasButton = (row: OrderRow) =>
  rowButtons(row).length > 0 && (row.orderType === kinds.tavora || row.state !== newOrderState.PartDelivery);

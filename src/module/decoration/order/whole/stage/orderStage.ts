import { Code } from '@/component/common/constants/Code';
import type { WholeOrder } from '../WholeOrder';

const stageNames: Record<number, string> = {
  [Code.state_touch]: '接触阶段',
  [Code.state_trend]: '意向阶段',
  [Code.state_payment]: '定金阶段',
  [Code.state_sign]: '签约阶段',
  [Code.state_pay]: '交付阶段',
  [Code.state_after_sale]: '已完成',
  [Code.state_cancel]: '已取消',
};

export const stageName = (state = 0): string => stageNames[state] ?? '';

export const isCancelled = (state?: number): boolean => state === Code.state_cancel;

/** A cancelled order has reached no stage. */
export const hasReached = (state: number | null | undefined, stage: number): boolean =>
  !isCancelled(state ?? 0) && stage <= (state ?? 0);

export const isDelivering = (state?: number): boolean =>
  state === Code.state_pay || state === Code.state_after_sale;

export const isSoftOnly = ({ orderType }: WholeOrder): boolean =>
  orderType === Code.whole_order_soft || orderType === Code.whole_order_free_soft;

/** Without and with solutions on offer. */
type ByOffer = [number, number];

/** Before signing, the condition depends on whether the house is known by this name. */
const earlyStages: Record<number, { name: 'houseName' | 'houseFullName'; known: ByOffer; unknown: ByOffer }> =
  {
    [Code.state_touch]: {
      name: 'houseName',
      known: [Code.cond_touch_1, Code.cond_touch_2],
      unknown: [Code.cond_touch_3, Code.cond_touch_4],
    },
    [Code.state_trend]: {
      name: 'houseName',
      known: [Code.cond_trend_1, Code.cond_trend_4],
      unknown: [Code.cond_trend_2, Code.cond_trend_3],
    },
    [Code.state_payment]: {
      name: 'houseFullName',
      known: [Code.cond_payment_3, Code.cond_payment_1],
      unknown: [Code.cond_payment_8, Code.cond_payment_5],
    },
  };

const beforeShipping: Record<number, number> = {
  [Code.HARD_STATE_ALLOC]: Code.cond_pay_1,
  [Code.HARD_STATE_NOTSCHEDULE]: Code.cond_pay_1,
  [Code.HARD_STATE_HAVESCHEDULE]: Code.cond_pay_2,
  [Code.HARD_STATE_ONSTRUCT]: Code.cond_pay_3,
  [Code.HARD_STATE_OVER]: Code.cond_pay_4,
};

/** By the soft state, then by the hard state. */
const deliveryConditions: Record<number, Record<number, number>> = {
  [Code.SOFT_STATE_PURCHASE]: beforeShipping,
  [Code.SOFT_STATE_PURCHASE_ING]: beforeShipping,
  [Code.SOFT_STATE_WAIT_DELIVERY]: beforeShipping,
  [Code.SOFT_STATE_DELIVERY]: {
    [Code.HARD_STATE_OVER]: Code.cond_pay_5,
    [Code.HARD_STATE_ONSTRUCT]: Code.cond_pay_7,
  },
};

/** Reduces the stage, the house, the offer and the progress of the work to one of `Code.cond_*`, if any fits. */
export function conditionOf(order: WholeOrder): number | undefined {
  const { state = 0, selectSolutionInfo, hardConstructInfo, softDeliveryInfo } = order;
  const hard = hardConstructInfo?.hardOrderStatus;
  const soft = softDeliveryInfo?.softOrderStatus;
  switch (state) {
    case Code.state_sign:
      return Code.cond_sign_1;
    case Code.state_pay:
      if (!hardConstructInfo || !softDeliveryInfo) return undefined;
      return hard ? deliveryConditions[soft ?? 0]?.[hard] : Code.cond_pay_6;
    case Code.state_after_sale:
      if (soft !== Code.SOFT_STATE_OVER) return undefined;
      if (!hard) return Code.cond_over_2;
      return hard === Code.HARD_STATE_OVER ? Code.cond_over_1 : undefined;
    case Code.state_cancel:
      return Code.cond_cancel_1;
  }
  const rule = earlyStages[state];
  if (!rule || !selectSolutionInfo) return undefined;
  const [withoutOffer, withOffer] = order.userInfo?.[rule.name] ? rule.known : rule.unknown;
  return (selectSolutionInfo.selectSolutionNum ?? 0) >= 1 ? withOffer : withoutOffer;
}

/** Returns the value of the row that lists the order's condition. */
export function byCondition<Value>(order: WholeOrder, rows: [conditions: number[], value: Value][]) {
  const condition = conditionOf(order);
  return rows.find(([conditions]) => condition !== undefined && conditions.includes(condition))?.[1];
}

import type { Id } from '@/services';

export const PromotionStatus = { endingSoon: 1, running: 2, notStarted: 3, joined: 4 } as const;

export interface Promotion {
  actCode: string;
  actName?: string;
  /** One of `PromotionStatus`. */
  status?: number;
  /** 1 when it is chosen for the order. */
  isSelect?: number;
  promotionAmount?: number;
  rewardRuleDesc?: string;
  startTimeDesc?: string;
  endTimeDesc?: string;
  /** The codes of the promotions that can't be combined with this one. */
  mutexPromotions?: string[] | null;
}

/** How far an order has got with its promotions. */
export interface PromotionSummary {
  /** One of `PromotionCode`. */
  promotionCode?: number;
  promotionList?: Promotion[];
  nextTime?: string;
  minPromotionMoney?: number;
  totalPromotionMoney?: number;
  /** The payment deadline: milliseconds since 1970, or a date text. */
  minTime?: number | string;
}

export interface Activity {
  activityId?: Id;
  activityName?: string;
  headBanner?: { imgUrl?: string };
  isIn?: boolean;
  isAvailable?: boolean;
}

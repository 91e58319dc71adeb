export const PromotionCode = {
  promotionCode_1: 1,
  /** A promotion is about to start. */
  promotionCode_2: 2,
  /** The order may join. */
  promotionCode_3: 3,
  /** Joined; the order must be paid in full before the deadline. */
  promotionCode_4: 4,
  promotionCode_5: 5,
  /** Joined for good. */
  promotionCode_6: 6,
  promotionCode_7: 7,
  promotionCode_8: 8,
  /** The route key of the first bank-card page that the rights page opened; going back from it returns there. */
  mineRightsPageKey: null as string | null,
};

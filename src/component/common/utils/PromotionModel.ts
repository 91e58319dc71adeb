interface PromotionModel {
  reqJoinPromotion: { orderId: string | number | null; actCodes: string[] | null };
}

/** The one body of the join request: it keeps its values until the next promotion is joined. */
export const PromotionModel: PromotionModel = { reqJoinPromotion: { orderId: null, actCodes: null } };

/** What sets an order apart from one that its customer placed in the app. */
export interface OrderTraits {
  /** Staff entered it and have not reached the customer yet. */
  isUncontacted?: boolean;
  /** Staff placed it for the customer. */
  isValet?: boolean;
  /** The home is furnished only, without construction. */
  isSoft?: boolean;
  /** For seeds: its customer pays the deposit in parts, and has paid this much so far. */
  depositPaid?: number;
  /** For seeds: it was paid in full as soon as it had a solution. */
  isPrepaid?: boolean;
  /** It dates from before solutions had pages of their own, so only its checklist shows what it holds. */
  isOld?: boolean;
  /** It was closed here, and its money went to the mini program. */
  isMigrated?: boolean;
  /** The payment deadline of a group purchase. */
  groupDeadline?: number;
  carnivalJoinedAt?: number;
  /** Items were added and taken out after signing; they are settled after delivery. */
  hasIncrements?: boolean;
  /** By how much its goods have become cheaper since signing; granted when the work starts. */
  priceDrop?: number;
}

/** The promotions that an order has joined. They count only if it is paid in full by the deadline. */
export interface JoinedPromotions {
  codes: string[];
  amount: number;
  deadline: number;
}

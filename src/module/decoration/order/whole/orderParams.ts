import type { Id } from '@/services';

/** How the order pages are told their order, and where they were opened from. */
export interface WholeOrderParams {
  orderId?: Id;
  /** A row of the order list. */
  data?: { orderId?: Id; customerHouseId?: Id };
  /** Names the order after a group purchase. */
  orderNum?: Id;
  orderSource?: number;
  from?: string | null;
  localFrom?: string;
  fromName?: string;
  newFromName?: string;
  fromNative?: boolean | string;
  isFromResult?: boolean;
  isFromSuccess?: boolean;
  isFromPayOrder?: boolean;
  isFromPayResult?: boolean;
  isFromRepairSuccess?: boolean;
  isFromComment?: boolean;
}

export const orderIdOf = ({ orderId, data }: WholeOrderParams): Id => orderId || data?.orderId || '';

export function detailRequest(params: WholeOrderParams): { orderId: Id; customerHouseId?: Id } {
  if (!params.isFromPayOrder && !params.isFromPayResult)
    return { orderId: orderIdOf(params), customerHouseId: params.data?.customerHouseId ?? '' };
  const isGroupPurchase = (params.localFrom ?? params.from) === 'makeGroup';
  return { orderId: (isGroupPurchase ? params.orderNum : params.orderId) ?? '' };
}

import { HttpUtil, type Id } from '@/services';

export interface SkuGood {
  skuType?: number;
  skuId: Id;
  productName?: string;
  productImage?: string;
  productCount?: number;
  itemSize?: string;
}

export interface SkuOrderInfo {
  orderTime?: string;
  /** 1 to be paid, 2 to be shipped, 3 on its way, 4 finished, 5 cancelled */
  appOrderStatus?: number;
  appOrderStatusName?: string;
  totalPrice?: number;
  receivedAmount?: number;
  commodityList?: SkuGood[];
  receiverName?: string;
  receiverTel?: string;
  receiverAddress?: string;
}

export const SKU_UNPAID = 1;
/** The kind by which the host's pay page knows SKU orders. */
export const SKU_PAY_KIND = 100;

export const SkuOrderApi = {
  querySkuOrderDetail: HttpUtil.operation('/artorder/querySkuOrderDetail')<{ orderId: Id }, SkuOrderInfo>(),
  cancelSkuOrder: HttpUtil.operation('/artorder/cancelSkuOrder')<{ orderId: Id }>(),
};

declare global {
  interface ServiceCalls {
    SkuOrderApi: typeof SkuOrderApi;
  }
}

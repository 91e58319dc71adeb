import { ask, listOf, Util } from '@/services';
import { asArtOrder } from '../goods/asArtOrder';
import type { OrderSummary } from '../mallOrder/MallOrderService';
import type { SkuOrderInfo } from '../skuOrder/SkuOrderApi';

export interface OrderRow extends OrderSummary {
  createTime?: string;
  productImage?: string;
  /** Of a whole-home order. */
  allProductOrder?: {
    /** 6: placed by staff for the customer */
    orderSource?: number;
    rightsVersion?: number;
    gradeId?: number;
    houseInfo?: { buildingAddress?: string; roomAddress?: string };
  };
  orderGroupBooking?: { groupBookingOrderStatus?: number | string; groupBookingOrderStatusName?: string };
  skuOrderInfoDto?: SkuOrderInfo;
  /** Of a design-case order. */
  solutionDetail?: {
    solutionHeadImgURL?: string;
    solutionName?: string;
    solutionStyleName?: string;
    solutionSeriesName?: string;
    solutionTotalItemCount?: number;
    solutionTotalDiscountPrice?: number;
    solutionTotalSalePrice?: number;
    userInfo?: { adviserMobileNum?: string };
  };
}

export interface OrderLists {
  artOrderList?: OrderRow[];
  masterOrderList?: OrderRow[];
  skuOrderList?: OrderRow[];
}

type PageQuery = { pageNo: number; pageSize: number };

const OrderListService = {
  queryUserOrderList: Util.operation('/artorder/queryUserOrderList')<PageQuery, OrderLists>(),
  orderList: Util.operation('/artorder/orderList295')<
    PageQuery,
    { list?: OrderRow[]; totalPages?: number }
  >(),
};

declare global {
  interface ServiceCalls {
    OrderListService: typeof OrderListService;
  }
}

export const pageSize = 20;

export async function fetchData(): Promise<OrderLists> {
  const lists = await ask(OrderListService.queryUserOrderList, { pageNo: 1, pageSize }, { mayBeEmpty: true });
  return { ...lists, artOrderList: lists?.artOrderList && listOf(lists.artOrderList).map(asArtOrder) };
}

export async function fetchArtPage(pageNo: number) {
  const page = await ask(OrderListService.orderList, { pageNo, pageSize }, { mayBeEmpty: true });
  return { rows: listOf(page?.list).map<OrderRow>(asArtOrder), totalPage: page?.totalPages ?? 0 };
}

import { BaseService, HttpUtil, type Id } from '@/services';
import type { Checklist } from './checklist/Checklist';
import type { MemberOrder } from './MemberOrder';
import type { FamilyOrderDetail } from './whole/FamilyOrderDetail';

export interface DeliveryInfo {
  /** 0 one shipment, 1 several. */
  logisticSkipType?: number;
  stateDesc?: string;
  logisticCompanyCode?: string;
  logisticCompanyName?: string;
  logisticNum?: string;
}

/** Requests about whole-home orders. */
export class FamilyOrderService extends BaseService {
  static querySoftAndHardListById = BaseService.operation('/programOrder/querySoftAndHardListById')<
    { orderId?: Id | null },
    Checklist
  >();
  /** The owner's consent to start the work. */
  static demandConfirmation = BaseService.operation('/programOrder/demandConfirmation')<
    { orderId: Id; feedBack: string },
    { demandResult?: boolean; finalOrderPrice?: number; preferentialAmount?: number | null }
  >();
  /** Confirms the solution for good. */
  static preConfirmSolution = BaseService.operation('/programOrder/v5/preConfirmSolution')<{
    orderId: Id;
    feedBack: string;
  }>();
  static queryFamilyOrderDetail = BaseService.operation('/programOrder/queryFamilyOrderDetail')<
    { orderId: Id; customerHouseId?: Id },
    FamilyOrderDetail
  >();
  static queryDeliveryInfoByOrderId = BaseService.operation('/artorder/queryDeliveryInfoByOrderId')<
    { orderId: Id },
    DeliveryInfo
  >();
  static queryMemberOrderList = HttpUtil.operation('/saas-war-zone/customer/rights', {
    method: 'get',
    server: 'iop',
  })<null, unknown, { data: { wzOrderDetailVos?: MemberOrder[] } | null }>();
}

declare global {
  interface ServiceCalls {
    FamilyOrderService: typeof FamilyOrderService;
  }
}

import { BaseService, type Id } from '@/services';
import type { ChosenSolution, WholeOrder } from './whole/WholeOrder';

/** Requests about a whole-home order, its solution and its contracts. */
export class ProgramOrderService extends BaseService {
  static queryAllProductOrderDetailById = BaseService.operation(
    '/programOrder/queryAllProductOrderDetailById',
  )<{ orderId: Id }, WholeOrder>();
  static queryValetOrderDetailById = BaseService.operation('/programOrder/queryValetOrderDetailById')<
    { orderId: Id },
    WholeOrder
  >();
  /** Takes the order's solution away, so that another one can be chosen. */
  static queryAfreshChooseService = BaseService.operation('/programOrder/cancelOrderProgram')<
    { orderId: Id },
    { afreshFlag?: boolean }
  >();
  static querySolutionOrderInfo = BaseService.operation('/programOrder/querySolutionOrderInfo')<
    { orderId: Id },
    ChosenSolution
  >();
  static queryContractListByOrderId = BaseService.operation('/programOrder/queryContractListByOrderId')<{
    orderId: Id;
  }>();
}

declare global {
  interface ServiceCalls {
    ProgramOrderService: typeof ProgramOrderService;
  }
}

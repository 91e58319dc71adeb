import { BaseService, type Id } from '@/services';
import { EContractService } from '../contract/EContractService';
import type { ContractTemplate, OrderPayInfo } from './OrderPayInfo';
import type { ChosenSolution, WholeOrder } from './whole/WholeOrder';

/** Requests about a whole-home order, its solution, its payment and its contracts. */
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
  static queryContractListByOrderId = EContractService.queryContractListByOrderId;

  static queryFamilyOrderPayInfo = BaseService.operation('/programOrder/v5/queryFamilyOrderPayInfo')<
    { orderId?: Id | null; customerHouseId?: Id | null },
    OrderPayInfo
  >();
  static queryPayContract = BaseService.operation('/programOrder/queryContractTemplateList')<
    null,
    { contractTemplateList?: ContractTemplate[] }
  >();
  static appointOfflinePay = BaseService.operation('/programOrder/v6/appointOfflinePay')<{
    orderNum: Id | null;
    customerHouseId?: Id | null;
  }>();
  static queryLoanQualification = BaseService.operation('/programOrder/queryLoanQualification')<
    { orderId?: Id },
    boolean
  >();
  /** Asks the adviser to call about a loan. */
  static createLoanInfo = BaseService.operation('/programOrder/createLoanInfo')<{
    orderId?: Id;
    amount: 0;
  }>();
}

declare global {
  interface ServiceCalls {
    ProgramOrderService: typeof ProgramOrderService;
  }
}

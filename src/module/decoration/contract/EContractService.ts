/*
 * Declares the two requests behind the contract pages, with the types of their parameters and
 * answers.
 */
import { BaseService, type Id } from '@/services';
import type { Sparse } from '@/services/request/Sparse';

export type Contract = Sparse<{ typeName: string; filePath: string }>;

export class EContractService extends BaseService {
  static queryContractListByOrderId = BaseService.operation('/programOrder/queryContractListByOrderId')<
    { orderId: Id },
    Sparse<{ contractList: Contract[]; offlineContractList: Contract[] }>
  >();
  static queryOrderInfoByOrderId = BaseService.operation('/personalCenter/queryOrderInfoByOrderId')<
    { orderId: Id },
    Sparse<{ contractAmount: number }>
  >();
}

/**
 * Merges this class into the global `ServiceCalls` interface, so its type is known without an
 * import.
 */
declare global {
  interface ServiceCalls {
    EContractService: typeof EContractService;
  }
}

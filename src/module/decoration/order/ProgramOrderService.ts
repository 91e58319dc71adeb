import { BaseService } from '@/services';
import type { Id } from '../house/HouseInfo';

/** Requests about the solution of a whole-home order. */
export class ProgramOrderService extends BaseService {
  /** Takes the order's solution away, so that another one can be chosen. */
  static queryAfreshChooseService = BaseService.operation('/programOrder/cancelOrderProgram')<{
    orderId: Id;
  }>();
}

declare global {
  interface ServiceCalls {
    ProgramOrderService: typeof ProgramOrderService;
  }
}

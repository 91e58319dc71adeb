import { BaseService } from '@/services';
import type { Id } from '../house/HouseInfo';

/** Requests about whole-home orders. */
export class FamilyOrderService extends BaseService {
  static demandConfirmation = BaseService.operation('/programOrder/demandConfirmation')<
    { orderId: Id; feedBack: string },
    { demandResult?: boolean }
  >();
}

declare global {
  interface ServiceCalls {
    FamilyOrderService: typeof FamilyOrderService;
  }
}

import { BaseService } from '@/services';
import type { Id } from '../house/HouseInfo';

/** Requests about whole-home orders. */
export class FamilyOrderService extends BaseService {
  static demandConfirmation = BaseService.operation<
    { orderId: Id; feedBack: string },
    { demandResult?: boolean }
  >('programOrder', 'demandConfirmation');
}

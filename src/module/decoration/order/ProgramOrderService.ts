import { BaseService } from '@/services';
import type { Id } from '../house/HouseInfo';

/** Requests about the solution of a whole-home order. */
export class ProgramOrderService extends BaseService {
  /** Takes the order's solution away, so that another one can be chosen. */
  static queryAfreshChooseService = BaseService.operation<{ orderId: Id }>(
    'programOrder',
    'cancelOrderProgram',
  );
}

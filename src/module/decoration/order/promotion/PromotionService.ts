import { BaseService, type Id } from '@/services';
import type { WholeOrder } from '../whole/WholeOrder';
import type { Activity } from './Promotion';

export class PromotionService extends BaseService {
  static joinPromotion = BaseService.operation('/promotion/joinPromotion')<{
    orderId: Id;
    actCodes: string[];
  }>();
  static getHomeCarnivalInfo = BaseService.operation('/promotion/getHomeCarnivalInfo')<
    null,
    { homeCarnivalInfo?: Activity; allProductOrderList?: WholeOrder[] }
  >();
  static queryEffectiveActivitiesByOrderId = BaseService.operation(
    '/promotion/queryEffectiveActivitiesByOrderId',
  )<{ orderId: Id }, { activities?: Activity[] }>();
}

declare global {
  interface ServiceCalls {
    PromotionService: typeof PromotionService;
  }
}

import { BaseService } from '@/services';
import { HomeBuildingService } from './HomeBuildingService';
import type { Id } from './HouseInfo';

/** What the house list, the order and the solution pages ask besides. */
export class HouseInfoService extends HomeBuildingService {
  static queryHouseAddEditCount = BaseService.operation<{ customerHouseId: Id }, { remainEditCount: number }>(
    'homeBuilding',
    'queryHouseAddEditCount',
  );
  static queryBuildingByLayoutId = BaseService.operation<{ layoutId: Id }, { chamber: number }>(
    'homeBuilding',
    'queryBuildingByLayoutId',
  );
  static queryQuestionAnwserDetail = BaseService.operation('style', 'queryQuestionAnwserDetail');
}

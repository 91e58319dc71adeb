import { BaseService } from '@/services';
import type { AnsweredQuestion } from '../submitDesign/record/StyleRecord';
import { HomeBuildingService } from './HomeBuildingService';
import type { Id } from './HouseInfo';

/** Further requests of the house list, order and solution pages. */
export class HouseInfoService extends HomeBuildingService {
  static queryHouseAddEditCount = BaseService.operation('/homeBuilding/queryHouseAddEditCount')<
    { customerHouseId: Id },
    { remainEditCount: number }
  >();
  static queryBuildingByLayoutId = BaseService.operation('/homeBuilding/queryBuildingByLayoutId')<
    { layoutId: Id },
    { chamber: number }
  >();
  static queryQuestionAnwserDetail = BaseService.operation('/style/queryQuestionAnwserDetail')<
    {
      commitRecordId: Id;
      orderId: Id;
    },
    AnsweredQuestion[]
  >();
}

declare global {
  interface ServiceCalls {
    HouseInfoService: typeof HouseInfoService;
  }
}

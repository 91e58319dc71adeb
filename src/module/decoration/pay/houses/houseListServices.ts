import type { ListedHouse } from '@/component/houseList/HouseCardComponent';
import { BaseService, type Id } from '@/services';

export interface OrderHouse extends ListedHouse {
  orderId: Id;
}

export class FundRecordService extends BaseService {
  static queryFundRecordForPersonalCenter = BaseService.operation(
    '/personalCenter/queryFundRecordForPersonalCenter',
  )<null, OrderHouse[]>();
}

export class UserContractService extends BaseService {
  static queryUserContractForPersonalCenter = BaseService.operation(
    '/personalCenter/queryUserContractForPersonalCenter',
  )<null, OrderHouse[]>();
}

export class UserRightsService extends BaseService {
  static queryUserRightsForPersonalCenter = BaseService.operation(
    '/personalCenter/queryUserRightsForPersonalCenter',
  )<null, (OrderHouse & { rightsVersion?: number })[]>();
}

declare global {
  interface ServiceCalls {
    FundRecordService: typeof FundRecordService;
    UserContractService: typeof UserContractService;
    UserRightsService: typeof UserRightsService;
  }
}

import { BaseService, type Id } from '@/services';

/** Requests about the service flow, the advisers and the solutions of a community. */
export class ProductProgramFlowService extends BaseService {
  static queryFlowDesc = BaseService.operation('/productprogram/queryFlowDesc')<
    null,
    { descList?: { keyDesc?: string; valueDesc?: string }[] }
  >();
  static queryAdviserBaseInfo = BaseService.operation('/productprogram/queryAdviserBaseInfo')<
    null,
    { adviserBuildingInfoList?: { companyId: Id; companyName?: string }[] }
  >();
  static queryProgramListByBuildingId = BaseService.operation('/productprogram/queryProgramListByBuildingId')<
    { houseProjectId: Id },
    { houseTypeList?: { houseTypeId: Id; houseTypeName?: string; programList?: object[] }[] }
  >();
  static fetchQueryAddBagByProgramIds = BaseService.operation(
    '/productprogram/queryAddBagByProgramIds',
  )<object>();
  static fetchGetUserInfo = BaseService.operation('/productprogram/getUserInfo')<null>();
}

declare global {
  interface ServiceCalls {
    ProductProgramFlowService: typeof ProductProgramFlowService;
  }
}

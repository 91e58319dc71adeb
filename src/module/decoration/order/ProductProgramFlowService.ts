import type { CaseRecord } from '@/component/row/ItemCaseComponent';
import { BaseService, type Id } from '@/services';
import { ProductProgramService } from '../dnaCase/api/ProductProgramService';

/** A regional company with the buildings for which orders can be signed online. */
export interface Company {
  companyId?: Id;
  companyName?: string;
  buildingInfoList?: { buildingId?: Id; buildingName?: string }[];
}

export interface ProjectHouseType {
  houseTypeId?: Id;
  houseTypeName?: string;
  houseArea?: string;
  seriesProgramList?: { programList?: (CaseRecord & { programId?: Id })[] }[];
}

export interface BuildingPrograms {
  buildingName?: string;
  houseTypeList?: ProjectHouseType[];
}

/** Requests about the service flow, the advisers and the solutions of a community. */
export class ProductProgramFlowService extends BaseService {
  static queryFlowDesc = BaseService.operation('/productprogram/queryFlowDesc')<
    null,
    { descList?: { keyDesc?: string; valueDesc?: string }[] }
  >();
  static queryAdviserBaseInfo = BaseService.operation('/productprogram/queryAdviserBaseInfo')<
    null,
    { adviserBuildingInfoList?: Company[] }
  >();
  static queryProgramListByBuildingId = BaseService.operation('/productprogram/queryProgramListByBuildingId')<
    { houseProjectId?: Id },
    BuildingPrograms
  >();
  static fetchQueryAddBagByProgramIds = BaseService.operation(
    '/productprogram/queryAddBagByProgramIds',
  )<object>();
  static fetchGetUserInfo = ProductProgramService.getUserInfo;
}

declare global {
  interface ServiceCalls {
    ProductProgramFlowService: typeof ProductProgramFlowService;
  }
}

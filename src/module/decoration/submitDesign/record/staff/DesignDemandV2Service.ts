/*
 * Declares the requests of the staff house list and the 2.0 demand pages as static operations,
 * most with a path of their own and types for body and answer. Callers hand an operation to `ask`,
 * or call its `send` when they need the envelope with `code` and `obj`. Some operations are taken
 * over from other services.
 */
import { BaseService, type Id } from '@/services';
import { DnaCaseLibraryService } from '../../../designCase/library/DnaCaseLibraryService';
import { PersonalNeedService } from '../../../dnaCase/api/PersonalNeedService';
import type { MarkedLayout, PurposeRoom, QuestionStep, RoomGroup } from './DesignDemandV2Data';
import type { StaffHouse } from './staffHouses';

/**
 * Taken off the class, so the calls below run without `BaseService` as `this`.
 */
const { operation } = BaseService;

export class DesignDemandV2Service extends BaseService {
  static queryDemandListByUserId = operation('/designDemand/queryUserHouseListForDesignDemandTool')<
    { userId?: Id },
    { houseCount?: number; houseList?: StaffHouse[] }
  >();

  /**
   * This and the next line refer to the case library's own operations, so a change made there
   * applies here too.
   */
  static getProductBoard = DnaCaseLibraryService.getProductBoard;
  static getProductFilterInfo = DnaCaseLibraryService.getProductFilterInfo;
  static getHouseInfoByLayoutId = operation('/homeCard/getHouseInfoByLayoutId')<
    { layoutId?: Id | null },
    MarkedLayout
  >();
  static commitDesignDemand = PersonalNeedService.commitDesignDemand;
  static queryAllQuestionAnwserList = operation('/style/queryAllQuestionAnwserList')<
    object,
    QuestionStep[]
  >();
  static filterDnaRoomByPurpose = operation('/personalneed/filterDnaRoomByPurpose')<object, RoomGroup[]>();
  static queryDnaRoomByPurposeId = operation('/personalneed/queryDnaRoomByPurposeId')<
    { dnaPurposeId?: Id; pageSize: number; pageNo: number },
    { dnaRoomList?: PurposeRoom[]; totalPage: number }
  >();
  static queryBuildingHouseInfoByOrderNum = operation('/productprogram/queryBuildingHouseInfoByOrderNum')<
    object,
    { layoutRoom?: number; houseTypeId?: Id }
  >();
  static saveAndSendToUserAffirm = operation('/designDemand/sendToUserAffirm')<object>();
  static baseFetchData = BaseService.baseFetch;
}

// The other calls belong to the retired 2.0 pages, whose fields the service no longer sends.
declare global {
  // Merges one name into a global interface; this affects types only and adds nothing at run time.
  interface ServiceCalls {
    queryDemandListByUserId: typeof DesignDemandV2Service.queryDemandListByUserId;
  }
}

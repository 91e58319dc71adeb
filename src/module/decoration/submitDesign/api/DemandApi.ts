import { HttpUtil, type Id } from '@/services';
import type { CasePage, DnaDetail } from '../../designCase/DnaCaseItem';
import { DnaCaseLibraryService } from '../../designCase/library/DnaCaseLibraryService';
import type {
  DemandBody,
  DemandRecord,
  DnaStyle,
  Label,
  MoreNeeds,
  QuestionGroup,
  SceneLabels,
  SortRule,
  StaffContext,
  SubmitStatus,
} from './Demand';
import type { BuildingHouseInfo, HouseLayout, RoomBackground, Store } from './DemandHouse';
import { DemandRecordUrlConst, DemandUrlConst } from './DemandUrlConst';

const paths = { ...DemandUrlConst.paths, ...DemandRecordUrlConst.paths };

interface Paging {
  pageNo: number;
  pageSize: number;
}

export interface BoardQuery {
  /** 0 and -1 mean any. */
  style?: Id;
  colorTags?: number[];
  sortRole?: number;
  tenantId?: Id;
  multipleTenantFlag?: 0;
  /** With these two the board lists single rooms. */
  roomUsageId?: number;
  labelIdList?: number[];
  /** The library's filters; 0 means any. */
  room?: Id;
  price?: Id;
}

export interface HouseQuery {
  orderId?: Id;
  customerHouseId?: Id | null;
}

export const DemandHouseApi = {
  queryBuildingHouseInfoByOrderNum: HttpUtil.operation(paths.QUERY_BUILDING_HOUSE_INFO_BY_ORDER_NUM)<
    HouseQuery,
    BuildingHouseInfo
  >(),
  getHouseInfoByLayoutId: HttpUtil.operation(paths.GET_HOUSE_INFO_BY_LAYOUT_ID)<
    { layoutId?: Id },
    HouseLayout
  >(),
  queryRoomBackgroundImage: HttpUtil.operation(paths.QUERY_ROOM_BACKGROUND_IMAGE)<null, RoomBackground[]>(),
  queryOrderGroupBookingByOrderid: HttpUtil.operation(paths.QUERY_ORDER_GROUP_BOOKING_BY_ORDERID)<
    { orderId?: Id },
    { groupBooking?: boolean }
  >(),
  /** A partner's stores come with the partner's id, our own as a plain list. */
  queryStoreList: HttpUtil.operation(paths.QUERY_STORE_INFO)<
    null,
    Store[] | { tenantId?: number; storeInfolist?: Store[] }
  >(),
  queryStoreDetail: DnaCaseLibraryService.queryStoreDetail,
};

export const DemandStyleApi = {
  queryStyleColorLabel: HttpUtil.operation(paths.QUERY_STYLE_COLOR_LABEL)<null, DnaStyle[]>(),
  getDnaListSortRule: HttpUtil.operation(paths.GET_DNA_LIST_SORT_RULE)<null, { sortRuleList?: SortRule[] }>(),
};

export const DesignDemandApi = {
  getProductBoard: HttpUtil.operation(paths.GET_PRODUCT_BOARD)<BoardQuery & Paging, CasePage>(),
  queryDnaDetail: HttpUtil.operation(paths.QUERY_DNA_DETAIL)<
    { dnaId: Id; dnaRoomId?: Id; roomUsageId?: Id },
    DnaDetail
  >(),
  commitDesignDemandV3: HttpUtil.operation(paths.COMMIT_DESIGN_DEMAND_V3)<DemandBody, { taskId?: number }>(),
  sendToUserAffirm: HttpUtil.operation(paths.SEND_TOUSER_AFFIRM)<
    DemandBody & StaffContext & MoreNeeds,
    { orderId?: Id; houseTypeId?: Id; designDemandId?: Id; buildingName?: string; houseNumber?: string }
  >(),
};

export const DemandLabelApi = {
  queryAllQuestionsLabels: HttpUtil.operation(paths.QUERY_ALL_QUESTIONS_LABELS)<null, QuestionGroup[]>(),
  queryUsageLabels: HttpUtil.operation(paths.QUERY_USAGE_LABELS)<null, SceneLabels[]>(),
  queryLiveLabels: HttpUtil.operation(paths.QUERY_LIVE_LABELS)<null, Label[]>(),
  /** `queryType` 1 asks for whole-house cases. */
  queryUserDnaCollectList: HttpUtil.operation(paths.QUERY_USER_DNA_COLLECT_LIST)<
    Paging & { queryType: number },
    CasePage
  >(),
  queryUserDnaCollectStatusList: HttpUtil.operation(paths.QUERY_USER_DNA_COLLECT_STATUS_LIST)<
    null,
    { soldOutNum?: number }
  >(),
};

export const SupplyDatumApi = {
  supplyDatum: HttpUtil.operation(paths.SUPPLYDATUM)<MoreNeeds & { submitterUserId?: Id; taskId?: Id }>(),
};

export const DemandRecordApi = {
  /** `taskId` 0 asks for the order's newest demand. */
  queryDesignDemandInfoV3: HttpUtil.operation(paths.QUERY_DESIGN_DEMAND_INFO_V3)<
    { orderId: Id; taskId: Id },
    DemandRecord
  >(),
  queryOrderSubmitDesignDemandNowStatus: HttpUtil.operation(
    paths.QUERY_ORDER_SUBMIT_DESIGN_DEMAND_NOW_STATUS,
  )<{ orderId: Id }, SubmitStatus>(),
  /** With `taskId` alone it confirms the demand as it stands. */
  updateAndCommitConfirmedDesignDemand: HttpUtil.operation(paths.UPDATE_AND_COMMIT_CONFIRMED_DESIGN_DEMAND)<
    DemandBody & { taskId?: Id },
    { taskId?: number }
  >(),
};

declare global {
  interface ServiceCalls {
    DemandHouseApi: typeof DemandHouseApi;
    DemandStyleApi: typeof DemandStyleApi;
    DesignDemandApi: typeof DesignDemandApi;
    DemandLabelApi: typeof DemandLabelApi;
    SupplyDatumApi: typeof SupplyDatumApi;
    DemandRecordApi: typeof DemandRecordApi;
  }
}

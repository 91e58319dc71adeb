import { BaseService, type HouseInfo, type Id } from '@/services';

export interface RightsItem {
  itemId: number;
  /** Above 0 chosen, above 1 consumed. */
  consumeStatus?: number;
  itemPointName?: string;
  subtitle?: string;
  itemSimpleTitle?: string;
  itemContent?: string;
  consumeDesc?: string;
  url?: string;
  classifyId?: number;
  gradeId?: number;
  consumerRecordVos?: { status?: number }[];
  itemRewardQuota?: string;
}

export interface GradeNode {
  gradeAmount?: number;
  /** The grade's deadline, as YYYY-MM-DD. */
  getCurrentNodeTimeStr?: string;
}

export interface MineRightsInfo {
  gradeId?: number;
  /** How many privileges the grade has. */
  itemCount?: number;
  currentTime?: string;
  /** By grade, 0 to 3. */
  nodeDtoList?: GradeNode[];
}

export interface Classification {
  currentList?: RightsItem[];
  futureList?: RightsItem[];
}

export interface SingleClassify<Item = RightsItem> {
  classifyDto?: { classifyName?: string; gradeId?: number; rightsConfirmedLimit?: number };
  itemDetailList?: Item[];
}

export interface ClassificationParams {
  gradeId?: number;
  classifyId?: number;
  width: number;
  appVersion: string;
}

interface OfOrder {
  orderNum: Id | null;
}

export class RightsService extends BaseService {
  static classification = BaseService.operation('/right/classification')<
    ClassificationParams,
    Classification
  >();
  static loadRightsDetail = BaseService.operation('/right/detail')<OfOrder, object>();
  static mine = BaseService.operation('/right/mine')<OfOrder, MineRightsInfo>();
  /** `code` 1: the order has joined another activity; 2 and 4: the rights pages offer no deposit payment. */
  static license = BaseService.operation('/right/license')<OfOrder, { code?: number }>();
  static singleClassify = BaseService.operation('/right/mine/single/classify')<
    OfOrder & { classifyNo: Id },
    SingleClassify
  >();
  static confirm = BaseService.operation('/right/classify/confirm')<
    OfOrder & { classifyNo: Id; itemIds: number[] }
  >();
  static getBankCardDetail = BaseService.operation('/bankCard/getBankCardDetail')<
    null,
    { bankName?: string; cardNumber?: string; name?: string }
  >();
  static deleteOrder = BaseService.operation('/art/deleteOrder')<{ orderId: Id }>();
  static queryGradeClassifyInfo = BaseService.operation('/right/queryGradeClassifyInfo')<
    OfOrder & { gradeId?: number },
    object
  >();
  static queryUserHouseList = BaseService.operation('/productprogram/queryUserHouseList')<
    { orderId?: Id; type?: number },
    { houseList?: HouseInfo[] }
  >();
}

declare global {
  interface ServiceCalls {
    RightsService: typeof RightsService;
  }
}

import { HttpUtil, type Id } from '@/services';

export interface PointsRecord {
  remark?: string;
  createTimeStr?: string;
  /** 0 spent, else earned. */
  direction?: number;
  amount?: number;
}

export interface SignInfo {
  activityTaskRecordDto?: { continuousNum?: number; awardIntegral?: number };
  signInDaysInfoList?: { signInStatus?: number; integral?: number }[];
}

export interface Task {
  imageUrl?: string;
  taskName?: string;
  taskDesc?: string;
  awardIntegral?: number;
  /** Completions needed. */
  finishNumber?: number;
  /** Completions done. */
  finishedNumber?: number;
  openUrl?: string;
}

export interface PriceSection {
  id: number;
  description?: string;
}

export interface Artwork {
  worksId: Id;
  worksPicUrl?: string;
  worksName?: string;
  /** Yuan. */
  price?: number;
}

interface Paging {
  pageNo: number;
  pageSize: number;
}

export const PointsApi = {
  myKvb: HttpUtil.operation('/my/kvb')<
    Paging,
    { kvbAccountVo?: { amount?: number }; kvbRecordPage?: { list?: PointsRecord[]; totalPage?: number } }
  >(),
  getKvbHelpDesc: HttpUtil.operation('/dic/getKvbHelpDesc')<
    null,
    { remarkList?: { question?: string; answer?: string }[] }
  >(),
  queryUserActivityTaskList: HttpUtil.operation('/activityTask/queryUserActivityTaskList')<
    null,
    { taskTypeName?: string; activityTaskList?: Task[] }[]
  >(),
  /** The day's first call signs in, for an award. */
  queryUserSignInInfo: HttpUtil.operation('/activityTask/queryUserSignInInfo', { method: 'post_quietly' })<
    null,
    SignInfo
  >(),
  loadArtFilterTypes: HttpUtil.operation('/DovraMall/queryArtTypes')<
    null,
    { priceSectionList?: PriceSection[] }
  >(),
  loadArtworksByFilter: HttpUtil.operation('/DovraMall/queryArtList')<
    Paging & { priceRangeList: number[]; priceSort: number },
    { totalCount?: number; list?: Artwork[] }
  >(),
};

declare global {
  interface ServiceCalls {
    PointsApi: typeof PointsApi;
  }
}

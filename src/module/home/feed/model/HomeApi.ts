import type { ResponseEnvelope } from 'pre_box';
import type { HouseInfo, Id } from '@/component/common/house/HouseInfo';
import { endpoints, HttpUtil, isOwnAddress, NetUtil } from '@/services';
import type { CoreOperationAreaInfo } from './CoreOperationAreaInfo';
import type { DemoButton, FeedMessage, StoreInfo } from './FeedMessage';

const URLConst = endpoints({
  QUERY_USER_HOUSE_LIST: '/productprogram/queryUserHouseList',
  QUERY_HOME_INFO: '/mainPage/v600/mainCore',
  GET_MESSAGE_FLOW_LIST: '/message/getMessageFlowTabList',
  GET_DEFAULT_MESSAGE_FLOW_LIST: '/message/getDefaultMessageFlowList',
  DESIGN_DEMAND: '/task/urge/designDemand',
  DELIVERY_PLAN: '/task/urge/deliveryPlan',
  FINAL_CHECK: '/delivery/finalCheck',
  QUERY_BUTTON_LIST: '/demo/queryButtonList',
  UPDATE_LINE_UPSTATUS: '/productprogram/updateLineUpStatus',
  QUERY_STORE_INFO: '/store/queryStoreListByToken',
});

const { paths } = URLConst;

/** The order that a request is about; without one the service returns what everybody may see. */
export interface Selection {
  orderId?: Id;
  customerHouseId?: Id;
}

export interface FeedQuery {
  orderId?: Id;
  pageNo?: number;
  pageSize?: number;
  /** The feed list's index, counted from 1. */
  tabFlag?: number;
}

/** A message of the render broker, passed on with all its other fields. */
export interface RenderStatus {
  taskId?: Id;
}

interface Urged {
  message?: string;
  subMessage?: string;
}

export interface FinalCheck {
  orderId: Id;
  comment: string;
  /** 1 accepts, 0 reports a problem. */
  confirm: 0 | 1;
}

/** The requests of the home feed. None rejects: a failure arrives as an envelope with the code -1. */
export const HomeApi = {
  queryUserHouseList: HttpUtil.operation(paths.QUERY_USER_HOUSE_LIST)<
    { type: 2 },
    { houseList?: HouseInfo[] }
  >(),
  queryHomeInfo: HttpUtil.operation(paths.QUERY_HOME_INFO)<
    Selection,
    { coreOperationAreaInfo?: CoreOperationAreaInfo; alertInfo?: object }
  >(),
  getMessageFlowList: HttpUtil.operation(paths.GET_MESSAGE_FLOW_LIST)<FeedQuery, FeedMessage[]>(),
  getDefaultMessageFlowList: HttpUtil.operation(paths.GET_DEFAULT_MESSAGE_FLOW_LIST)<
    FeedQuery | null,
    FeedMessage[]
  >(),
  designDemandUrge: HttpUtil.operation(paths.DESIGN_DEMAND)<Selection, Urged>(),
  deliveryPlanUrge: HttpUtil.operation(paths.DELIVERY_PLAN)<Selection, Urged>(),
  finalCheck: HttpUtil.operation(paths.FINAL_CHECK)<FinalCheck>(),
  queryDemoQuickButton: HttpUtil.operation(paths.QUERY_BUTTON_LIST)<
    Selection,
    { buttonList?: DemoButton[] }
  >(),
  updateLineUpdate: HttpUtil.operation(paths.UPDATE_LINE_UPSTATUS)<RenderStatus>(),
  queryStoreInfo: HttpUtil.operation(paths.QUERY_STORE_INFO)<
    null,
    { tenantId?: number; storeInfolist?: StoreInfo[] }
  >(),

  /** The service supplies the URL; a third-party one gets the body but nothing of the session. */
  demoQuickButtonPost: (url: string, body: object): Promise<ResponseEnvelope> =>
    isOwnAddress(url) ? HttpUtil.post(url, body) : new Promise((resolve) => NetUtil.post(url, body, resolve)),
};

declare global {
  interface ServiceCalls {
    HomeApi: typeof HomeApi;
  }
}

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

type Answer<Payload = unknown> = Promise<ResponseEnvelope<Payload>>;

const request =
  <Payload = unknown, Body extends object = object>(name: keyof typeof URLConst) =>
  (body?: Body): Answer<Payload> =>
    HttpUtil.post<Payload>(URLConst[name], body);

/** The order that a request is about; without one the service answers what everybody may see. */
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

interface Urged {
  message?: string;
  subMessage?: string;
}

interface FinalCheck {
  orderId: Id;
  comment: string;
  /** 1 accepts, 0 reports a problem. */
  confirm: 0 | 1;
}

/** The requests of the home feed. None rejects: a failure arrives as an envelope with the code -1. */
export const HomeApi = {
  queryUserHouseList: request<{ houseList?: HouseInfo[] }>('QUERY_USER_HOUSE_LIST'),
  queryHomeInfo: request<{ coreOperationAreaInfo?: CoreOperationAreaInfo; alertInfo?: object }, Selection>(
    'QUERY_HOME_INFO',
  ),
  getMessageFlowList: request<FeedMessage[], FeedQuery>('GET_MESSAGE_FLOW_LIST'),
  getDefaultMessageFlowList: request<FeedMessage[]>('GET_DEFAULT_MESSAGE_FLOW_LIST'),
  designDemandUrge: request<Urged, Selection>('DESIGN_DEMAND'),
  deliveryPlanUrge: request<Urged, Selection>('DELIVERY_PLAN'),
  finalCheck: request<unknown, FinalCheck>('FINAL_CHECK'),
  queryDemoQuickButton: request<{ buttonList?: DemoButton[] }, Selection>('QUERY_BUTTON_LIST'),
  updateLineUpdate: request('UPDATE_LINE_UPSTATUS'),
  queryStoreInfo: request<{ tenantId?: number; storeInfolist?: StoreInfo[] }>('QUERY_STORE_INFO'),

  /** The service names the address; a strange one gets what it asked for, but nothing of the session. */
  demoQuickButtonPost: (url: string, body: object): Answer =>
    isOwnAddress(url) ? HttpUtil.post(url, body) : new Promise((resolve) => NetUtil.post(url, body, resolve)),
};

import type { ListedHouse } from '@/component/houseList/HouseCardComponent';
import { BaseService, type Id, URLConst } from '@/services';
import type { MarkData, PersonalCenter } from '@/services/session/PersonalCenter';

export interface OrderDeliverData {
  startWork?: boolean;
  /** 1 furniture only, 0 whole home. */
  orderSaleType?: number | null;
}

export interface HouseRow extends ListedHouse, OrderDeliverData {
  orderId?: Id;
  houseInfo?: object;
  customerHouseId?: Id;
}

export interface RepairHouse extends Pick<ListedHouse, 'buildingName' | 'simpleMaintainAddress'> {
  orderId?: Id;
  maintainAddress?: string;
}

const { operation } = BaseService;
const { paths } = URLConst;

export const PersonalCenterApi = {
  queryPersonalCenter: operation(paths.USER_CENTER_URL)<null, PersonalCenter>(),
  queryPersonalCenterCornerMark: operation(paths.USER_ORDER_MARK)<null, MarkData>(),
  queryUserHouseList: operation(paths.USER_HOUSE_LIST_URL)<null, { orderId: number }[]>(),
  queryOrderDeliverAndOrderSaleType: operation(paths.USER_ORDER_DELIVER_URL)<
    { orderId: Id },
    OrderDeliverData
  >(),
  getMaintainUserInfo: operation(paths.USER_MAINTAIN_INFO)<null, { maintainList?: RepairHouse[] }>(),
  queryUserProgramListForPersonalCenter: operation('/personalCenter/queryUserProgramListForPersonalCenter')<
    null,
    HouseRow[]
  >(),
  queryUserCheckStandListForPersonalCenter: operation(
    '/personalCenter/queryUserCheckStandListForPersonalCenter',
  )<null, HouseRow[]>(),
  queryMyWorkSiteForPersonalCenter: operation('/personalCenter/queryMyWorkSiteForPersonalCenter')<
    null,
    HouseRow[]
  >(),
};

declare global {
  interface ServiceCalls {
    PersonalCenterApi: typeof PersonalCenterApi;
  }
}

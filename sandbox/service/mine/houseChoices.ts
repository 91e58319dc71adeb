import type { Handlers } from '../handlers';
import { listed } from '../house/houseViews';
import { orderOf } from '../order/orders';
import { dues } from '../order/payments';
import { hasReached } from '../order/stages';
import { houseCard, housesWhere } from '../pay/houseLists';
import { listedVersions } from '../solution/planList';

export const WHOLE_HOME = 0;

export const houseChoices: Handlers = {
  '/personalCenter/queryUserProgramListForPersonalCenter': (_, call) =>
    housesWhere(call, (order) => listedVersions(call.world, order).length > 0).map((house) => ({
      ...houseCard(call.world, house, '查看方案'),
      houseInfo: listed(call.world, house),
    })),
  '/personalCenter/queryUserCheckStandListForPersonalCenter': (_, call) =>
    housesWhere(call, (order) => dues(call.world, order).stageRemainAmount > 0).map((house) => ({
      ...houseCard(call.world, house, '去支付'),
      customerHouseId: house.customerHouseId,
    })),
  '/personalCenter/queryMyWorkSiteForPersonalCenter': (_, call) =>
    housesWhere(call, ({ stage }) => hasReached(stage, 'deposited')).map((house) => ({
      ...houseCard(call.world, house, '查看进度'),
      startWork: hasReached(orderOf(call.world, house).stage, 'building'),
      orderSaleType: WHOLE_HOME,
    })),
};

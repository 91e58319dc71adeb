/*
 * Answers three requests of the personal centre that each list some of the user's houses. All work
 * alike: housesWhere picks houses by a test on their order, and houseCard makes a card with the
 * given label, to which a few fields are added.
 */
import type { Handlers } from '../handlers';
import { listed } from '../house/houseViews';
import { type Order, orderOf } from '../order/orders';
import { dues } from '../order/payments';
import { hasReached } from '../order/stages';
import { houseCard, housesWhere } from '../pay/houseLists';
import { listedVersions } from '../solution/planList';

/** `orderSaleType` is 0 for a whole home and 1 for furniture alone. */
export const progressOf = ({ stage, traits }: Order) => ({
  startWork: hasReached(stage, 'building'),
  orderSaleType: traits?.isSoft ? 1 : 0,
});

/**
 * A house is listed for plans if it has at least one listed version, for payment while
 * stageRemainAmount is above 0, and for the work site from the stage 'deposited' on. One house can
 * therefore be in several lists. Fields written after the card's spread replace any of the same
 * name.
 */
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
      ...progressOf(orderOf(call.world, house)),
    })),
};

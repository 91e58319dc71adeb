/*
 * Connects the promotion requests to two sources: activities of stores, chosen by place, and
 * offers bound to an order. Requests about one order resolve it first and leave the rules of
 * joining to joinPromotions.
 */
import { text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { housesOf } from '../house/houses';
import { askedOrder, orderOf } from '../order/orders';
import { orderRecord } from '../order/whole/orderRecord';
import { localActivities } from './localActivities';
import { activitiesOf, joinPromotions } from './promotions';

/**
 * A city matches if its name occurs anywhere in the location text, so 上海市浦东新区 finds 上海.
 */
const handlers: Handlers = {
  '/promotion/queryEffectiveActivityByAccessTokenAndLocation': ({ location }) => ({
    activities: localActivities.filter(({ cities }) => cities.some((city) => text(location).includes(city))),
  }),
  '/promotion/queryEffectiveActivitiesByOrderId': ({ orderId }, call) => ({
    activities: activitiesOf(call.world, askedOrder(call, orderId)),
  }),
  '/promotion/joinPromotion': ({ orderId, actCodes }, call) => {
    // Anything but an array counts as no codes, which clears the promotions the order had joined.
    joinPromotions(call.world, askedOrder(call, orderId), Array.isArray(actCodes) ? actCodes.map(text) : []);
  },
  '/promotion/getHomeCarnivalInfo': (_, call) => ({
    homeCarnivalInfo: localActivities[1],
    allProductOrderList: housesOf(call).map((house) => orderRecord(call.world, orderOf(call.world, house))),
  }),
};

export default feature({ handlers });

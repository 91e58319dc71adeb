import { text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { housesOf } from '../house/houses';
import { askedOrder, orderOf } from '../order/orders';
import { settle } from '../order/payments';
import { orderRecord } from '../order/whole/orderRecord';
import { posterAddress } from '../pictures/address';
import { activitiesOf, joinPromotions } from './promotions';

interface Activity {
  activityId: number;
  activityName: string;
  cities: string[];
  activityImgUrl: string;
}

const activities: Activity[] = [
  {
    activityId: 301,
    activityName: '老房焕新节',
    cities: ['上海', '南京'],
    activityImgUrl: posterAddress('banner', 'site-building', '老房焕新节', '拆旧清运全免单'),
  },
  {
    activityId: 302,
    activityName: '家装嘉年华',
    cities: ['上海', '杭州', '成都'],
    activityImgUrl: posterAddress('banner', 'luxury-living', '家装嘉年华', '到店即领好礼'),
  },
];

const handlers: Handlers = {
  '/promotion/queryEffectiveActivityByAccessTokenAndLocation': ({ location }) => ({
    activities: activities.filter(({ cities }) => cities.some((city) => text(location).includes(city))),
  }),
  '/promotion/queryEffectiveActivitiesByOrderId': ({ orderId }, call) => ({
    activities: activitiesOf(askedOrder(call, orderId)),
  }),
  '/promotion/joinPromotion': ({ orderId, actCodes }, call) => {
    const order = askedOrder(call, orderId);
    joinPromotions(order, Array.isArray(actCodes) ? actCodes.map(text) : []);
    settle(call.world, order);
  },
  '/promotion/getHomeCarnivalInfo': (_, call) => ({
    homeCarnivalInfo: activities[1],
    allProductOrderList: housesOf(call).map((house) => orderRecord(call.world, orderOf(call.world, house))),
  }),
};

export default feature({ handlers });

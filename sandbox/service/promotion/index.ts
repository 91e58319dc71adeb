import { text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { posterAddress } from '../pictures/address';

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
};

export default feature({ handlers });

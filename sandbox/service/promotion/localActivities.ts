/*
 * Builds the fixed list of store activities, whose pictures carry the same name and rule as the
 * entry. The second entry is also read by its position as the home carnival, so the order matters.
 */
import { activityCoverAddress, posterAddress } from '../pictures/address';

const activity = (
  activityId: number,
  activityName: string,
  scene: string,
  rule: string,
  cities: string[],
) => ({
  activityId,
  activityName,
  rule,
  cities,
  activityImgUrl: posterAddress('banner', scene, activityName, rule),
  headBanner: { imgUrl: activityCoverAddress(scene, activityName, rule) },
});

/** Activities of the stores in some cities; they need no order. */
export const localActivities = [
  activity(301, '老房焕新节', 'site-building', '拆旧清运全免单', ['上海', '南京']),
  activity(302, '家装嘉年华', 'luxury-living', '到店即领好礼', ['上海', '杭州', '成都']),
];

import { apiEntries, apiEntry, wrapUrl } from '../request/apiEntry';
import { pathGroups } from './pathGroups';
import { changeHosts, servers } from './servers';

const callGroups = {
  productprogram: {
    queryUserHouseList: '/productprogram/queryUserHouseList' as const,
    queryAddBagByProgramIds: Object.assign(apiEntry('productprogram', 'queryAddBagByProgramIds'), {
      actionName: 'queryAddBagByProgramIds',
    }),
    ...apiEntries('productprogram', [
      'getUserInfo',
      'queryFlowDesc',
      'queryAdviserBaseInfo',
      'queryProgramListByBuildingId',
    ]),
  },
  promotion: apiEntries('promotion', [
    'joinPromotion',
    'getHomeCarnivalInfo',
    'queryEffectiveActivitiesByOrderId',
    'queryEffectiveActivityByAccessTokenAndLocation',
    'queryEffectiveActivityById',
    'participateActivityByOrderId',
  ]),
  activity: {
    ...apiEntries('activity', [
      'makeGreetingCard',
      'queryGreetingCardById',
      'queryGreetingCardList',
      'shareGreetingCard',
      'queryCardWinningResult',
    ]),
    queryWxConfig: apiEntry('weixin', 'sign'),
  },
  dic: apiEntries('dic', ['getTextDescByKey']),
};

/** The servers, to be read when a request is made, and the calls that several features share. */
export const ApiConfigs = Object.assign(servers, pathGroups, callGroups, {
  changeHosts,
  wrapUrl,
  getHostByENV: () => servers,
});

export { ApiConfigs as Service };

import './bundle';
import { phoneOS } from '@kelvra/platform';
import { UIManager } from 'react-native';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';
import { backRule, byPageIndex, entryValues, startBundle } from '@/shell';
import { routes } from './routes';
import { rootPlayback } from './video/rootPlayback';

UIManager.setLayoutAnimationEnabledExperimental?.(true);

startBundle({
  name: 'life',
  routes,
  dispatchRouter: byPageIndex<'life'>({
    3: () => ({ routeName: phoneOS() === 'android' ? 'LifeHomePage' : 'NewHomeSun' }),
    4: () => ({ routeName: 'NewHomeSun' }),
    5: () => ({ routeName: 'LifeHomePage', params: { isMain: true } }),
    8: (launch) => ({ routeName: 'NewHomeSunDetail', params: entryValues(launch, 'shareOrderId') }),
    9: (launch) => ({ routeName: 'PublishHome', params: entryValues(launch, 'from', 'urlType') }),
  }),
  above: rootPlayback,
  firstParams: 'both',
  hasRoutingLabel: true,
  hasSwipeBack: false,
  handleBack: backRule({
    selfHandled: [
      'PublishHome',
      'LifeWayPage',
      'NewHomeSun',
      'NewHomeSunRowDetail',
      'EssayDetailPage',
      'LifeArticleCommentPage',
      'CameraPicker',
    ],
    homeRoute: 'LifeHomePage',
  }),
  onMove(routeName, _previous, firstRoute) {
    if (firstRoute !== 'Home') return;
    if (routeName === 'Home') FunNativeUtils.hideTabBar(false);
    if (routeName === 'PublishHome') FunNativeUtils.hideTabBar(true);
  },
});

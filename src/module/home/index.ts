import './bundle';
import { backRule, byRouteUrl, startBundle } from '@/shell';
import { logInToAnalytics } from './logInToAnalytics';
import { routes } from './routes';
import { store } from './store';

startBundle({
  name: 'home',
  routes,
  store,
  dispatchRouter: byRouteUrl<'home'>('HomeTab'),
  unknownRoute: 'HomeTab',
  firstParams: 'route',
  hasRoutingLabel: true,
  rendersAtOnce: true,
  onStart() {
    logInToAnalytics();
    return undefined;
  },
  handleBack: backRule({ homeRoute: 'HomeTab' }),
});

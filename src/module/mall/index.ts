/*
 * Starts the mall bundle with its routes and store, logs route changes and decides what the back
 * action does.
 */
import './bundle';
import { log, NavigatorStack } from 'pre_box';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';
import { byRouteUrl, startBundle } from '@/shell';
import { routes } from './routes';
import { store } from './store';

startBundle({
  name: 'mall',
  routes,
  store,
  dispatchRouter: byRouteUrl<'mall'>('Home'),
  firstParams: 'route',
  hasRoutingLabel: true,
  onMove: (routeName, previous) => log('routeChange', routeName, previous),
  handleBack({ nav, goBack }) {
    // Index 0 is the first page of the stack, so from there back leaves the mall instead of going
    // to another page.
    if (nav && nav.index > 0) {
      goBack();
    } else {
      NavigatorStack.leaveOnce(() => {
        NavigatorStack.closeHostPage();
        if (nav?.routes[0].routeName !== 'Home') FunNativeUtils.popAndroidTracker();
      });
    }
    return true;
  },
});

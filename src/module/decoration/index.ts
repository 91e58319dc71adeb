import './bundle';
import { webPage } from '@kelvra/platform';
import { Message } from 'dovra-design';
import { ApiConfigs } from '@/services/address/ApiConfigs';
import { hearMessages } from '@/services/bus/hearMessages';
import { backRule, startBundle } from '@/shell';
import { GlobalRouter } from '@/shell/GlobalRouter';
import { dispatchRouter } from './pageIndexes';
import { followAddress, routeInAddress } from './routeInAddress';
import { routes } from './routes';
import { store } from './store';

Object.assign(globalThis, { Router: GlobalRouter });

startBundle({
  name: 'decoration',
  routes,
  store,
  dispatchRouter: (launch) => routeInAddress() ?? dispatchRouter(launch),
  firstParams: 'both',
  handleBack: backRule({ homeRoute: 'HomePage' }),
  onStart() {
    const messages = hearMessages({ action_switch_hosts: () => ApiConfigs.changeHosts() });
    const stopFollowing = webPage.onHistoryStep(followAddress);
    Message.sendMessage('message.bundle.init.success', {});
    return () => {
      messages.remove();
      stopFollowing();
    };
  },
});

import './bundle';
import { Message, type MessageListener } from 'dovra-design';
import { ApiConfigs } from '@/services/address/ApiConfigs';
import { backRule, startBundle } from '@/shell';
import { GlobalRouter } from '@/shell/GlobalRouter';
import { dispatchRouter } from './pageIndexes';
import { routes } from './routes';
import { store } from './store';

Object.assign(globalThis, { Router: GlobalRouter });

const onMessage: MessageListener = ({ action }) => {
  if (action === 'action_switch_hosts') ApiConfigs.changeHosts();
};

startBundle({
  name: 'decoration',
  routes,
  store,
  dispatchRouter,
  firstParams: 'both',
  handleBack: backRule({ homeRoute: 'HomePage' }),
  onStart() {
    Message.register(onMessage);
    Message.sendMessage('message.bundle.init.success', {});
    return () => Message.unregister(onMessage);
  },
});

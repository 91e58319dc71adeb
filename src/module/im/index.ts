import './bundle';
import { backRule, byRouteUrl, startBundle } from '@/shell';
import { routes } from './routes';
import { store } from './store';

startBundle({
  name: 'im',
  routes,
  store,
  dispatchRouter: byRouteUrl<'im'>('ChatRoom', new Map([['chat', 'ChatRoom']])),
  firstParams: 'both',
  handleBack: backRule({}),
});

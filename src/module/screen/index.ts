import './bundle';
import { uncheckedRoute } from '@kelvra/platform';
import { backRule, byPageIndex, startBundle } from '@/shell';
import { routes } from './routes';

/** These leave the back key to the stack. */
const common = ['CameraPicker', 'Photograph', 'NoRouterEmptyPage'];

startBundle({
  name: 'screen',
  routes,
  dispatchRouter: byPageIndex<'screen'>({
    20: () => ({ routeName: 'ArtGalleryPage' }),
    21: () => ({ routeName: 'MyScreenPage' }),
    22: () => ({ routeName: 'DeviceManagePage' }),
    23: () => ({ routeName: 'RemoteControllerPage' }),
  }),
  firstParams: 'screenProps',
  hasRoutingLabel: true,
  handleBack: backRule({
    selfHandled: Object.keys(routes)
      .filter((name) => !common.includes(name))
      .map(uncheckedRoute),
  }),
});

import { bundleName } from '@kelvra/platform';
import { FunNativeUtils } from '../host/FunNativeUtils';
import { routeLink } from '../link/routeLink';
import { UrlDispatcher } from '../link/UrlDispatcher';
import { clickCategory } from '../tracking/collection';

export const ChatEntry = {
  /** Opens the customer-service chat; `source` names the page that does. */
  push(source = '', extra: object = {}): void {
    FunNativeUtils.fetchTokenEvents((token: string) => {
      if (token) UrlDispatcher.push(routeLink('im', 'ChatRoom', { token }));
    });
    const payload = bundleName() === 'mall' ? JSON.stringify(extra) : '';
    FunNativeUtils.sendEventTracker(clickCategory, `聊天入口-${source}`, payload);
  },
};

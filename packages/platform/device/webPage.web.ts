import { phoneOS } from '../host/host';
import type { WebPage, WebViewBridge } from './webPage.types';

const browser = (): (Window & { kelvraBridge?: WebViewBridge }) | undefined =>
  phoneOS() === 'web' ? window : undefined;

export const webPage: WebPage = {
  hash: () => browser()?.location.hash ?? '',
  setAddress: (url) => browser()?.location.assign(url),
  callBridge: (method) => browser()?.kelvraBridge?.call(method, ''),
};

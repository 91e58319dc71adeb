/*
 * Works on the browser's window only while `phoneOS` answers 'web', which means no host adapter is
 * present; otherwise reads fall back to empty values and actions do nothing.
 */
import { phoneOS } from '../host/host';
import type { WebPage, WebViewBridge, WeChatPage } from './webPage.types';

const browser = (): (Window & { kelvraBridge?: WebViewBridge; wx?: WeChatPage }) | undefined =>
  phoneOS() === 'web' ? window : undefined;

export const webPage: WebPage = {
  hash: () => browser()?.location.hash ?? '',
  setAddress: (url) => browser()?.location.assign(url),
  callBridge: (method) => browser()?.kelvraBridge?.call(method, ''),
  userAgent: () => browser()?.navigator.userAgent ?? '',
  weChat: () => browser()?.wx,
};

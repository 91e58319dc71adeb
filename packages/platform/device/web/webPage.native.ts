/*
 * Gives the native build an inert page: text reads answer '', lookups answer null or undefined,
 * and listeners are never called.
 */
import type { WebPage } from './webPage.types';

export const webPage: WebPage = {
  address: () => '',
  hash: () => '',
  setAddress() {},
  replaceAddress() {},
  leave() {},
  title: () => '',
  setTitle() {},
  onHistoryStep: () => () => {},
  readStored: () => null,
  store() {},
  callBridge() {},
  userAgent: () => '',
  weChat: () => undefined,
  weChatBridge: () => undefined,
  onWeChatBridgeReady() {},
};

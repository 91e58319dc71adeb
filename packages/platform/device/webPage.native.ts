/*
 * Answers page queries with empty values and ignores commands, as no browser exists here.
 */
import type { WebPage } from './webPage.types';

export const webPage: WebPage = {
  hash: () => '',
  setAddress() {},
  callBridge() {},
  userAgent: () => '',
  weChat: () => undefined,
};

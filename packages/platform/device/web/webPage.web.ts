import { phoneOS } from '../../host/host';
import type { WebPage, WebViewBridge } from './webPage.types';
import type { WeChatBridge, WeChatPage } from './weChat.types';

interface Browser extends Window {
  kelvraBridge?: WebViewBridge;
  wx?: WeChatPage;
  WeixinJSBridge?: WeChatBridge;
}

const browser = (): Browser | undefined => (phoneOS() === 'web' ? window : undefined);

/** The browser reports a new hash as a step through its history, also when the page itself wrote it. */
let writtenAddress: string | undefined;

function writeAddress(url: string, how: 'assign' | 'replace'): void {
  if (!browser()) return;
  writtenAddress = new URL(url, location.href).href;
  location[how](url);
}

export const webPage: WebPage = {
  address: () => browser()?.location.href ?? '',
  hash: () => browser()?.location.hash ?? '',
  setAddress: (url) => writeAddress(url, 'assign'),
  replaceAddress: (url) => writeAddress(url, 'replace'),
  leave() {
    const page = browser();
    if (page?.kelvraBridge) return page.kelvraBridge.call('navigation.goBack', '');
    // A browser closes only a tab that has shown nothing else.
    page?.close();
    page?.history.back();
  },
  title: () => browser()?.document.title ?? '',
  setTitle(title) {
    if (browser()) document.title = title;
  },
  onHistoryStep(listener) {
    const onStep = () => {
      if (location.href === writtenAddress) return;
      writtenAddress = undefined;
      listener();
    };
    browser()?.addEventListener('popstate', onStep);
    return () => window.removeEventListener('popstate', onStep);
  },
  readStored: (key) => browser()?.localStorage.getItem(key) ?? null,
  store: (key, text) => browser()?.localStorage.setItem(key, text),
  callBridge: (method) => browser()?.kelvraBridge?.call(method, ''),
  userAgent: () => browser()?.navigator.userAgent ?? '',
  weChat: () => browser()?.wx,
  weChatBridge: () => browser()?.WeixinJSBridge,
  onWeChatBridgeReady(listener) {
    const waiting = new AbortController();
    const onReady = () => {
      waiting.abort();
      listener();
    };
    // Older browsers know the event by its second name. A payment must start once, even if both come.
    for (const name of ['WeixinJSBridgeReady', 'onWeixinJSBridgeReady'])
      browser()?.document.addEventListener(name, onReady, { signal: waiting.signal });
  },
};

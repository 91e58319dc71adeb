/*
 * Turns a bundle's navigation calls into actions of the host's screen. `jumpNative` looks up a
 * numeric code in `pages`, and named methods reach some of the same pages directly. The calls on
 * `screen` are optional, so without a matching handler they do nothing. Closing a bundle and
 * hiding the tab bar pass the bundle's `name`, whereas going home names none.
 */
import type { NativeUtilModule } from '@kelvra/platform';
import type { Host, RunningBundle } from '../Host';
import { isBundle, launchProps, openChat, openLink, openWeb } from '../links';
import { checkOut } from '../payments/goodsPayments';
import { payOrder } from '../payments/payments';
import { noted } from './analytics';

/** The host's own pages, its tab bar and its stack of pages. */
export function hostPages(host: Host, { name }: RunningBundle) {
  const { screen } = host;
  const leave = () => screen.closeBundle?.(name);
  const toHome = () => screen.popToHome?.();

  // The meaning of the text depends on the code: an address for 4 and 13, an order id for 10, JSON
  // for 7, 8, 9, 11 and 12, and nothing for 3.
  const pages: Record<number, (text: string) => void> = {
    3: () => void openChat(host),
    4: (url) => openWeb(host, url),
    7: (json) => {
      const { imgListBeen, index } = JSON.parse(json);
      const pictures = imgListBeen.map(
        (picture: Record<string, string>) => picture.bigImgUrl ?? picture.imgUrl,
      );
      // An empty list opens no page. An index of "2" becomes 2; a missing or unreadable one
      // becomes 0.
      if (pictures.length) screen.openPage?.({ kind: 'pictures', pictures, index: Number(index) || 0 });
    },
    8: (json) => {
      const { dnaId, quotePriceId } = JSON.parse(json);
      screen.openPage?.({ kind: 'case', dnaId: String(dnaId), quotePriceId });
    },
    9: (json) => {
      const { videoUrl, videoTitle } = JSON.parse(json);
      screen.openPage?.({ kind: 'video', url: videoUrl, title: videoTitle });
    },
    10: (orderId) => void payOrder(host, { orderId }),
    11: (json) => screen.openPage?.({ kind: 'camera', site: JSON.parse(json) }),
    12: (json) => void checkOut(host, JSON.parse(json).productList),
    13: (url) => openWeb(host, url, 'vr'),
  };

  return {
    jumpNative: (code, text, callback) => {
      // An unknown code opens nothing, yet the callback still runs. It doesn't wait for chat or
      // payment either, since those promises are not awaited.
      pages[code]?.(text);
      callback?.();
    },
    skipToDnaDetail: (dnaId, quotePriceId) =>
      screen.openPage?.({ kind: 'case', dnaId, quotePriceId: quotePriceId ?? undefined }),
    skipToWebView: (url, isVr) => openWeb(host, url, isVr ? 'vr' : 'web'),
    openVrPage: (url) => openWeb(host, url, 'vr'),
    skipToBannerDetail: (url) => openLink(host, url),
    startPage: (target, pageIndex, from) => {
      // A bundle gets launch props with the page index; for other targets, which are treated as
      // links, `pageIndex` and `from` are ignored.
      if (isBundle(target)) screen.openBundle?.(target, launchProps(host.os, pageIndex, { from }));
      else openLink(host, target);
    },
    startMessageActivity: () => openLink(host, 'native://user/message'),
    finish: leave,
    popViewController: leave,
    popToDetail: leave,
    popToHomeView: toHome,
    popToRootView: toHome,
    exitApp: () => screen.exitApp?.(),
    switchHomeTab: (index) => {
      screen.popToHome?.();
      void host.send('home_page_tab_change', { tab: index === 1 ? 'YouZan' : 'Home' });
    },
    hideTabBar: (isHidden) => screen.hideTabBar?.(name, isHidden),
    handleTabbar: noted,
    setScreenOrientation: (orientation) => screen.turn?.(orientation),
    gesturesEnabled: noted,
    getStatusBarHeight: (callback) => callback(host.model.statusBar),
    isNavigationBarExist: async () => ({ value: false }),
    showToast: (text) => screen.toast?.(text),
  } satisfies Partial<NativeUtilModule>;
}

import type { WeChatBridge, WeChatPage, WeChatShare } from '@kelvra/platform';
import type { Host } from '../../Host';
import type { HostPage } from '../../Phone';
import { h } from '../h';
import type { PageView } from './PageView';

/** The web build asks the frame that shows it for WeChat's script and bridge. */
export interface WeChatFrame extends Element {
  installWeChat?(page: Window): void;
}

const places = { friend: '发送给朋友', timeline: '分享到朋友圈' };
type Place = keyof typeof places;

/** Stands in for WeChat's built-in browser, which knows nothing of the app's session. */
export function weChatPage({ url }: Extract<HostPage, { kind: 'weChat' }>, host: Host): PageView {
  const frame = h('iframe', { className: 'web', title: '微信' });
  const title = h('span');
  const menu = h('div', { className: 'wechat-menu', hidden: true });
  const menuButton = h('button', { ariaLabel: '更多', onclick: () => menu.toggleAttribute('hidden') }, '···');
  const log = (operation: string, ...args: unknown[]) => host.log.push({ module: 'WeChat', operation, args });
  // What the current page last offered for each place; a place stays undefined until the page has
  // offered something.
  let shares: Partial<Record<Place, WeChatShare>> = {};

  // The phone's setting decides the outcome, and the page learns it through its own callback. If
  // it offered nothing, no callback runs, and a successful share logs the address of the frame.
  function share(place: Place) {
    const content = shares[place];
    menu.hidden = true;
    host.screen.toast?.(host.phone.shareSucceeds ? '已发送' : '已取消分享');
    if (!host.phone.shareSucceeds) return content?.cancel();
    log('share', place, JSON.stringify({ mUrl: content?.link ?? frame.contentWindow?.location.href }));
    content?.success();
  }

  function createSdk(): WeChatPage {
    let onConfigured: () => void;
    // `ready` callbacks hang on this promise: those registered before `config` wait for it, and
    // those registered later still run.
    const configured = new Promise<void>((resolve) => {
      onConfigured = resolve;
    });
    // Only stores the content; its callbacks run when the person shares. A second offer for the
    // same place replaces the first.
    const offer = (place: Place, operation: string) => (content: WeChatShare) => {
      log(operation, { title: content.title, link: content.link });
      shares[place] = content;
    };
    const setMenu = (operation: string, isHidden: boolean) => () => {
      log(operation);
      menuButton.hidden = isHidden;
    };
    return {
      config({ jsApiList }) {
        log('config', jsApiList);
        onConfigured();
      },
      ready: (callback) => void configured.then(callback),
      onMenuShareAppMessage: offer('friend', 'onMenuShareAppMessage'),
      onMenuShareTimeline: offer('timeline', 'onMenuShareTimeline'),
      hideOptionMenu: setMenu('hideOptionMenu', true),
      showOptionMenu: setMenu('showOptionMenu', false),
      previewImage({ current }) {
        log('previewImage', current);
        // Covers the frame until it is clicked, which removes it again.
        const viewer = h(
          'button',
          { className: 'wechat-viewer', ariaLabel: '关闭图片', onclick: () => viewer.remove() },
          h('img', { src: current }),
        );
        frame.after(viewer);
      },
    };
  }

  const WeixinJSBridge: WeChatBridge = {
    invoke(name, params, onResult) {
      log(name, params);
      // Each call is answered at once with the same success, whatever its name.
      onResult({ err_msg: 'get_brand_wcpay_request:ok' });
    },
  };

  (frame as WeChatFrame).installWeChat = (page) => {
    // A new page in the same frame must not inherit the offers or the hidden menu button of the
    // one before.
    shares = {};
    menuButton.hidden = false;
    Object.assign(page, { wx: createSdk(), WeixinJSBridge });
    // `userAgent` has only a getter, so a plain assignment wouldn't change it; an own property on
    // the page's navigator hides it.
    Object.defineProperty(page.navigator, 'userAgent', {
      value: `${navigator.userAgent} MicroMessenger/8.0`,
    });
  };
  frame.onload = () => {
    const page = frame.contentDocument;
    // The document is null when the frame's page has another origin, and then no title can be
    // read.
    if (!page) return;
    const showTitle = () => title.replaceChildren(page.title);
    // Pages may change their title without loading anew, so the head is watched after the first
    // reading.
    new MutationObserver(showTitle).observe(page.head, {
      subtree: true,
      childList: true,
      characterData: true,
    });
    showTitle();
  };
  menu.append(
    ...(Object.keys(places) as Place[]).map((place) =>
      h('button', { onclick: () => share(place) }, places[place]),
    ),
  );
  // The slash matters: without it, an address that merely begins with the same characters would
  // count as the service's own.
  const isOwn = url.startsWith(`${host.service.url}/`);
  // Set before `src`, as sandbox flags take effect with the next navigation. Pages of the service
  // keep their origin, which they need to reach this frame; others get an opaque one.
  frame.setAttribute('sandbox', `allow-scripts allow-forms${isOwn ? ' allow-same-origin' : ''}`);
  frame.src = url;
  return {
    title: '微信',
    content: h('div', { className: 'wechat' }, h('nav', {}, title, menuButton), frame, menu),
  };
}

/** The web build: the decoration bundle without a host, started by a world's activity site at "/#/Web…". */
import type { WebViewBridge } from '@kelvra/platform';
import type { WeChatFrame } from './page/pages/weChatPage';
import { ServiceLink } from './service';

async function start() {
  const world = decodeURIComponent(location.pathname.split('/')[2]);
  const { settings, url } = await ServiceLink.open(location.origin, world);
  const frame = frameElement as WeChatFrame | null;
  const bridge: WebViewBridge = {
    call: (method, argument) => parent.postMessage({ method, argument }, location.origin),
  };
  // Neither WeChat nor a plain browser has the app's bridge.
  if (frame?.installWeChat) frame.installWeChat(window);
  else if (frame) Object.assign(window, { kelvraBridge: bridge });
  // The bundle's modules read their settings when they load.
  Object.assign(window, { kelvraSettings: { ...settings, apiHost: `${url}/webApi` } });
  const [{ rootsOf }] = await Promise.all([import('./roots'), import('@/module/decoration')]);
  rootsOf('decoration').open({});
}

void start();

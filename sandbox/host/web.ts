/** The web build: the decoration bundle without a host, started by a world's activity site at "/#/Web…". */
import type { WebViewBridge } from '@kelvra/platform';
import type { WeChatFrame } from './page/pages/weChatPage';
import { ServiceLink } from './service';

async function start() {
  const world = decodeURIComponent(location.pathname.split('/')[2]);
  const { settings, url } = await ServiceLink.open(location.origin, world);
  const kelvraBridge: WebViewBridge = {
    call: (method, argument) => parent.postMessage({ method, argument }, location.origin),
  };
  (frameElement as WeChatFrame | null)?.installWeChat?.(window);
  // The bundle's modules read their settings when they load.
  Object.assign(window, { kelvraBridge, kelvraSettings: { ...settings, apiHost: `${url}/webApi` } });
  const [{ rootsOf }] = await Promise.all([import('./roots'), import('@/module/decoration')]);
  rootsOf('decoration').open({});
}

void start();

/*
 * Supplies the home screen's data and a text cache kept in the host's memory. A request can be
 * started early by `keepHome` and parked in `home.kept`; `getHomeData` takes it out once and
 * otherwise fetches anew. The saving methods change `home.orderId` and `home.houses`, which the
 * next fetch reads, while the rest pass events to the screen, the chat or the hooks.
 */
import type { NativeUtilModule } from '@kelvra/platform';
import type { Host, RunningBundle } from '../Host';
import { noted } from './analytics';

/** What the decoration home shows until the service has responded. */
async function readHome({ home, service, token }: Host): Promise<string> {
  home.houses ??= await service.houses(token);
  // A saved order wins. An empty or missing one falls back to the first house's, which stays
  // undefined when the list is empty.
  const orderId = home.orderId || JSON.parse(home.houses).obj?.houseList?.[0]?.orderId;
  const mainFrame = await service.mainFrame(token, orderId);
  return JSON.stringify({ mainFrame, houseInfo: home.houses, orderId });
}

/** Reads it while the bundle starts. */
export function keepHome(host: Host): void {
  // Not awaited, so start-up goes on. The empty `catch` only keeps an early failure from counting
  // as unhandled; whoever later takes `data` still receives the rejection.
  const data = readHome(host);
  data.catch(() => {});
  host.home.kept = { data, token: host.token, orderId: host.home.orderId };
}

/** Data that the bundles share through the host, and the home's reload callbacks. */
export function homeData(host: Host, { hooks }: RunningBundle) {
  const { memory, home, renderView, screen } = host;
  const keep = (hook: string) => (callback: (...values: never[]) => void) => {
    if (host.isAndroid) hooks.set(hook, callback as (...values: unknown[]) => void);
  };
  const refresh = () => void host.refreshHome();

  return {
    getMemoryCache: async (key) => memory.get(key) ?? null,
    setMemoryCache: (key, text) => void memory.set(key, text),
    removeMemoryCache: (key) => void memory.delete(key),
    getHomeData() {
      const { kept } = home;
      home.kept = undefined;
      // A request kept under order '7' is dropped once the order is '8' or the token has changed.
      const isCurrent = kept?.token === host.token && kept.orderId === home.orderId;
      return isCurrent ? kept.data : readHome(host);
    },
    saveCache: (_key, json) => {
      const { houseInfos, orderId } = JSON.parse(json);
      home.houses = JSON.stringify(houseInfos);
      // A missing or 0 id becomes '', which `readHome` treats as no choice.
      home.orderId = String(orderId || '');
    },
    saveOrderId: (id) => {
      home.orderId = id;
      home.feedOrderId = id;
    },
    saveCustomerHouseId: noted,
    cacheHouseInfoOrderId: (id) => {
      home.orderId = id;
    },
    updatePopView: ({ type, param }) => {
      renderView.change(type, param as object);
      screen.refresh?.();
    },
    showDecorationPopView: () => {
      renderView.start();
      screen.refresh?.();
    },
    refreshHome: refresh,
    refreshHomeRnFromOtherPage: refresh,
    getMainFrameData: refresh,
    refreshHomePage: keep('refreshHomePage'),
    refreshNodeStatus: keep('refreshNodeStatus'),
    popToTop: keep('popToTop'),
    checkTimeLine: keep('checkTimeLine'),
    showDialogView: keep('showDialogView'),
    setMessageCount: keep('setMessageCount'),
    refreshMessageCount: () => void host.send('action_message_count'),
    batchUpdateWorkProgressMessage: () => void host.send('action_message_count'),
    fetchUnreadMessageCount: (callback) => callback(host.chat.countUnread()),
    resetAppUnreadCount: (count) => {
      host.iconCount = count;
      screen.refresh?.();
    },
  } satisfies Partial<NativeUtilModule>;
}

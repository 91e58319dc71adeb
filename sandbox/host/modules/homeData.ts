import type { NativeUtilModule } from '@kelvra/platform';
import type { Host, RunningBundle } from '../Host';
import { noted } from './analytics';

/** What the bundles leave with the host for each other, and when the host tells the home to reload. */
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
    getHomeData: async () => {
      const { houseInfos = {}, orderId: lastId = '' } = JSON.parse(home.houses ?? '{}');
      const orderId = home.orderId || lastId;
      return JSON.stringify({
        mainFrame: await host.service.mainFrame(host.token, orderId),
        houseInfo: JSON.stringify(houseInfos),
        orderId,
      });
    },
    saveCache: (_key, json) => {
      home.houses = json;
    },
    saveOrderId: (id) => {
      home.orderId = id;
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

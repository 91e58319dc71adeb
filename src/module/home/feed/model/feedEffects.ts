import type { Id } from '@/component/common/house/HouseInfo';
import { readJson } from '@/component/common/utils/readJson';
import { recordsOf, sameId, UserSession } from '@/services';
import type { Dispatch, RootState } from '../../store';
import { CustomAction } from './CustomAction';
import type { FeedLists, FeedMessage } from './FeedMessage';
import { type FeedQuery, HomeApi } from './HomeApi';
import { actualIndex, newMessages } from './homeAdaptors';
import { mapLists, replaceAt } from './homeState';
import { houseCache } from './houseCache';
import { failures, nextPages, requests } from './requests';
import { showMessage, tell } from './showMessage';

const { HOME_FEED_MESSAGE } = CustomAction;
const pageSize = 10;
const nextPage = (messages: FeedMessage[]) => Math.ceil(messages.length / pageSize) + 1;

/** What the host hands on when the service has news for the user. */
interface HomePush {
  feedMessage?: FeedMessage[][];
  orderId?: Id;
  /** 1 reloads at once, 2 brings messages, any other brings them and reloads when they are shown. */
  refreshType?: number;
}

/** The four feed lists with their pages, the partner shops, and what a push brought. */
export function feedEffects({ homeModel: home }: Dispatch, getState: () => RootState) {
  function showFirstPage(index: number, messages: FeedMessage[]): void {
    home.setFeedMessage(replaceAt(getState().homeModel.feedMessage, index, messages));
    const state = getState().homeModel;
    houseCache.save(HOME_FEED_MESSAGE, state, state.feedMessage);
  }

  async function restoreLists(): Promise<void> {
    const isNewest = requests.feed.follow();
    const { feedMessage } = getState().homeModel;
    const kept = await houseCache.get<FeedLists>(HOME_FEED_MESSAGE, getState().homeModel);
    // A list that arrived meanwhile is newer than what was read.
    const isUntouched = getState().homeModel.feedMessage === feedMessage;
    if (!kept || !isUntouched || !isNewest()) return;
    // What is shown stays: it may be longer, and somebody reads it.
    const isMissing = feedMessage.map((messages) => !messages.length);
    home.setFeedMessage(
      mapLists(kept, (messages, index) => (isMissing[index] ? messages : feedMessage[index]!)),
    );
    // Further pages continue where the kept lists end.
    const { pageNo } = getState().homeModel;
    home.setPageNo(
      mapLists(pageNo, (page, index) => (isMissing[index] ? Math.min(page, nextPage(kept[index]!)) : page)),
    );
  }

  return {
    getMessageFlowListForCache: restoreLists,
    getDefaultMessageFlowList: restoreLists,

    async getMessageFlowList(query: FeedQuery = {}): Promise<void> {
      const isNewest = requests.feed.begin();
      failures.feed = [];
      const parameter = { ...query, pageSize, pageNo: 1 };
      const answer = await HomeApi.getMessageFlowList({ ...parameter, tabFlag: 1 });
      if (!isNewest()) return;
      if (answer.code === 1) home.queryStoreInfo();
      else {
        // The other lists come after the first one, and those under way are dropped.
        failures.feed = getState().homeModel.feedMessage.map(() => answer);
        tell(answer);
      }
      const messages = recordsOf(answer.obj);
      if (answer.code !== 1 || !messages.length) {
        home.getMessageFlowListForCache();
        return;
      }
      showFirstPage(0, messages);
      home.setPageNo([2, 0, 0, 0]);
      home.setHasMore([true, false, false, false]);
      for (const index of [2, 3, 4]) home.getMessageFlowListForOtherIndex({ parameter, index });
    },

    /** `index` counts the lists from 1. */
    async getMessageFlowListForOtherIndex({
      parameter,
      index,
    }: {
      parameter: FeedQuery;
      index: number;
    }): Promise<void> {
      const isNewest = requests.feed.follow();
      failures.feed[index - 1] = undefined;
      const answer = await HomeApi.getMessageFlowList({ ...parameter, tabFlag: index });
      if (!isNewest()) return;
      const messages = recordsOf(answer.obj);
      if (answer.code !== 1 || !messages.length) {
        if (answer.code !== 1) {
          failures.feed[index - 1] = answer;
          tell(answer);
        }
        home.getMessageFlowListForCache();
        return;
      }
      const { pageNo, hasMore } = getState().homeModel;
      showFirstPage(index - 1, messages);
      home.setPageNo(replaceAt(pageNo, index - 1, 2));
      home.setHasMore(replaceAt(hasMore, index - 1, true));
    },

    /** Asks again for the lists that could not be loaded and have nothing to show. */
    async loadMissingLists(): Promise<void> {
      const { feedMessage, ...state } = getState().homeModel;
      const orderId = state.orderId || undefined;
      if (!feedMessage[0].length) return home.getMessageFlowList({ orderId });
      const parameter = { orderId, pageSize, pageNo: 1 };
      feedMessage.forEach((messages, place) => {
        if (!messages.length && failures.feed[place])
          home.getMessageFlowListForOtherIndex({ parameter, index: place + 1 });
      });
    },

    async getMessageFlowListMore({ orderId }: Pick<FeedQuery, 'orderId'>): Promise<void> {
      const state = getState().homeModel;
      const index = actualIndex(state.tabIndex, state.isThird);
      if (nextPages[index]?.()) return;
      const isNewest = requests.feed.follow();
      nextPages[index] = isNewest;
      const query = { orderId, pageNo: state.pageNo[index], pageSize, tabFlag: index + 1 };
      const answer = await HomeApi.getMessageFlowList(query);
      if (!isNewest()) return;
      nextPages[index] = undefined;
      const { feedMessage, pageNo, hasMore } = getState().homeModel;
      if (answer.code !== 1) {
        showMessage(answer);
        home.updateExtraData();
        return;
      }
      const messages = recordsOf(answer.obj);
      home.setHasMore(replaceAt(hasMore, index, messages.length > 0));
      if (!messages.length) return;
      // News that came meanwhile has moved the last cards of the first list to the next page.
      const further = index ? messages : newMessages(messages, feedMessage[index]);
      home.setFeedMessage(replaceAt(feedMessage, index, [...feedMessage[index], ...further]));
      home.setPageNo(replaceAt(pageNo, index, pageNo[index] + 1));
    },

    async queryStoreInfo(): Promise<void> {
      const isNewest = requests.feed.follow();
      const token = await UserSession.getToken();
      const answer = token ? await HomeApi.queryStoreInfo() : undefined;
      if (!isNewest()) return;
      if (answer?.code !== 1) {
        home.setIsThird(false);
        return;
      }
      const { tenantId, storeInfolist } = answer.obj ?? {};
      if (tenantId && tenantId > 0) home.setTenantId(tenantId);
      if (storeInfolist?.length) {
        home.setIsThird(true);
        home.setStoreInfo(storeInfolist);
      }
    },

    messageAction(json: string): void {
      const { feedMessage, orderId, refreshType } = readJson<HomePush>(json) ?? {};
      const { orderId: selected, pushMessage: waiting } = getState().homeModel;
      if (!sameId(orderId, selected)) return;
      if (refreshType === 1) {
        home.queryUserHouseList(false);
        return;
      }
      home.setShowOrHiddenPushMessageTipAndPushMessage({
        showOrHiddenPushMessageTip: true,
        pushMessage: [...recordsOf(feedMessage?.[0]), ...waiting],
        pushOrderId: selected,
        pushRefreshMainCard: refreshType !== 2,
      });
    },

    getPushMessageToFlowList(): void {
      const { pushMessage, pushRefreshMainCard, feedMessage } = getState().homeModel;
      const [first, ...others] = newMessages(pushMessage, feedMessage[0]);
      const arrived = first ? [{ ...first, animation: true }, ...others] : [];
      home.setFeedMessage(replaceAt(feedMessage, 0, [...arrived, ...feedMessage[0]]));
      if (pushRefreshMainCard) home.queryUserHouseList(false);
      home.clearPushMessage();
    },

    clearPushMessage(): void {
      home.setShowOrHiddenPushMessageTipAndPushMessage({
        showOrHiddenPushMessageTip: false,
        pushMessage: [],
        pushOrderId: undefined,
        pushRefreshMainCard: false,
      });
    },
  };
}

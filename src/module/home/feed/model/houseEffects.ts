import type { HomeHouseInfo } from '@/component/common/house/HomeHouseInfo';
import { type HouseInfo, housesOf, type Id } from '@/component/common/house/HouseInfo';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { abandonRender } from '@/component/common/utils/abandonRender';
import { FunNativeUtils, failText, ServiceError, UserSession } from '@/services';
import type { Dispatch, RootState } from '../../store';
import type { CoreOperationAreaInfo } from './CoreOperationAreaInfo';
import { CustomAction } from './CustomAction';
import { HomeApi, type Selection } from './HomeApi';
import { getHouseInfo } from './homeAdaptors';
import type { HomeState } from './homeState';
import { houseCache, selectionKey } from './houseCache';
import { logUserOrderInfo } from './logUserOrderInfo';
import { failures, requests } from './requests';
import { tell, told } from './showMessage';

const { HOME_HOUSE_INFO, HOME_CORE_OPERATION_AREA_INFO, HOME_FEED_MESSAGE } = CustomAction;

/** The user's houses, the selected one, and the core operation area of its order. */
export function houseEffects({ homeModel: home }: Dispatch, getState: () => RootState) {
  /** What the next list of houses brings along; survives a reload that has failed or that a newer one has superseded. */
  let due: { feed?: boolean; savedHouse?: Id } = {};

  /** The load that a log-in has begun, as long as it lasts. */
  let sinceLogIn: Promise<boolean> | undefined;
  let isAsking = false;
  /** The presses that wait for the houses. */
  const waiting: (() => void)[] = [];

  function endWait(): void {
    isAsking = false;
    for (const goOn of waiting.splice(0)) goOn();
  }

  function setHouses(houses: Pick<HomeState, 'houseInfo' | 'houseList'>): void {
    home.setHouseListAndInfo(houses);
    endWait();
  }

  /** The store and the host always know the same selection. Returns whether another house's cards had to go. */
  function select({ orderId = '', customerHouseId = '' }: Selection): boolean {
    const before = getState().homeModel;
    const isSwitch =
      before.customerHouseId !== '' && selectionKey(before) !== selectionKey({ orderId, customerHouseId });
    if (isSwitch) home.clearCards();
    home.setOrderId(orderId);
    home.setCustomerHouseId(customerHouseId);
    FunNativeUtils.saveOrderId(orderId);
    FunNativeUtils.saveCustomerHouseId(customerHouseId);
    return isSwitch;
  }

  /** Persists the selection, for the next start and for other bundles. */
  function keepSelection(): void {
    const { orderId, houseInfo } = getState().homeModel;
    home.saveSelection();
    logUserOrderInfo(orderId, houseInfo);
  }

  /** Loads what concerns the selected order. Resolves with whether its core operation area has arrived. */
  function loadOrder({ withFeed }: { withFeed: boolean }): Promise<boolean> {
    const { orderId, customerHouseId, demoVisible } = getState().homeModel;
    const info = home.queryHomeInfo({ orderId, customerHouseId });
    if (withFeed) home.getMessageFlowList({ orderId });
    if (demoVisible) home.queryDemoQuickButton({ orderId, customerHouseId, showToast: false });
    return info;
  }

  function showWithoutHouse(): Promise<boolean> {
    select({});
    setHouses({ houseInfo: {}, houseList: [] });
    const info = home.queryHomeInfo();
    home.getMessageFlowList();
    return info;
  }

  function showHouses(
    houseList: HouseInfo[],
    selectedId: Id | undefined,
    wantsFeed: boolean,
  ): Promise<boolean> {
    const houseInfo: Partial<HouseInfo> = getHouseInfo(houseList, selectedId) ?? {};
    const isSwitch = select(houseInfo);
    setHouses({ houseInfo, houseList });
    const withFeed = wantsFeed || isSwitch;
    const info = loadOrder({ withFeed });
    if (withFeed) home.clearPushMessage();
    keepSelection();
    return info;
  }

  return {
    /** Resolves with false when it failed. */
    async queryUserHouseList(withFeed = false): Promise<boolean> {
      const isNewest = requests.houses.begin();
      // The order's card comes with it: a tap meanwhile must not begin both anew.
      failures.houses = failures.homeInfo = undefined;
      told.clear();
      isAsking = true;
      due.feed ||= withFeed;
      const token = await UserSession.getToken();
      const answer = token ? await HomeApi.queryUserHouseList({ type: 2 }) : undefined;
      const kept = await CacheStorage.get<HomeHouseInfo>(HOME_HOUSE_INFO);
      if (!isNewest()) return true;

      if (answer && answer.code !== 1) {
        failures.houses = answer;
        // A press that waits says it itself.
        if (!waiting.length) tell(answer);
        home.setIsRefreshing(false);
        await home.queryUserHouseListForCache(withFeed);
        endWait();
        return false;
      }
      const { feed: wantsFeed = false, savedHouse } = due;
      due = {};
      if (!answer) return showWithoutHouse();
      const houseList = housesOf(answer.obj);
      if (houseList.length) {
        const selected = savedHouse || getState().homeModel.customerHouseId || kept?.customerHouseId;
        return showHouses(houseList, selected, wantsFeed);
      }
      CacheStorage.remove(HOME_HOUSE_INFO);
      home.cleanAll();
      return showWithoutHouse();
    },

    /** For a press that depends on the houses: rejects if they can't be loaded. */
    async needHouses(): Promise<void> {
      if (getState().homeModel.areHousesKnown) return;
      const arrival = new Promise<void>((resolve) => {
        waiting.push(resolve);
      });
      if (!isAsking) home.queryUserHouseList();
      await arrival;
      const { houses } = failures;
      if (houses && !getState().homeModel.areHousesKnown) throw new ServiceError(houses, failText(houses));
    },

    /** What is stored expires, so an application that keeps running saves it anew. */
    saveSelection(): void {
      const { orderId, customerHouseId, houseInfo, houseList } = getState().homeModel;
      if (houseList.length)
        CacheStorage.save(HOME_HOUSE_INFO, { orderId, customerHouseId, houseInfo, houseList });
    },

    /** Selects a house that was just saved. Until it is in the list, the cards stay with the house they belong to. */
    showSavedHouse(customerHouseId?: Id | null): void {
      if (customerHouseId) due.savedHouse = customerHouseId;
      home.queryUserHouseList(true);
    },

    /** Without `withFeed` a feed that has arrived stays: somebody may be reading it while the home asks again. */
    async queryUserHouseListForCache(withFeed = true): Promise<void> {
      const isNewest = requests.houses.follow();
      const kept = await CacheStorage.get<HomeHouseInfo>(HOME_HOUSE_INFO);
      if (!kept || !isNewest()) return;
      select(kept);
      const { orderId, customerHouseId, houseInfo, houseList } = kept;
      setHouses({ houseInfo, houseList });
      home.queryHomeInfo({ orderId, customerHouseId });
      const hasFeed = getState().homeModel.feedMessage[0].length > 0 && !failures.feed[0];
      if (withFeed || !hasFeed) home.getMessageFlowList({ orderId });
    },

    onSelectHouse({ orderId, customerHouseId }: Selection): void {
      const { orderId: before, houseList } = getState().homeModel;
      due.savedHouse = undefined;
      told.clear();
      if (orderId !== before) abandonRender();
      home.setIsRefreshing(true);
      home.setRefreshMainCard(true);
      home.showOrHiddenHouseDialog(false);
      select({ orderId, customerHouseId });
      home.setHouseListAndInfo({ houseInfo: getHouseInfo(houseList, customerHouseId) });
      loadOrder({ withFeed: true });
      keepSelection();
    },

    /** Registers the page's callback that ends its pull to refresh. */
    setRefreshFinish(finish: () => void): void {
      home.setRefreshFinishFuc(finish);
    },

    /** Resolves with false when it failed. */
    async queryHomeInfo(selection?: Selection): Promise<boolean> {
      const isNewest = requests.homeInfo.begin();
      failures.homeInfo = undefined;
      const answer = await HomeApi.queryHomeInfo(selection ?? {});
      if (!isNewest()) return true;
      home.setIsRefreshing(false);
      if (answer.code !== 1) {
        failures.homeInfo = answer;
        tell(answer);
        home.queryHomeInfoForCache();
        return false;
      }
      const { coreOperationAreaInfo = '', alertInfo } = answer.obj ?? {};
      home.setCoreOperationAreaInfoAndAlertInfo({ coreOperationAreaInfo, alertInfo });
      home.setRefreshMainCard(false);
      houseCache.save(HOME_CORE_OPERATION_AREA_INFO, getState().homeModel, coreOperationAreaInfo);
      return true;
    },

    /** Where there is no house, a reload of the houses would begin the feed anew, too. */
    renewHomeInfo(): Promise<boolean> {
      return getState().homeModel.customerHouseId ? home.renewHouses() : home.queryHomeInfo();
    },

    async queryHomeInfoForCache(): Promise<void> {
      const isNewest = requests.homeInfo.follow();
      const coreOperationAreaInfo = await houseCache.get<CoreOperationAreaInfo>(
        HOME_CORE_OPERATION_AREA_INFO,
        getState().homeModel,
      );
      if (coreOperationAreaInfo && isNewest()) {
        home.setCoreOperationAreaInfoAndAlertInfo({ coreOperationAreaInfo });
      }
    },

    /** On a change of user: clears the previous user's data and drops their pending responses. */
    clearStoreModalOrCacheAndLoadData(): void {
      for (const key of [HOME_HOUSE_INFO, HOME_CORE_OPERATION_AREA_INFO, HOME_FEED_MESSAGE]) {
        CacheStorage.remove(key);
      }
      for (const request of Object.values(requests)) request.begin();
      due = {};
      home.cleanAll();
      home.setIsThird(false);
      home.setStoreInfo([]);
      select({});
      const load = home.queryUserHouseList(true).finally(() => {
        if (sinceLogIn === load) sinceLogIn = undefined;
      });
      sinceLogIn = load;
    },

    /** After a write, after a failure, and after a log-in, which has begun its own load. */
    renewHouses(): Promise<boolean> {
      // Nobody has asked for it, so it need not say again why it has nothing.
      const before = [...told];
      const load = sinceLogIn ?? home.queryUserHouseList();
      for (const text of before) told.add(text);
      return load;
    },
  };
}

import { newestOnly } from '@/component/load/newestOnly';
import { ask, type Id, listOf, orNone } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import type { DemandRoom } from '../api/Demand';
import { DemandHouseApi, type HouseQuery } from '../api/DemandApi';
import type { BuildingHouseInfo, HouseLayout, RoomBackground, RoomUsage, Store } from '../api/DemandHouse';
import { changedDemand } from './changedDemand';
import { failedIndicator, hasOtherType, houseQuery, loadHouse, quietly } from './loadHouse';
import { type Room, roomLists, roomsOf, withBackgrounds, withRecordedUsages, withUsage } from './rooms';

export type ListedStore = Store & { choose?: boolean };

interface State {
  buildingHouseInfo: BuildingHouseInfo;
  HouseLayoutInfo: HouseLayout;
  allHouseRoomList: Room[];
  /** The rooms whose use the customer may change. */
  roomList: Room[];
  dnaRoomList: DemandRoom[];
  roomBackgroundImageList: RoomBackground[];
  /** The tapped room in `roomList`, and its use in the layout's `roomUsageNameList`. */
  selectIndex: number;
  currentIndex: number;
  houseTypeDrawingConfirm: boolean;
  showGroupBookingTip: boolean;
  storeList: ListedStore[];
}

const initial: State = {
  buildingHouseInfo: {},
  HouseLayoutInfo: {},
  ...roomLists([]),
  roomBackgroundImageList: [],
  selectIndex: 0,
  currentIndex: 0,
  houseTypeDrawingConfirm: false,
  showGroupBookingTip: false,
  storeList: [],
};

export const theFirstStepModel = createModel({
  state: initial,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    setShowGroupBookingTip: (state, patch: Pick<State, 'showGroupBookingTip'>) => ({ ...state, ...patch }),
    setStoreInfo: (state, storeList: ListedStore[]) => ({ ...state, storeList }),
    setRooms: (state, rooms: Room[]) => ({ ...state, ...roomLists(rooms) }),
    clearFirstStepModel: () => initial,
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => {
    const houseRequests = newestOnly();
    const bookingRequests = newestOnly();
    return {
      async queryOrderGroupBookingByOrderid(query: { orderId?: Id }): Promise<void> {
        const isNewest = bookingRequests.begin();
        const booking = await quietly(ask(DemandHouseApi.queryOrderGroupBookingByOrderid, query));
        if (!isNewest()) return;
        dispatch.theFirstStepModel.setShowGroupBookingTip({
          showGroupBookingTip: Boolean(booking?.groupBooking),
        });
      },

      /** Also drops the response of a pending query. */
      hideGroupBookingTip(): void {
        bookingRequests.begin();
        dispatch.theFirstStepModel.setShowGroupBookingTip({ showGroupBookingTip: false });
      },

      /** Resolves with false when it failed. */
      async queryBuildingHouseInfoByOrderNum(query: HouseQuery): Promise<boolean> {
        const { theFirstStepModel: own, submitDesignDemandModel: root } = dispatch;
        const isNewest = houseRequests.begin();
        try {
          const { buildingHouseInfo, layout, isDrawn } = await loadHouse(query);
          if (!isNewest()) return true;
          // An undrawn plan must not show the rooms of the house that was loaded before.
          const HouseLayoutInfo = isDrawn ? layout : {};
          own.setState({ buildingHouseInfo, HouseLayoutInfo, houseTypeDrawingConfirm: !isDrawn });
          const rooms = withRecordedUsages(roomsOf(HouseLayoutInfo), changedDemand(getState())?.dnaRoomList);
          own.setRooms(withBackgrounds(rooms, getState().theFirstStepModel.roomBackgroundImageList));
          root.setState({
            layoutId: HouseLayoutInfo.newLayoutId ?? '',
            pageIndicator: { status: 'success' },
          });
        } catch (error) {
          if (!isNewest()) return true;
          root.updatePageIndicator(failedIndicator(error));
          return false;
        }
        // Its rooms can be configured before their pictures are there.
        void own.queryRoomBackgrounds();
        return true;
      },

      /** Resolves with false when it failed. */
      async queryRoomBackgrounds(): Promise<boolean> {
        const { theFirstStepModel: own } = dispatch;
        const backgrounds = await quietly(orNone(ask(DemandHouseApi.queryRoomBackgroundImage, null), []));
        if (!backgrounds) return false;
        own.setState({ roomBackgroundImageList: listOf(backgrounds) });
        own.setRooms(withBackgrounds(getState().theFirstStepModel.allHouseRoomList, listOf(backgrounds)));
        return true;
      },

      /** After a house was saved over the open wizard. */
      async renewHouse(params: HouseQuery): Promise<void> {
        const { theFirstStepModel: own, thirdComplexStepModel } = dispatch;
        const query = await houseQuery(params);
        if (!(await hasOtherType(query, getState().theFirstStepModel.buildingHouseInfo))) return;
        await own.queryBuildingHouseInfoByOrderNum(query);
        if (getState().thirdComplexStepModel.answerList.length) thirdComplexStepModel.prepareAnswers();
      },

      updateRoomMarkData(usage: RoomUsage): void {
        const { roomList, selectIndex, allHouseRoomList, roomBackgroundImageList } =
          getState().theFirstStepModel;
        const tapped = roomList[selectIndex];
        if (!tapped || tapped.usageId === usage.roomUsageId) return;
        const [changed] = withBackgrounds([withUsage(tapped, usage)], roomBackgroundImageList);
        dispatch.theFirstStepModel.setRooms(
          allHouseRoomList.map((room) => (room === tapped ? changed : room)),
        );
        dispatch.thirdComplexStepModel.prepareAnswers();
        dispatch.theThirdEasyStepModel.setState({ isChangeUsageId: true });
      },

      /**
       * Forgets an earlier choice, but not one that is made in the old list while the new one loads. Resolves with
       * whether the list has arrived.
       */
      async queryStoreList(): Promise<boolean> {
        const listed = () => getState().theFirstStepModel.storeList;
        dispatch.theFirstStepModel.setStoreInfo(listed().map((shop) => ({ ...shop, choose: false })));
        const stores = await quietly(orNone(ask(DemandHouseApi.queryStoreList, null), []));
        if (!stores) return false;
        const { tenantId, storeInfolist } = Array.isArray(stores)
          ? { tenantId: 0, storeInfolist: stores }
          : stores;
        const chosenId = listed().find(({ choose }) => choose)?.storeId;
        dispatch.theFirstStepModel.setStoreInfo(
          listOf(storeInfolist).map((shop) => ({ ...shop, choose: shop.storeId === chosenId })),
        );
        if (tenantId) dispatch.submitDesignDemandModel.setTenantId(tenantId);
        return true;
      },
    };
  },
});

declare module '../../store' {
  interface Models {
    theFirstStepModel: typeof theFirstStepModel;
  }
}
addModel({ theFirstStepModel });

import '../models';
import type { LoadStatus } from '@/component/load';
import type { Id } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import type { DemandBody, StyleAnswer } from '../api/Demand';
import type { HouseQuery } from '../api/DemandApi';
import type { BuildingHouseInfo, HouseLayout, RoomUsage } from '../api/DemandHouse';
import { failedIndicator, hasOtherType, houseQuery, isGiven, loadHouse } from '../models/loadHouse';
import { roomLists, roomsOf, withUsage } from '../models/rooms';

export interface DnaSubmitDesignDemandParams {
  openFrom?: string;
  orderId?: Id;
  customerHouseId?: Id;
  dnaId?: Id;
  dnaStyleName?: string;
  styleId?: Id;
  storeId?: Id;
  tenantId?: Id;
  backPressed?(): void;
}

interface State extends ReturnType<typeof roomLists> {
  pageIndicator: LoadStatus;
  buildingHouseInfo: BuildingHouseInfo;
  HouseLayoutInfo: HouseLayout;
  selectIndex: number;
  currentIndex: number;
  orderId: Id;
  dnaId?: Id;
  global: StyleAnswer;
}

const initial: State = {
  pageIndicator: { status: 'loading' },
  buildingHouseInfo: {},
  HouseLayoutInfo: {},
  ...roomLists([]),
  selectIndex: 0,
  currentIndex: 0,
  orderId: '',
  dnaId: 0,
  global: {},
};

/** The demand for one given case, where only the use of the rooms is asked. */
export const dnaSubmitDesignModel = createModel({
  state: initial,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    updateRoomMarkData(state, usage: RoomUsage) {
      const tapped = state.roomList[state.selectIndex];
      const rooms = state.allHouseRoomList.map((room) => (room === tapped ? withUsage(room, usage) : room));
      return { ...state, ...roomLists(rooms) };
    },
  },
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => {
    return {
      async loadSubmission(params: DnaSubmitDesignDemandParams): Promise<void> {
        const { dnaSubmitDesignModel: own, submitDesignDemandModel: root, theFirstStepModel } = dispatch;
        const { orderId, dnaId, dnaStyleName, styleId, storeId, tenantId } = params;
        const isNewest = requests.begin();
        const global = { dnaStyleName, dnaStyleId: styleId };
        own.setState({ pageIndicator: { status: 'loading' }, orderId: orderId || 0, dnaId, global });
        if (isGiven(tenantId)) root.setTenantId(tenantId);
        if (isGiven(storeId)) root.setStoreId(storeId);
        root.switchChosenShop(isGiven(storeId));

        await theFirstStepModel.queryOrderGroupBookingByOrderid({ orderId });
        const query = await houseQuery(params);
        if (isNewest()) await own.queryBuildingHouseInfoByOrderNum(query);
      },

      async queryBuildingHouseInfoByOrderNum(query: HouseQuery): Promise<void> {
        const isNewest = requests.begin();
        try {
          const { buildingHouseInfo, layout, isDrawn } = await loadHouse(query);
          if (!isNewest()) return;
          const HouseLayoutInfo = isDrawn ? layout : {};
          dispatch.theFirstStepModel.setState({ houseTypeDrawingConfirm: !isDrawn });
          dispatch.dnaSubmitDesignModel.setState({
            buildingHouseInfo,
            HouseLayoutInfo,
            ...roomLists(roomsOf(HouseLayoutInfo)),
            pageIndicator: { status: 'success' },
          });
        } catch (error) {
          if (isNewest()) dispatch.dnaSubmitDesignModel.setState({ pageIndicator: failedIndicator(error) });
        }
      },

      /** After a house was saved over the open page. */
      async renewHouse(params: HouseQuery): Promise<void> {
        const query = await houseQuery(params);
        if (await hasOtherType(query, getState().dnaSubmitDesignModel.buildingHouseInfo))
          await dispatch.dnaSubmitDesignModel.queryBuildingHouseInfoByOrderNum(query);
      },

      clearDNASubmitDesignData(): void {
        requests.begin();
        dispatch.dnaSubmitDesignModel.setState(initial);
      },
    };
  },
});

const ifPositive = (id?: Id | null) => (id && Number(id) > 0 ? id : undefined);

export function onePageBody({
  dnaSubmitDesignModel: own,
  submitDesignDemandModel: root,
}: RootState): DemandBody {
  return {
    dnaId: own.dnaId,
    submitType: 0,
    questions: { global: own.global },
    dnaRoomList: own.dnaRoomList,
    orderId: own.orderId,
    newLayoutId: own.HouseLayoutInfo.newLayoutId ?? '',
    storeId: ifPositive(root.storeId),
    tenantId: ifPositive(root.tenantId),
  };
}

declare module '../../store' {
  interface Models {
    dnaSubmitDesignModel: typeof dnaSubmitDesignModel;
  }
}
addModel({ dnaSubmitDesignModel });

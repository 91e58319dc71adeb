import '../../models';
import { Toast } from 'dovra-design';
import type { LoadStatus } from '@/component/load';
import { newestOnly } from '@/component/load/newestOnly';
import { ask, failText, type Id, listOf } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../../store';
import type { DemandBody, DemandRecord, StyleAnswer, SubmitStatus } from '../../api/Demand';
import { DemandHouseApi, DemandRecordApi, DesignDemandApi, type HouseQuery } from '../../api/DemandApi';
import type { BuildingHouseInfo, HouseLayout } from '../../api/DemandHouse';
import { failedIndicator, quietly } from '../../models/loadHouse';
import { type Room, roomsOf } from '../../models/rooms';
import { mergeRecord, type RoomTile } from './recordedRooms';

interface State {
  pageIndicator: LoadStatus;
  /** The id that the record was asked by. */
  recordKey?: Id;
  data: DemandRecord;
  global: StyleAnswer;
  submitStatus: SubmitStatus | null;
  buildingHouseInfo: BuildingHouseInfo;
  HouseLayoutInfo: HouseLayout;
  roomList: Room[];
  allHouseRoomList: RoomTile[];
}

const initial: State = {
  pageIndicator: { status: 'loading' },
  data: {},
  global: {},
  submitStatus: null,
  buildingHouseInfo: {},
  HouseLayoutInfo: {},
  roomList: [],
  allHouseRoomList: [],
};

interface RecordKey {
  orderId: Id;
  taskId: Id;
}

/** The submitted demand that the record page shows, and the house that it is for. */
export const submitDetailRecordModel = createModel({
  state: initial,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    updatePageIndicator: (state, pageIndicator: LoadStatus) => ({ ...state, pageIndicator }),
    reset: () => initial,
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => {
    const requests = newestOnly();
    const own = () => dispatch.submitDetailRecordModel;
    const held = () => getState().submitDetailRecordModel;

    /** The wizard's models hold whatever was chosen last, so they get the record's own rooms and answers first. */
    function recordBody(): DemandBody {
      const { data, global } = held();
      dispatch.submitDesignDemandModel.adoptRecord(data);
      dispatch.thirdComplexStepModel.completeSetting();
      const { thirdComplexStepModel, theFirstStepModel } = getState();
      return {
        dnaId: data.dnaId,
        submitType: data.submitType,
        orderId: data.orderId,
        questions: { global, roomAnswerList: thirdComplexStepModel.roomAnswerList },
        dnaRoomList: theFirstStepModel.dnaRoomList,
      };
    }

    /** Shows the loading view while the demand is sent, then the demand as it has become, or as it was. */
    async function commit(
      request: Promise<{ taskId?: number }>,
      reloadHouse: (query: HouseQuery) => Promise<void>,
      toast?: string,
    ) {
      const isCurrent = requests.begin();
      const orderId = held().data.orderId ?? 0;
      own().updatePageIndicator({ status: 'loading' });
      try {
        const { taskId = 0 } = await request;
        if (toast) Toast.info(toast);
        if (isCurrent()) await reloadHouse({ orderId });
        if (isCurrent()) await own().queryOrderSubmitDesignDemandNowStatus({ orderId });
        if (isCurrent()) await own().queryDesignDemandInfoV3({ orderId, taskId });
      } catch (error) {
        Toast.info(failText(error));
        if (isCurrent()) own().updatePageIndicator({ status: 'success' });
      }
    }

    return {
      /** The record is merged into the house's rooms, so the requests go one after the other. */
      async load({ orderId, taskId, house }: RecordKey & { house: Promise<HouseQuery> }): Promise<void> {
        const isNewest = requests.begin();
        own().setState({ recordKey: taskId });
        const query = await house;
        if (isNewest()) await own().queryBuildingHouseInfoByOrderNum(query);
        if (isNewest()) await own().queryOrderSubmitDesignDemandNowStatus({ orderId });
        if (isNewest()) await own().queryDesignDemandInfoV3({ orderId, taskId });
      },

      /** A failure leaves the plan and the tiles empty; the rest of the record still shows. */
      async queryBuildingHouseInfoByOrderNum(query: HouseQuery): Promise<void> {
        const isCurrent = requests.follow();
        const buildingHouseInfo = await quietly(ask(DemandHouseApi.queryBuildingHouseInfoByOrderNum, query));
        if (!buildingHouseInfo || !isCurrent()) return;
        own().setState({ buildingHouseInfo });
        const layoutId = buildingHouseInfo.houseTypeId;
        const HouseLayoutInfo = await quietly(ask(DemandHouseApi.getHouseInfoByLayoutId, { layoutId }));
        if (HouseLayoutInfo && isCurrent()) own().setState({ HouseLayoutInfo });
      },

      async queryOrderSubmitDesignDemandNowStatus(query: { orderId: Id }): Promise<void> {
        const isCurrent = requests.follow();
        const submitStatus = await quietly(ask(DemandRecordApi.queryOrderSubmitDesignDemandNowStatus, query));
        if (submitStatus && isCurrent()) own().setState({ submitStatus });
      },

      async queryDesignDemandInfoV3(key: RecordKey): Promise<void> {
        const isCurrent = requests.follow();
        try {
          const data = await ask(DemandRecordApi.queryDesignDemandInfoV3, key);
          if (!isCurrent()) return;
          own().setState({
            ...mergeRecord(roomsOf(held().HouseLayoutInfo), data),
            data: { ...data, description: data.description ?? '', documents: listOf(data.documents) },
            global: data.questions?.global ?? {},
            pageIndicator: { status: 'success' },
          });
          own().backData({ data });
          dispatch.submitDesignDemandModel.setState({ mobileNum: data.mobileNum });
        } catch (error) {
          if (isCurrent()) own().updatePageIndicator(failedIndicator(error));
        }
      },

      backData: ({ data }: { data: DemandRecord }): void =>
        dispatch.submitDesignDemandModel.adoptRecord(data),

      updateAndCommitConfirmedDesignDemand: ({ taskId }: { taskId?: Id }): Promise<void> =>
        commit(
          ask(DemandRecordApi.updateAndCommitConfirmedDesignDemand, { ...recordBody(), taskId }),
          (query) => dispatch.theFirstStepModel.queryBuildingHouseInfoByOrderNum(query),
          '确认成功',
        ),

      updateCommitDesignDemandV3: (): Promise<void> =>
        commit(ask(DesignDemandApi.commitDesignDemandV3, recordBody()), (query) =>
          own().queryBuildingHouseInfoByOrderNum(query),
        ),

      async oldDesignUpdateAndCommitConfirmedDesignDemand(body: { taskId: Id }): Promise<void> {
        Toast.loading();
        const response = await DemandRecordApi.updateAndCommitConfirmedDesignDemand(body);
        Toast.stop();
        if (response.code !== 1 || !response.obj) Toast.info(failText(response));
      },

      /** Also drops the responses of a pending load. */
      clearSubmitDetailModel(): void {
        requests.begin();
        own().reset();
      },
    };
  },
});

declare module '../../../store' {
  interface Models {
    submitDetailRecordModel: typeof submitDetailRecordModel;
  }
}
addModel({ submitDetailRecordModel });

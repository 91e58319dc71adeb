import type { LoadStatus } from '@/component/load';
import { FunNativeUtils, type Id } from '@/services';
import { isStaffApp } from '@/services/session/isStaffApp';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import type { DemandRecord, StaffContext } from '../api/Demand';
import { recordedAnswers } from './answers';
import { houseQuery } from './loadHouse';
import { recordedDemandRooms } from './rooms';

export interface ProcessParams extends StaffContext {
  orderId?: Id;
  customerHouseId?: Id;
  /** With a store the customer gets the wizard, without one the choice of stores. */
  storeId?: Id;
  tenantId?: Id;
  backPressed?(): void;
  /** Callers pass these, and the page ignores them. */
  openFrom?: string;
  isEdit?: boolean;
  commitCallback?(): void;
}

interface State extends StaffContext {
  pageIndicator: LoadStatus;
  orderId?: Id;
  layoutId?: Id;
  stepNumber: number;
  /** One case for the whole house, instead of room by room. */
  selectEasyDesign: boolean;
  stepGuideText: string[];
  stepHardText: string;
  /** A submitted demand is being changed; `record` holds it. */
  isSubmitDesignAgain: boolean;
  record?: DemandRecord;
  isWifi: boolean;
  /** The store is known, so the wizard shows instead of the store choice. */
  chosenShop: boolean;
  tenantId?: Id | null;
  storeId?: Id | null;
}

/** What one submission leaves behind for the next is everything else. */
const ofOneSubmission = {
  selectEasyDesign: false,
  isSubmitDesignAgain: false,
  record: undefined,
  isWifi: false,
  layoutId: '',
  chosenShop: false,
};

const state: State = {
  ...ofOneSubmission,
  pageIndicator: { status: 'loading' },
  orderId: '',
  userId: '',
  createUserId: '',
  source: '',
  stepNumber: 3,
  stepGuideText: ['确认房间用途', '选择整体风格', '选择全屋效果', '补充更多需求'],
  stepHardText: '逐个配置房间',
  tenantId: null,
  storeId: null,
};

/** What the steps of the demand wizard share. */
export const submitDesignDemandModel = createModel({
  state,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    updatePageIndicator: (state, pageIndicator: LoadStatus) => ({ ...state, pageIndicator }),
    clearMainData: (state): State => ({ ...state, ...ofOneSubmission }),
    switchChosenShop: (state, chosenShop: boolean) => ({ ...state, chosenShop }),
    setTenantId: (state, tenantId: State['tenantId']) => ({ ...state, tenantId }),
    setStoreId: (state, storeId: State['storeId']) => ({ ...state, storeId }),
  },
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => {
    return {
      async loadProcess(params: ProcessParams): Promise<void> {
        const { submitDesignDemandModel: root, theFirstStepModel: firstStep } = dispatch;
        const { orderId, storeId, tenantId, createUserId, userId, source } = params;
        const isNewest = requests.begin();
        root.updatePageIndicator({ status: 'loading' });
        root.probeWifi();
        const isStaff = await root.loadAppKind();
        if (!isNewest()) return;

        const hasStore = Number(storeId) > 0;
        if (hasStore) root.setTenantId(tenantId);
        root.setState({ storeId, orderId: orderId ?? 0, chosenShop: hasStore && !isStaff });
        if (isStaff) root.setState({ createUserId, userId, source });

        await firstStep.queryOrderGroupBookingByOrderid({ orderId });
        const query = await houseQuery(params);
        // A slow check of a page that has closed must not bring back its house.
        if (isNewest()) await firstStep.queryBuildingHouseInfoByOrderNum(query);
      },

      clearAllData(): void {
        requests.begin();
        dispatch.submitDesignDemandModel.clearMainData();
        dispatch.secondStepModel.clearSecondStepData();
        dispatch.theThirdEasyStepModel.clearThirdStepModel();
        dispatch.thirdComplexStepModel.clearThirdComplexModel();
        dispatch.dnaDetailModel.clearDnaDetailData();
      },

      /** Makes a submitted demand the wizard's own, before it is changed: its path, rooms and answers. */
      adoptRecord(record: DemandRecord): void {
        dispatch.submitDesignDemandModel.setState({
          record,
          orderId: record.orderId,
          selectEasyDesign: record.submitType === 0,
          isSubmitDesignAgain: true,
        });
        dispatch.theFirstStepModel.setState({ dnaRoomList: recordedDemandRooms(record) });
        dispatch.thirdComplexStepModel.setState({ answerList: recordedAnswers(record) });
      },

      /** Resolves with whether this is a staff app, where the wizard has a fourth step. */
      async loadAppKind(): Promise<boolean> {
        await dispatch.appModel.loadAppInfo();
        const isStaff = isStaffApp(getState().appModel.appInfo);
        if (isStaff) dispatch.submitDesignDemandModel.setState({ stepNumber: 4 });
        return isStaff;
      },

      probeWifi(): void {
        FunNativeUtils.isNetworkWifi((isWifi) => dispatch.submitDesignDemandModel.setState({ isWifi }));
      },
    };
  },
});

declare module '../../store' {
  interface Models {
    submitDesignDemandModel: typeof submitDesignDemandModel;
  }
}
addModel({ submitDesignDemandModel });

import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import { demoEffects } from './demoEffects';
import type { FeedMessage } from './FeedMessage';
import { feedEffects } from './feedEffects';
import { actualIndex, newMessages } from './homeAdaptors';
import { closedModel, type HomeState, initialState, pickFields, replaceAt } from './homeState';
import { houseEffects } from './houseEffects';
import { linkEffects } from './linkEffects';
import { orderEffects } from './orderEffects';

const set =
  <Name extends keyof HomeState>(name: Name) =>
  (state: HomeState, value: HomeState[Name]): HomeState => ({ ...state, [name]: value });

/** Fields that survive a full reset. */
const outlasting: (keyof HomeState)[] = [
  'houseInfoAndMessageHeight',
  'demoVisible',
  'hasMore',
  'pageNo',
  'extraData',
  'refreshFinish',
  'isThird',
  'storeInfo',
];

/** What must not show under another house. */
const ofOneHouse: (keyof HomeState)[] = [
  'refreshMainCard',
  'coreOperationAreaInfo',
  'alertInfo',
  'feedMessage',
  'hasMore',
  'pageNo',
  'showOrHiddenPushMessageTip',
  'pushMessage',
  'pushOrderId',
  'pushRefreshMainCard',
];

type PushTip = Pick<
  HomeState,
  'showOrHiddenPushMessageTip' | 'pushMessage' | 'pushOrderId' | 'pushRefreshMainCard'
>;

/** The home feed: the user's houses, the selected one with the next step of its order, and the feed lists. */
export const homeModel = createModel({
  state: initialState,
  reducers: {
    setRefreshMainCard: set('refreshMainCard'),
    setOrderId: set('orderId'),
    setCustomerHouseId: set('customerHouseId'),
    setFeedMessage: set('feedMessage'),
    setPageNo: set('pageNo'),
    setHasMore: set('hasMore'),
    setMainFunctionCardHeight: set('mainFunctionCardHeight'),
    setHouseInfoAndMessageHeight: set('houseInfoAndMessageHeight'),
    setModelInfo: set('modelInfo'),
    setTipVisible: set('tipVisible'),
    setDemoButtonInfo: set('demoButtonInfo'),
    setDemoButtonInfoErrorInfo: set('demoButtonErrorInfo'),
    setDemoVisibleForStore: set('demoVisible'),
    setTabIndex: set('tabIndex'),
    setTenantId: set('tenantId'),
    setStoreInfo: set('storeInfo'),
    setRefreshFinishFuc: set('refreshFinish'),
    showOrHiddenHouseDialog: set('houseDialogVisible'),

    /** The shop tab comes or goes, which shifts the tabs after it: the selected category stays selected. */
    setIsThird(state, isThird: boolean): HomeState {
      if (isThird === state.isThird) return state;
      const index = actualIndex(state.tabIndex, state.isThird);
      return { ...state, isThird, tabIndex: isThird && index > 0 ? index + 1 : index };
    },
    clearCards: (state): HomeState => ({ ...state, ...pickFields(initialState, ofOneHouse) }),
    setIsRefreshing(state, isRefreshing: boolean): HomeState {
      if (!isRefreshing) state.refreshFinish();
      return { ...state, isRefreshing };
    },
    setHouseListAndInfo: (state, fields: Partial<Pick<HomeState, 'houseInfo' | 'houseList'>>): HomeState => ({
      ...state,
      ...fields,
      areHousesKnown: true,
    }),
    addFeedMessage(state, messages: FeedMessage[]): HomeState {
      const index = actualIndex(state.tabIndex, state.isThird);
      const longer = [...state.feedMessage[index], ...messages];
      return { ...state, feedMessage: replaceAt(state.feedMessage, index, longer) };
    },
    updateExtraData: (state): HomeState => ({ ...state, extraData: Date.now() }),
    setCoreOperationAreaInfoAndAlertInfo: (
      state,
      {
        coreOperationAreaInfo,
        alertInfo = {},
      }: Pick<HomeState, 'coreOperationAreaInfo'> & Partial<Pick<HomeState, 'alertInfo'>>,
    ): HomeState => ({ ...state, coreOperationAreaInfo, alertInfo }),
    setShowOrHiddenPushMessageTipAndPushMessage(state, push: PushTip): HomeState {
      const pushMessage = newMessages(push.pushMessage, state.feedMessage[0]);
      const isShown = push.showOrHiddenPushMessageTip && pushMessage.length > 0;
      return { ...state, ...push, pushMessage, showOrHiddenPushMessageTip: isShown };
    },
    closeModel: (state): HomeState => ({ ...state, modelInfo: closedModel }),
    cleanAll: (state): HomeState => ({ ...initialState, ...pickFields(state, outlasting) }),
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    ...houseEffects(dispatch, getState),
    ...feedEffects(dispatch, getState),
    ...demoEffects(dispatch, getState),
    ...orderEffects(dispatch, getState),
    ...linkEffects(dispatch, getState),
  }),
});

declare module '../../store' {
  interface Models {
    homeModel: typeof homeModel;
  }
}
addModel({ homeModel });

import type { HouseInfo, Id } from '@/component/common/house/HouseInfo';
import type { CoreOperationAreaInfo } from './CoreOperationAreaInfo';
import type { DemoButton, FeedLists, FeedMessage, StoreInfo } from './FeedMessage';

/** What the popup of the home feed asks or tells. */
export interface ModelInfo {
  visible: boolean;
  title: string;
  /** 1 shows `tip`, any other an input field. */
  contentType: number;
  tip: string;
  /** The field takes several lines. */
  textArea: boolean;
  placeholder: string;
  leftText: string;
  rightText: string;
  /** The link that opened the popup. */
  actionType?: string;
}

/** One entry for each feed list. */
type PerList<Value> = readonly [Value, Value, Value, Value];

export interface HomeState {
  /** The core operation area waits for its content. */
  refreshMainCard: boolean;
  /** The header of the pull to refresh is open. */
  isRefreshing: boolean;
  /** Also when the user has none. */
  areHousesKnown: boolean;
  houseList: HouseInfo[];
  /** The selected house; without fields when there is none. */
  houseInfo: Partial<HouseInfo>;
  orderId: Id;
  customerHouseId: Id;
  feedMessage: FeedLists;
  mainFunctionCardHeight: number;
  houseInfoAndMessageHeight: number;
  houseDialogVisible: boolean;
  coreOperationAreaInfo: CoreOperationAreaInfo | '';
  alertInfo: object;
  showOrHiddenPushMessageTip: boolean;
  /** What a push brought and the feed doesn't show yet. */
  pushMessage: FeedMessage[];
  pushOrderId?: Id;
  /** Showing them also reloads the houses and the core operation area. */
  pushRefreshMainCard: boolean;
  tipVisible: boolean;
  modelInfo: ModelInfo;
  demoButtonInfo: { buttonList?: DemoButton[] };
  demoButtonErrorInfo: string;
  demoVisible: boolean;
  hasMore: PerList<boolean>;
  /** The page to ask for next; 0 for a list whose first page has not come. */
  pageNo: PerList<number>;
  /** Timestamp that forces the list to re-render. */
  extraData: number;
  refreshFinish: () => void;
  tabIndex: number;
  /** Partner shops serve the user. */
  isThird: boolean;
  storeInfo: StoreInfo[];
  tenantId: number | '';
}

export const closedModel: ModelInfo = {
  visible: false,
  leftText: '取消',
  rightText: '确定',
  title: '',
  contentType: 1,
  textArea: false,
  tip: '',
  placeholder: '',
};

export const initialState: HomeState = {
  refreshMainCard: true,
  isRefreshing: false,
  areHousesKnown: false,
  houseList: [],
  houseInfo: {},
  orderId: '',
  customerHouseId: '',
  feedMessage: [[], [], [], []],
  mainFunctionCardHeight: 0,
  houseInfoAndMessageHeight: 0,
  houseDialogVisible: false,
  coreOperationAreaInfo: '',
  alertInfo: {},
  showOrHiddenPushMessageTip: false,
  pushMessage: [],
  pushOrderId: 0,
  pushRefreshMainCard: false,
  tipVisible: true,
  modelInfo: { ...closedModel, leftText: '', rightText: '', placeholder: '请输入', actionType: '' },
  demoButtonInfo: {},
  demoButtonErrorInfo: '',
  demoVisible: false,
  hasMore: [false, false, false, false],
  pageNo: [1, 1, 1, 1],
  extraData: 0,
  refreshFinish: () => {},
  tabIndex: 0,
  isThird: false,
  storeInfo: [],
  tenantId: '',
};

export const mapLists = <Value, Result>(
  values: PerList<Value>,
  change: (value: Value, index: number) => Result,
): PerList<Result> => values.map(change) as unknown as PerList<Result>;

/** The values with another one for one list. */
export const replaceAt = <Value>(values: PerList<Value>, index: number, value: Value): PerList<Value> =>
  mapLists(values, (own, place) => (place === index ? value : own));

export const pickFields = <Name extends keyof HomeState>(
  state: HomeState,
  names: readonly Name[],
): Pick<HomeState, Name> =>
  Object.fromEntries(names.map((name) => [name, state[name]])) as Pick<HomeState, Name>;

/*
 * Defines the state that the solution pages share, its starting values and the pure reducers that
 * change it. `solutionDetailModel` joins them with the load and draft effects, and saves and gift
 * replacements write through the same model. A reducer returns a new object and leaves the old
 * state as it was, which matters because `initialState` is also used to reset parts of the state.
 */
import { PageIndicatorStatus, type PageStatus } from 'dovra-design';
import { deepCopy } from '@/component/common/utils/deepCopy';
import type { HouseInfo, Id } from '@/services';
import { SolutionType } from '../DecorateConst';
import type {
  DraftContent,
  DraftData,
  OfflineSolution,
  OrderedDesign,
  OrderRights,
  OrderStage,
  PlanEntry,
  ProductSection,
  Solution,
  SolutionStatusInfo,
  Space,
} from '../types';
import { setters } from './setters';

/** What a draft was taken from. Whoever edits it keeps this, as the design may be saved from elsewhere meanwhile. */
export interface DraftOrigin {
  /**
   * The base that a save names to the service; without it the save takes the version on show.
   */
  versionId?: string;
  /** All versions that the design had then; nothing when they could not be read. */
  versionIds: Promise<string[] | undefined>;
}

interface PublicAlert {
  title: string;
  visible: boolean;
  bottom: { title: string; onPress(): void }[];
}

/**
 * `Required` makes the fields of the order's stage always present, so readers needn't handle
 * missing ones; they start as 0 and false.
 */
export interface SolutionDetailState extends Required<OrderStage> {
  indicator: { status: PageStatus };
  showLoading: boolean;
  isLoadingSpaceDesignList: boolean;
  publicAlertInfo: PublicAlert;
  dataType: SolutionType;
  /** The service's demonstration solution is shown instead of a real one. */
  experienceVirtual: boolean;

  solutionData: Solution | null;
  solutionDataInfo: SolutionStatusInfo | null;
  solutionDataBrief: PlanEntry | null;
  solutionVersionId: string | null;
  /**
   * Turns false when a save finds a newer version than the one on show.
   */
  isLatestVersion: boolean;
  /** Of `draftData`. */
  origin: DraftOrigin | undefined;
  /** True when there is a design idea to fold away. */
  solutionDesignIdeaHidden: boolean;
  tenantId: Id | null;
  hasSet: boolean;
  offlineSolutionData: OfflineSolution | null;

  /** With the version's changes. */
  spaceDesignList: Space[] | null;
  spaceDesignListTotalData: { spaceDesignList: Space[] } | null;
  cacheSpaceData: Space[];
  productData: ProductSection[];

  /**
   * Compared by reference while a gift replacement waits, so a new object here means that the
   * draft has been replaced.
   */
  draftData: DraftData | null;
  draftChange: boolean;
  draftErrorCode: number;
  onceReplaceOrNot: boolean;
  /**
   * Set once a replacement got an answer with code 1, even when nothing was written into the
   * draft.
   */
  isOnceReplace: boolean;

  houseInfo: HouseInfo | null;
  orderData: OrderedDesign | null;
  orderDraft: DraftContent | null;
  orderTotalPrice: number;
  rightsData: OrderRights | null;
  showRightUseDialog: boolean;
}

type State = SolutionDetailState;

export const initialState: State = {
  indicator: { status: PageIndicatorStatus.LOADING },
  showLoading: true,
  isLoadingSpaceDesignList: true,
  publicAlertInfo: { title: '', visible: false, bottom: [] },
  dataType: SolutionType.solution,
  experienceVirtual: false,
  solutionData: null,
  solutionDataInfo: null,
  solutionDataBrief: null,
  solutionVersionId: null,
  isLatestVersion: true,
  origin: undefined,
  solutionDesignIdeaHidden: false,
  tenantId: null,
  hasSet: false,
  offlineSolutionData: null,
  spaceDesignList: null,
  spaceDesignListTotalData: null,
  cacheSpaceData: [],
  productData: [],
  draftData: null,
  draftChange: false,
  draftErrorCode: 0,
  onceReplaceOrNot: false,
  isOnceReplace: false,
  houseInfo: null,
  orderData: null,
  orderDraft: null,
  orderTotalPrice: 0,
  orderStatus: 0,
  orderSubStatus: 0,
  isLoan: false,
  rightsData: null,
  showRightUseDialog: false,
};

const set = setters<State>();

export const reducers = {
  // A shallow merge: a nested object is replaced whole, and a key given as undefined overwrites,
  // so passing `origin: undefined` clears it.
  merge: (state: State, fields: Partial<State>): State => ({ ...state, ...fields }),
  setIndicator: (state: State, status: PageStatus): State => ({ ...state, indicator: { status } }),
  // Stores a copy, so a caller that goes on editing its own draft doesn't change the state without
  // a reducer.
  setDraftData: (state: State, draftData: DraftData | null): State => ({
    ...state,
    draftData: deepCopy(draftData),
  }),
  // Ids are kept as text, so 42 becomes '42'; the check for null comes first because
  // `String(null)` would give the text 'null'.
  setSolutionVersionId: (state: State, id: Id | null | undefined): State => ({
    ...state,
    solutionVersionId: id == null ? null : String(id),
  }),
  // Accepts the text 'true' too; anything else, such as 'false', 1 or a missing flag, turns it
  // off.
  setExperienceVirtual: (state: State, flag?: unknown): State => ({
    ...state,
    experienceVirtual: flag === true || flag === 'true',
  }),
  clearExperienceVirtual: (state: State): State => ({ ...state, experienceVirtual: false }),
  // Replaces the whole stage: a field that is missing goes back to 0 or false instead of keeping
  // the value of an earlier order.
  setOrderStatus: (state: State, stage: OrderStage): State => ({
    ...state,
    orderStatus: stage.orderStatus ?? 0,
    orderSubStatus: stage.orderSubStatus ?? 0,
    isLoan: !!stage.isLoan,
  }),
  // Resets the title and the buttons too, so the old `onPress` handlers don't stay in the state.
  closePublicAlert: (state: State): State => ({ ...state, publicAlertInfo: initialState.publicAlertInfo }),
  setSolutionData: set('solutionData'),
  setSolutionInfoData: set('solutionDataInfo'),
  setProductData: set('productData'),
  setLoadingClose: set('showLoading'),
  setDataType: set('dataType'),
  setSolutionDataBrief: set('solutionDataBrief'),
  setSpaceDesignListTotalData: set('spaceDesignListTotalData'),
  setHasSet: set('hasSet'),
  setSpaceDesignList: set('spaceDesignList'),
  setLatestVersion: set('isLatestVersion'),
  setRightsData: set('rightsData'),
  setHouseInfo: set('houseInfo'),
  setDraftChange: set('draftChange'),
  setOrderData: set('orderData'),
  setDraftErrorCode: set('draftErrorCode'),
  setOrderDraft: set('orderDraft'),
  setOrderTotalPrice: set('orderTotalPrice'),
  setShowRightUseDialog: set('showRightUseDialog'),
  setOnceReplaceOrNot: set('onceReplaceOrNot'),
  setIsOnceReplace: set('isOnceReplace'),
  setLoadingSpaceDesignList: set('isLoadingSpaceDesignList'),
  setPublicAlertInfo: set('publicAlertInfo'),
  setCacheSpaceData: set('cacheSpaceData'),
  setSolutionDesignIdeaHidden: set('solutionDesignIdeaHidden'),
  setTenantId: set('tenantId'),
  setOfflineSolutionData: set('offlineSolutionData'),
};

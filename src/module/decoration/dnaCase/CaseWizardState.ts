import { useMemo } from 'react';
import type { Id } from '@/services';
import { createModel } from '@/shell';
import { addModel, store, useVisitStore, type VisitStore } from '../store';
import type { CachedChoices } from './actions/cachedChoices';
import type { FurnitureChoice } from './furniture/softGroups';
import type {
  AddBag,
  CaseEntry,
  HardStandardSpace,
  OrderBody,
  ReplaceRoom,
  SchemeDetail,
  SoftSpaceList,
  SpaceDetail,
  UpgradePackage,
} from './types';

const constants = {
  page_case_space: 0,
  page_dna_case_list: 1,
  page_case_detail: 2,
  page_space_collocation: 3,
  page_select_furni: 4,
  page_select_hard: 5,
  page_commit_case: 6,
  /** An order of one whole scheme. */
  ORDER_CASE: 9,
  /** An order of freely combined space designs. */
  ORDER_SPACE: 10,
  floorBoardUpgrades: 1,
  floorTileUpgrades: 2,
  bathRoomUpgrades: 3,
  kitchenUpgrades: 4,
  wallpaperUpgrades: 5,
  cacheCompareEntry: 'cacheCompareEntry',
  emitDetailToDna: 'detailToDNA',
} as const;

/** What the user chooses on the way from a scheme to its order. */
export interface WizardChoices extends Pick<OrderBody, 'addBagList' | 'standardDtos' | 'replaceProductDtos'> {
  originReplaceRoomList: ReplaceRoom[] | null;
  /** Null until a first design has been confirmed. */
  optionalReplaceRoomList: ReplaceRoom[] | null;
  originOptionalSoftSpaceList: SoftSpaceList | null;
  optionalSoftSpaceList: SoftSpaceList | null;
  selectUpgradesList: UpgradePackage[];
  selectAddBag: AddBag[];
}

/** An order as it was sent, with what the commit page shows of it. */
export interface SentOrder {
  body: OrderBody;
  total: number | null;
  choices: CachedChoices & { furniture: FurnitureChoice[] };
}

export interface WizardValues extends WizardChoices, OrderBody {
  pageStep: number;
  /** The steps that have been visited. */
  pageStepManagerArr: { id: number; visible: boolean }[];
  programIdList: Id[];
  selectCase: CaseEntry | null;
  caseRowData: CaseEntry | null;
  /** The ordered case of the overview. */
  selectCaseModel: CaseEntry;
  mDnaListModel: CaseEntry[];
  isCanSelect: boolean | null;
  /** The project case list is open, where schemes are only looked at. */
  isFromOur: boolean;
  isNeedGoApartment: boolean;
  /** The project id of the house's building. */
  buildingId: Id | null;
  /** Entries of the host's page tracker to drop on the way back to the order page. */
  stepTrack: number;
  /** Reloads the order page that opened the wizard. */
  onRefresh?: () => void;

  price_case: number;
  baseCasePrice: number | null;
  /** The scheme with the room and furniture changes made so far. */
  price_discount_case: number;
  /** The same before any furniture change. */
  bak_price_discount_case: number;
  price_update_patch: number;
  price_add_bag: number;
  /** The order total as the service last named it; null if it failed to. */
  contractAmount_step4: number | null;
  /** Set once the order is placed. The wizard's pages stay in the stack, and none of them may order again. */
  createdOrder: { orderId?: Id } | null;
  /** It may have been placed although its response was lost. */
  sentOrder: SentOrder | null;

  caseDetailModel: SchemeDetail | null;
  spaceDetailModel: SpaceDetail | null;
  hardStandardList: HardStandardSpace[] | null;

  /** Written through `WizardCacheUtil`. */
  cache: Record<string, unknown>;
}

export const noChoices = (): WizardChoices => ({
  originReplaceRoomList: null,
  optionalReplaceRoomList: null,
  originOptionalSoftSpaceList: null,
  optionalSoftSpaceList: null,
  selectUpgradesList: [],
  selectAddBag: [],
  addBagList: [],
  standardDtos: [],
  replaceProductDtos: [],
});

export const initialValues: WizardValues = {
  ...noChoices(),
  pageStep: constants.page_dna_case_list,
  pageStepManagerArr: [5, 4, 3, 2, 1].map((id) => ({ id, visible: id === constants.page_dna_case_list })),
  orderType: constants.ORDER_CASE,
  customerHouseId: null,
  userId: null,
  masterOrderId: null,
  suitId: null,
  roomIdList: [],
  programIdList: [],
  selectCase: null,
  caseRowData: null,
  selectCaseModel: {},
  mDnaListModel: [],
  isCanSelect: null,
  isFromOur: false,
  isNeedGoApartment: false,
  buildingId: null,
  stepTrack: 0,
  price_case: 0,
  baseCasePrice: null,
  price_discount_case: 0,
  bak_price_discount_case: 0,
  price_update_patch: 0,
  price_add_bag: 0,
  contractAmount_step4: 0,
  createdOrder: null,
  sentOrder: null,
  caseDetailModel: null,
  spaceDetailModel: null,
  hardStandardList: null,
  cache: {},
};

/** What the pages from a house's schemes to their order share in place of route params. */
export const caseWizardModel = createModel({
  state: initialValues,
  reducers: {
    update: (state: WizardValues, values: Partial<WizardValues>): WizardValues => ({ ...state, ...values }),
  },
});

declare module '../store' {
  interface Models {
    caseWizardModel: typeof caseWizardModel;
  }
}
addModel({ caseWizardModel });

/** One way from the schemes of a house to an order. Its pages keep to it, whatever opens over them. */
export interface WizardRun {
  readonly state: WizardValues;
  update(values: Partial<WizardValues>): void;
}

export const runOf = ({ getState, dispatch }: VisitStore): WizardRun => ({
  get state() {
    return getState().caseWizardModel;
  },
  update: (values) => void dispatch.caseWizardModel.update(values),
});

export function useWizardRun(): WizardRun {
  const visit = useVisitStore();
  return useMemo(() => runOf(visit), [visit]);
}

/** The wizard's constants, and what the run in front holds. A page and its actions read their own `run`. */
export const CaseWizardState = new Proxy(constants, {
  get: (own, name) => Reflect.get(name in own ? own : store.getState().caseWizardModel, name),
}) as typeof constants & Readonly<WizardValues>;

import type { LoadStatus } from '@/component/load';
import { type Id, sameId } from '@/services';
import type { RelationCategory } from '../../decorate/api/HttpDecorateApi';
import type { BedFitResult } from '../../decorate/draft/bedFit';
import { emptyMaps } from '../../decorate/draft/selectionMaps';
import type { DraftOrigin } from '../../decorate/models/solutionDetailState';
import type { DraftContent, SelectionMap, SelectionMaps, Space } from '../../decorate/types';
import type {
  Category,
  FilterNames,
  Prompt,
  SchemeIds,
  SkuEntry,
  SortChoice,
  ViewAngles,
  VisualSpace,
} from '../types';
import type { HardQuery, SoftCondition, SoftQuery } from '../VisualSelectService';

/** Names a category of the current room. A part of a tiling item has that item's `primaryKey`. */
type CategoryKey = Pick<Category, 'superKey' | 'isSoft' | 'primaryKey' | 'defaultItemId'>;

export interface VisualState {
  /** As it was saved last; none for the demonstration solutions. */
  draft: DraftContent | null;
  origin: DraftOrigin | undefined;
  solutionId?: Id;
  solutionName: string;
  solutionGlobalViewURL: string | null;
  /** Hides the warnings about goods that are off the shelf or don't fit. */
  bossWhiteList: boolean;

  /** With the items that are not offered here, whose changes are priced and saved all the same. */
  designs: Space[];
  spaceDesignList: VisualSpace[];
  defaultSpaceDesignList: VisualSpace[];
  /** All changes against the design, the editor's included. */
  maps: SelectionMaps;
  savedMaps: SelectionMaps;
  /** By the room's name: add-ons that are wanted but have no SKU yet. */
  hardAddButNoSelectSkuMap: SelectionMap<Category>;
  /** What differs from the draft. */
  spaceStatusMap: SelectionMap<Category>;
  /** The same, until the room's picture shows it. */
  spaceStatusMapUseTab: SelectionMap<Category>;
  bedAndMattressMatchingInfo: BedFitResult | null;
  /** The heated rooms have changed since the heating was chosen, and its price depends on them. */
  floorHeatingRefresh: boolean;

  basePrice: number;
  totalPrice: number;
  hardPrice: number;
  softPrice: number;
  defaultHardPrice: number;
  defaultSoftPrice: number;

  tabIndex: number;
  selectIndex: number;
  openCategory: CategoryKey | null;
  skuRequestData: { hard?: HardQuery; soft?: SoftQuery };
  skuList: {
    data: SkuEntry[] | null;
    totalRecords?: number;
    hidesDefault?: boolean;
    /** Another sort or filter makes another list, which begins at its top. */
    serial?: number;
    /** What it was asked with. After a failed sort or filter the panel tells this again. */
    arrangement?: Arrangement;
  };
  switchData: 0 | 1;
  basisFilterParams: SortChoice;
  screeningVisible: boolean;
  isClickFilterTab: boolean;
  softCondition: SoftCondition | null;
  hardRelationCategory: RelationCategory[];
  isSelectedhardRelationCategory: Id[];
  propertyValueIdList: Id[];
  categoryIdList: Id[];
  styleId: Id | null;
  propertyValueList: FilterNames;
  categoryValueList: FilterNames;
  styleValue: FilterNames;

  publicModalInfo: Prompt;
  childrenSkuModalInfo: { childrenSkuModalVisible: boolean; data: SkuEntry };
  /** `clickType` 1: opened by switching the heating on, 2: from its list. */
  floorHeatingSpaceModalInfo: { visible: boolean; clickType: 1 | 2 };
  customGroundModalInfo: { customGroundModalVisible: boolean; primaryKey?: string };

  spaceHeadImage: Map<string, string>;
  dualSightImageMap: Map<string, ViewAngles>;
  hasRendered: boolean;

  schemeIds: SchemeIds;
  hardMode: boolean;
  /** The packages of the solution on show, to which a failed change returns. */
  shownPackages?: Pick<VisualState, 'schemeIds' | 'hardMode'>;
  /** Why there is no solution to show. */
  failure?: LoadStatus;
  /** The room to open once another package has loaded. */
  tabTitle: string;
  isUpdatePackage: boolean;
  showChoosePop: boolean;
  showPricePop: boolean;
}

const arrangementFields = [
  'skuRequestData',
  'basisFilterParams',
  'isSelectedhardRelationCategory',
  'propertyValueIdList',
  'categoryIdList',
  'styleId',
  'propertyValueList',
  'categoryValueList',
  'styleValue',
] as const;

type Arrangement = Pick<VisualState, (typeof arrangementFields)[number]>;

export const arrangementOf = (state: VisualState): Arrangement =>
  Object.fromEntries(arrangementFields.map((name) => [name, state[name]])) as Arrangement;

const noNames: FilterNames = { propertyName: '', propertyValue: [] };

export const noFilter = {
  isSelectedhardRelationCategory: [],
  propertyValueIdList: [],
  categoryIdList: [],
  styleId: null,
  propertyValueList: noNames,
  categoryValueList: noNames,
  styleValue: noNames,
} satisfies Partial<VisualState>;

/** Where every category starts. */
export const freshPanel = {
  ...noFilter,
  skuRequestData: {},
  skuList: { data: null },
  switchData: 1,
  basisFilterParams: { data: 'DEFAULT', lift: true },
  screeningVisible: false,
  isClickFilterTab: false,
  softCondition: null,
  hardRelationCategory: [],
} satisfies Partial<VisualState>;

export const closedDialogs = {
  publicModalInfo: { visible: false, title: '', subTitle: '', actions: [] },
  childrenSkuModalInfo: { childrenSkuModalVisible: false, data: {} },
  floorHeatingSpaceModalInfo: { visible: false, clickType: 1 },
  customGroundModalInfo: { customGroundModalVisible: false },
} satisfies Partial<VisualState>;

export const noChanges = {
  maps: emptyMaps(),
  savedMaps: emptyMaps(),
  hardAddButNoSelectSkuMap: new Map(),
  spaceStatusMap: new Map(),
  spaceStatusMapUseTab: new Map(),
  spaceHeadImage: new Map(),
  floorHeatingRefresh: false,
} satisfies Partial<VisualState>;

export const initialState: VisualState = {
  ...freshPanel,
  ...closedDialogs,
  ...noChanges,
  draft: null,
  origin: undefined,
  solutionName: '',
  solutionGlobalViewURL: null,
  bossWhiteList: false,
  designs: [],
  spaceDesignList: [],
  defaultSpaceDesignList: [],
  bedAndMattressMatchingInfo: null,
  basePrice: 0,
  totalPrice: 0,
  hardPrice: 0,
  softPrice: 0,
  defaultHardPrice: 0,
  defaultSoftPrice: 0,
  tabIndex: 1,
  selectIndex: -1,
  openCategory: null,
  dualSightImageMap: new Map(),
  hasRendered: false,
  schemeIds: {},
  hardMode: false,
  tabTitle: '',
  isUpdatePackage: false,
  showChoosePop: false,
  showPricePop: false,
};

export const currentSpace = (state: VisualState): VisualSpace | undefined =>
  state.spaceDesignList[state.tabIndex];

export const findSpace = (list: VisualSpace[], spaceId?: Id) =>
  list.find(({ spaceDesignId }) => sameId(spaceDesignId, spaceId));

export const findTiling = (state: VisualState, primaryKey?: string): Category | undefined =>
  primaryKey ? currentSpace(state)?.hardItemList.find((item) => item.primaryKey === primaryKey) : undefined;

/** The category whose SKUs are listed, with its newest choice. */
export function skuRequestItem(state: VisualState): Category | undefined {
  const [space, key] = [currentSpace(state), state.openCategory];
  if (!space || !key) return undefined;
  if (key.primaryKey) {
    const parts = findTiling(state, key.primaryKey)?.putieHardItemList;
    return parts?.find((part) => sameId(part.defaultItemId, key.defaultItemId));
  }
  const items = key.isSoft ? space.optionalSoftResponseList : space.hardItemList;
  return items.find((item) => item.superKey === key.superKey);
}

export function without<Value>(map: Map<string, Value>, key: string): Map<string, Value> {
  const next = new Map(map);
  next.delete(key);
  return next;
}

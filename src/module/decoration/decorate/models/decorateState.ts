import { deepCopy } from '@/component/common/utils/deepCopy';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { DecorateConst } from '../DecorateConst';
import { addItem, removeItem, replaceItem, resetItem } from '../draft/edits';
import { openedWith } from '../draft/openedWith';
import { emptyMaps, isWholeHouseSpaceSelectionChanged } from '../draft/selectionMaps';
import { decorateClassOf, isSpaceSupportVisual, isWholeHouse } from '../draft/spaces';
import type { Choice } from '../kinds/KindRules';
import type {
  DecorateParams,
  DraftContent,
  DraftSolution,
  GiftList,
  HardItem,
  HardSku,
  Item,
  RoomChoices,
  RoomImage,
  SelectionMaps,
  Space,
  SpaceDesigns,
} from '../types';
import { setters } from './setters';
import type { DraftOrigin } from './solutionDetailState';

export interface DecorateState extends SelectionMaps, Omit<DecorateParams, 'draftData'> {
  params?: DecorateParams;
  /** The spaces as designed: what is chosen stands only in the maps. */
  data: (SpaceDesigns & { reformApartmentUrl?: string }) | null;
  draftCache: DraftContent | null;
  /** As it was loaded, to tell whether anything changed. */
  draftCacheDeepCopy: DraftContent | null;
  origin: DraftOrigin | undefined;
  solutionSelected: DraftSolution | null;
  spaceDesignReplaceMap: RoomChoices | null;
  hasSpaceDesignReplaced: boolean;
  /** As it was loaded; the running total is `select.decorateModel.runningTotal`. */
  totalPrice: number;
  replaceAbleDto: GiftList;
  bomReplaceAbleDto: GiftList;

  decorateClass: number;
  tabSelected: 'hardWare' | 'softWare' | 'service';
  page: number;
  readingMode: boolean;
  /** The list starts with the whole house, which the soft tab skips. */
  hasWholeHouseSelection: boolean;
  hardSelectionSpaceIndex: number;
  softSelectionSpaceIndex: number;
  hardSpaceSelectionInfo: Space | null;
  softSpaceSelectionInfo: Space | null;
  spaceSupportVisual: boolean;

  spaceImageMap: Map<string, RoomImage>;
  /** The spaces whose render failed and must be made offline. */
  needDrawRoomList: Id[];
}

type State = DecorateState;

interface ItemEdit {
  spaceDesignId?: Id;
  item: Item;
  choice?: Choice;
}

interface HardReplace {
  spaceDesignId?: Id;
  hardSelectionItem: HardItem;
  defaultHardItem?: HardSku | null;
  hardItemSelected: HardSku;
  floorList?: HardSku[] | null;
}

const clearedFields = () =>
  ({
    ...emptyMaps(),
    houseTypeId: 0,
    orderId: 0,
    optType: DecorateConst.optType.primary,
    decorateType: DecorateConst.DecorateType.normal,
    upGradeCouponAmount: 0,
    gradeId: 0,
    data: null,
    draftCache: null,
    draftCacheDeepCopy: null,
    origin: undefined,
    solutionSelected: null,
    spaceDesignReplaceMap: null,
    hasSpaceDesignReplaced: true,
    totalPrice: 0,
    replaceAbleDto: {},
    bomReplaceAbleDto: {},
    decorateClass: DecorateConst.DecorateClass.hardSoft,
    tabSelected: 'hardWare',
    page: 0,
    readingMode: true,
    hardSelectionSpaceIndex: 0,
    softSelectionSpaceIndex: 0,
  }) satisfies Partial<State>;

export const initialState: State = {
  ...clearedFields(),
  data: { spaceDesignList: [] },
  readingMode: false,
  hasWholeHouseSelection: false,
  hardSpaceSelectionInfo: null,
  softSpaceSelectionInfo: null,
  spaceSupportVisual: false,
  spaceImageMap: new Map(),
  needDrawRoomList: [],
};

const spaceAt = ({ data }: State, index: number): Space => data?.spaceDesignList?.[index] ?? {};

export function showHardSpace(state: State, index: number): State {
  const space = spaceAt(state, index);
  return {
    ...state,
    hardSelectionSpaceIndex: index,
    hardSpaceSelectionInfo: space,
    spaceSupportVisual: isSpaceSupportVisual(space),
  };
}

export function showSoftSpace(state: State, index: number): State {
  const space = spaceAt(state, index + Number(state.hasWholeHouseSelection));
  return {
    ...state,
    softSelectionSpaceIndex: index,
    softSpaceSelectionInfo: space,
    spaceSupportVisual: isSpaceSupportVisual(space),
  };
}

const withImage = (state: State, id: Id, change: (image: RoomImage) => RoomImage): State => ({
  ...state,
  spaceImageMap: new Map(state.spaceImageMap).set(
    String(id),
    change(state.spaceImageMap.get(String(id)) ?? {}),
  ),
});

const merge = (state: State, fields: Partial<State>): State => ({ ...state, ...fields });
const set = setters<State>();

export const reducers = {
  replaceItem: (state: State, { spaceDesignId, item, choice = {} }: ItemEdit) =>
    merge(state, replaceItem(state, spaceDesignId, item, choice)),
  addItem: (state: State, { spaceDesignId, item, choice }: ItemEdit) =>
    merge(state, addItem(state, spaceDesignId, item, choice)),
  removeItem: (state: State, { spaceDesignId, item }: ItemEdit) =>
    merge(state, removeItem(state, spaceDesignId, item)),
  resetItem: (state: State, { spaceDesignId, item }: ItemEdit) =>
    merge(state, resetItem(state, spaceDesignId, item)),

  setHardSelectionReplace(state: State, edit: HardReplace): State {
    const {
      spaceDesignId,
      hardSelectionItem: item,
      defaultHardItem,
      hardItemSelected: sku,
      floorList,
    } = edit;
    const ids = `替换前ID:${item.hardItemDefault?.hardSelectionId}_替换ID:${sku.hardSelectionId}`;
    FunNativeUtils.sendEventTracker('按钮点击', `${item.hardItemName}替换`, ids);
    const designed = { ...item, hardItemDefault: defaultHardItem ?? item.hardItemDefault };
    return merge(state, replaceItem(state, spaceDesignId, designed, { sku, floorList }));
  },
  hardSelectionAddReplaceUpdate: (
    state: State,
    {
      hardSelectionReplaceMap,
      hardAddBagMap,
      hardDeleteMap,
    }: Pick<State, 'hardSelectionReplaceMap' | 'hardAddBagMap' | 'hardDeleteMap'>,
  ) => merge(state, { hardSelectionReplaceMap, hardAddBagMap, hardDeleteMap }),
  hardPackageReplaceMapUpdate: (state: State, map: State['hardPackageReplaceMap']) =>
    merge(state, { hardPackageReplaceMap: deepCopy(map) }),
  softSelectionAddReplaceUpdate: (
    state: State,
    maps: Pick<State, 'softSelectionReplaceMap' | 'softAddBagMap'>,
  ) =>
    merge(state, {
      softSelectionReplaceMap: new Map(maps.softSelectionReplaceMap),
      softAddBagMap: new Map(maps.softAddBagMap),
    }),

  decorateInitParams: (state: State, params: DecorateParams) => merge(state, openedWith(params)),
  clearDecorateSelectionCache: (state: State) => merge(state, clearedFields()),
  randomSetPropsData: merge,
  queryCustomizationProductUpdate: merge,
  setDraftCacheDeepCopy: set('draftCacheDeepCopy'),

  checkSoftOrHard(state: State, data: SpaceDesigns): State {
    const { hasHardItems, decorateClass } = decorateClassOf(data);
    return {
      ...state,
      decorateClass,
      tabSelected: hasHardItems ? 'hardWare' : 'softWare',
      page: hasHardItems ? 0 : 1,
    };
  },
  /** Reading skips the whole house unless something was changed there. */
  setReadingMode(state: State, readingMode: boolean): State {
    if (!readingMode || !isWholeHouse(state.hardSpaceSelectionInfo)) return { ...state, readingMode };
    const isChanged = isWholeHouseSpaceSelectionChanged(
      state.hardAddBagMap,
      state.hardSelectionReplaceMap,
      state.hardPackageReplaceMap,
    );
    return { ...showHardSpace(state, isChanged ? 0 : 1), readingMode };
  },
  setHardSelectionSpaceSelected: showHardSpace,
  setSoftSelectionSpaceSelected: showSoftSpace,
  setHardSelectionSpaceIndex: set('hardSelectionSpaceIndex'),
  setSoftSelectionSpaceIndex: set('softSelectionSpaceIndex'),
  softSelectionSpaceIndexUpdate: set('softSelectionSpaceIndex'),

  setSpaceImages: set('spaceImageMap'),
  updateSpaceImage: (state: State, { spaceDesignId, imgs }: { spaceDesignId: Id; imgs: string[] }) =>
    // The solution page's entries have no old list yet.
    withImage(state, spaceDesignId, (image) => ({
      ...image,
      oldPictureList: image.oldPictureList ?? image.pictureList,
      pictureList: imgs,
    })),
  resetSpaceImage: (state: State, spaceDesignId: Id) =>
    withImage(state, spaceDesignId, (image) => {
      const pictureList = image.oldPictureList ?? image.pictureList ?? [];
      return { ...image, pictureList, oldPictureList: pictureList };
    }),
  addDrawOfflineSpace: (state: State, id: Id) =>
    state.needDrawRoomList.some((each) => sameId(each, id))
      ? state
      : merge(state, { needDrawRoomList: [...state.needDrawRoomList, id] }),
  removeDrawOfflineSpace: (state: State, id: Id) =>
    merge(state, { needDrawRoomList: state.needDrawRoomList.filter((each) => !sameId(each, id)) }),
};

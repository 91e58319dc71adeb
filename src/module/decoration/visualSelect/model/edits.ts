import { type Id, sameId } from '@/services';
import { ItemStatus } from '../../decorate/DecorateConst';
import {
  addItem,
  recordOf,
  removeItem,
  replaceItem,
  resetItem,
  withoutChoice,
} from '../../decorate/draft/edits';
import { eachMap, putRecord, recordsOf } from '../../decorate/draft/selectionMaps';
import { spaceKey } from '../../decorate/draft/spaces';
import { rulesOf } from '../../decorate/kinds/itemKinds';
import type { Choice } from '../../decorate/kinds/KindRules';
import { floorEntries, isBorder } from '../../decorate/kinds/pavedFloor';
import type { DraftContent, SelectionMap, SelectionMaps } from '../../decorate/types';
import type { Category, SkuEntry, VisualSpace } from '../types';
import { childrenOf, isAddOn, isCurrent, isHeating, isSwitchGroup, withChildren } from './categories';
import { withStalePictures } from './pictures';
import { hasOtherHeatedRooms, heatedRoomIds, itemsOf, settled, viewAnglesOf } from './spaces';
import { withHeatingRecord } from './visualDraft';
import {
  closedDialogs,
  currentSpace,
  findSpace,
  findTiling,
  skuRequestItem,
  type VisualState,
  without,
} from './visualState';

interface Edit {
  /** The item as the room shows it from now on. */
  item: Category;
  maps: SelectionMaps;
  /** Enables restoring and saving. By default: whether the item differs from what was saved last. */
  isRecorded?: boolean;
  /** The dot on the category; follows `isRecorded` by default. */
  isMarked?: boolean;
  lacksSku?: boolean;
  /** The choice comes from the list for the rooms that are heated now. */
  isListed?: boolean;
}

function changeKey(maps: SelectionMaps, item: Category): string {
  const record = recordsOf(maps, spaceKey(item), rulesOf(item).side).get(String(item.superKey));
  return record ? JSON.stringify([record.status, rulesOf(record).choiceKey(record)]) : '';
}

function withEntryOf<Value>(map: SelectionMap<Value>, source: SelectionMap<Value>, key: string) {
  const entry = source.get(key);
  return entry ? new Map(map).set(key, entry) : without(map, key);
}

/** Whether the item differs from what was saved last. */
const isChanged = (state: VisualState, item: Category): boolean =>
  changeKey(state.maps, item) !== changeKey(state.savedMaps, item) ||
  (isHeating(item) && hasOtherHeatedRooms(state));

function applyEdit(state: VisualState, { maps, lacksSku, isListed, ...edit }: Edit): VisualState {
  const { isRecorded = isChanged({ ...state, maps }, edit.item), isMarked = isRecorded } = edit;
  const item = { ...edit.item, isSelected: isMarked };
  const side = item.isSoft ? 'optionalSoftResponseList' : 'hardItemList';
  const spaceStatusMap = putRecord(
    state.spaceStatusMap,
    spaceKey(item),
    item.superKey,
    isRecorded ? item : null,
  );
  return settled({
    ...state,
    maps,
    floorHeatingRefresh: state.floorHeatingRefresh && !(isListed && isHeating(item)),
    spaceStatusMap,
    spaceStatusMapUseTab: withEntryOf(state.spaceStatusMapUseTab, spaceStatusMap, spaceKey(item)),
    dualSightImageMap: withStalePictures(state, spaceKey(item)),
    hardAddButNoSelectSkuMap: putRecord(
      state.hardAddButNoSelectSkuMap,
      currentSpace(state)?.spaceUsageName,
      item.superKey,
      lacksSku ? item : null,
    ),
    spaceDesignList: state.spaceDesignList.map((space) =>
      space === currentSpace(state)
        ? { ...space, [side]: space[side].map((each) => (each.superKey === item.superKey ? item : each)) }
        : space,
    ),
  });
}

/** Makes a reducer that edits the open category. */
const editing =
  <Payload = void>(describe: (item: Category, state: VisualState, payload: Payload) => Edit | undefined) =>
  (state: VisualState, payload: Payload): VisualState => {
    const item = skuRequestItem(state);
    const edit = item && describe(item, state, payload);
    return edit ? applyEdit(state, edit) : state;
  };

function choiceOf(item: Category, sku: SkuEntry): Choice {
  if (item.isSoft) return { furniture: sku };
  if (isSwitchGroup(item)) return { switchGroup: sku };
  // A border that was chosen in the editor stays, as long as the floor is of the kind that has one.
  const borders = floorEntries(item).filter(isBorder);
  const keepsBorder = borders.length > 0 && sku.skuType === item.hardItemDefault?.skuType;
  return { sku, floorList: keepsBorder ? [sku, ...borders] : null };
}

const replaced = (item: Category, { maps }: VisualState, choice: Choice): Edit => ({
  item: recordOf(item, choice),
  maps: replaceItem(maps, item.spaceDesignId, item, choice),
});

const added = (item: Category, { maps }: VisualState, sku: SkuEntry): Edit => ({
  item: recordOf(item, { sku }),
  maps: addItem(maps, item.spaceDesignId, item, { sku }),
});

const dropped = (item: Category, { maps }: VisualState): Edit => ({
  item,
  maps: resetItem(maps, item.spaceDesignId, item),
  isRecorded: true,
});

/** Edits the heating, whichever room is open. */
function withHeating(state: VisualState, describe: (heating: Category) => Edit | undefined): VisualState {
  const tabIndex = state.spaceDesignList.findIndex((space) => space.hardItemList.some(isHeating));
  const heating = state.spaceDesignList[tabIndex]?.hardItemList.find(isHeating);
  const edit = heating && describe(heating);
  return edit ? { ...applyEdit({ ...state, tabIndex }, edit), tabIndex: state.tabIndex } : state;
}

/** A heating without rooms reads as not needed, so it must neither be paid nor wait for a SKU. */
function withoutRoomlessHeating(state: VisualState): VisualState {
  if (heatedRoomIds(state.spaceDesignList).length) return state;
  return withHeating(state, (heating) =>
    isAddOn(heating) ? { ...dropped(withoutChoice(heating), state), isRecorded: false } : undefined,
  );
}

/** Whether the heating is paid for. One that was switched off or still lacks a SKU is not. */
export function isPaid({ maps }: VisualState, heating: Category): boolean {
  const map = isAddOn(heating) ? maps.hardAddBagMap : maps.hardDeleteMap;
  return !!map.get(spaceKey(heating))?.has(String(heating.superKey)) === isAddOn(heating);
}

const onSale = (sku: SkuEntry): SkuEntry => ({ ...sku, skuStatus: 0 });

const withItems = (space: VisualSpace, change: (item: Category) => Category): VisualSpace => ({
  ...space,
  hardItemList: space.hardItemList.map(change),
  optionalSoftResponseList: space.optionalSoftResponseList.map(change),
});

export const editReducers = {
  skuItemSelect: editing<SkuEntry>((item, state, sku) => {
    const floor = findTiling(state, item.primaryKey);
    if (!floor) return { ...replaced(item, state, choiceOf(item, onSale(sku))), isListed: true };
    const tilingSkus = (floor.putieHardItemList ?? []).map((part) => {
      const chosen = part === item ? onSale(sku) : part.hardItemSelected;
      return chosen && { ...chosen, defaultItemId: part.defaultItemId };
    });
    return replaced(floor, state, { tilingSkus });
  }),

  hardItemAdd: editing<SkuEntry>((item, state, sku) => ({
    ...added(item, state, onSale(sku)),
    isListed: true,
  })),

  hardItemAddButNoSelectSku: editing((item, { maps }) => ({
    item: withoutChoice(item),
    maps,
    isRecorded: false,
    isMarked: true,
    lacksSku: true,
  })),

  /** The item keeps its SKU for the case that it is switched on again. */
  hardItemAddNextDelete: editing((item, state) => ({ ...dropped(item, state), isMarked: false })),

  /** On again with the SKU that it kept, or off without ever having had one. */
  hardItemAddAndDeleteRestore: editing((item, state) =>
    item.hardItemSelected
      ? { ...added(item, state, item.hardItemSelected), isRecorded: true }
      : dropped(item, state),
  ),

  /** Only the heating remembers its replacement while it is removed. */
  hardItemDelete: editing<{ restore: boolean }>((item, state, { restore }) => {
    const kept = isHeating(item) ? item : withoutChoice(item);
    const marks = { isRecorded: true, isMarked: isHeating(item) ? !!item.isSelected : !restore };
    if (restore) return { ...replaced(kept, state, { sku: kept.hardItemSelected }), ...marks };
    const maps = removeItem(state.maps, item.spaceDesignId, item);
    return { item: { ...kept, status: ItemStatus.removed }, maps, ...marks };
  }),

  hardItemReplaceRestore(state: VisualState, floor: Category): VisualState {
    return {
      ...applyEdit(state, dropped(withoutChoice(floor), state)),
      openCategory: null,
      skuList: { data: null },
    };
  },

  setHeatedRooms(state: VisualState, ids: Id[]): VisualState {
    const next = {
      ...state,
      floorHeatingRefresh: true,
      spaceDesignList: state.spaceDesignList.map((space) => ({
        ...space,
        floorHeatingSelected: ids.some((id) => sameId(id, space.spaceDesignId)),
      })),
    };
    return withHeating(next, (item) => (isPaid(next, item) ? { item, maps: next.maps } : undefined));
  },

  /** Takes the chosen heating from the list for the rooms that are heated now. */
  chooseHeatingAgain(state: VisualState, skus: SkuEntry[]): VisualState {
    return withHeating(state, (heating) => {
      const sku = isPaid(state, heating) && skus.find((each) => isCurrent(heating, each));
      if (!sku) return undefined;
      const choice = onSale(withChildren(sku, childrenOf(heating)));
      const edit = isAddOn(heating)
        ? added(heating, state, choice)
        : replaced(heating, state, choiceOf(heating, choice));
      return { ...edit, isListed: true };
    });
  },

  /** From now on, changes count from what was saved: `sent` is the state that went into `draft`. */
  noteSaved(
    state: VisualState,
    { sent, draft, origin }: Pick<VisualState, 'origin'> & { sent: VisualState; draft: DraftContent },
  ): VisualState {
    const next = {
      ...state,
      draft,
      origin,
      maps: withHeatingRecord(state),
      savedMaps: withHeatingRecord(sent),
      defaultSpaceDesignList: sent.spaceDesignList.map((space) => ({
        ...withItems(space, (item) => ({ ...item, isSelected: false })),
        roomPictureDtoList: sent.dualSightImageMap.get(spaceKey(space))?.imageListInfo,
      })),
      // The draft holds the others already.
      spaceHeadImage: new Map(
        [...state.spaceHeadImage].filter(([key, uri]) => uri !== sent.spaceHeadImage.get(key)),
      ),
    };
    const spaceStatusMap: VisualState['spaceStatusMap'] = new Map(
      next.spaceDesignList.flatMap((space) => {
        const changed = itemsOf(space).filter((item) => isChanged(next, item));
        const records = changed.map((item) => [String(item.superKey), item] as const);
        return records.length ? [[spaceKey(space), new Map(records)] as const] : [];
      }),
    );
    const isMarked = (space: VisualSpace, { superKey }: Category) =>
      [
        spaceStatusMap.get(spaceKey(space)),
        next.hardAddButNoSelectSkuMap.get(String(space.spaceUsageName)),
      ].some((records) => records?.has(String(superKey)));
    return {
      ...next,
      spaceStatusMap,
      spaceStatusMapUseTab: new Map(
        [...spaceStatusMap].filter(([key]) => state.spaceStatusMapUseTab.has(key)),
      ),
      spaceDesignList: next.spaceDesignList.map((space) =>
        withItems(space, (item) => ({ ...item, isSelected: isMarked(space, item) })),
      ),
    };
  },

  /** Puts the current room and the heated rooms back to what was saved last. */
  restoreCurrentSpace(state: VisualState, { keepsPicture }: { keepsPicture: boolean }): VisualState {
    const current = currentSpace(state);
    if (!current) return state;
    const key = spaceKey(current);
    const savedOf = (space: VisualSpace) =>
      findSpace(state.defaultSpaceDesignList, space.spaceDesignId) ?? space;
    const saved = savedOf(current);
    const spaceDesignList = state.spaceDesignList.map((space) => {
      if (space !== current) return { ...space, floorHeatingSelected: savedOf(space).floorHeatingSelected };
      return keepsPicture ? { ...saved, actualImage: space.actualImage } : saved;
    });
    const restored = settled({
      ...state,
      // The heating of another room may have been chosen for the rooms that are heated no longer.
      floorHeatingRefresh:
        (state.floorHeatingRefresh || hasOtherHeatedRooms(state)) && !current.hardItemList.some(isHeating),
      spaceDesignList,
      maps: eachMap((name) => withEntryOf(state.maps[name], state.savedMaps[name], key)),
      hardAddButNoSelectSkuMap: without(state.hardAddButNoSelectSkuMap, String(current.spaceUsageName)),
      spaceStatusMap: without(state.spaceStatusMap, key),
      spaceStatusMapUseTab: without(state.spaceStatusMapUseTab, key),
      spaceHeadImage: without(state.spaceHeadImage, key),
      dualSightImageMap: new Map(state.dualSightImageMap).set(key, viewAnglesOf(saved)),
      customGroundModalInfo: closedDialogs.customGroundModalInfo,
    });
    return hasOtherHeatedRooms(state) ? withoutRoomlessHeating(restored) : restored;
  },
};

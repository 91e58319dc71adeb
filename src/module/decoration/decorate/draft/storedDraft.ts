/*
 * Builds the draft that is stored after rooms are chosen. `storedDraft` reads the item changes of
 * the earlier draft into maps, drops those of designs no longer in force, and uses the remaining
 * maps for the price, the texts, the spaces and the counts alike. `resolveSpaces` then writes each
 * item with its recorded change or its default.
 */
import { sum } from '@/component/common/money/sum';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { sameId } from '@/services';
import { defaultFurniture } from '../kinds/furniture';
import { MapJsonHelper } from '../MapJsonHelper';
import type {
  DraftContent,
  DraftSolution,
  DraftSpace,
  HardItem,
  HardPackage,
  RoomChoices,
  SelectionMaps,
  SoftItem,
} from '../types';
import { getDefaultHardSelectionItem } from './edits';
import { itemCounts } from './fold';
import { selectionChangePrice } from './prices';
import {
  designInForce,
  draftToSpaceDesignReplaceMap,
  getSolutionSpaceDesignReplaceCount,
  getSolutionSpaceDesignTotalPrice,
} from './roomChoices';
import { eachMap, type MapName, mapTextsOf, selectionMapsOf } from './selectionMaps';
import { isWholeHouse, spaceKey } from './spaces';

export const getDefaultHardPackageSelection = (item: HardItem): HardPackage | null =>
  item.hardPackageDefault ?? item.hardPackageList?.[0] ?? null;

/**
 * Returns a list of one item or none, so that `flatMap` in `resolveSpaces` can leave items out.
 */
function designedHardItem(item: HardItem, space: DraftSpace, isRemoved: boolean): HardItem[] {
  const selection = getDefaultHardSelectionItem(item) ?? null;
  const designed = { ...item, hardItemSelected: selection, hardItemDefault: selection };
  // In the whole-house space an item carries a package too, and one that the design does not
  // contain is left out.
  if (isWholeHouse(space)) {
    const pack = getDefaultHardPackageSelection(item);
    return item.contain
      ? [{ ...designed, hardPackageSelected: pack, hardPackageDefault: pack, hardPackageList: null }]
      : [];
  }
  // A room's item needs a default selection. An item that the design does not contain goes once
  // its removal is recorded, while a contained one stays here and its removal is kept in the text
  // of `hardDeleteMap`.
  return selection && (item.contain || !isRemoved) ? [{ ...designed, hardItemSelectionList: null }] : [];
}

/**
 * The full list of choices is dropped, since the item now carries its choice.
 */
function designedSoftItem(item: SoftItem): SoftItem {
  const furniture = defaultFurniture(item);
  return { ...item, furnitureSelected: furniture, furnitureDefault: furniture, furnitureList: null };
}

/** The spaces as a stored draft holds them: each item is its record, or carries its default as its choice. */
export function resolveSpaces(list: DraftSpace[], maps: SelectionMaps): DraftSpace[] {
  // Spaces without an id go first, as their records could not be told apart under the key
  // 'undefined'.
  const spaces = list
    .filter((space) => space.spaceDesignId != null)
    .map((space) => {
      const recordIn = (name: MapName, key: unknown) => maps[name].get(spaceKey(space))?.get(String(key));
      const hardItemList = space.hardItemList?.flatMap((item) => {
        const key = item.superKey ?? item.hardItemId;
        // The first map with a record wins, and the record replaces the whole item. Only an item
        // without one gets its default.
        const record =
          recordIn('hardSelectionReplaceMap', key) ??
          recordIn('hardAddBagMap', key) ??
          recordIn('hardPackageReplaceMap', key);
        return record ?? designedHardItem(item, space, !!recordIn('hardDeleteMap', key));
      });
      const optionalSoftResponseList = space.optionalSoftResponseList?.map(
        (item) =>
          recordIn('softSelectionReplaceMap', item.superKey ?? item.defaultSkuId) ?? designedSoftItem(item),
      );
      // Added soft items get their own list, because they have no item in the design to take the
      // place of.
      const softAddBagList = [...(maps.softAddBagMap.get(spaceKey(space))?.values() ?? [])];
      return { ...space, hardItemList, optionalSoftResponseList, softAddBagList };
    });
  // The spaces still share objects with the maps and with `list`, so the result is copied.
  return deepCopy(spaces);
}

/** Whether a room that both have is given another design. */
export const hasRoomChanged = (draft: DraftContent, rooms: RoomChoices): boolean =>
  [...draftToSpaceDesignReplaceMap(draft)].some(([key, before]) => {
    // A room missing from `rooms` does not count as changed.
    const now = rooms.get(key);
    return now && !sameId(designInForce(now).spaceDesignId, designInForce(before).spaceDesignId);
  });

/** The draft of a whole-house choice. It keeps the item changes of `before` in the designs that stay in force. */
export function storedDraft(
  solution: DraftSolution | null,
  rooms: RoomChoices,
  list: DraftSpace[],
  before?: DraftContent | null,
): DraftContent {
  // The item maps are keyed by the design's id and not by the room's key, so the ids in force are
  // needed here. If room 1 now has design 9, records under 9 stay and those under 1 go.
  const inForce = new Set([...rooms.values()].map((choice) => spaceKey(designInForce(choice))));
  const kept = selectionMapsOf(before);
  const maps = eachMap((name) => new Map([...kept[name]].filter(([spaceId]) => inForce.has(spaceId))));
  const solutionTotalPrice = getSolutionSpaceDesignTotalPrice(solution, rooms);
  // The total is the price of the rooms plus that of the kept item changes, while
  // `solutionTotalPrice` leaves the changes out.
  return {
    solutionSelected: solution,
    spaceDesignReplaceMap: MapJsonHelper.mapToJson(rooms),
    totalPrice: sum([solutionTotalPrice, selectionChangePrice(list, maps)]),
    solutionTotalPrice,
    ...mapTextsOf(maps),
    spaceDesignSelected: resolveSpaces(list, maps),
    process: before?.process ?? 0,
    hasAjustment: false,
    spaceReplaceCount: getSolutionSpaceDesignReplaceCount(rooms),
    ...itemCounts(list, maps),
  };
}

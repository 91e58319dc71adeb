import { ItemStatus } from '../DecorateConst';
import { rulesOf } from '../kinds/itemKinds';
import { MapJsonHelper } from '../MapJsonHelper';
import type { DraftContent, DraftSpace, Item, SelectionMap, SelectionMaps, SoftItem, Space } from '../types';
import { withoutChoice } from './edits';
import { selectionTotal } from './prices';
import { countRecords, itemsOfSide, mapNames, recordsOf } from './selectionMaps';
import {
  bySpaceKey,
  changedItemsOf,
  hardItemsOf,
  isChanged,
  softItemsOf,
  spaceKey,
  spacesOf,
} from './spaces';

type Side = 'hard' | 'soft';

/** The spaces as designed: every change that the maps can hold is taken off its item. */
export const withoutChoices = (list: Space[]): Space[] =>
  list.map((space) => ({
    ...space,
    hardItemList: space.hardItemList?.map((item) => (isChanged(item) ? withoutChoice(item) : item)),
    optionalSoftResponseList: space.optionalSoftResponseList?.map((item) =>
      isChanged(item) && item.status !== ItemStatus.removed ? withoutChoice(item) : item,
    ),
  }));

const withSoftItems = (space: DraftSpace, items: SoftItem[]): DraftSpace => ({
  ...space,
  softResponseList: items,
  ...(space.optionalSoftResponseList && { optionalSoftResponseList: items }),
});

const withItems = (space: DraftSpace, side: Side, items: Item[]): DraftSpace =>
  side === 'hard' ? { ...space, hardItemList: items } : withSoftItems(space, items);

function merge(items: Item[], records: Map<string, Item>, isAppended: (record: Item) => boolean): Item[] {
  const keys = new Set(items.map((item) => String(item.superKey)));
  const further = [...records].filter(([key, record]) => !keys.has(key) && isAppended(record));
  return [
    ...items.map((item) => records.get(String(item.superKey)) ?? item),
    ...further.map(([, record]) => record),
  ];
}

/** Gives the draft the spaces of the list, with the list's items of one side and the records in their places. */
export function writeSide(draft: DraftContent, maps: SelectionMaps, list: Space[], side: Side): DraftContent {
  const entries = bySpaceKey(spacesOf(draft));
  const spaceDesignSelected = list.map((design) => {
    const { spaceDesignId, spaceUsageId, spaceUsageName, newRoomId, oldRoomId } = design;
    const entry = entries.get(spaceKey(design)) ?? {
      spaceDesignId,
      spaceUsageId,
      spaceUsageName,
      newRoomId,
      oldRoomId,
      roomId: spaceDesignId,
      defaultSpace: design,
      selected: design,
    };
    const records = recordsOf(maps, spaceKey(design), side);
    const isAppended = ({ status }: Item) => side === 'hard' && status === ItemStatus.added;
    return withItems(entry, side, merge(itemsOfSide(design, side), records, isAppended));
  });
  return { ...draft, spaceDesignSelected };
}

/** Writes one map into the draft's own items. */
export function writeMap(
  draft: DraftContent,
  map: SelectionMap | null | undefined,
  status: number,
  side: Side,
): DraftContent {
  const spaceDesignSelected = spacesOf(draft).map((space) => {
    const records = [...(map?.get(spaceKey(space)) ?? [])].map(
      ([key, record]) => [key, { ...record, status }] as const,
    );
    return withItems(
      space,
      side,
      merge(itemsOfSide(space, side), new Map(records), () => true),
    );
  });
  return { ...draft, spaceDesignSelected };
}

/** The living room's picture is the cover of the whole draft too. */
export function withHeadImages(draft: DraftContent, headImages?: Map<string, string> | null): DraftContent {
  let { solutionSelected } = draft;
  const spaceDesignSelected = spacesOf(draft).map((space) => {
    const headImage = headImages?.get(spaceKey(space));
    if (!headImage) return space;
    if (space.spaceUsageName === '客厅') solutionSelected &&= { ...solutionSelected, headImage };
    return {
      ...space,
      defaultSpace: { ...space.defaultSpace, headImage },
      selected: { ...space.selected, headImage },
    };
  });
  return { ...draft, solutionSelected, spaceDesignSelected };
}

export const getTotalSelectionItemCount = (list?: DraftSpace[] | null): number =>
  (list ?? []).reduce((count, space) => count + hardItemsOf(space).length + softItemsOf(space).length, 0);

export const itemCounts = (list: Space[], maps: SelectionMaps) => ({
  totalSelectionItemCount:
    getTotalSelectionItemCount(list) + countRecords(maps.softAddBagMap, maps.hardAddBagMap),
  customSelectItemCount: countRecords(...mapNames.map((name) => maps[name])),
});

/**
 * A copy of the draft whose changes are exactly those of the maps, with its total and its counts. The list may
 * carry a version's changes: they only stay if the maps hold them.
 */
export function foldSelection(draft: DraftContent, maps: SelectionMaps, list: Space[]): DraftContent {
  const designed = withoutChoices(list);
  // A text that the draft has is read before the statuses, so it must follow.
  const texts = mapNames
    .filter((name) => draft[name])
    .map((name) => [name, MapJsonHelper.mapToJson2(maps[name])]);
  return {
    ...writeSide(writeSide(draft, maps, designed, 'soft'), maps, designed, 'hard'),
    ...Object.fromEntries(texts),
    ...itemCounts(list, maps),
    totalPrice: selectionTotal(draft, list, maps),
  };
}

const changeKeys = (draft: DraftContent) =>
  spacesOf(draft).flatMap((space) =>
    changedItemsOf(space).map((item) => [
      spaceKey(space),
      String(item.superKey),
      item.status,
      item.status === ItemStatus.removed ? null : rulesOf(item).choiceKey(item),
    ]),
  );

/** True also when one of the drafts is missing or has no spaces. */
export function isDraftChangedSoftHardItem(a?: DraftContent | null, b?: DraftContent | null): boolean {
  if (!a?.spaceDesignSelected || !b?.spaceDesignSelected) return true;
  return JSON.stringify(changeKeys(a)) !== JSON.stringify(changeKeys(b));
}

interface EditedDraft extends SelectionMaps {
  draftCache: DraftContent | null;
  draftCacheDeepCopy: DraftContent | null;
  data: { spaceDesignList?: Space[] } | null;
}

/** Whether the editor's maps differ from the draft that it opened with. Takes the state of `decorateModel`. */
export function getHasAjustment(editor: EditedDraft): boolean {
  const { draftCache, draftCacheDeepCopy, data } = editor;
  return isDraftChangedSoftHardItem(
    draftCache && foldSelection(draftCache, editor, data?.spaceDesignList ?? []),
    draftCacheDeepCopy,
  );
}

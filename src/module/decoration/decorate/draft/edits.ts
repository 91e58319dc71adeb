import type { Id } from '@/services';
import { ItemStatus } from '../DecorateConst';
import { rulesOf } from '../kinds/itemKinds';
import type { Choice } from '../kinds/KindRules';
import { defaultSku } from '../kinds/material';
import type { Cabinet, HardItem, HardSku, Item, SelectionMaps } from '../types';
import { eachMap, mapRules, putRecord } from './selectionMaps';

/** A copy of the item as it is designed. */
export const withoutChoice = (item: Item): Item => ({ ...item, ...rulesOf(item).clear(item), status: null });

/** A copy of the item that carries the choice: the value of a selection map. */
export function recordOf(item: Item, choice: Choice = {}): Item {
  const designed = withoutChoice(item);
  return { ...designed, ...rulesOf(designed).choose(designed, choice) };
}

export const hardRecord = (item: HardItem, sku?: HardSku | null, floorList?: HardSku[] | null): HardItem =>
  recordOf(item, { sku, floorList });

const isDefaultChoice = (record: Item): boolean => rulesOf(record).isDefault(record);

/** Files the record in the map of that status and takes the item out of all others. Null takes it out of all. */
export function fileRecord(
  maps: SelectionMaps,
  spaceId: Id | undefined,
  record: Item,
  status: number | null,
): SelectionMaps {
  const { side } = rulesOf(record);
  return eachMap((name) => {
    const rule = mapRules[name];
    if (rule.side !== side) return maps[name];
    const belongs = rule.status === status && (rule.accepts?.(record) ?? true);
    return putRecord(maps[name], spaceId, record.superKey, belongs ? record : null);
  });
}

/** Choosing the default again leaves no record. */
export function replaceItem(
  maps: SelectionMaps,
  spaceId: Id | undefined,
  item: Item,
  choice: Choice,
): SelectionMaps {
  const record = recordOf(item, choice);
  return fileRecord(maps, spaceId, record, isDefaultChoice(record) ? null : ItemStatus.replaced);
}

/** Adds an optional item, or gives an added one another choice. */
export const addItem = (
  maps: SelectionMaps,
  spaceId: Id | undefined,
  item: Item,
  choice?: Choice,
): SelectionMaps => fileRecord(maps, spaceId, recordOf(item, choice), ItemStatus.added);

export const removeItem = (maps: SelectionMaps, spaceId: Id | undefined, item: HardItem): SelectionMaps =>
  fileRecord(maps, spaceId, recordOf(item), ItemStatus.removed);

/** Back to the design: undoes a replacement, puts a removed item back, drops an added one. */
export const resetItem = (maps: SelectionMaps, spaceId: Id | undefined, item: Item): SelectionMaps =>
  fileRecord(maps, spaceId, item, null);

/** A group, a cabinet or an SKU, as the item's kind has it. */
export type HardSelection = HardSku & Cabinet;

type Records = Map<string, HardItem> | null | undefined;

export const getDefaultHardSelectionItem = (item: HardItem): HardSelection | undefined =>
  item.bomGroup ?? item.cabinetBomGroup ?? defaultSku(item);

/** The item's choice in one space's records, if it has one there. */
export function getSelectedHardAddBagSelectionItem(
  records: Records,
  item: HardItem,
): HardSelection | undefined {
  const record = records?.get(String(item.superKey));
  if (item.bomGroup) return record?.hardBomGroupSelect ?? undefined;
  return (item.cabinetBomGroup ? record?.cabinetBomGroup : record?.hardItemSelected) ?? undefined;
}

export const getSelectedHardSelectionItem = (records: Records, item: HardItem): HardSelection | undefined =>
  getSelectedHardAddBagSelectionItem(records, item) ?? getDefaultHardSelectionItem(item);

import type { Id } from '@/services';
import { DecorateConst, ItemStatus } from '../DecorateConst';
import { switchGroup } from '../kinds/groups';
import { rulesOf } from '../kinds/itemKinds';
import { MapJsonHelper } from '../MapJsonHelper';
import type {
  DraftContent,
  DraftSpace,
  HardItem,
  Item,
  MapTexts,
  SelectionMap,
  SelectionMaps,
} from '../types';
import { hardItemsOf, softItemsOf, spaceKey, spacesOf } from './spaces';

export type MapName = keyof SelectionMaps;
export type OptionalMap = SelectionMap | null | undefined;

const isPackage = (item: Item) => rulesOf(item) === switchGroup;

/** What each map holds. Where an item stands in several, the earlier map wins. */
export const mapRules: Record<
  MapName,
  { side: 'hard' | 'soft'; status: number; accepts?(item: Item): boolean }
> = {
  hardAddBagMap: { side: 'hard', status: ItemStatus.added },
  hardPackageReplaceMap: { side: 'hard', status: ItemStatus.replaced, accepts: isPackage },
  hardSelectionReplaceMap: { side: 'hard', status: ItemStatus.replaced, accepts: (item) => !isPackage(item) },
  hardDeleteMap: { side: 'hard', status: ItemStatus.removed },
  softSelectionReplaceMap: { side: 'soft', status: ItemStatus.replaced },
  softAddBagMap: { side: 'soft', status: ItemStatus.added },
};

export const mapNames = Object.keys(mapRules) as MapName[];

export const eachMap = <Value>(make: (name: MapName) => Value) =>
  Object.fromEntries(mapNames.map((name) => [name, make(name)])) as Record<MapName, Value>;

export const emptyMaps = (): SelectionMaps => eachMap(() => new Map());

/** Takes the six maps out of a state that has more fields. */
export const pickMaps = (maps: { [Name in MapName]?: OptionalMap }): SelectionMaps =>
  eachMap((name) => maps[name] ?? new Map());

/** Every edit makes a new map. */
export const hasSameRecords = (one: SelectionMaps, other: SelectionMaps): boolean =>
  mapNames.every((name) => one[name] === other[name]);

/** Returns a new map with the record, or for null without it. A space goes with its last record. */
export function putRecord<Value>(
  map: SelectionMap<Value>,
  spaceId: Id | undefined,
  superKey: Id | undefined,
  record: Value | null,
): SelectionMap<Value> {
  const [space, key] = [String(spaceId), String(superKey)];
  if (record === null && !map.get(space)?.has(key)) return map;
  const records = new Map(map.get(space));
  if (record === null) records.delete(key);
  else records.set(key, record);
  const next = new Map(map).set(space, records);
  if (!records.size) next.delete(space);
  return next;
}

export const itemsOfSide = (space: DraftSpace, side: 'hard' | 'soft'): Item[] =>
  side === 'hard' ? hardItemsOf(space) : softItemsOf(space);

/** Reads a map from its text where the draft has one, else from the statuses of the items. */
export function draftToMap(draft: DraftContent | null | undefined, name: MapName): SelectionMap {
  if (draft?.[name]) return MapJsonHelper.jsonToMap2(draft[name]);
  const { side, status, accepts = () => true } = mapRules[name];
  const map: SelectionMap = new Map();
  for (const space of spacesOf(draft)) {
    const items = itemsOfSide(space, side).filter((item) => item.status === status && accepts(item));
    if (items.length)
      map.set(spaceKey(space), new Map(items.map((item) => [String(item.superKey), { ...item }])));
  }
  return map;
}

export const selectionMapsOf = (draft?: DraftContent | null): SelectionMaps =>
  eachMap((name) => draftToMap(draft, name));

export const mapTextsOf = (maps: SelectionMaps): MapTexts =>
  eachMap((name) => MapJsonHelper.mapToJson2(maps[name]));

/** The records of one space by their keys, each with the status that its map stands for. */
export function recordsOf(maps: SelectionMaps, spaceId: string, side: 'hard' | 'soft'): Map<string, Item> {
  const records = new Map<string, Item>();
  for (const name of mapNames.filter((each) => mapRules[each].side === side)) {
    for (const [key, record] of maps[name].get(spaceId) ?? []) {
      if (record && !records.has(key)) records.set(key, { ...record, status: mapRules[name].status });
    }
  }
  return records;
}

export const countRecords = (...maps: OptionalMap[]): number =>
  maps
    .flatMap((map) => [...(map?.values() ?? [])])
    .reduce((count, records) => count + (records?.size ?? 0), 0);

export const isWholeHouseSpaceSelectionChanged = (
  added: OptionalMap,
  replaced: OptionalMap,
  packages: OptionalMap,
): boolean =>
  [added, replaced].some((map) => map?.get(DecorateConst.WHOLE_HOUSE_MARK_ID)?.size) || !!packages?.size;

export const getFloorPavePasteDto = (records: Map<string, HardItem> | null | undefined, item: HardItem) =>
  records?.get(String(item.superKey))?.floorPavePasteDto;

/** Turns three levels of maps into records. An empty map stays a map. */
export const strMapToObj = (map: ReadonlyMap<unknown, unknown>, depth = 3): Record<string, unknown> =>
  Object.fromEntries(
    [...map].map(([key, value]) => [
      String(key),
      depth > 1 && value instanceof Map && value.size ? strMapToObj(value, depth - 1) : value,
    ]),
  );

export const objToStrMap = <Value>(record: Record<string, Record<string, Value>>): SelectionMap<Value> =>
  new Map(Object.entries(record).map(([key, inner]) => [key, new Map(Object.entries(inner))]));

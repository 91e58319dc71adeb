import { deepCopy } from '@/component/common/utils/deepCopy';
import { sameId } from '@/services';
import { ItemStatus } from '../DecorateConst';
import { itemKinds } from '../kinds/itemKinds';
import type { KindRules } from '../kinds/KindRules';
import { material } from '../kinds/material';
import type { Change, Item, RoomDetail, Solution, Space } from '../types';

/** Two rooms may share a usage, so the id decides where there is one. */
const detailOf = (space: Space, details: RoomDetail[]) =>
  details.findLast(({ newRoomId }) => sameId(newRoomId, space.newRoomId ?? space.spaceDesignId)) ??
  details.findLast(({ roomUsageId }) => sameId(roomUsageId, space.spaceUsageId));

function indexItems(items: Item[], rules: KindRules): Map<string, Item[]> {
  const index = new Map<string, Item[]>();
  for (const item of items) {
    for (const id of new Set(rules.itemIds(item))) {
      if (id != null) index.set(String(id), [...(index.get(String(id)) ?? []), item]);
    }
  }
  return index;
}

/** An added material may name no item; it then fills the items of its class. */
const itemsOfClass = (items: Item[], { operationType, newItemFrontDto }: Change) =>
  operationType === ItemStatus.added
    ? items.filter((item) => sameId(item.hardItemClassId, newItemFrontDto?.hardItemSelected?.hardItemClassId))
    : [];

function applyChanges(space: Space, changes: Change[]): void {
  const indexes = new Map<KindRules, Map<string, Item[]>>();
  for (const change of changes) {
    const rules = itemKinds[change.itemType ?? -1];
    if (!rules) continue;
    const items = (rules.side === 'hard' ? space.hardItemList : space.optionalSoftResponseList) ?? [];
    if (!indexes.has(rules)) indexes.set(rules, indexItems(items, rules));
    const named = indexes.get(rules)?.get(String(rules.changeId(change)));
    for (const item of named ?? (rules === material ? itemsOfClass(items, change) : [])) {
      Object.assign(item, { status: change.operationType }, deepCopy(rules.applyChange(item, change)));
    }
  }
}

/** A copy of the default spaces in which each item shows the choice and the status of the solution's version. */
export function mapSpaceDesignListBySolutionData(list?: Space[] | null, solution?: Solution | null): Space[] {
  const spaces = deepCopy(list ?? []);
  const details = solution?.solutionRoomDetailVoList ?? [];
  for (const space of spaces) applyChanges(space, detailOf(space, details)?.solutionVersionRecordList ?? []);
  return spaces;
}

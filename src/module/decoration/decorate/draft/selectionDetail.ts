import { sum } from '@/component/common/money/sum';
import type { Id } from '@/services';
import { itemKinds, kindOf, rulesOf } from '../kinds/itemKinds';
import { operationText } from '../kinds/KindRules';
import { tilingVersionRecord } from '../kinds/tiling';
import type {
  Change,
  DraftContent,
  DraftData,
  DraftSpace,
  Item,
  SelectionDetailRow,
  SelectionDetailSpace,
  Solution,
  SolutionVersionRecord,
  TilingReplacement,
  VersionRoom,
} from '../types';
import { changedItemsOf, isWholeHouse, spacesOf } from './spaces';

const rowsOf = (item: Item, space: DraftSpace, isSave?: boolean): SelectionDetailRow[] =>
  rulesOf(item)
    .detailRows(item, { isWholeHouse: isWholeHouse(space), isSave })
    .map((row) => ({ ...row, item }));

const changedSpaces = (draft?: DraftContent | null) =>
  spacesOf(draft).filter((space) => changedItemsOf(space).length);

/** What was replaced, added and removed, space by space. */
export const filterDraftToSelectionDetail = (data?: Partial<DraftData> | null): SelectionDetailSpace[] =>
  changedSpaces(data?.draftContent).map((space) => ({
    spaceName: space.spaceUsageName,
    roomId: space.roomId,
    newRoomId: space.newRoomId,
    oldRoomId: space.oldRoomId,
    content: changedItemsOf(space).flatMap((item) => rowsOf(item, space, data?.isSave)),
  }));

export function getInfoFromSolutionItemData(
  change: Change,
  operation = change.operationType,
): SelectionDetailRow | undefined {
  const row = itemKinds[change.itemType ?? -1]?.changeRow(change, operation);
  return row && { operate: operationText(operation), ...row };
}

/** The same for a signed solution, from the changes that the service lists. */
export const filterSelectionDetailFromSolutionData = (solution?: Solution | null): SelectionDetailSpace[] =>
  (solution?.solutionRoomDetailVoList ?? []).flatMap(
    ({ roomUsageName, solutionVersionRecordList: changes }) =>
      changes?.length
        ? {
            spaceName: roomUsageName,
            content: changes.flatMap((change) => getInfoFromSolutionItemData(change) ?? []),
          }
        : [],
  );

function versionRecords(item: Item, priceDiff: unknown, heatedRoomIds?: Id[]): SolutionVersionRecord[] {
  const itemType = kindOf(item);
  const records = itemKinds[itemType ?? -1] ? rulesOf(item).versionRecords(item, heatedRoomIds) : [{}];
  return records.map((fields) => ({
    itemType,
    priceDiff: Number(priceDiff) || 0,
    operationType: item.status,
    newItemList: [],
    oldItemList: [],
    solutionVersionSubItemList: [],
    ...fields,
  }));
}

/** The record of one row, or of one area of a tiling. A whole draft is saved with `versionRooms`. */
export const getReplaceSkuWhenSaveDraft = (
  row: Partial<SelectionDetailRow> & TilingReplacement,
  heatedRoomIds?: Id[],
): SolutionVersionRecord =>
  row.item ? versionRecords(row.item, row.priceDiff, heatedRoomIds)[0] : tilingVersionRecord(row);

interface VersionOptions {
  /** Adds the prices of the children into the records. */
  isSave?: boolean;
  /** Sends each room's new and old id instead of its `roomId` twice. */
  usesRoomPair?: boolean;
  heatedRoomIds?: Id[];
}

/** All changes of the draft, as a version is saved. */
export const versionRooms = (
  draft: DraftContent,
  { isSave, usesRoomPair, heatedRoomIds }: VersionOptions = {},
): VersionRoom[] =>
  changedSpaces(draft).map((space) => {
    const roomId = space.roomId ?? space.spaceDesignId;
    const priceOf = (item: Item) => sum(rowsOf(item, space, isSave).map((row) => row.priceDiff));
    return {
      newRoomId: (usesRoomPair && space.newRoomId) || roomId,
      oldRoomId: (usesRoomPair && space.oldRoomId) || roomId,
      solutionVersionRecordList: changedItemsOf(space).flatMap((item) =>
        versionRecords(item, priceOf(item), heatedRoomIds),
      ),
    };
  });

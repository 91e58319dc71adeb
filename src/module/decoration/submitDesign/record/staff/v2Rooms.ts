/*
 * Prepares the rooms of a 2.0 demand in two separate steps. `pairMarks` gives each mark of a
 * layout its starting room, and `assembleRooms` later merges the picked custom rooms, the default
 * rooms and the marks into the list to commit.
 */
import type { Id } from '@/services';
import { listOf } from '@/services';
import type { FilterOption } from '../../../designCase/library/filters';
import type { AnsweredQuestion } from '../StyleRecord';
import type { MarkedLayout, RoomEntry, RoomGroup, RoomMark } from './DesignDemandV2Data';

/**
 * Keeps the order of the options, not of the ids; without ids nothing is kept.
 */
const listed = <Option extends FilterOption>(options?: Option[], ids?: Id[]) =>
  listOf(options).filter(({ filterId }) => ids?.includes(filterId));

/** The first two marks start with the first two rooms; the second answered question names the customer's own pairs. */
export function pairMarks(layout: MarkedLayout, answered: AnsweredQuestion[] = []) {
  const roomList = listed(layout.roomInfo?.roomList, layout.roomUsageFilterIdList);
  const roomMarkList = listed(layout.roomMarkInfo?.roomMarkList, layout.roomTypeFilterIdList).map(
    (mark, index): RoomMark => {
      const name = answered[1]?.anwserList?.[index]?.anwserContent;
      // The check for undefined keeps a room without a name from matching a missing answer.
      const named = roomList.findLast(({ filterName }) => name !== undefined && filterName === name);
      return { ...mark, selectRoomModel: named ?? (index < 2 ? roomList[index] : null) };
    },
  );
  return { roomMarkList, roomList };
}

/** By `roomClassifyType`: the custom room of this `sortNum` also serves the default rooms of its class. */
const leadingSortNums: Record<number, 1 | 2 | undefined> = { 1: 1, 4: 2, 5: 2 };

function serves(custom: RoomEntry, other: RoomEntry): boolean {
  const leading = leadingSortNums[custom.roomClassifyType ?? 0];
  if (!leading || custom.roomClassifyType !== other.roomClassifyType) return false;
  // With a leading number of 1, the custom room serves defaults numbered 1, 3 or higher but not 2;
  // with 2 it serves all but 1.
  return custom.sortNum === leading && other.sortNum !== (leading === 1 ? 2 : 1);
}

/** The rooms that a 2.0 commit sends. Changes the page's own entries in place. */
export function assembleRooms(
  groups: RoomGroup[],
  productId: Id | undefined,
  marks: RoomMark[] = [],
): RoomEntry[] {
  const [customs, defaults] = [0, 1].map((kind) =>
    listOf(groups.findLast(({ isDefault }) => isDefault === kind)?.list),
  );
  // Custom rooms go first because the defaults below copy the ids set here. An entry without a
  // selected room is left as it is.
  for (const entry of customs) {
    const room = entry.roomInfoList?.find(({ select }) => select);
    if (!room) continue;
    const { dnaId, dnaRoomId, dnaRoomUsageId } = room;
    Object.assign(entry, {
      userSelected: 1,
      dnaId,
      dnaRoomId,
      roomType: entry.dnaMarkId,
      roomUsageId: dnaRoomUsageId,
    });
  }
  for (const entry of defaults) {
    const custom = customs.findLast((candidate) => serves(candidate, entry));
    // Later sources win: the product's id applies unless a custom room serves this entry.
    Object.assign(
      entry,
      { dnaId: productId, userSelected: 0 },
      custom && { dnaId: custom.dnaId, dnaRoomId: custom.dnaRoomId },
    );
  }
  const rooms = [...defaults, ...customs];
  for (const entry of rooms) {
    if (entry.dnaMarkId) entry.roomType = entry.dnaMarkId;
    // A purpose id replaces the usage id taken from the selected room above.
    if (entry.dnaPurposeId) entry.roomUsageId = entry.dnaPurposeId;
    const mark = marks.findLast(({ filterId }) => filterId === entry.dnaMarkId);
    if (mark) entry.roomId = mark.roomId;
  }
  return rooms;
}

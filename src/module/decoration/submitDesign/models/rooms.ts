import { type Id, listOf, sameId } from '@/services';
import type { DemandRecord, DemandRoom, RecordedRoom } from '../api/Demand';
import type { HouseLayout, LayoutRoom, RoomBackground, RoomUsage } from '../api/DemandHouse';

/** `usageId` and `selectUsageName` follow the customer's choice; `usageName` stays the house type's. */
export interface Room extends LayoutRoom {
  selectUsageName?: string;
  layoutUsageId: number;
  /** The customer may give it another use. */
  isEditable: boolean;
  backgroundImage?: string;
  dnaId?: number;
  dnaRoomId?: number;
}

export const roomName = ({ selectUsageName, usageName }: Pick<Room, 'selectUsageName' | 'usageName'>) =>
  selectUsageName || usageName;

export const roomsOf = ({ houseRoomVos, roomUsageFilterIdList }: HouseLayout): Room[] =>
  listOf(houseRoomVos).map((room) => {
    const isEditable = Boolean(roomUsageFilterIdList?.includes(room.usageId));
    const selectUsageName = isEditable ? room.usageName : undefined;
    return { ...room, layoutUsageId: room.usageId, isEditable, selectUsageName };
  });

/** The three views of one list of rooms. */
export const roomLists = (rooms: Room[]) => ({
  allHouseRoomList: rooms,
  roomList: rooms.filter(({ isEditable }) => isEditable),
  dnaRoomList: rooms.map(
    ({ roomId, usageId, layoutUsageId, dnaId, dnaRoomId }): DemandRoom => ({
      roomId,
      roomUsageId: usageId,
      userSelected: usageId === layoutUsageId ? 0 : 1,
      ...(dnaId && { dnaId, dnaRoomId }),
    }),
  ),
});

export const findRoom = <Entry extends { roomId: Id }>(entries: readonly Entry[] | undefined, roomId?: Id) =>
  entries?.find((entry) => sameId(entry?.roomId, roomId));

/** The rooms as a submitted demand sent them. With one case for the whole house, the rooms' cases only show it. */
export const recordedDemandRooms = ({ dnaRoomList, submitType }: DemandRecord): DemandRoom[] =>
  listOf(dnaRoomList).map(({ roomId, roomUsageId, userSelected, dnaId, dnaRoomId }) => ({
    roomId,
    roomUsageId,
    userSelected,
    ...(submitType !== 0 && dnaId && { dnaId, dnaRoomId }),
  }));

/** A case that was chosen for the room's old use does not fit the new one. */
export const withUsage = (room: Room, { roomUsageId, roomUsageName }: RoomUsage): Room => ({
  ...room,
  usageId: roomUsageId,
  selectUsageName: roomUsageName,
  dnaId: undefined,
  dnaRoomId: undefined,
});

export const withRecordedUsages = (rooms: Room[], recorded?: RecordedRoom[]): Room[] =>
  rooms.map((room) => {
    const { roomUsageId, roomUsageName = room.usageName } = findRoom(recorded, room.roomId) ?? {};
    return roomUsageId && roomUsageId !== room.usageId
      ? withUsage(room, { roomUsageId, roomUsageName })
      : room;
  });

export const withBackgrounds = (rooms: Room[], backgrounds: RoomBackground[]): Room[] =>
  rooms.map((room) => ({
    ...room,
    backgroundImage:
      backgrounds.findLast((entry) => entry?.roomUsageId === room.usageId)?.backgroundImage ??
      room.backgroundImage,
  }));

/** Where a tapped room stands among the editable ones, and its use among those offered; else the first of each. */
export function tappedPositions(roomId: Id, roomList: Room[], usages: RoomUsage[] = []) {
  const selectIndex = Math.max(
    0,
    roomList.findLastIndex((room) => sameId(room.roomId, roomId)),
  );
  const name = roomList[selectIndex]?.selectUsageName;
  const currentIndex = Math.max(
    0,
    usages.findLastIndex((usage) => usage?.roomUsageName === name),
  );
  return { selectIndex, currentIndex };
}

import { listOf, sameId } from '@/services';
import type { DemandRecord } from '../../api/Demand';
import { findRoom, type Room, withRecordedUsages } from '../../models/rooms';

export interface RoomTile extends Room {
  name?: string;
  dnaImageIsReal?: boolean;
}

/** The plan shows the editable rooms; the tiles are the house's rooms that the record names, in its order. */
export function mergeRecord(houseRooms: Room[], record: DemandRecord) {
  const recorded = listOf(record.dnaRoomList);
  const allHouseRoomList = recorded.flatMap((entry): RoomTile | RoomTile[] => {
    const room = findRoom(houseRooms, entry.roomId);
    if (!room) return [];
    const { roomUsageId, roomUsageName, dnaId, dnaName, dnaRoomId, dnaRoomPicUrl, dnaImageIsReal } = entry;
    return {
      ...room,
      usageId: roomUsageId,
      selectUsageName: roomUsageName,
      dnaId,
      name: dnaName,
      dnaRoomId,
      backgroundImage: dnaRoomPicUrl,
      dnaImageIsReal,
    };
  });
  const roomList = withRecordedUsages(houseRooms, recorded).filter(({ isEditable }) => isEditable);
  return { roomList, allHouseRoomList };
}

export function tagsOf({ questions }: DemandRecord, room: RoomTile): string[] {
  if (!room.dnaId) return [];
  const answer = listOf(questions?.roomAnswerList).find(
    ({ roomId, roomUsageId }) => sameId(roomId, room.roomId) && sameId(roomUsageId, room.usageId),
  );
  return listOf(answer?.questionList)
    .flatMap(({ answerMaps }) => listOf(answerMaps).map(({ labelName }) => labelName))
    .slice(0, 5);
}

export const canOpen = ({ submitType }: DemandRecord, room: RoomTile) =>
  submitType === 0 || Boolean(room.dnaRoomId && room.usageId && room.dnaId);

export const thumbnailOf = (url = '') =>
  url.endsWith('.mp4') ? `${url}?x-oss-process=video/snapshot,t_1000,f_jpg,w_750,h_750,m_fast` : url;

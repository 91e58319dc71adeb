import { phoneOS } from '@kelvra/platform';
import type { HouseLayout } from '../api/DemandHouse';
import { type Room, roomName } from '../models/rooms';

/** 2 marks the rooms as ones to give a use, 3 shows which are configured. */
export type PlanTheme = 1 | 2 | 3;

export type PlanRoom = Pick<Room, 'roomId' | 'usageName' | 'selectUsageName' | 'dnaId'>;

/** What the floor-plan page is told: the rooms that can be tapped, and their names. */
export const planParam = (layout: HouseLayout, rooms: readonly PlanRoom[], theme: PlanTheme): string =>
  JSON.stringify({
    houseLayoutId: layout.newLayoutId,
    editRoomId: rooms.map(({ roomId }) => roomId),
    theme,
    roomUsageArr: rooms.map((room) => ({
      roomId: room.roomId,
      usageName: roomName(room),
      isSetting: theme === 3 && room.dnaId ? true : undefined,
    })),
    OSType: phoneOS() === 'ios' ? 'iOS' : 'Android',
    version: 2,
  });

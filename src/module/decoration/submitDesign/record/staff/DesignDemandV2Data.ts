import type { Id } from '@/services';
import type { FilterOption } from '../../../designCase/library/filters';

export interface RoomMark extends FilterOption {
  roomId?: Id;
  selectRoomModel?: FilterOption | null;
}

export interface QuestionStep {
  questionList?: { id?: Id; checkedIds?: Id[] }[];
}

export interface PurposeRoom {
  dnaId?: Id;
  dnaRoomId?: Id;
  dnaRoomUsageId?: Id;
  select?: boolean;
}

/** A room of the house with the cases' rooms that could serve it. */
export interface RoomEntry {
  dnaMarkId?: Id;
  dnaPurposeId?: Id;
  roomClassifyType?: number;
  sortNum?: number;
  roomInfoList?: PurposeRoom[];
  dnaId?: Id;
  dnaRoomId?: Id;
  roomId?: Id;
  roomType?: Id;
  roomUsageId?: Id;
  userSelected?: 0 | 1;
}

export interface RoomGroup {
  /** 1: the chosen case has these rooms; 0: the customer picks them from other cases. */
  isDefault: 0 | 1;
  list?: RoomEntry[];
}

export interface MarkedLayout {
  hasHouseExt?: 0 | 1;
  roomLayOut?: { layOutUrl?: string };
  roomMarkInfo?: { roomMarkList?: RoomMark[] };
  roomInfo?: { roomList?: FilterOption[] };
  roomTypeFilterIdList?: Id[];
  roomUsageFilterIdList?: Id[];
}

/** What the pages of a 2.0 demand share. */
export const DesignDemandV2Data: {
  roomMarkList?: RoomMark[];
  roomList?: FilterOption[];
  stepList?: QuestionStep[];
  isRefreash?: boolean;
  allDnaRoomList?: RoomEntry[];
} = {};

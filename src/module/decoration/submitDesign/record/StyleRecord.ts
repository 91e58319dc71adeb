import type { Id } from '@/services';
import type { DemandRecord } from '../api/Demand';

export type RecordHeading = Pick<
  DemandRecord,
  'taskStatus' | 'taskStatusStr' | 'createTime' | 'confirmUserFamilyName'
>;

/** An entry of an order's list of demands. */
export interface StyleRecord extends RecordHeading {
  styleCommitRecordId?: Id;
  /** 3: of the wizard; 2 or null: an older demand. Any other has no detail page. */
  version?: number | null;
  storeName?: string;
  storeMobile?: string;
  listImageGroupList?: string[];
  orderId?: Id;
  /** The oldest demands have no id, and hold their few answers here. */
  dnaId?: Id;
  dnaName?: string;
  dnaStyle?: string;
  dnaHeadImage?: string;
  budget?: string;
  remark?: string;
}

export interface StyleRecordList {
  styleRecordList?: StyleRecord[];
  allMoney?: number;
  isLoan?: number;
  orderStatus?: number;
  orderSubStatus?: number;
  /** Somebody else of the family has submitted a demand already. */
  whetherCoverReminder?: boolean;
  whetherUserName?: string;
}

export interface SimpleInfo {
  taskStatus?: number | null;
  solutionId?: Id;
  allMoney?: number;
  specialFlag?: number;
  specialMessage?: string;
  solutionsHasRead?: boolean;
  lastTaskIsUnderDesign?: boolean;
  isConfirmed?: boolean;
}

export interface RoomDesign {
  dnaRoomUsageDesc?: string;
  dnaRoomPicUrl?: string;
  dnaRoomDesignIdea?: string;
  dnaRoomBrandPraise?: string;
  dnaName?: string;
  dnaStyleStr?: string;
}

export interface AnsweredCase {
  dnaId?: Id;
  dnaName?: string;
  dnaStyleName?: string;
  dnaHeadImgUrl?: string;
  designDnaRoomList?: RoomDesign[];
}

export interface QuestionAnswer {
  /** 1: a design case in `obj`; any other: text. */
  anwserType?: number;
  anwserId?: Id;
  anwserContent?: string;
  obj?: AnsweredCase;
}

/** A question of an older demand. */
export interface AnsweredQuestion {
  id?: Id;
  questionDetail?: string;
  anwserList?: QuestionAnswer[];
}

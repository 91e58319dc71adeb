import type { Id } from '@/services';

/** A colour, a kind of occupant or a scene. */
export interface Label {
  labelId: number;
  labelName: string;
  imgUrl: string;
  /** The head count of a chosen occupant. */
  number?: number;
}

export interface DnaStyle {
  dnaStyleId: number;
  dnaStyleName: string;
  dnaStyleImage: string;
  labelList?: Label[];
}

export interface SortRule {
  sortRuleCode: number;
  sortRuleName: string;
}

export const QuestionCode = { occupants: '201', scenes: '202', style: '203' } as const;

export interface QuestionGroup {
  usageId: number;
  usageName: string;
  questions?: { code: string; questionDetail: string }[];
}

export interface SceneLabels {
  roomUsageId: number;
  labelList?: Label[];
}

export interface StyleAnswer {
  question?: string;
  questionCode?: string;
  dnaStyleId?: Id;
  dnaStyleName?: string;
  answerMaps?: Label[];
}

export interface SubmittedRoomAnswer {
  roomId: number;
  roomUsageId: number;
  questionList?: { questionCode: string; answerMaps?: Label[] }[];
}

export interface DemandQuestions {
  global?: StyleAnswer;
  roomAnswerList?: SubmittedRoomAnswer[];
}

export interface DemandRoom {
  roomId: number;
  roomUsageId: number;
  /** 1 when the use is not that of the house type. */
  userSelected: 0 | 1;
  dnaId?: number;
  dnaRoomId?: number;
}

/** 0: one case for the whole house, 1: room by room. */
type SubmitType = 0 | 1;

export interface DemandBody {
  orderId?: Id;
  dnaId?: Id | null;
  submitType?: SubmitType;
  newLayoutId?: Id;
  questions?: DemandQuestions;
  dnaRoomList?: DemandRoom[];
  storeId?: Id | null;
  tenantId?: Id | null;
}

/** What staff add to a demand. */
export interface MoreNeeds {
  description: string;
  documents: { url: string }[];
}

export interface StaffContext {
  /** The customer. */
  userId?: Id;
  /** The staff member. */
  createUserId?: Id;
  source?: Id;
}

export interface RecordedRoom extends DemandRoom {
  roomUsageName?: string;
  dnaName?: string;
  dnaRoomPicUrl?: string;
  /** False where the picture is only the default of the room's use. */
  dnaImageIsReal?: boolean;
}

export interface DemandRecord extends Partial<MoreNeeds> {
  orderId?: Id;
  /** -1 cancelled, 1 submitted, 2 in design, 3 designed, 112 waiting for the customer's confirmation */
  taskStatus?: number | null;
  taskStatusStr?: string;
  createTime?: string;
  confirmUserFamilyName?: string;
  submitType?: SubmitType;
  dnaId?: number | null;
  dnaName?: string;
  dnaHeadImageList?: string[];
  dnaRoomList?: RecordedRoom[];
  questions?: DemandQuestions;
  mobileNum?: string;
}

export interface SubmitStatus {
  /** 0: a demand may be submitted, changed or confirmed now. */
  code?: number;
  message?: string;
}

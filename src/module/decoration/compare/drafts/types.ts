import type { Id } from '@/services';
import type { CabinetQueryItem } from '../../custom/types';

export const SignStatus = { signed: 1, draft: 2, history: 3 } as const;

export interface DraftCompareKey {
  draftProfileNum?: Id;
  draftSignStatus?: number;
  solutionId?: Id;
}

export interface DraftListItem extends DraftCompareKey {
  draftId?: Id;
  draftName?: string;
  totalPrice?: number;
  updateTime?: string;
  /** Above 1: not ordered through the app. */
  purchaseType?: number;
  /** 0: designed before August 2018. */
  standardHardSolutionFlag?: number;
  solutionStatus?: number;
  /** Added by the client. */
  select?: boolean;
}

export interface CompareDraft {
  draftName?: string;
  totalPrice?: number;
  draftSignStatus?: number;
  designUrl?: string;
}

export interface CompareBaseRow {
  columnName?: string;
  valueList?: string[];
}

export interface CompareSpaceDesign {
  solutionName?: string;
  spaceDesignPriceDiff?: number;
}

export interface CompareSpacePicture {
  spaceImage?: string;
}

export interface CompareEntry {
  priceDiff?: number;
  /** 1: off the shelf. */
  skuCompareStatus?: number;
  bomFlag?: number;
}

export interface CompareHardEntry extends CompareEntry {
  hardSelectionName?: string;
  hardSelectionId?: Id;
  guiBomList?: CabinetQueryItem[];
}

export interface CompareSoftEntry extends CompareEntry {
  skuId?: Id;
  furnitureName?: string;
  brand?: string;
  /** 2: a gift; 1 and 3: a custom item. */
  furnitureType?: number;
}

interface CompareHardRow {
  hardItemName?: string;
  hardItemClassList?: CompareHardEntry[];
}

interface CompareSoftRow {
  lastCategoryName?: string;
  lastCategoryId?: Id;
  softResponseClassList?: CompareSoftEntry[];
}

export interface CompareSpace {
  spaceUsageName?: string;
  spaceSelected?: CompareSpaceDesign[];
  spaceImageList?: CompareSpacePicture[];
  hardItemList?: CompareHardRow[];
  softResponseList?: CompareSoftRow[];
  spaceUsageList?: unknown[];
}

/** Every per-draft list is in the order of `draftSimpleInfoList`. A missing entry means that the draft has none. */
export interface DraftCompareInfo {
  baseInfoList?: CompareBaseRow[];
  draftSimpleInfoList?: CompareDraft[];
  spaceInfoList?: CompareSpace[];
}

/** What a press in the table asks to see; `index` is the pressed draft's column. */
export type PopUp = { title?: string; index: number } & (
  | { kind: 'picture'; spaceImageList: CompareSpacePicture[] }
  | { kind: 'soft'; softResponseClassList: CompareSoftEntry[]; isBom: number }
  | { kind: 'hard'; hardItemClassList: CompareHardEntry[]; isCabinet: boolean }
);

import type { Id } from '@/services';
import type { StaffContext } from '../api/Demand';

/** Names the solution that opinions are about. */
export interface OpinionSubject extends StaffContext {
  solutionId?: Id;
  orderNum?: Id;
}

export interface OpinionIds {
  programOpinionId?: Id;
  reviseOpinionId?: Id;
}

export interface SolutionLook {
  solutionName?: string;
  solutionStyleName?: string;
  solutionTypeName?: string;
  solutionImage?: string;
}

export interface SolutionSummary extends SolutionLook {
  solutionId: Id;
  reviseOpinionNum?: number;
}

export interface OpinionOrder {
  orderNum: Id;
  buildingName?: string;
  houseLayoutName?: string;
  solutionInfoList?: SolutionSummary[];
}

export interface OpinionSummary extends OpinionIds {
  status?: number;
  time?: string;
}

export interface OpinionTag {
  tagId: Id;
  tagName?: string;
}

export interface OpinionSpace {
  roomUsageName?: string;
  hardTagList?: OpinionTag[];
  softTagList?: OpinionTag[];
  selectedTagList?: OpinionTag[];
  remarks?: string;
}

/** Goes back whole as the draft, with any fields that aren't named here. */
export interface Opinion extends OpinionSubject {
  programOpinionId?: Id;
  reviseOpinionList?: OpinionSpace[];
}

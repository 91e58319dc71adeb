/*
 * Gives the shapes behind an owner's plans: the rows and totals of the plan list, the data around
 * signing one of them, and the cards of the plan guide. `PlanEntry` and `PlanList` both extend
 * `OrderStage`, so an order stage can stand on a row as well as on the whole list. Every field is
 * optional, so code that reads these records has to cope with a missing value.
 */
import type { Id } from '@/services/request/Id';
import type { OrderStage } from './solution';

/** A row of the plan list. */
export interface PlanEntry extends OrderStage {
  /** 1: an offered solution; otherwise a version of the owner. */
  type?: number;
  /** 1: made for this house; otherwise for its house type. */
  solutionType?: number;
  /** Absent for an offline solution. */
  solutionId?: Id;
  /**
   * Typed as text, unlike `solutionId`. `SignBody` takes it in the same form but also accepts
   * null.
   */
  solutionVersionId?: string;
  solutionName?: string;
  headImage?: string;
  totalPrice?: number;
  /**
   * Can be a boolean or a number, so test whether it is truthy; a comparison with `true` would
   * miss 1.
   */
  isRevised?: boolean | number;
  /** 1 signed; 2 and 3 not signed. */
  signStatus?: number;
  renderTaskStatus?: number;
  renderTaskReadStatus?: number;
  preRenderTaskFinishTime?: string;
  firstVersionNum?: number;
  secondVersionNum?: number;
  publishTime?: string;
  operateUserTitle?: string;
  updateTime?: string;
  signTime?: string;
  /** Milliseconds since 1970. */
  lockPriceExpireTime?: number;
  lockPriceFlag?: number;
  purchaseType?: number;
  hasRead?: number;
}

export interface PlanList extends OrderStage {
  solutionEffectInfoList?: PlanEntry[];
  totalRecords?: number;
  signRecords?: number;
  preConfirmed?: number;
  hasPayed?: boolean;
  createOrderType?: number;
  signEnter?: boolean | number;
  allMoney?: number;
  unAllMoneyAndUnLocked?: boolean | number;
  neighborProgramNum?: number;
  bottomFlag?: number;
  hasTask?: boolean;
  /**
   * Can be null as well as absent, and its texts may be missing one by one, so check both levels.
   */
  solutionBottomVo?: { textInfo?: string; jumpTextInfo?: string; url?: string } | null;
}

export interface SignBody {
  solutionVersionPrice?: number;
  orderNum?: Id;
  solutionId?: Id;
  solutionVersionId?: string | null;
}

export interface PreSignInfo {
  contractAmount?: number;
  serviceContractName?: string;
  serviceContractUrl?: string;
  preSignInfoList?: string[];
}

export interface SignResult {
  signInfoList?: string[];
  downCount?: number;
  allMoney?: number;
}

/** What the cards of the plan guide show. */
export interface ProgramGuide {
  name?: string;
  dnaVideoUrl?: string;
  dnaBackgroundPic?: string;
  livingRoomPic?: string;
  prospectPictureList?: { pictureURL?: string }[];
  designIdea?: string;
  audioFrequencyUrl?: string;
  colorDiagramUrl?: string;
  colorTextList?: { color?: string; wordColor?: string; colorText?: string }[];
  colorEssay?: string;
  materialDiagramUrl?: string;
  materialList?: { materialUrl?: string; materialName?: string }[];
  dnaDto?: { characterRgb?: string; dnaBackgroundUrl?: string };
  roomList?: { roomName?: string; roomPictureUrl?: string; roomDescription?: string }[];
}

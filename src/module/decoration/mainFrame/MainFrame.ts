import type { Id } from '../house/HouseInfo';

/** A stage of the timeline. */
export interface FrameNode {
  /** One of `NODE_ID`. */
  nodeId?: number;
  nodeName?: string;
  /** One of the show states: 1 done, 2 in progress, 3 to come. */
  status?: number;
}

export interface MasterOrderInfo {
  orderId?: Id | null;
  orderNum?: Id | null;
  orderStatus?: number | null;
  totalPrice?: number | null;
  unpaidMoney?: number | null;
  paidMoney?: number | null;
  oldFlag?: number | null;
  gradeId?: number | null;
  gradeName?: string | null;
  solutionTotalPrice?: number | null;
  upgradeDisAmount?: number | null;
  upItemDeAmount?: number | null;
  upGradeCouponAmount?: number | null;
  rightsVersion?: number | null;
  isCustomRightVersion?: boolean | null;
  houseProjectId?: Id | null;
  houseTypeId?: Id | null;
}

export interface SolutionInfo {
  solutionId?: Id;
  solutionName?: string;
  solutionImgUrl?: string;
  solutionType?: number | null;
  solutionTypeStr?: string | null;
  /** One of `PURCHASE_TYPE`. */
  purchaseType?: number | null;
}

export interface UserComment {
  userName?: string;
  /** The phone number with its middle hidden. */
  mobileHide?: string;
  projectName?: string;
  comment?: string;
  commentDate?: string;
  /** Of five. */
  starNum?: number;
  headImgUrl?: string;
  imgList?: string[];
}

export interface AboutUsInfo {
  provinceNum?: number;
  projectNum?: number;
  userNum?: number;
  commentList?: UserComment[];
}

/** What is known of an order, in the blocks of the timeline's stages. A block without news is null or empty. */
export interface FrameContent {
  masterOrderInfo?: MasterOrderInfo | null;
  aboutUsInfo?: AboutUsInfo | null;
  solutionInfo?: SolutionInfo | null;
  solutionDraftInfo?: { draftProgress?: number; draftType?: number } | null;
  designDemandInfo?: { isFinished?: boolean } | null;
  /** Days for which the shown rooms stay reserved. */
  confirmSolutionInfo?: { leaveRoomDays?: number } | null;
  loanInfo?: { loanId?: Id } | null;
  /** The solution that a designer has made for this house. */
  exclusiveSolutionInfo?: SolutionInfo | null;
  /** States of the hard construction and of the furniture, as `Code` numbers them. */
  deliveryInfo?: { hardOrderStatus?: number; softOrderStatus?: number } | null;
  checkInfo?: { isChecked?: boolean; complaints?: string[] } | null;
  maintenanceInfo?: object | null;
  mainPageTips?: object | null;
  mainPageExtData?: { hasProgramRecord?: boolean } | null;
}

export interface Banner {
  imgUrl?: string;
  openUrl?: string;
}

/** The home of one order, or of a visitor, as the service tells it. Any part of it may be missing. */
export interface MainFrame {
  mainNodeResponse?: { nodeList?: FrameNode[] | null; focusNode?: FrameNode | null } | null;
  banner?: Banner | null;
  contentResponse?: FrameContent | null;
}

/** The same home for the older timeline of ten nodes. */
export interface NodeData {
  orderId?: Id;
  gradeId?: number;
  orderStatus?: number;
  /** One of the node indexes, 0 to 9. */
  focusNode?: number;
  paidMoney?: number;
  unpaidMoney?: number;
  solutionCount?: number;
  userFlag?: number;
  /** The selection that the owner left off with, as JSON text. */
  selectDesignDraft?: string | null;
  orderNodeList?: FrameNode[];
  homeAdviserMobile?: string;
}

/** A privilege's `consumeStatus`. */
export const ConsumeStatus = { NOT_CHOSEN: 0, CHOSEN: 1, APPLIED: 2, HANDLING: 3, USED: 4 } as const;

export const ClassifyId = { BASIC: 1, REDUCTION: 2, GIFTS: 3, CHOICE: 4 } as const;
export const BASIC_RIGHTS = 'Tavora基本权益';

export interface RightsItem {
  itemId: number;
  itemName?: string;
  consumeStatus?: number;
  itemPointName?: string;
  subtitle?: string;
  itemSimpleTitle?: string;
  itemContent?: string;
  consumeDesc?: string;
  url?: string;
  /** A wide picture for cards. */
  urlNew?: string;
  classifyId?: number;
  gradeId?: number;
  itemRewardQuota?: string;
  /** The deducted amount of "Kel升级", in words. */
  rightConsumeDesc?: string;
}

interface ServiceRecord {
  /** Of a cleaning visit: 1 arranged, 2 waiting, else cancelled. */
  status?: number;
  consumerCompany?: string;
  consumerNo?: string;
  consumerTimeStr?: string;
  expireTimeStr?: string;
}

/** What an order has used of a privilege. */
export interface Consumption {
  itemId: number;
  consumeStatus?: number;
  itemRewardQuota?: string;
  /** The first is the current one. */
  consumerRecordVos?: ServiceRecord[];
  loanRewardDetailVo?: { refundedAmount?: number; refundingAmount?: number };
  kelXianzhuRewardDetailVo?: { deliverTimeStr?: string; beginDateStr?: string };
  /** `expiryDate` is the standard warranty in years. */
  kelJiuJiuRewardDetailVo?: { expiryDate?: string; expiryStartDateStr?: string; expiryEndDateStr?: string };
}

interface GradeNode {
  gradeAmount?: number;
  /** The grade's deadline, as YYYY-MM-DD. */
  getCurrentNodeTimeStr?: string;
}

interface ReachableGrade extends GradeNode {
  gradeId?: number;
  gradeName?: string;
  gradeLevelIcoUrl?: string;
}

export interface ClassifyInfo {
  classifyId?: number;
  classifyName?: string;
  itemDetailList?: RightsItem[];
  /** How many may be chosen. */
  rightsConfirmedLimit?: number;
  /** How many it holds. */
  rightsConfigLimit?: number;
}

export interface OrderAmounts {
  originalOrderAmount?: number;
  upItemAmount?: number;
  deductionAmount?: number;
}

export interface MineRightsInfo extends OrderAmounts {
  gradeId?: number;
  /** How many privileges the grade has. */
  itemCount?: number;
  versionFlag?: number;
  confirmReapAmount?: number;
  fundAmount?: number;
  currentTime?: string;
  /** By grade, 0 to 3. */
  nodeDtoList?: GradeNode[];
  upgradable?: boolean;
  upgradableList?: ReachableGrade[];
  loan?: RightsItem;
  cash?: RightsItem;
  classifyInfoList?: ClassifyInfo[];
  rightsItemConsumeDtoList?: Consumption[];
}

export interface Classification {
  currentList?: RightsItem[];
  futureList?: RightsItem[];
}

export interface SingleClassify {
  classifyDto?: { classifyName?: string; gradeId?: number; rightsConfirmedLimit?: number };
  itemDetailList?: RightsItem[];
}

export interface GradeCard {
  gradeId?: number;
  gradeBackGround?: string;
  gradeNameUrl?: string;
  gradeClassifyCountDesc?: string;
  gradeClassifyDeac?: string;
  classifyDtoList?: {
    classifyPicUrl?: string;
    classifyNameCopywriting?: string;
    rightConfirmedLimitCopywriting?: string;
  }[];
}

export interface LevelRow {
  gradeId?: number;
  gradeLevel?: string;
  gradeLevelLimit?: { gradeLevelAmount?: string; gradeLevelTimeLimit?: string }[];
}

/** The misspelled keys here and below are the service's. */
export interface RightsRuleInfo {
  gradeOverViewPicUrl?: string;
  gradeShareInfo?: {
    gradeShareIconUrl?: string;
    gradeShareTitle?: string;
    gradeShareDesc?: string;
    radeShareUrl?: string;
  };
  gradeList?: GradeCard[];
  gradeUpgradeStandard?: {
    gradeUpgradeStandardTitle?: string;
    gradeUpgradeStandardDesc?: string;
    gradeUpgradeStandardInfo?: {
      gradeUpgradeStandardInfoTitle?: LevelRow;
      gradeUpgradeStandardInfoList?: LevelRow[];
    };
  };
}

export interface RightsSection<Item = RightsItem> {
  cassificationName?: string;
  total?: string | number;
  classifyDetailList?: Item[];
}

/** Everything that one grade grants. */
export interface GradeRights {
  gradeLevelTitle?: string;
  gradeLevelBackPicUrl?: string;
  gradeLevelPicUrl?: string;
  gradelLevelUrl?: string;
  gradelLevelName?: string;
  versionFlag?: number;
  liJianTeQuan?: RightsSection;
  exclusiveRights?: RightsSection;
  tianJiangXiFu?: RightsSection;
  qingYiWuJia?: RightsSection;
  jiBenQuanYi?: RightsSection;
  rightsItemConsumeDtoList?: Consumption[];
}

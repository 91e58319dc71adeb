import { HttpUtil, type Id } from '@/services';
import type { RightsItem, RightsSection } from '../Rights';

export interface SubsidyRecord {
  /** 0 to be settled, 1 and 3 to be paid out, 2 paid out, else cancelled. */
  status?: number;
  /** 2 takes a subsidy back. */
  subsidyType?: number;
  subsidySettleAmount?: number;
  subsidySettleDate?: string;
  /** The base of the calculation. */
  totalAmount?: number;
  subsidyRate?: string;
  subsidyDays?: number;
}

interface SharedFields {
  /** 1 and 2: the order is paid in full. */
  allMoney?: number;
  /** "None" stands for an empty cell. */
  jiBenQuanYi?: RightsSection<RightsItem | 'None'>;
}

export interface PublicityRights extends SharedFields {
  decorationSubsidyHeadImage?: string;
  decorationSubsidyExamplePic?: string;
  /** HTML. */
  decorationSubsidyInfo?: string;
  canApplySubsidy?: boolean;
}

export interface Subsidies {
  totalAmount?: number;
  decorationSubsidyNormalFront?: (SubsidyRecord | 'None')[];
  decorationSubsidyRefundFront?: (SubsidyRecord | 'None')[];
}

export interface OrderRights extends SharedFields, Subsidies {
  mineDecorationSubsidyBgImg?: string;
  showSubsidyMoney?: boolean;
  /** 1 below the standard, 2 the amount is known, else it is being calculated. */
  achieveSubsidyStandardFlag?: number;
  confirmReapAmount?: number;
  orderNum?: string;
  moneyHideStatus?: boolean;
}

export interface OfOrder {
  orderNum: Id;
}

export const SubsidyApi = {
  queryRightsPublicityInfo: HttpUtil.operation('/right/queryPublicityInfo')<OfOrder, PublicityRights>(),
  queryMineRights: HttpUtil.operation('/right/queryMineRights')<OfOrder, OrderRights>(),
  /** Toggles the order's flag. */
  updateMoneyHideStatus: HttpUtil.operation('/right/updateMoneyHideStatus')<OfOrder>(),
};

declare global {
  interface ServiceCalls {
    SubsidyApi: typeof SubsidyApi;
  }
}

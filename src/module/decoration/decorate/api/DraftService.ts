/*
 * Binds backend paths to typed request functions while the class is being defined:
 * `operation(path)` comes first, and the empty call after it fixes the body and result types. Two
 * paths come from the shared `SolutionUrlConst` table and two members are functions borrowed from
 * other services, so callers find the draft requests in one place. The class keeps no state of its
 * own between calls.
 */
import { BaseService, type Id } from '@/services';
import { queryUserHouseList } from '@/services/house/queryUserHouseList';
import type { DraftListItem } from '../../compare/drafts/types';
import { LoanService } from '../../loan/LoanService';
import type { DraftData, OrderRights, PlanList, PreSignInfo, SignBody, SignResult } from '../types';
import { SolutionUrlConst } from './solutionCalls';

interface OfOrder {
  orderId?: Id;
}

/**
 * With each field optional, the compiler accepts a body that names neither order nor draft, so the
 * caller has to fill in the ids.
 */
interface DraftOrderBody extends OfOrder {
  draftId?: Id;
  type?: number;
  customerHouseId?: Id;
  draftLatestTotalPrice?: number;
}

export interface DeleteDraftBody extends Omit<SignBody, 'solutionVersionPrice'> {
  draftId?: Id;
}

const { operation } = BaseService;
/**
 * Read while the module loads, so `solutionCalls` must have been evaluated first; an import from
 * there back to this module could break that order.
 */
const { paths } = SolutionUrlConst;

/** The requests behind `SolutionDraftService`. */
export class DraftService extends BaseService {
  static queryDraftList = operation('/productprogram/v529/queryDraftList')<
    OfOrder & { pageNo?: number; pageSize?: number; sortType?: number },
    { orderDraftSimpleList?: DraftListItem[] }
  >();
  static querySolutionAndDraftList = operation('/productprogram/querySolutionAndDraftList')<OfOrder>();
  static querySolutionList = operation('/solutionVersion/querySolutionList')<
    { orderNum: Id; apartmentId?: Id; queryType?: number; version: 2 },
    PlanList
  >();
  static queryDraftInfo = operation(paths.QUERY_DRAFT_INFO)<
    OfOrder & { draftProfileNum?: Id },
    Pick<DraftData, 'draftContent'>
  >();
  static createOrUpdateFamilyOrder = operation(paths.CREAT_UPDATE_FAMILY_ORDER)<DraftOrderBody, SignResult>();
  static compareOrderToDraft = operation('/productprogram/v529/compareOrderToDraft')<
    OfOrder & { draftId?: Id },
    { result?: boolean }
  >();
  static queryUserHouseList = queryUserHouseList;
  static queryAppOrderBaseInfo = operation('/personalCenter/queryAppOrderBaseInfo')<OfOrder, OrderRights>();
  static queryPreSignInfo = operation('/programOrder/v532/queryPreSignInfo')<
    SignBody & DraftOrderBody,
    PreSignInfo
  >();
  /**
   * Gives the same result type as `queryPreSignInfo`, but its body has no draft fields.
   */
  static queryPreSignInfoForVersion = operation('/solutionVersionOrder/queryPreSignInfo')<
    SignBody,
    PreSignInfo
  >();
  static readDraft = operation('/productprogram/readDraft')<{ draftId?: Id }>();
  static queryLoanPermissionInfo = LoanService.queryLoanPermissionInfo;
  static deleteSolutionCraft = operation('/programOrder/deleteDraft')<DeleteDraftBody>();
  /** `code` 0: a new design demand may be submitted. */
  static queryOrderSubmitDesignDemandNowStatus = operation(
    '/designDemand/queryOrderSubmitDesignDemandNowStatus',
  )<OfOrder, { code?: number }>();
  static createFamilyOrder = operation('/solutionVersionOrder/createFamilyOrder')<SignBody, SignResult>();
}

/**
 * Interfaces of one name merge, so this adds a key to the shared `ServiceCalls` type and creates
 * nothing at run time.
 */
declare global {
  interface ServiceCalls {
    DraftService: typeof DraftService;
  }
}

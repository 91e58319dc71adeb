/*
 * Declares a table of solution paths and builds from it, together with the paths of
 * `DecorateUrlConst`, an object of typed request functions. `endpoints` wraps the table, and its
 * `paths` are what both this module and `DraftService` read. The functions are made once as the
 * module loads, and each pairs a path with the types of its body and its result. They hold no
 * state, so the order in which the requests are sent is up to the callers.
 */
import { endpoints, HttpUtil, type Id } from '@/services';
import { DecorateUrlConst } from '../DecorateUrlConst';
import type {
  GiftList,
  GiftReplacement,
  OfflineSolution,
  OrderedDesign,
  OrderRights,
  OrderStage,
  ProgramGuide,
  Solution,
  SolutionStatusInfo,
  VersionBody,
} from '../types';

/**
 * Other modules look paths up by these keys, so renaming one means changing its readers as well.
 * `querySpaceDesignList` repeats the path of `DecorateUrlConst` by reference, which keeps the two
 * tables in step.
 */
export const SolutionUrlConst = endpoints({
  QUERY_PROGRAM_DETAIL_NEW: '/productprogram/queryProgramDetailNew',
  QUERY_PROGRAM_COMMODITY_LIST: '/productprogram/queryProgramCommodityList',
  QUERY_DRAFT_INFO: '/productprogram/v529/queryDraftInfo',
  CREAT_UPDATE_FAMILY_ORDER: '/productprogram/v529/createOrUpdateFamilyOrder',
  querySpaceDesignList: DecorateUrlConst.paths.QUERY_SPACE_DESIGN_LIST,
  queryFamilyOrderList: '/productprogram/v554/querySelectedDesign',
  queryRightsInfoByOrderId: '/personalCenter/queryRightsInfoByOrderId',
  QUERY_ONCE_REPLACE_OR_NOT: '/productprogram/queryOnceReplaceOrNot',
  OPEN_SOLUTION: '/productprogram/openSolution',
  querySolutionDetail: '/solutionVersion/querySolutionVersionDetail',
  querySolutionStatusInfo: '/solutionVersion/querySolutionStatusInfo',
  queryOrderSolutionInfo: '/programOrder/queryOrderSolutionInfo',
  queryOnlineDrawPermission: '/demo/queryOnlineDrawPermission',
  closeSolution: '/productprogram/closeSolution',
});

/**
 * No id is required by the type, so an empty body compiles; the caller has to know which of the
 * three a request needs.
 */
interface OfSolution {
  solutionId?: Id;
  /** Some requests carry the solution's id here. */
  solutionVersionId?: Id;
  orderNum?: Id;
}

export interface HardReplacement {
  replaceSkuId?: Id | null;
  replaceCraftId?: Id;
}

/**
 * Where both tables have a key, the one from `DecorateUrlConst` wins because it is spread last.
 * Keys used below but absent from the table above, such as `QUERY_SPACE_IMAGE` and
 * `ADD_SOLUTION_VERSION`, come from there.
 */
const paths = { ...SolutionUrlConst.paths, ...DecorateUrlConst.paths };

/** The requests of `SolutionApi` and `DecorateHelper`. */
export const solutionCalls = {
  /** With the order number alone it returns the offline solution. */
  querySolutionDetail: HttpUtil.operation(paths.querySolutionDetail)<
    OfSolution & { experienceVirtual?: true },
    Solution & OfflineSolution
  >(),
  querySolutionStatusInfo: HttpUtil.operation(paths.querySolutionStatusInfo)<
    OfSolution & { apartmentId?: Id },
    SolutionStatusInfo
  >(),
  queryOrderSolutionInfo: HttpUtil.operation(paths.queryOrderSolutionInfo)<OfSolution, OrderStage>(),
  queryFamilyOrderList: HttpUtil.operation(paths.queryFamilyOrderList)<
    { orderNum?: Id; orderId?: Id },
    OrderedDesign
  >(),
  queryRightsInfoByOrderId: HttpUtil.operation(paths.queryRightsInfoByOrderId)<
    { orderId: Id },
    OrderRights
  >(),
  queryProgramDetailNew: HttpUtil.operation(paths.QUERY_PROGRAM_DETAIL_NEW)<OfSolution, Solution>(),
  queryOnceReplaceOrNot: HttpUtil.operation(paths.QUERY_ONCE_REPLACE_OR_NOT)<
    OfSolution & GiftList,
    boolean
  >(),
  openSolution: HttpUtil.operation(paths.OPEN_SOLUTION)<OfSolution>(),
  closeSolution: HttpUtil.operation(paths.closeSolution)<{ solutionId?: Id }>(),
  queryOnlineDrawPermission: HttpUtil.operation(paths.queryOnlineDrawPermission)<object>(),
  queryProgramCommodityList: HttpUtil.operation(paths.QUERY_PROGRAM_COMMODITY_LIST)<object>(),
  queryUnifiedReplacement: HttpUtil.operation(paths.QUERY_UNIFIED_REPLACEMENT)<GiftList, GiftReplacement>(),
  spaceImg: HttpUtil.operation(paths.QUERY_SPACE_IMAGE)<
    { solutionId?: Id; roomId?: Id; skuIdList: Id[]; replaceHardSkuIds?: HardReplacement[] },
    { imgs?: string[] }
  >(),
  /** Returns the id of the new version. */
  addSolutionVersion: HttpUtil.operation(paths.ADD_SOLUTION_VERSION)<VersionBody, string>(),
  queryProgramGuideDetail: HttpUtil.operation(paths.QUERY_PROGRAM_DETAILS_GUIDE)<
    { programId?: Id; orderId?: Id },
    ProgramGuide
  >(),
};

/**
 * Merges with the declarations of the same interface elsewhere; `typeof` keeps the entry in step
 * with the object when a request is added.
 */
declare global {
  interface ServiceCalls {
    solutionCalls: typeof solutionCalls;
  }
}

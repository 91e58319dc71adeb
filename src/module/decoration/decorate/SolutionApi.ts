/*
 * Offers the solution requests and the small rules about rooms, coupon and editing that go with
 * them. Requests come ready made from the `api` modules, and the draft helpers are exported again
 * from here. The coupon rule builds on the price difference of the draft: with a coupon of 1000, a
 * difference of 800 still gives the hint, 1000 does not, and -300 counts as 0. Order status 14 or
 * 15 allows changes whatever the sub-status, whereas 16 needs 161 or 162.
 */
import type { Id } from '@/services';
import { DraftService } from './api/DraftService';
import { HttpDecorateApi } from './api/HttpDecorateApi';
import { solutionCalls } from './api/solutionCalls';
import { calculateHardSoftDiffPrice } from './draft/prices';
import { presentIds, spacesOf } from './draft/spaces';
import type { DraftContent, Solution } from './types';

export { mapSpaceDesignListBySolutionData } from './draft/applyVersion';
export { assembleGiftData, setAfterReplaceSkuToDraftAction } from './draft/gifts';
export { getSelectRoomId, getSpaceImageList, getSpaceImageTaskStatus } from './draft/pictures';
export {
  getSpaceNameList,
  getSpaceSkuList,
  mapSpaceDesignListToSoftHardArr,
  mergeHardAndSoftSkuList,
  setSelectedInfoToSolutionData,
} from './draft/productList';

/**
 * Taken out of `solutionCalls` by key, so these names must match the keys there.
 */
export const {
  closeSolution,
  openSolution,
  queryFamilyOrderList,
  queryOnceReplaceOrNot,
  queryOnlineDrawPermission,
  queryOrderSolutionInfo,
  queryProgramCommodityList,
  queryProgramDetailNew,
  queryRightsInfoByOrderId,
  querySolutionDetail,
  querySolutionStatusInfo,
} = solutionCalls;

/**
 * The `send` form is called without a page, unlike the use of the same request in
 * `SolutionDraftService`.
 */
export const queryDraftInfo = DraftService.queryDraftInfo.send;

/**
 * When skipped, no request goes out and both fields are undefined, but the result keeps its shape,
 * so callers can take it apart either way.
 */
export async function querySpaceDesignList(body: { spaceIdList: Id[]; solutionId?: Id }, isSkipped = false) {
  const envelope = isSkipped ? undefined : await HttpDecorateApi.querySpaceDesignList.send(body);
  // Both fields hold the same object, so a change made through one shows in the other.
  return { spaceDefault: envelope, spaceDraw: envelope };
}

export const filterSpaceDesignList = (draft?: DraftContent | null): Id[] =>
  presentIds(spacesOf(draft).map(({ roomId }) => roomId));

/**
 * Reads `roomList` straight from the solution, as opposed to `spacesOf` for a draft. A missing
 * solution or list counts as no rooms.
 */
export const filterSpaceDesignListFromSolutionDetail = (solution?: Solution | null): Id[] =>
  presentIds((solution?.roomList ?? []).map(({ roomId }) => roomId));

/** How much of the upgrade coupon the changes take up. Changes that make the design cheaper take up nothing. */
export const checkUsedRightAmount = (draft?: DraftContent | null): number =>
  Math.max(0, calculateHardSoftDiffPrice(draft));

/** Whether a member has not yet used up the upgrade coupon. */
export const checkUserRightHint = (
  draft: DraftContent | null | undefined,
  gradeId?: number | null,
  couponAmount?: number | null,
): boolean => (gradeId ?? 0) > 0 && checkUsedRightAmount(draft) < (couponAmount ?? 0);

/** The newest version can be changed until its contract is signed. */
export const canVisualSelect = (
  isLatestVersion?: boolean,
  orderStatus?: number,
  orderSubStatus?: number,
): boolean =>
  !!isLatestVersion &&
  (orderStatus === 14 ||
    orderStatus === 15 ||
    (orderStatus === 16 && (orderSubStatus === 161 || orderSubStatus === 162)));

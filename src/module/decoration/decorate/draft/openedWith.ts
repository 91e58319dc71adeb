/*
 * Picks the route params that the draft pages need and returns them flat beside the untouched
 * `params`. The draft is deep-copied, so edits to `draftCache` do not reach `params.draftData`; a
 * missing draft becomes null.
 */
import { deepCopy } from '@/component/common/utils/deepCopy';
import type { DecorateParams } from '../types';

/** What the pages that edit a draft keep of their route params. */
export function openedWith(params: DecorateParams) {
  const {
    houseTypeId,
    orderId,
    decorateType,
    optType,
    zoneId,
    buildingId,
    customerHouseId,
    gradeId,
    upGradeCouponAmount,
  } = params;
  const house = { houseTypeId, zoneId, buildingId, customerHouseId };
  const rights = { gradeId, upGradeCouponAmount };
  const draftCache = deepCopy(params.draftData ?? null);
  return { params, orderId, decorateType, optType, ...house, ...rights, draftCache };
}

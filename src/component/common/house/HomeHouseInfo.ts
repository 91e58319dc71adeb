import { listOf, sameId } from '@/services';
import type { HouseInfo, Id } from './HouseInfo';

/**
 * The house chosen on the home feed, kept under "homeHouseInfo" of `CacheStorage` for all bundles. There is
 * no entry while the user has no house.
 */
export interface HomeHouseInfo {
  orderId: Id;
  customerHouseId: Id;
  houseInfo: HouseInfo;
  houseList: HouseInfo[];
}

/** The order's own house, which need not be the chosen one. */
export const houseOfOrder = (
  stored: Partial<HomeHouseInfo> | null | undefined,
  orderId?: Id | null,
): HouseInfo | undefined =>
  !stored?.orderId || sameId(stored.orderId, orderId)
    ? stored?.houseInfo
    : listOf(stored.houseList).find((house) => sameId(house.orderId, orderId));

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

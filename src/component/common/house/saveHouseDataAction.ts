import { host } from '@kelvra/platform';
import type { HouseInfo, Id } from './HouseInfo';

/** Stores the houses in the host, for the next start and for other bundles. */
export function saveHouseDataAction(houseList: HouseInfo[], orderId: Id = 0): void {
  const houseInfos = { code: 1, obj: { houseList } };
  host.NativeUtil?.saveCache?.('user_house_info', JSON.stringify({ houseInfos, orderId }));
}

import { readJson } from '@/component/common/utils/readJson';
import { isHouseIncomplete } from '@/component/row/isHouseIncomplete';
import type { Sparse } from '@/services/request/Sparse';
import type { HouseDetail } from '../../../house/HouseInfo';

const isNone = (value: unknown) => value === '' || String(value) === '-1';

/** Whether the address is good enough for a contract. A field that the service left out is not missing. */
export function isHouseComplete(house: Sparse<HouseDetail>): boolean {
  const { buildingInfo, customerName, zoneId, houseTypeId, handoverDate, roomNo, unitNo, buildingNo } = house;
  if (readJson<{ type?: number }>(buildingInfo)?.type === 2)
    return !isHouseIncomplete({ buildingInfo: buildingInfo ?? '' });
  return (
    String(houseTypeId) !== '0' &&
    ![customerName, zoneId, houseTypeId, handoverDate, roomNo, unitNo, buildingNo].some(isNone)
  );
}

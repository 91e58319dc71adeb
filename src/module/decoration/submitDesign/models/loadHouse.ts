import { type HomeHouseInfo, houseOfOrder } from '@/component/common/house/HomeHouseInfo';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { failureStatus, type LoadStatus } from '@/component/load';
import { ask, failText, type Id, sameId } from '@/services';
import { DemandHouseApi, type HouseQuery } from '../api/DemandApi';
import type { BuildingHouseInfo } from '../api/DemandHouse';

/** Links spell a missing value in several ways. */
export const isGiven = (param?: Id | null): param is Id =>
  Boolean(param) && !['undefined', 'null', '(null)'].includes(String(param));

/** The house that a link names, by its own id or its order's, else the one chosen on the home feed. */
export async function houseQuery({ customerHouseId, orderId }: HouseQuery): Promise<HouseQuery> {
  if (isGiven(customerHouseId)) return { customerHouseId, orderId };
  const stored = await CacheStorage.get<HomeHouseInfo>('homeHouseInfo');
  const house = isGiven(orderId) ? houseOfOrder(stored, orderId) : stored;
  return { customerHouseId: house?.customerHouseId ?? null, orderId };
}

export async function loadHouse(query: HouseQuery) {
  const buildingHouseInfo = await ask(DemandHouseApi.queryBuildingHouseInfoByOrderNum, query);
  const layout = await ask(DemandHouseApi.getHouseInfoByLayoutId, {
    layoutId: buildingHouseInfo.houseTypeId,
  });
  return { buildingHouseInfo, layout, isDrawn: layout.hasHouseExt !== 0 };
}

/** Whether the house has got another type, and so other rooms, since it was loaded. */
export async function hasOtherType(query: HouseQuery, { houseTypeId }: BuildingHouseInfo): Promise<boolean> {
  const house = await quietly(ask(DemandHouseApi.queryBuildingHouseInfoByOrderNum, query));
  return house !== undefined && !sameId(house.houseTypeId, houseTypeId);
}

export function failedIndicator(error: unknown): LoadStatus {
  const { status } = failureStatus(error);
  return status === 'network_error' ? { status } : { status, message: failText(error) };
}

/** The payload of a call whose failure the user isn't told about. */
export const quietly = <Payload>(request: Promise<Payload>): Promise<Payload | undefined> =>
  request.catch(() => undefined);

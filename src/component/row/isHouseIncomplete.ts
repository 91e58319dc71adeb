import type { HouseInfo } from '../common/house/HouseInfo';
import { readJson } from '../common/utils/readJson';

/** The parts of an address that was typed by hand. */
const addressParts = ['province', 'city', 'community', 'buildNo', 'unitNo', 'roomNo', 'area'] as const;

type TypedAddress = { type?: number } & { [Part in (typeof addressParts)[number]]?: string };

/** A typed address is checked here; for other houses the service decides. */
export function isHouseIncomplete({
  needComplete,
  buildingInfo,
}: Pick<HouseInfo, 'needComplete' | 'buildingInfo'>): boolean {
  const building = readJson<TypedAddress>(buildingInfo);
  return building?.type === 2 ? addressParts.some((part) => !building[part]) : needComplete === true;
}

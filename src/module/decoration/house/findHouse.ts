import { housesOf } from '@/component/common/house/HouseInfo';
import { ask, sameId } from '@/services';
import { houseListCall } from '@/services/request/FetchData';
import type { HouseInfo, Id } from './HouseInfo';

/** The person's house of that order, or the first one when no order is named. */
export async function findHouse(orderId?: Id | null): Promise<HouseInfo | undefined> {
  const houses = housesOf(await ask(houseListCall, null));
  return orderId ? houses.find((house) => sameId(house.orderId, orderId)) : houses[0];
}

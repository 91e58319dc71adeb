import { type HouseInfo, type Id, recordsOf, sameId } from '@/services';

export type { HouseInfo, Id };

/** Houses registered without an owner's name carry this one. */
const noName = 'APP客户自建';

export const realName = (name?: string): string => (name && name !== noName ? name : '');

/** The houses in a response, without invalid entries. */
export const housesOf = (answer?: { houseList?: HouseInfo[] } | null): HouseInfo[] =>
  recordsOf(answer?.houseList);

export const chooseHouse = (
  houseList: HouseInfo[],
  key: 'orderId' | 'customerHouseId',
  id?: Id | null,
): HouseInfo | undefined => houseList.find((house) => sameId(house[key], id)) ?? houseList[0];

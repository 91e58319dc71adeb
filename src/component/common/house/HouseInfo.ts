import type { HouseInfo, Id } from '@/services';

export type { HouseInfo, Id };

/** Houses registered without an owner's name carry this one. */
const noName = 'APP客户自建';

export const realName = (name?: string): string => (name && name !== noName ? name : '');

/** Ids reach the client as numbers and as texts, also those of one house. */
export const isSameId = (one?: Id | null, other?: Id | null): boolean =>
  one !== undefined && one !== null && String(one) === String(other);

/** The houses in a response, without invalid entries. */
export const housesOf = (answer?: { houseList?: HouseInfo[] } | null): HouseInfo[] =>
  Array.isArray(answer?.houseList)
    ? answer.houseList.filter((house) => typeof house === 'object' && house)
    : [];

export const chooseHouse = (
  houseList: HouseInfo[],
  key: 'orderId' | 'customerHouseId',
  id?: Id | null,
): HouseInfo | undefined => houseList.find((house) => isSameId(house[key], id)) ?? houseList[0];

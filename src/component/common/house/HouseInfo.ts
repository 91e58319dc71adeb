/** Ids come as numbers from the service and as texts from route URLs. */
export type Id = number | string;

/** A house of the owner as the house lists hold it. */
export interface HouseInfo {
  customerHouseId: Id;
  /** The same id, under the name that the home bundle reads. */
  houseId?: Id;
  orderId?: Id;
  /** 1 created, 2 intention, 3 deposit, 4 signing, 5 delivery, 6 finished, 7 cancelled. */
  orderStatus?: number;
  /** Of a signing order: 161 not signed, 162 being signed, others signed. */
  orderSubStatus?: number;
  orderSource?: number;
  customerName?: string;
  buildingAddress?: string;
  buildingName?: string;
  buildingId?: Id;
  /** -1 for a house without a listed community. */
  zoneId?: Id;
  houseTypeId?: Id;
  houseType?: string;
  /** "1-1-3301" */
  roomAddress?: string;
  /** "2室2厅1厨1阳台" */
  pattern?: string;
  /** "90㎡" */
  area?: string;
  handoverDate?: string;
  houseImage?: string;
  needComplete?: boolean;
  layoutId?: Id;
  newLayoutId?: Id;
  /** A typed address as JSON text; empty for a listed flat. */
  buildingInfo?: string;
}

/** Houses registered without an owner's name carry this one. */
const noName = 'APP客户自建';

export const realName = (name?: string): string => (name && name !== noName ? name : '');

/** Ids reach the client as numbers and as texts, also those of one house. */
export const isSameId = (one?: Id | null, other?: Id | null): boolean =>
  one !== undefined && one !== null && String(one) === String(other);

/** The house of that id, else the first one; nothing without houses. */
/** The houses of an answer; what is no house in it is left out. */
export const housesOf = (answer?: { houseList?: HouseInfo[] } | null): HouseInfo[] =>
  Array.isArray(answer?.houseList)
    ? answer.houseList.filter((house) => typeof house === 'object' && house)
    : [];

export const chooseHouse = (
  houseList: HouseInfo[],
  key: 'orderId' | 'customerHouseId',
  id?: Id | null,
): HouseInfo | undefined => houseList.find((house) => isSameId(house[key], id)) ?? houseList[0];

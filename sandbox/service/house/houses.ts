import { type Call, number, Refusal } from '../endpoint';
import { isShared } from '../family/families';
import { sampleHouseId, sampleOrders } from '../order/whole/samples';
import { type World, worldPart } from '../World';
import { findPlace, planOfType } from './communities';
import { layoutText } from './plans';

/** What the client shows as no name: a house that somebody registered without telling who owns it. */
export const NO_NAME = 'APP客户自建';
export const NONE = -1;

export interface House {
  customerHouseId: number;
  ownerId: number;
  orderId: number;
  customerName: string;
  /** A flat of a known community; -1 and '' stand for none. */
  zoneId: number;
  buildingNo: string;
  unitNo: string;
  roomNo: string;
  houseTypeId: number;
  handoverDate: string;
  styleIds: number[];
  remainEditCount: number;
  /** An address that was typed by hand, as JSON text, or ''. */
  buildingInfo: string;
}

export const noFlat = {
  zoneId: NONE,
  buildingNo: '',
  unitNo: '',
  roomNo: '',
  houseTypeId: NONE,
  handoverDate: '',
};

type Seed = Omit<House, 'handoverDate'> & Partial<House>;

const seeds = ({ people: { owner, partner, resident, landlord } }: World): Seed[] => [
  {
    customerHouseId: 7001,
    ownerId: owner.id,
    orderId: 10013633,
    customerName: '沈知远',
    zoneId: 3301011,
    buildingNo: '2',
    unitNo: '1',
    roomNo: '1201',
    houseTypeId: 330101104,
    styleIds: [2, 4],
    remainEditCount: 2,
    buildingInfo: '',
  },
  {
    ...noFlat,
    customerHouseId: 7002,
    ownerId: owner.id,
    orderId: 10012987,
    customerName: '沈知远',
    styleIds: [5],
    remainEditCount: 1,
    buildingInfo: JSON.stringify({
      type: 2,
      province: '江苏省',
      city: '南京市',
      community: '梧桐里小区国际花园东苑',
      buildNo: '12',
      unitNo: '1',
      roomNo: '502',
      area: '128',
    }),
  },
  {
    ...noFlat,
    customerHouseId: 7003,
    ownerId: owner.id,
    orderId: 10014210,
    customerName: NO_NAME,
    zoneId: 3205011,
    houseTypeId: 320501105,
    styleIds: [],
    remainEditCount: 3,
    buildingInfo: '',
  },
  {
    customerHouseId: 7004,
    ownerId: partner.id,
    orderId: 10013902,
    customerName: '周敏',
    zoneId: 5101011,
    buildingNo: '6',
    unitNo: '2',
    roomNo: '801',
    houseTypeId: 510101103,
    styleIds: [1],
    remainEditCount: 0,
    buildingInfo: '',
  },
  {
    customerHouseId: 7005,
    ownerId: resident.id,
    orderId: 10009871,
    customerName: '王静怡',
    zoneId: 3101011,
    buildingNo: '6',
    unitNo: '1',
    roomNo: '901',
    houseTypeId: 310101105,
    styleIds: [3],
    remainEditCount: 1,
    buildingInfo: '',
  },
  ...sampleOrders().map(({ orderId, roomNo }) => ({
    customerHouseId: sampleHouseId(orderId),
    ownerId: landlord.id,
    orderId,
    customerName: landlord.nickName,
    zoneId: 3301011,
    buildingNo: roomNo && '4',
    unitNo: roomNo && '1',
    roomNo,
    houseTypeId: 330101104,
    styleIds: [],
    remainEditCount: 2,
    buildingInfo: '',
  })),
];

export const houses = worldPart<House[]>((world) =>
  seeds(world).map((house) => ({
    ...house,
    handoverDate: house.handoverDate ?? findPlace(house.zoneId)?.zone.handoverDate ?? '',
  })),
);

export const housesOf = ({ world, user }: Pick<Call, 'world' | 'user'>) =>
  houses(world).filter((house) => isShared(world, user, house.ownerId));

export function askedHouse(call: Pick<Call, 'world' | 'user'>, customerHouseId: unknown): House {
  const house = housesOf(call).find((candidate) => candidate.customerHouseId === number(customerHouseId));
  if (!house) throw new Refusal('房产不存在');
  return house;
}

/** The house that a shared link names. Its reader has no token, so nothing personal may be sent. */
export function sharedHouse(world: World, customerHouseId: unknown): House {
  const house = houses(world).find((candidate) => candidate.customerHouseId === number(customerHouseId));
  if (!house) throw new Refusal('房产不存在');
  return house;
}

/** The two forms of a typed address (`type` 2 is the older one), read alike. */
export function typedAddress(house: Pick<House, 'buildingInfo'>) {
  if (!house.buildingInfo) return undefined;
  const typed = JSON.parse(house.buildingInfo) as Record<string, string | number | undefined>;
  const counts = [typed.room, typed.livingRoom, typed.kitchen, typed.bathroom, typed.balcony].map((count) =>
    number(count),
  ) as [number, number, number, number, number];
  return {
    province: String(typed.provinceName ?? typed.province ?? ''),
    city: String(typed.city ?? ''),
    community: String(typed.projectName ?? typed.community ?? ''),
    rooms: [typed.buildingNo ?? typed.buildNo, typed.unitNo, typed.roomNo].map((part) => String(part ?? '')),
    area: String(typed.area ?? ''),
    layout: layoutText(counts),
  };
}

export function areaOf(house: House) {
  return number(typedAddress(house)?.area ?? planOfType(house.houseTypeId)?.plan.area, 90);
}

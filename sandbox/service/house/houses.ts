import { type Call, number, Refusal } from '../endpoint';
import { isShared } from '../family/families';
import { type Order, orders } from '../order/orders';
import { stages } from '../order/stages';
import { type World, worldPart } from '../World';
import { findPlace, houseType, OTHER_TYPE, planOfType } from './communities';
import { layoutText } from './plans';

/** What the client shows as no name: a house that somebody registered without telling who owns it. */
const NO_NAME = 'APP客户自建';
const NONE = -1;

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

export const houses = worldPart<House[]>(({ people: { owner, partner, resident } }) => [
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
    handoverDate: '2026-06-30',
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
      community: '梧桐里小区',
      buildNo: '12',
      unitNo: '',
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
    handoverDate: '2026-06-30',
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
    handoverDate: '2025-05-31',
    styleIds: [3],
    remainEditCount: 1,
    buildingInfo: '',
  },
]);

export const housesOf = ({ world, user }: Pick<Call, 'world' | 'user'>) =>
  houses(world).filter((house) => isShared(world, user, house.ownerId));

export function askedHouse(call: Pick<Call, 'world' | 'user'>, customerHouseId: unknown): House {
  const house = housesOf(call).find((candidate) => candidate.customerHouseId === number(customerHouseId));
  if (!house) throw new Refusal('房产不存在');
  return house;
}

export const orderOf = (world: World, house: House): Order =>
  orders(world).find(({ orderId }) => orderId === house.orderId) as Order;

export const houseOf = (world: World, order: Order): House =>
  houses(world).find(({ orderId }) => orderId === order.orderId) as House;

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

function isIncomplete(house: House) {
  if (house.customerName === NO_NAME) return true;
  const typed = typedAddress(house);
  if (!typed) return !house.roomNo;
  return [typed.province, typed.city, typed.community, ...typed.rooms, typed.area].some((part) => !part);
}

export function areaOf(house: House) {
  return number(typedAddress(house)?.area ?? planOfType(house.houseTypeId)?.plan.area, 90);
}

/** A house as the house list shows it. */
export function listed(world: World, house: House) {
  const order = orderOf(world, house);
  const { orderStatus, orderSubStatus } = stages[order.stage];
  const place = findPlace(house.zoneId);
  const typed = typedAddress(house);
  const type = houseType(house.houseTypeId);
  const plan = planOfType(house.houseTypeId)?.plan;
  const buildingName = typed?.community ?? place?.community.buildingName ?? '';
  const rooms = typed?.rooms ?? [house.buildingNo, house.unitNo, house.roomNo];
  return {
    customerHouseId: house.customerHouseId,
    houseId: house.customerHouseId,
    orderId: house.orderId,
    orderStatus,
    orderSubStatus,
    orderSource: 1,
    customerName: house.customerName,
    buildingAddress: `${typed?.city ?? place?.city.cityName ?? ''}${buildingName}`,
    buildingName,
    buildingId: place?.community.buildingId ?? NONE,
    zoneId: house.zoneId,
    houseTypeId: house.houseTypeId,
    roomAddress: rooms.filter(Boolean).join('-'),
    houseType: typed ? '' : type.houseTypeName,
    pattern: typed?.layout ?? type.layout,
    area: typed ? `${typed.area}㎡` : type.size,
    handoverDate: house.handoverDate,
    houseImage: type.imgUrl,
    needComplete: isIncomplete(house),
    layoutId: plan?.layoutId ?? NONE,
    newLayoutId: plan?.layoutId ?? NONE,
    buildingInfo: house.buildingInfo,
  };
}

/** A house in full, as the editor loads it. */
export function detailed(world: World, house: House) {
  const order = orderOf(world, house);
  const place = findPlace(house.zoneId);
  const typed = typedAddress(house);
  return {
    ...houseType(house.houseTypeId === NONE ? OTHER_TYPE : house.houseTypeId),
    customerHouseId: house.customerHouseId,
    customerName: house.customerName,
    orderId: house.orderId,
    orderStatus: stages[order.stage].orderStatus,
    provinceId: place?.city.provinceId ?? NONE,
    cityId: place?.city.cityId ?? NONE,
    cityName: place?.city.cityName ?? typed?.city ?? '',
    buildingId: place?.community.buildingId ?? NONE,
    buildingName: place?.community.buildingName ?? typed?.community ?? '',
    zoneId: house.zoneId,
    zoneName: place?.zone.zoneName ?? '',
    buildingNo: house.buildingNo,
    unitNo: house.unitNo,
    roomNo: house.roomNo,
    houseTypeId: house.houseTypeId,
    handoverDate: house.handoverDate,
    styleIds: house.styleIds,
    remainEditCount: house.remainEditCount,
    hasUnderDesignDesignTask: order.stage === 'designing',
    buildingInfo: house.buildingInfo,
  };
}

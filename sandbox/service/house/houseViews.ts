/*
 * Shapes a stored house for the client: a short form for the list, a full one for the editor and a
 * reduced one for strangers. Each joins the house with its order's stage, its place in the regions
 * table and its floor plan. A house may instead carry an address that the owner typed in, which
 * typedAddress reads, and then the place can be missing. NONE and empty strings fill in for ids
 * and names that are not known.
 */
import type { HouseDetail } from '@/module/decoration/house/HouseInfo';
import type { HouseInfo } from '@/services/house/HouseInfo';
import { orderOf } from '../order/orders';
import { stages } from '../order/stages';
import type { World } from '../World';
import { findPlace, houseType, OTHER_TYPE, planOfType } from './communities';
import { type House, NO_NAME, NONE, typedAddress } from './houses';

/**
 * A missing name always counts. After that a house with a typed address needs every typed part,
 * while one chosen from the lists needs only its room number.
 */
function isIncomplete(house: House) {
  if (house.customerName === NO_NAME) return true;
  const typed = typedAddress(house);
  if (!typed) return !house.roomNo;
  return [typed.province, typed.city, typed.community, ...typed.rooms, typed.area].some((part) => !part);
}

/** A house as the house list shows it. */
export function listed(world: World, house: House) {
  const order = orderOf(world, house);
  const { orderStatus, orderSubStatus } = stages[order.stage];
  const place = findPlace(house.zoneId);
  const typed = typedAddress(house);
  const type = houseType(house.houseTypeId);
  const plan = planOfType(house.houseTypeId)?.plan;
  // The typed community wins over the one from the regions table; detailed decides the other way
  // round.
  const buildingName = typed?.community ?? place?.community.buildingName ?? '';
  // Empty parts are dropped before joining, so building 4, unit 2, room 1102 reads 4-2-1102 and a
  // missing unit leaves no double dash.
  const rooms = typed?.rooms ?? [house.buildingNo, house.unitNo, house.roomNo];
  // With a typed address the house type's name stays empty, and layout and area are taken from
  // what was typed.
  return {
    customerHouseId: house.customerHouseId,
    houseId: house.customerHouseId,
    orderId: house.orderId,
    orderStatus,
    orderSubStatus,
    orderSource: order.traits?.isValet ? 6 : 1,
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
  } satisfies HouseInfo;
}

/** A house in full, as the editor loads it. */
export function detailed(world: World, house: House) {
  const order = orderOf(world, house);
  const place = findPlace(house.zoneId);
  const typed = typedAddress(house);
  // The spread has to come first. It brings the type's texts and picture, but also a houseTypeId,
  // which the house's own id further down replaces; a house without a type thus shows the
  // catch-all texts and still reports NONE.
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
  } satisfies HouseDetail;
}

/** What anybody may know of a house: its floor plan and its community. */
export function typeOnly(world: World, house: House) {
  // Starts from the full view and sets every field to null, then puts back the few that describe
  // the flat and its community. A field added to detailed is thereby withheld until it is named
  // here.
  const all = detailed(world, house);
  const { houseTypeName, size, layout, imgUrl, buildingName, zoneName } = all;
  const withheld = Object.fromEntries(Object.keys(all).map((field) => [field, null])) as Record<
    keyof typeof all,
    null
  >;
  return { ...withheld, houseTypeName, size, layout, imgUrl, buildingName, zoneName };
}

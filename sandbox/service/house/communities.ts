/*
 * Answers which buildings, rooms and house types a zone has. Cities, communities and zones come
 * from the regions table and floor plans from the plans table; the rest is computed from them on
 * demand. House type ids link the two: typeIdOf packs zone and plan into one number, and
 * planOfType gets the plan back out of it.
 */
import { layoutText, type Plan, type PlanName, plans } from './plans';
import { type City, type Community, cities, type Zone } from './regions';

/** The house type of flats whose floor plan nobody recorded. */
export const OTHER_TYPE = 0;
const OTHER_BUILDING = '其他';

interface HouseType {
  houseTypeId: number;
  houseTypeName: string;
  size: string;
  layout: string;
  imgUrl: string;
}

export interface Place {
  city: City;
  community: Community;
  zone: Zone;
}

/**
 * Indexed once at load, so a zone id finds its community and city without a search. Zone ids must
 * be unique across all cities, or the later one replaces the earlier.
 */
const places = new Map<number, Place>();
for (const city of cities) {
  for (const community of city.communities) {
    for (const zone of community.zones) places.set(zone.zoneId, { city, community, zone });
  }
}

export const findPlace = (zoneId: number) => places.get(zoneId);

/**
 * Zone 3201011 with a plan whose layoutId ends in 05 gives 320101105.
 */
const typeIdOf = (zone: Zone, plan: PlanName) => zone.zoneId * 100 + (plans[plan].layoutId % 100);

/**
 * Looks at the last two digits alone and ignores the zone. Plans must therefore differ in the last
 * two digits of their layoutId, and none may end in 00, or OTHER_TYPE would match it.
 */
export function planOfType(houseTypeId: number): { name: PlanName; plan: Plan } | undefined {
  const entry = Object.entries(plans).find(([, plan]) => plan.layoutId % 100 === houseTypeId % 100);
  return entry && { name: entry[0] as PlanName, plan: entry[1] };
}

export function houseType(houseTypeId: number): HouseType {
  const found = planOfType(houseTypeId);
  // An id that fits no plan comes back as OTHER_TYPE, not as the id that was asked for.
  if (!found) return { houseTypeId: OTHER_TYPE, houseTypeName: '其他户型', size: '', layout: '', imgUrl: '' };
  const { name, plan } = found;
  return {
    houseTypeId,
    houseTypeName: plan.name,
    size: `${plan.area}㎡`,
    layout: layoutText(plan.counts),
    imgUrl: `picture://plan/${name}`,
  };
}

/** The catch-all type stands last, so that an owner whose flat has no plan can still choose one. */
export const houseTypesOf = (zone: Zone) => [
  ...zone.plans.map((plan) => houseType(typeIdOf(zone, plan))),
  houseType(OTHER_TYPE),
];

export interface Building {
  buildingNo: string;
  buildingNoId: number;
  unitNoList: string[];
  handoverDate: string;
}

export function buildingsOf(zone: Zone): Building[] {
  // Every third building has three units, the others two. Building 4 of zone 3201011 gets the id
  // 320101104; the catch-all building takes the number ending in 00, which stays free for it.
  const numbered = Array.from({ length: zone.buildings }, (_, index) => ({
    buildingNo: String(index + 1),
    buildingNoId: zone.zoneId * 100 + index + 1,
    unitNoList: index % 3 === 2 ? ['1', '2', '3'] : ['1', '2'],
    handoverDate: zone.handoverDate,
  }));
  const other = {
    buildingNo: OTHER_BUILDING,
    buildingNoId: zone.zoneId * 100,
    unitNoList: ['1'],
    handoverDate: '',
  };
  return [...numbered, other];
}

/** Two flats share a landing; a community with several plans has larger flats in its odd buildings. */
export function roomsOf(zone: Zone, building: Building, unitNo: string) {
  const isOther = building.buildingNo === OTHER_BUILDING;
  return Array.from({ length: isOther ? 1 : zone.floors }, (_, floor) =>
    [1, 2].map((door) => {
      // Building 4, unit 2, door 2 add up to 8, which picks the first of two plans. The catch-all
      // building has no numeric name and a zone may have no plans; both lead to OTHER_TYPE.
      const plan = zone.plans[(Number(building.buildingNo) + Number(unitNo) + door) % zone.plans.length];
      const type = houseType(isOther || !plan ? OTHER_TYPE : typeIdOf(zone, plan));
      return { roomNo: `${floor + 1}0${door}`, ...type, houseTypeId: String(type.houseTypeId) };
    }),
  ).flat();
}

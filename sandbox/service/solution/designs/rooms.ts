import { planOfType } from '../../house/communities';
import { areaOf, type House } from '../../house/houses';
import { type PlanName, plans } from '../../house/plans';

export type RoomKind =
  'living' | 'dining' | 'bedroom' | 'kids' | 'study' | 'kitchen' | 'bath' | 'balcony' | 'whole';

/** A room of a floor plan. Every solution of the plan has one design for it. */
export interface Room {
  /** Its position in the plan, from 1; 0 for the whole house. */
  roomNo: number;
  kind: RoomKind;
  usageId: number;
  name: string;
  /** Tells rooms of one usage apart: "次卧2". */
  markName: string;
  /** How many rooms of its kind come before it. */
  repeat: number;
  /** m² */
  area: number;
  /** 1 and 2 for a living room and the dining room that opens into it. */
  linkage: 0 | 1 | 2;
}

type Row = [kind: RoomKind, usageId: number, name: string, share: number, count: number];

export function roomsOfPlan(plan: PlanName): Room[] {
  const [bedrooms, halls, kitchens, baths, balconies]: readonly number[] = plans[plan].counts;
  const studies = bedrooms > 2 ? 1 : 0;
  const table: Row[] = [
    ['living', 1, '客厅', 3, 1],
    ['dining', 2, '餐厅', 1.2, halls - 1],
    ['bedroom', 3, '主卧', 2, 1],
    ['kids', 4, '次卧', 1.4, bedrooms - 1 - studies],
    ['study', 5, '书房', 1.1, studies],
    ['kitchen', 6, '厨房', 0.9, kitchens],
    baths > 1 ? ['bath', 18, '主卫', 0.6, 1] : ['bath', 13, '卫生间', 0.6, 1],
    ['bath', 19, '客卫', 0.5, baths - 1],
    ['balcony', 9, '阳台', 0.6, balconies],
  ];
  const rooms = table.flatMap(([kind, usageId, name, share, count]) =>
    Array.from({ length: count }, (_, index) => ({
      kind,
      usageId,
      name,
      share,
      markName: count > 1 ? `${name}${index + 1}` : name,
    })),
  );
  const shares = rooms.reduce((sum, { share }) => sum + share, 0);
  return rooms.map(({ share, ...room }, index) => ({
    ...room,
    roomNo: index + 1,
    repeat: rooms.slice(0, index).filter(({ kind }) => kind === room.kind).length,
    area: Math.round((plans[plan].area * 8 * share) / shares) / 10,
    linkage: halls > 1 && index < 2 ? (index ? 2 : 1) : 0,
  }));
}

/** House types without a recorded plan, the demo house among them, get the most common one. */
export const planOfHouseType = (houseTypeId: number): PlanName => planOfType(houseTypeId)?.name ?? 'classic';

/** A house with a typed address gets the plan that is nearest to it in area. */
export function planOfHouse(house: House): PlanName {
  const distance = (plan: PlanName) => Math.abs(plans[plan].area - areaOf(house));
  const names = Object.keys(plans) as PlanName[];
  return planOfType(house.houseTypeId)?.name ?? names.sort((a, b) => distance(a) - distance(b))[0];
}

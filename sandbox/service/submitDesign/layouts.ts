import { planOfType } from '../house/communities';
import type { PlanName } from '../house/plans';
import { plans } from '../house/plans';
import { spacesOf } from '../pictures/plans';
import { usages } from './usages';

const usageName = (space: string) => (space.includes('卫') ? '卫生间' : space === '卧室' ? '主卧' : space);

/** A plan's rooms in the order of their uses, each with its place on the drawing. Corridors are no rooms. */
export const roomsOfPlan = (name: PlanName) =>
  usages.flatMap((usage) =>
    spacesOf(name).flatMap((space, index) =>
      usageName(space.name) === usage.name
        ? { roomId: plans[name].layoutId * 100 + index + 1, usage, space }
        : [],
    ),
  );

/** None while the house has no drawn plan. */
export function roomsOfType(houseTypeId: number) {
  const name = planOfType(houseTypeId)?.name;
  return name ? roomsOfPlan(name) : [];
}

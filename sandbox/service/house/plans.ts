/** A floor plan: the flats of many communities share one. Counts are rooms, living rooms, kitchens, bathrooms, balconies. */
export interface Plan {
  layoutId: number;
  name: string;
  /** m² */
  area: number;
  counts: readonly [number, number, number, number, number];
}

const units = ['室', '厅', '厨', '卫', '阳台'];

export const plans = {
  studio: { layoutId: 201, name: 'S1户型', area: 58, counts: [1, 1, 1, 1, 1] },
  compact: { layoutId: 202, name: 'A1户型', area: 76, counts: [2, 1, 1, 1, 1] },
  classic: { layoutId: 203, name: 'A2户型', area: 89, counts: [2, 2, 1, 1, 1] },
  family: { layoutId: 204, name: 'B1户型', area: 98, counts: [3, 2, 1, 1, 1] },
  suite: { layoutId: 205, name: 'B2户型', area: 118, counts: [3, 2, 1, 2, 1] },
  wide: { layoutId: 206, name: 'C1户型', area: 128, counts: [4, 2, 1, 2, 1] },
  villa: { layoutId: 207, name: 'D1户型', area: 168, counts: [4, 2, 1, 3, 2] },
} as const satisfies Record<string, Plan>;

export type PlanName = keyof typeof plans;

export const layoutText = (counts: Plan['counts']) =>
  counts.map((count, index) => (count ? `${count}${units[index]}` : '')).join('');

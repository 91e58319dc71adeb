import type { CaseSpace } from '../../decorate/types';

export type CaseRoom = Partial<CaseSpace>;

export const getNewProductList = (rooms?: CaseRoom[] | null): CaseRoom[] | undefined =>
  rooms?.filter(({ softItemList, hardItemList }) => softItemList?.length || hardItemList?.length);

/** A section counts as reached this many points before its top meets the list's. */
const REACH = 15;
const MIDDLE_TAB = 4;

/** The position of the last section that the list has reached, or -1. */
export const sectionAt = (offset: number, tops: number[]): number =>
  tops.findLastIndex((top) => Math.round(offset) > Math.round(top - REACH));

/** Where the tab strip scrolls to keep the marked tab in sight. */
export function stripEnd(position: number, count: number): 'start' | 'end' | undefined {
  if (count <= MIDDLE_TAB + 1 || position === MIDDLE_TAB) return undefined;
  return position > MIDDLE_TAB ? 'end' : 'start';
}

import type { Id } from '@/services';
import { ofPerson } from '@/services/session/ofPerson';

interface OrderDesign {
  orderId?: Id;
  solutionId?: Id | null;
}

const saves = ofPerson(() => ({ count: 0, newest: new Map<string, number>() }));

/** Two houses with the same floor plan may have the same design, each in versions of its own. */
const keyOf = ({ orderId, solutionId }: OrderDesign) => `${orderId || ''}/${solutionId}`;

/** How many designs were saved, from any page. */
export const countSaves = (): number => saves.current.count;

export function noteSave(design: OrderDesign): void {
  saves.current.count += 1;
  saves.current.newest.set(keyOf(design), saves.current.count);
}

/** Whether the order's design was saved after so many saves. */
export const wasSavedSince = (count: number, design: OrderDesign): boolean =>
  (saves.current.newest.get(keyOf(design)) ?? 0) > count;

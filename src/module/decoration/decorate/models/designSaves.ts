import type { Id } from '@/services';
import { ofPerson } from '@/services/session/ofPerson';

interface OrderDesign {
  orderId?: Id;
  solutionId?: Id | null;
}

const saves = ofPerson(() => new Map<string, number>());

/** Two houses with the same floor plan may have the same design, each in versions of its own. */
const keyOf = ({ orderId, solutionId }: OrderDesign) => `${orderId || ''}/${solutionId}`;

/** How often an order's design was saved, from any of its openings: each edits what it has loaded. */
export const countSaves = (design: OrderDesign): number => saves.current.get(keyOf(design)) ?? 0;

export const noteSave = (design: OrderDesign) =>
  void saves.current.set(keyOf(design), countSaves(design) + 1);

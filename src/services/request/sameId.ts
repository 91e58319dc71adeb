import type { Id } from './Id';

/** Compares ids as text. A missing id equals nothing, not even another missing one. */
export const sameId = (a: Id | null | undefined, b: Id | null | undefined): boolean =>
  a != null && b != null && String(a) === String(b);

import type { User } from '../account/people';
import { daysAgo } from '../dates';
import { cases } from '../designCase/cases';
import { type World, worldPart } from '../World';

/** The latest first. The last seed is a case that has gone off sale since. */
export const caseVisits = worldPart(({ people: { owner } }) =>
  [
    [cases[2].dnaId, 1],
    [cases[5].dnaId, 3],
    [7901, 12],
  ].map(([dnaId, days]) => ({ userId: owner.id, dnaId, at: daysAgo(days) })),
);

export function noteCaseVisit(world: World, user: User, dnaId: number): void {
  const visits = caseVisits(world);
  const earlier = visits.findIndex((visit) => visit.userId === user.id && visit.dnaId === dnaId);
  if (earlier >= 0) visits.splice(earlier, 1);
  visits.unshift({ userId: user.id, dnaId, at: Date.now() });
}

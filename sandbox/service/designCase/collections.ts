import type { User } from '../account/people';
import { type World, worldPart } from '../World';
import { cases } from './cases';

/** Ids of cases that have been taken off sale. */
const soldOut = [7901, 7902];

const collections = worldPart(({ people }) => {
  const every = (step: number) => cases.filter((_, index) => index % step === 1).map(({ dnaId }) => dnaId);
  return new Map([
    [people.owner.id, [...every(3).slice(0, 25), ...soldOut]],
    [people.resident.id, every(31)],
  ]);
});

/** The ids of a person's collected cases, newest first. Change the list in place. */
export function collectionOf(world: World, user: User): number[] {
  const all = collections(world);
  if (!all.has(user.id)) all.set(user.id, []);
  return all.get(user.id) as number[];
}

export const collectorCount = (world: World, dnaId: number) =>
  [...collections(world).values()].filter((ids) => ids.includes(dnaId)).length;

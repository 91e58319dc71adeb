import type { User } from '../account/people';
import { type World, worldPart } from '../World';

export interface Family {
  familyId: number;
  ownerId: number;
  members: { userId: number; familyTag: number; tagName: string }[];
}

export const families = worldPart<Family[]>(({ people }) => [
  {
    familyId: 501,
    ownerId: people.owner.id,
    members: [{ userId: people.family.id, familyTag: 1, tagName: '妻子' }],
  },
]);

/** Whose houses and orders a person may see and act on: the own ones and those of the family's owner. */
export function isShared(world: World, user: User | undefined, ownerId: number) {
  if (!user) return false;
  return (
    user.id === ownerId ||
    families(world).some(
      (family) => family.ownerId === ownerId && family.members.some(({ userId }) => userId === user.id),
    )
  );
}

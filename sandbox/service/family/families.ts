import type { User } from '../account/people';
import { type World, worldPart } from '../World';

export interface Member {
  userId: number;
  familyTag: number;
  tagName: string;
  mobile: string;
}

export interface Family {
  familyId: number;
  ownerId: number;
  members: Member[];
}

export const families = worldPart<Family[]>(({ people }) => [
  {
    familyId: 501,
    ownerId: people.owner.id,
    members: [{ userId: people.family.id, familyTag: 1, tagName: '妻子', mobile: people.family.mobile }],
  },
]);

/** A person belongs to one family at most, as its owner or as a member. */
export const familyOf = (world: World, personId: number) =>
  families(world).find(
    ({ ownerId, members }) => ownerId === personId || members.some(({ userId }) => userId === personId),
  );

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

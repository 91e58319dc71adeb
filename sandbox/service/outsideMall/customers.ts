import type { User } from '../account/people';
import { type World, worldPart } from '../World';
import type { Goods } from './goods';

interface Shop {
  /** Whom the phone has logged in. */
  customer?: User;
  orders: { number: number; buyer: User; goods: Goods }[];
}

export const shopOf = worldPart<Shop>(() => ({ orders: [] }));

/** The id under which the outside mall knows our user. */
export const openIdOf = ({ id }: User) => `kelvra-${id}`;

/** An unknown id leaves nobody logged in. */
export function logInToShop(world: World, openId: unknown): User | undefined {
  const customer = Object.values(world.people).find((user) => openIdOf(user) === openId);
  shopOf(world).customer = customer;
  return customer;
}

import type { User } from '../account/people';
import { DAY, daysAgo } from '../dates';
import { sizeOf } from '../pictures/sizeOf';
import { styles } from '../solution/styles';
import { type World, worldPart } from '../World';
import { type GalleryWork, galleryWorks } from './works';

export interface Purchase {
  work: GalleryWork;
  time: number;
}

export interface OwnPhoto {
  id: number;
  image: string;
  width: number;
  height: number;
}

/** What a person has of the gallery; each list newest first. */
export interface Shelf {
  purchases: Purchase[];
  collection: GalleryWork[];
  photos: OwnPhoto[];
  photoLimit: number;
  orders: { orderId: number; work: GalleryWork; isPaid: boolean }[];
}

const emptyShelf = (): Shelf => ({ purchases: [], collection: [], photos: [], photoLimit: 20, orders: [] });

const photos = (count: number, firstId: number) =>
  Array.from({ length: count }, (_, index): OwnPhoto => {
    const room = `room/${styles[index % styles.length].key}-${['living', 'bedroom', 'dining', 'study', 'kitchen'][index % 5]}`;
    return { id: firstId + index, image: `picture://${room}`, ...sizeOf(room) };
  });

const bought = (index: number, days: number) => ({ work: galleryWorks[index], time: daysAgo(days) });

const shelves = worldPart(({ people }) => {
  const paid = galleryWorks.flatMap(({ price }, index) => (price ? index : [])).slice(0, 25);
  const owner: Partial<Shelf> = {
    purchases: [bought(1, 12), bought(2, 40), bought(22, 150), bought(8, 400)],
    collection: [3, 7, 9, 12, 5].map((index) => galleryWorks[index]),
    photos: photos(7, 7301),
  };
  const landlord: Partial<Shelf> = {
    purchases: paid.map((index, order) => bought(index, index === 2 ? 400 : 5 + order * 9)),
    photos: photos(40, 7401),
    photoLimit: 40,
  };
  return new Map<User, Shelf>([
    [people.owner, { ...emptyShelf(), ...owner }],
    [people.landlord, { ...emptyShelf(), ...landlord }],
  ]);
});

export function shelfOf(world: World, user: User): Shelf {
  const shelf = shelves(world).get(user) ?? emptyShelf();
  shelves(world).set(user, shelf);
  return shelf;
}

export const endOf = ({ work, time }: Purchase) => time + work.days * DAY;
export const isOverdue = (purchase: Purchase) => purchase.work.days > 0 && endOf(purchase) < Date.now();

export const owns = ({ purchases }: Shelf, work: GalleryWork) =>
  purchases.some((purchase) => purchase.work === work && !isOverdue(purchase));

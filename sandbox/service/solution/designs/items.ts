/*
 * Lists what each kind of room contains and turns such a list into numbered items. A room's kind
 * selects a function that returns plans, sized by the room's area; callers may alter these before
 * `buildItems` fills the gaps with defaults of a style and assigns ids. An item's kind then steers
 * later rules: which SKUs may replace it, whether it can be removed and whether it counts as
 * furniture.
 */
import { type Category, type CategoryKey, categories } from '../catalogue/categories';
import { gifts, skuIdOf } from '../catalogue/skus';
import type { Room, RoomKind } from './rooms';

/** The wire's `productItemType`. */
export const Kind = {
  furniture: 0,
  hard: 6,
  customFurniture: 7,
  hardCabinet: 9,
  softCabinet: 10,
  curtain: 15,
  hardGroup: 16,
  switches: 601,
  tiling: 602,
  heating: 603,
} as const;
export type Kind = (typeof Kind)[keyof typeof Kind];

/** A place in a room design that a SKU fills. */
export interface Item {
  /** Unique over all designs; also a hard item's `hardItemId`. */
  itemId: number;
  /**
   * Only `Kind.hard` opens an item to related categories; any other kind stays within its own.
   */
  kind: Kind;
  name: string;
  /**
   * For an assembly this is the category of its first part, as it has no SKU of its own.
   */
  category: Category;
  /** The default SKU. Cabinets and tiling have only parts, and an optional item may suggest none. */
  skuId?: number;
  /** Pieces, metres or m². */
  quantity: number;
  /** An optional item is not in the price until it is added. */
  role: 'fixed' | 'removable' | 'optional';
  /** Items that are chosen on their own: a cabinet's parts, tiling's tile and wave line, a paved floor's wave line. */
  parts: Item[];
  /** The default SKU of the child that comes with it: the heating's boiler. */
  childSkuId?: number;
  /** A gift of its category may replace it. */
  isFreeAble?: boolean;
}

const softKinds: Kind[] = [Kind.furniture, Kind.customFurniture, Kind.softCabinet, Kind.curtain];
/**
 * Soft items can be removed even when their role is "fixed", and homes without a soft package
 * leave them out. It asks for the kind alone, so that plans can be tested as well as items.
 */
export const isSoft = (item: Pick<Item, 'kind'>) => softKinds.includes(item.kind);
/**
 * A paved floor has a SKU of its own besides its parts, unlike an assembly, so it can be exchanged
 * as a whole.
 */
export const isPaved = (item: Item) => item.kind === Kind.hard && item.parts.length > 0;
/** Whether it is nothing but its parts. */
export const isAssembly = (item: Item) => item.parts.length > 0 && !isPaved(item);

/**
 * Whatever is left out gets a default in `buildItems`. Leaving out `skuId` differs from setting it
 * to undefined: the first yields the style's SKU, the second none.
 */
export interface ItemPlan extends Partial<Omit<Item, 'itemId' | 'kind' | 'category' | 'parts'>> {
  kind: Kind;
  key: CategoryKey;
  /**
   * Chooses among the style's SKUs of the category, wrapping round at the number of models. It has
   * no effect once `skuId` is present.
   */
  rank?: number;
  parts?: ItemPlan[];
}

const planner =
  (kind: Kind) =>
  (key: CategoryKey, more: Partial<ItemPlan> = {}): ItemPlan => ({ kind, key, ...more });
const hard = planner(Kind.hard);
const group = planner(Kind.hardGroup);
const custom = planner(Kind.customFurniture);
export const furniture = planner(Kind.furniture);

/**
 * The parts take on the assembly's kind, whatever planner made them: a wardrobe planned as hard
 * becomes soft in a soft cabinet, and a tile within tiling can't be swapped for a wooden floor.
 */
const assembly = (kind: Kind, name: string, ...parts: ItemPlan[]): ItemPlan => ({
  kind,
  key: parts[0].key,
  name,
  skuId: undefined,
  parts: parts.map((part) => ({ ...part, kind })),
});

const tenths = (value: number) => Math.round(value * 10) / 10;
/**
 * Treats the room as a square: 20 m² gives 17.9 m, and from that 39.4 m² of wall at a height of
 * 2.2 m.
 */
const perimeter = ({ area }: Room) => tenths(Math.sqrt(area) * 4);
const border = (room: Room) => hard('border', { quantity: perimeter(room) });
const floor = (key: CategoryKey, { area }: Room) => hard(key, { name: '地面', quantity: area });
const walls = (key: CategoryKey, room: Room) =>
  hard(key, { name: '墙面', quantity: tenths(perimeter(room) * 2.2) });
const tiling = (room: Room) =>
  assembly(Kind.tiling, '地面铺贴', hard('tile', { quantity: room.area }), border(room));
const curtain = planner(Kind.curtain)('curtain');
/**
 * The gift's SKU is set outright, so it stays the same in every style.
 */
const giftPlant = furniture('plant', {
  skuId: gifts.find(({ category }) => category.key === 'plant')?.skuId,
});
const ceiling = (role: Item['role']) => group('ceiling', { name: '吊顶', role });

/**
 * Bed and mattress must share a rank, because the rank decides the size of both.
 */
const bedding = (rank: number) => [furniture('bed', { rank }), furniture('mattress', { rank })];

/** What stands in each kind of room. */
export const itemPlans: Record<RoomKind, (room: Room) => ItemPlan[]> = {
  // The water filter suggests no SKU, and the boiler is that of style 1 in every design.
  whole: () => [
    planner(Kind.switches)('switches'),
    planner(Kind.heating)('heating', { role: 'removable', childSkuId: skuIdOf(categories.boiler, 1) }),
    hard('airConditioner', { role: 'optional' }),
    hard('freshAir', { role: 'optional' }),
    hard('waterFilter', { role: 'optional', skuId: undefined }),
  ],
  living: (room) => [
    { ...floor('tile', room), parts: [border(room)] },
    walls('paint', room),
    ceiling('removable'),
    furniture('sofa'),
    furniture('coffeeTable'),
    furniture('armchair'),
    custom('bookshelf'),
    furniture('pendant', { isFreeAble: true }),
    furniture('floorLamp', { isFreeAble: true }),
    { ...curtain, isFreeAble: true },
    furniture('rug'),
    furniture('art'),
    giftPlant,
  ],
  dining: (room) => [
    floor('tile', room),
    walls('paint', room),
    ceiling('optional'),
    furniture('diningTable'),
    custom('sideboard'),
    furniture('pendant', { quantity: 2 }),
    curtain,
    furniture('art', { rank: 1 }),
    furniture('ornament'),
    furniture('plant'),
  ],
  bedroom: (room) => [
    floor('woodFloor', room),
    walls('wallpaper', room),
    hard('door', { role: 'removable' }),
    ceiling('optional'),
    ...bedding(0),
    furniture('nightstand', { quantity: 2 }),
    assembly(Kind.softCabinet, '定制衣柜', hard('wardrobe'), hard('topCabinet')),
    furniture('armchair', { rank: 1 }),
    furniture('pendant', { isFreeAble: true }),
    curtain,
    furniture('rug'),
  ],
  // A further children's room skips from rank 1 to 3, as the mattress of rank 2 is 280 high while
  // its bed takes 240.
  kids: (room) => [
    floor('woodFloor', room),
    walls('paint', room),
    hard('door', { role: 'removable' }),
    ...bedding(room.repeat ? 3 : 1),
    furniture('nightstand', { rank: 1 }),
    furniture('bookshelf', { rank: 1 }),
    furniture('pendant', { rank: 2 }),
    curtain,
    furniture('art', { rank: 2 }),
  ],
  study: (room) => [
    floor('woodFloor', room),
    walls('paint', room),
    hard('door', { role: 'removable' }),
    custom('desk'),
    furniture('bookshelf'),
    furniture('armchair', { rank: 2 }),
    furniture('floorLamp'),
    curtain,
    furniture('art'),
  ],
  kitchen: (room) => [
    tiling(room),
    walls('wallTile', room),
    ceiling('fixed'),
    assembly(Kind.hardCabinet, '定制橱柜', hard('baseCabinet'), hard('wallCabinet')),
    hard('hood', { role: 'removable' }),
    furniture('plant', { rank: 1 }),
  ],
  // A second bathroom gets the next vanity and shower through `repeat`.
  bath: (room) => [
    tiling(room),
    walls('wallTile', room),
    ceiling('fixed'),
    hard('vanity', { rank: room.repeat }),
    hard('toilet'),
    hard('shower', { role: 'removable', rank: room.repeat }),
    hard('bathtub', { role: 'optional' }),
  ],
  balcony: (room) => [
    floor('tile', room),
    walls('paint', room),
    furniture('armchair', { rank: room.repeat }),
    furniture('coffeeTable', { rank: 2 }),
    furniture('plant', { rank: 2, quantity: 2 }),
  ],
};

export function buildItems(designId: number, styleId: number, planned: ItemPlan[]): Item[] {
  let itemId = designId * 100;
  // The plan's fields are spread over the defaults, so an explicit undefined wins and leaves an
  // assembly without a SKU.
  const build = ({ key, rank, parts = [], ...fields }: ItemPlan): Item => ({
    itemId: ++itemId,
    name: categories[key].name,
    category: categories[key],
    skuId: skuIdOf(categories[key], styleId, rank),
    quantity: 1,
    role: 'fixed',
    ...fields,
    parts: parts.map(build),
  });
  return planned.map(build);
}

import { number, Refusal } from '../endpoint';
import { fitsBed, skusIn } from '../solution/catalogue/catalogue';
import { type CategoryKey, categories } from '../solution/catalogue/categories';
import { type Sku, seededSkuOf, skuIdOf } from '../solution/catalogue/skus';
import { type Change, skusFor } from '../solution/changes';
import { type Item, isAssembly } from '../solution/designs/items';
import {
  askedDesign,
  askedSolution,
  type Design,
  designsOfRoom,
  type Solution,
  wholeHouse,
} from '../solution/designs/solutions';
import { sumOf } from '../solution/money';
import { priceDiffOf } from '../solution/prices';
import { idsOf } from '../solution/requests';

// Three styles each lack one of the wizard's steps, so that every road through it can be walked.
const hasFixedRooms = ({ style }: Solution) => style.key === 'chinese';
const hasFixedFurniture = ({ style }: Design) => style.key === 'american';
export const hasNoExtras = ({ style }: Solution) => style.key === 'retro';

/** The listed designs, or else all of the scheme's own. */
export function askedRooms(roomIds: unknown, programId: unknown): Design[] {
  const ids = idsOf(roomIds);
  return ids.length > 0 ? ids.map(askedDesign) : askedSolution(programId).designs;
}

const swappableRooms = ['living', 'dining', 'bedroom', 'kids', 'study'];

/** The scheme's own design of a room, then the three styles that follow it. */
export function designsInsteadOf(solution: Solution, design: Design): Design[] {
  if (hasFixedRooms(solution) || !swappableRooms.includes(design.room.kind)) return [design];
  const all = designsOfRoom(solution.plan, design.room);
  const place = all.indexOf(design);
  return [design, ...[...all.slice(place + 1), ...all.slice(0, Math.max(place, 0))].slice(0, 3)];
}

const replaceable: CategoryKey[] = [
  'sofa',
  'coffeeTable',
  'armchair',
  'diningTable',
  'sideboard',
  'bed',
  'nightstand',
  'desk',
];

/** The style's other models, then the same place in other styles. A bed must take the room's mattress. */
export function alternativesOf(design: Design, item: Item): Sku[] {
  if (hasFixedFurniture(design) || !item.skuId || !replaceable.includes(item.category.key)) return [];
  const mattress = design.items.find(({ category }) => category === categories.mattress)?.skuId;
  const fits = (sku: Sku) =>
    item.category !== categories.bed || !mattress || fitsBed(sku, seededSkuOf(mattress));
  const others = skusFor(item).filter((sku) => sku.skuId !== item.skuId && fits(sku));
  const ownStyle = others.filter(({ style }) => style === design.style);
  const otherStyles = others.filter(
    ({ style, skuId }) => style !== design.style && skuId % 10 === item.skuId! % 10,
  );
  return [...ownStyle, ...otherStyles].slice(0, 5);
}

export const upgradeKinds = [
  { type: 1, title: '木地板升级', category: categories.woodFloor },
  { type: 2, title: '地砖升级', category: categories.tile },
  { type: 3, title: '卫浴升级', category: categories.toilet },
  { type: 4, title: '橱柜升级', category: categories.baseCabinet },
  { type: 5, title: '墙布升级', category: categories.wallpaper },
];

/** An upgrade replaces its category wherever these rooms have it. */
function upgradeOf(designs: Design[], sku: Sku) {
  const places = designs.flatMap(({ room, items }) =>
    items
      .flatMap((item) => (isAssembly(item) ? item.parts : item))
      .filter(({ category }) => category === sku.category)
      .map((item) => ({ room, item })),
  );
  return {
    sku,
    roomNames: places.map(({ room }) => room.markName),
    fee: sumOf(places.map(({ item }) => priceDiffOf(item, sku))),
    changes: places.map(({ item }): Change => ({ itemId: item.itemId, choice: { skuId: sku.skuId } })),
  };
}

/** What costs more than the rooms' own, cheapest first. */
export const upgradesIn = (designs: Design[], { category }: (typeof upgradeKinds)[number]) =>
  skusIn(category)
    .map((sku) => upgradeOf(designs, sku))
    .filter(({ fee }) => fee > 0)
    .sort((a, b) => a.fee - b.fee);

export function askedUpgrade(designs: Design[], skuId: unknown) {
  const upgrade = upgradeKinds
    .flatMap((kind) => upgradesIn(designs, kind))
    .find(({ sku }) => sku.skuId === number(skuId));
  if (!upgrade) throw new Refusal('升级项不存在');
  return upgrade;
}

/** The optional items of the whole house, which go with any rooms. */
export const addOns = wholeHouse.items
  .filter(({ role }) => role === 'optional')
  .map((item) => ({ item, sku: seededSkuOf(item.skuId ?? skuIdOf(item.category, wholeHouse.style.id)) }));

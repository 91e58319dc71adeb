/*
 * Builds the saved versions that a world starts with, from a table of orders, solutions and ages.
 * Each row carries a function that makes its changes, `swap` and `itemIn` turn room kinds and
 * categories into item ids, and `versions` checks the changes and prices them with `priceOf`.
 * `seededOrderSolution` finds an order's last row and turns the version at the same index into the
 * ordered solution, so the order of `rows` matters.
 */
import { daysAgo } from '../dates';
import type { Order } from '../order/orders';
import { roadTo, sampleOrders } from '../order/whole/samples';
import { type World, worldPart } from '../World';
import { type CategoryKey, categories } from './catalogue/categories';
import { offShelfSofa, skuIdOf } from './catalogue/skus';
import { type Change, checkedChanges } from './changes';
import type { RoomKind } from './designs/rooms';
import {
  askedSolution,
  designsOf,
  offSaleSolution,
  roomIdsOf,
  type Solution,
  solutionInStyle,
} from './designs/solutions';
import { priceOf } from './prices';
import { upgradeRightsFor } from './upgradeRights';
import { offeredVersion, toOrdered, type Version, versionIdOf } from './Version';

/** The item of a category in the first room of a kind; for a cabinet or tiling, the part. */
export function itemIn(solution: Solution, kind: RoomKind, key: CategoryKey) {
  const design = designsOf(roomIdsOf(solution)).find(({ room }) => room.kind === kind);
  // Parts come before their owner, so a part wins when both have the wanted category.
  const item = design?.items
    .flatMap((owner) => [...owner.parts, owner])
    .find(({ category }) => category.key === key);
  // Failing here stops the seeding at once, instead of leaving a change without an item.
  if (!item) throw new Error(`Solution ${solution.solutionId} has no ${key} in a ${kind} room`);
  return item;
}

/** Chooses another SKU of the solution's style. */
export const swap = (
  solution: Solution,
  kind: RoomKind,
  key: CategoryKey,
  rank: number,
  craft = 0,
): Change => ({
  itemId: itemIn(solution, kind, key).itemId,
  choice: {
    skuId: skuIdOf(categories[key], solution.style.id, rank),
    craftId: categories[key].crafts[craft]?.craftId,
  },
});

/**
 * A change without a `choice` removes its item, as for the study's door. The solution needs all
 * the rooms named here, because `itemIn` throws on a missing one.
 */
const everyKindOfChange = (solution: Solution): Change[] => [
  swap(solution, 'whole', 'switches', 1),
  { ...swap(solution, 'whole', 'heating', 0), child: { skuId: skuIdOf(categories.boiler, 2) } },
  swap(solution, 'living', 'tile', 2),
  swap(solution, 'living', 'border', 1),
  swap(solution, 'living', 'ceiling', 1),
  swap(solution, 'living', 'sofa', 2),
  swap(solution, 'living', 'curtain', 1),
  swap(solution, 'dining', 'ceiling', 0),
  swap(solution, 'bedroom', 'woodFloor', 0, 1),
  swap(solution, 'bedroom', 'wardrobe', 2),
  { itemId: itemIn(solution, 'study', 'door').itemId },
  swap(solution, 'study', 'desk', 1),
  swap(solution, 'kitchen', 'baseCabinet', 1),
  swap(solution, 'bath', 'tile', 1, 2),
  swap(solution, 'bath', 'bathtub', 0),
];

const anotherSofa = (solution: Solution) => [swap(solution, 'living', 'sofa', 1)];
/**
 * `swap` derives its SKU from the style and a rank, so this change names its SKU directly.
 */
const goneSofa = (solution: Solution) => [
  { itemId: itemIn(solution, 'living', 'sofa').itemId, choice: { skuId: offShelfSofa.skuId } },
];

/**
 * The place of a row sets its version id: the fifth row becomes 7300000000000000005, and a row
 * inserted before it would shift that.
 */
type Row = [orderId: number, solutionId: number, daysAgo: number, changes: (solution: Solution) => Change[]];

/** The last version of an order is the one that it ordered. */
const rows: Row[] = [
  [10013633, offSaleSolution.solutionId, 19, anotherSofa],
  [10013633, 3043, 15, goneSofa],
  [10013633, 3044, 9, anotherSofa],
  [10013633, 3042, 6, anotherSofa],
  [10013633, 3042, 3, everyKindOfChange],
  [10012987, 3065, 160, everyKindOfChange],
  [10009871, 3053, 484, () => []],
  ...sampleOrders().flatMap(({ orderId, stage, styleId, traits }): Row[] => {
    // The entry for `unsigned` also holds the age in days of the version; a road without that step
    // adds no row.
    const chosen = roadTo(stage).find(([step]) => step === 'unsigned');
    const changes = traits.hasIncrements || stage === 'signing' ? everyKindOfChange : () => [];
    return chosen ? [[orderId, solutionInStyle('family', styleId).solutionId, chosen[1], changes]] : [];
  }),
];

/** Every saved version of a world, oldest first. The seeded ones have the ids 7300000000000000001 and up. */
export const versions = worldPart((world): Version[] =>
  rows.map(([orderId, solutionId, days, changesOf], index) => {
    const solution = askedSolution(solutionId);
    const offered = offeredVersion(solution);
    const changes = checkedChanges(world, offered.rooms, changesOf(solution));
    // `number` counts the rows of the same order and solution up to this one, so the two rows for
    // 3042 get 1 and 2.
    return {
      ...offered,
      versionId: versionIdOf(index + 1),
      orderId,
      number: rows.slice(0, index + 1).filter((row) => row[0] === orderId && row[1] === solutionId).length,
      changes,
      price: priceOf(world, offered.rooms, changes),
      savedAt: daysAgo(days, 9),
    };
  }),
);

export function seededOrderSolution(world: World, orderId: number, gradeId: Order['gradeId']) {
  // An index into `rows` is used on the world's list, so the seeded versions must stay first in
  // it, in row order. The order must have a row.
  const version = versions(world)[rows.findLastIndex((row) => row[0] === orderId)];
  return toOrdered(
    askedSolution(version.solutionId),
    version,
    version.savedAt,
    upgradeRightsFor(gradeId, version),
  );
}

/*
 * Prices a draft in two ways. The totals add the changes of single items to the base price of the
 * chosen rooms: `selectionTotal` finds the changes in the editor's maps, `draftTotal` in the
 * statuses of the draft's own items. The strict sums at the end look only at differences and let a
 * missing amount spoil the result on purpose.
 */
import { sum } from '@/component/common/money/sum';
import { ItemStatus } from '../DecorateConst';
import { changePrice } from '../kinds/itemKinds';
import type { DraftContent, DraftSpace, HardItem, SelectionMaps, SoftItem, Space } from '../types';
import { basicDesignOf, draftToSpaceDesignReplaceMap, getSolutionSpaceDesignTotalPrice } from './roomChoices';
import { recordsOf } from './selectionMaps';
import { changedItemsOf, hardItemsOf, isWholeHouse, softItemsOf, spaceKey, spacesOf } from './spaces';

/** What the edits of these spaces add to the price. */
export const selectionChangePrice = (list: Space[], maps: SelectionMaps): number =>
  sum(
    list.flatMap((space) =>
      (['soft', 'hard'] as const).flatMap((side) =>
        [...recordsOf(maps, spaceKey(space), side).values()].map((record) => changePrice(record)),
      ),
    ),
  );

/** The solution with its chosen rooms, before any item is changed. */
export const basePrice = (draft: DraftContent): number =>
  getSolutionSpaceDesignTotalPrice(draft.solutionSelected, draftToSpaceDesignReplaceMap(draft));

/** The running total while a draft is being edited. */
export const selectionTotal = (draft: DraftContent, list: Space[], maps: SelectionMaps): number =>
  sum([basePrice(draft), selectionChangePrice(list, maps)]);

/** The total of a draft whose items carry their statuses. */
export const draftTotal = (draft: DraftContent): number =>
  sum([
    basePrice(draft),
    ...spacesOf(draft)
      .flatMap(changedItemsOf)
      .map((item) => changePrice(item)),
  ]);

export const solutionChangePriceNum = (draft?: DraftContent | null): number =>
  draft?.totalPriceChangeFlag ?? 0;

// The sums below only decide about the rights hint. One missing amount makes them NaN, and the hint is then not due.
const strictSum = (amounts: (number | null | undefined)[]) =>
  sum(amounts.map((amount) => amount ?? Number.NaN));

/**
 * Returns the amounts by status: a replacement with a difference of 200 gives [200], a removed
 * item priced 300 gives [-300], an unchanged item gives an empty list. A missing amount must stay
 * in the list, since `strictSum` can only turn it into NaN there.
 */
function hardAmounts(item: HardItem, space: DraftSpace) {
  const craft = item.hardItemSelected?.processSelected;
  if (item.status === ItemStatus.replaced)
    return [(item.hardBomGroupSelect ?? item.cabinetBomGroup ?? craft)?.priceDiff];
  if (item.status === ItemStatus.removed) return [-(craft?.price ?? Number.NaN)];
  if (item.status !== ItemStatus.added) return [];
  // An added item counts with its full price, not with a difference. Outside the whole-house space
  // a chosen group goes before the craft.
  if (!isWholeHouse(space)) return [(item.hardBomGroupSelect ?? craft)?.price];
  // Children without a selection id are ignored.
  const children = (craft?.selectChildHardItemList ?? []).filter((child) => child.hardSelectionId != null);
  // A child without a price counts as 0, while a missing price of the item itself still makes the
  // sum NaN. A craft at 500 with children at 80 and without a price gives 580.
  return [craft?.price, ...children.map((child) => child.processSelected?.price ?? 0)];
}

/**
 * Of the soft items only replaced ones count. The two callers differ in how they read the amount,
 * hence the callback.
 */
const itemAmounts = (space: DraftSpace, softAmount: (item: SoftItem) => number | undefined) => [
  ...softItemsOf(space)
    .filter(({ status }) => status === ItemStatus.replaced)
    .map(softAmount),
  ...hardItemsOf(space).flatMap((item) => hardAmounts(item, space)),
];

/**
 * Furniture goes before cabinet and group. A replaced item with no choice at all counts as 0, but
 * a choice without a `priceDiff` makes the sum NaN.
 */
export const calculateHardSoftDiffPrice = (draft?: DraftContent | null): number =>
  strictSum(
    spacesOf(draft).flatMap((space) =>
      itemAmounts(
        space,
        (item) =>
          (item.furnitureSelected ?? item.cabinetBomGroup ?? item.bomGroupSelected ?? { priceDiff: 0 })
            .priceDiff,
      ),
    ),
  );

/**
 * Also counts the change of room design: selected at 52000, basic at 50000 and one replacement of
 * 300 give 2300. If either design price is missing, the sum is NaN. Here the group goes first, and
 * a replaced item without any choice makes the sum NaN too.
 */
export const calculateSelectedItemDiffPrice = (draft?: DraftContent | null): number =>
  strictSum(
    spacesOf(draft).flatMap((space) => [
      space.selected?.spaceDesignPrice,
      -(basicDesignOf(space)?.spaceDesignPrice ?? Number.NaN),
      ...itemAmounts(
        space,
        (item) => (item.bomGroupSelected ?? item.cabinetBomGroup ?? item.furnitureSelected)?.priceDiff,
      ),
    ]),
  );

/*
 * Turns the entries of a comparison into the cells that the table draws, and decides which rows
 * are highlighted and which spaces have anything to show. A list first goes through `perDraft`,
 * then one of the cell functions maps its entries, and `differ` looks at the finished row. Because
 * `perDraft` fills gaps with empty objects, the cell functions must cope with entries that have no
 * fields at all.
 */
import { amount } from '@/component/common/money/amount';
import { type Id, sameId } from '@/services';
import { BomFlag, FurnitureType } from '../../../checklist/types';
import { DecorateConst } from '../../../decorate/DecorateConst';
import type {
  CompareEntry,
  CompareHardEntry,
  CompareSoftEntry,
  CompareSpace,
  CompareSpaceDesign,
} from '../types';

export interface Cell {
  /** A row is highlighted when this differs between its cells. */
  identity: string;
  name: string;
  /** Empty when there is no difference to show. */
  priceDiff: string;
  isGrey?: boolean;
  isOffShelf?: boolean;
  badge?: 'gifts' | 'custom';
}

/**
 * Counted in code points, since spreading a string does not split surrogate pairs. The identity
 * keeps the full name, so names that part after the 20th character still count as different.
 */
const NAME_LENGTH = 20;
/**
 * A missing type is looked up as 0, which has no entry and so gives no badge.
 */
const badges: Record<number, Cell['badge']> = {
  [FurnitureType.custom]: 'custom',
  [FurnitureType.gift]: 'gifts',
  [FurnitureType.madeToMeasure]: 'custom',
};
const curtainIds = [DecorateConst.CUSTOMIZED_CURTAINS_ID, DecorateConst.NEW_CUSTOMIZED_CURTAINS_ID];

/**
 * 1200.5 becomes "+1,200.5元", and 0 becomes an empty text.
 */
const differenceText = (value?: number) =>
  amount(value, { sign: 'nonZero', grouped: true, unit: '元', zero: '' });

function entryCell(entry: CompareEntry, id: Id | undefined, name: string, hasPrice: boolean): Cell {
  const isOffShelf = entry.skuCompareStatus === 1;
  return {
    // The name tells apart what shares an id: two crafts of a tile, or cabinets that differ in a later part.
    identity: `${id ?? ''}/${name}`,
    name: [...name].slice(0, NAME_LENGTH).join('') || '-',
    priceDiff: hasPrice && !isOffShelf ? differenceText(entry.priceDiff) : '',
    isGrey: isOffShelf,
    isOffShelf,
  };
}

/**
 * A hard entry counts as present by its name, not its id: without a name it shows "-" and no
 * price, even if a difference was sent.
 */
export function hardCell(entry: CompareHardEntry): Cell {
  const name = entry.hardSelectionName ?? '';
  const cell = entryCell(entry, entry.hardSelectionId, name, name !== '');
  // A removal such as "去除木门" is grey but keeps its price difference, because `isOffShelf` stays
  // false.
  return { ...cell, isGrey: cell.isGrey || name.includes('去除') };
}

export function softCell(entry: CompareSoftEntry, lastCategoryId?: Id): Cell {
  const { skuId, brand, furnitureName, furnitureType, bomFlag } = entry;
  const hidesBrand =
    !brand ||
    bomFlag === BomFlag.group ||
    furnitureType === FurnitureType.madeToMeasure ||
    curtainIds.some((id) => sameId(id, lastCategoryId));
  // A missing furniture name stays missing, so that a brand is not shown alone.
  const name = furnitureName && (hidesBrand ? furnitureName : `${brand} ${furnitureName}`);
  return { ...entryCell(entry, skuId, name ?? '', Boolean(skuId)), badge: badges[furnitureType ?? 0] };
}

export const spaceDesignCell = ({ solutionName, spaceDesignPriceDiff }: CompareSpaceDesign): Cell => ({
  identity: solutionName ?? '',
  name: solutionName || '-',
  priceDiff: solutionName ? differenceText(spaceDesignPriceDiff) : '',
});

/**
 * Comparing with the first cell is enough to find any difference. An empty row gives false without
 * reading `cells[0]`.
 */
export const differ = (cells: Cell[]) => cells.some(({ identity }) => identity !== cells[0].identity);

/** One entry for each of `count` drafts, however many the service sent. */
export const perDraft = <Entry extends object>(
  entries: Entry[] | undefined,
  count: number,
): Partial<Entry>[] => Array.from({ length: count }, (_, index) => entries?.[index] ?? {});

export const hasRows = (space: CompareSpace) =>
  [space.hardItemList, space.softResponseList, space.spaceImageList, space.spaceSelected].some(
    (list) => list?.length,
  );

/**
 * A space with nothing but `spaceUsageList` has no rows, yet its title strip is drawn and can be
 * jumped to.
 */
export const canJumpTo = (space: CompareSpace) => hasRows(space) || Boolean(space.spaceUsageList?.length);

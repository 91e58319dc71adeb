/*
 * Decides whether the mattress of a space fits its bed and reports the spaces where it does not.
 * For each space the last bed and the last mattress are taken, first from the pending replacements
 * and otherwise from the space itself, and `bedToMattressCompare` judges the pair. The result is
 * returned as parallel lists, or handed to a callback by `checkBedFit`. Nothing is written to the
 * spaces or the replacements.
 */
import { type Id, sameId } from '@/services';
import { ItemKind } from '../DecorateConst';
import { shownFurniture } from '../kinds/furniture';
import type { DraftSpace, SelectionMap, SoftItem, SoftSku } from '../types';
import { spaceKey } from './spaces';

/** Beds of this category take a mattress of any height. */
const anyHeightCategory = 5011;

type Holder =
  { spaceDesignList?: DraftSpace[] | null; spaceDesignSelected?: DraftSpace[] | null } | null | undefined;

/**
 * The three arrays share one order, so an index means the same space in each of them.
 */
export interface BedFitResult {
  bedFitness: boolean;
  spaceArr: Id[];
  spaceNameArr: string[];
  /** The mattresses of each misfit space. */
  spaceSkuArr: { spaceDesignId: Id; skuList: SoftItem[] }[];
}

/**
 * `parseFloat` ignores units and leading blanks: '180cm* 200' gives 180 and 200. A missing size
 * gives a single NaN.
 */
const sizeOf = (sku: SoftSku) => (sku.itemSize ?? '').split('*').map((part) => Number.parseFloat(part));

/**
 * With no bed or no mattress there is nothing to clash, so the pair counts as fitting.
 */
export function bedToMattressCompare(bed?: SoftSku | null, mattress?: SoftSku | null): boolean {
  if (!bed || !mattress) return true;
  const [frame, size] = [sizeOf(bed), sizeOf(mattress)];
  // Sides are compared in order, so 180*200 does not match 200*180. A NaN differs even from
  // itself, so unreadable sizes never match.
  if (frame.length !== 2 || size.length !== 2 || frame[0] !== size[0] || frame[1] !== size[1]) return false;
  const limit = bed.suggestMattressMaxHeight ?? 0;
  // A limit of 0 or less means no limit. With a limit of 25, a height of 25 passes and 28 fails; a
  // missing height becomes NaN, which fails the comparison.
  return (
    limit <= 0 || sameId(bed.lastCategoryId, anyHeightCategory) || limit >= (mattress.height ?? Number.NaN)
  );
}

/**
 * The fallback applies only to null or undefined, so an empty `spaceDesignList` still wins over
 * `spaceDesignSelected`.
 */
const spacesIn = (holder: Holder) => holder?.spaceDesignList ?? holder?.spaceDesignSelected ?? [];
const itemsOf = (space?: DraftSpace) => space?.optionalSoftResponseList ?? space?.softResponseList ?? [];
const lastOfKind = (items: SoftItem[], kind: number) => items.findLast(({ itemType }) => itemType === kind);

function fits(space: DraftSpace, pending?: Map<string, SoftItem>): boolean {
  const piece = (kind: number) =>
    lastOfKind([...(pending?.values() ?? [])], kind)?.furnitureSelected ??
    shownFurniture(lastOfKind(itemsOf(space), kind));
  return bedToMattressCompare(piece(ItemKind.bed), piece(ItemKind.mattress));
}

/** `replacements` are those not yet written into the spaces. */
export function checkBedFitWithDraftSync(
  holder: Holder,
  replacements?: SelectionMap<SoftItem> | null,
): BedFitResult {
  const misfits = spacesIn(holder).filter((space) => !fits(space, replacements?.get(spaceKey(space))));
  // Keeps the first space of each key, so a space listed twice is reported once.
  const spaces = misfits.filter(
    (space, at) => misfits.findIndex((each) => spaceKey(each) === spaceKey(space)) === at,
  );
  return {
    bedFitness: !spaces.length,
    spaceArr: spaces.map((space) => space.spaceDesignId ?? ''),
    spaceNameArr: spaces.map((space) => space.spaceUsageName ?? ''),
    spaceSkuArr: spaces.map((space) => ({
      spaceDesignId: space.spaceDesignId ?? '',
      skuList: itemsOf(space).filter(({ itemType }) => itemType === ItemKind.mattress),
    })),
  };
}

export function checkBedFit(
  holder: Holder,
  replacements: SelectionMap<SoftItem> | null | undefined,
  callback: (doesFit: boolean, spaceNames: string[], spaceIds: Id[]) => void,
): void {
  const { bedFitness, spaceNameArr, spaceArr } = checkBedFitWithDraftSync(holder, replacements);
  callback(bedFitness, spaceNameArr, spaceArr);
}

/**
 * The callback runs even when the space or a piece is not found, and then gets undefined for it.
 */
export function getDefaultBed(
  spaces: DraftSpace[],
  key: Id,
  callback: (bed?: SoftItem, mattress?: SoftItem) => void,
): void {
  const items = itemsOf(spaces.find(({ spaceDesignId }) => sameId(spaceDesignId, key)));
  callback(lastOfKind(items, ItemKind.bed), lastOfKind(items, ItemKind.mattress));
}

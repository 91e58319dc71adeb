import { DraftError } from '../DecorateConst';
import type { DraftContent, DraftSpace } from '../types';
import { checkBedFitWithDraftSync } from './bedFit';
import { hardItemsOf, softItemsOf, spacesOf } from './spaces';

type OptionalDraft = DraftContent | null | undefined;
type Product = { skuStatus?: number } | null | undefined;

function offShelfCode(chosen: Product, byDefault: Product): number[] {
  if ((chosen ?? byDefault)?.skuStatus !== 1) return [];
  return [chosen ? DraftError.selectedOffShelf : DraftError.defaultOffShelf];
}

const offShelfCodes = (space: DraftSpace) => [
  ...hardItemsOf(space).flatMap((item) =>
    item.skuGroupVoSelected || item.skuGroupVoDefault
      ? offShelfCode(item.skuGroupVoSelected, item.skuGroupVoDefault)
      : offShelfCode(item.hardItemSelected, item.hardItemDefault),
  ),
  ...softItemsOf(space).flatMap((item) => offShelfCode(item.furnitureSelected, item.furnitureDefault)),
];

export const hasOffShelfItem = (space: DraftSpace): boolean => offShelfCodes(space).length > 0;

const namesOf = (spaces: DraftSpace[]) =>
  spaces.map((space) => space.spaceUsageName ?? space.selected?.spaceUsageName ?? '');

/** The spaces whose chosen design is off the shelf. */
export const spaceDownNameArr = (draft: OptionalDraft): string[] =>
  namesOf(spacesOf(draft).filter((space) => space.selected?.compareStatus === 1));

/** The spaces that hold an item which is off the shelf. */
export const draftErrorSkuDownSpaces = (draft: OptionalDraft): string[] =>
  namesOf(spacesOf(draft).filter(hasOffShelfItem));

/** The spaces marked with `insideSkuStatus` whose chosen items include one that is off the shelf. */
export const spaceSkuDown = (draft: OptionalDraft): string[] =>
  spacesOf(draft)
    .filter(
      (space) =>
        space.insideSkuStatus === 1 &&
        (hardItemsOf(space).some((item) => item.hardItemSelected?.compareStatus === 1) ||
          softItemsOf(space).some((item) => item.furnitureSelected?.compareStatus === 1)),
    )
    .map((space) => space.selected?.spaceUsageName ?? '');

/** Whether the solution or one of the chosen designs is off the shelf. */
export const solutionDown = (draft: OptionalDraft): boolean =>
  draft?.solutionSelected?.compareStatus === 1 || spaceDownNameArr(draft).length > 0;

/** The first `DraftError` that applies. */
export function draftErrorCode(draft: OptionalDraft): number {
  if (!draft) return DraftError.none;
  if (draft.solutionSelected?.compareStatus === 1) return DraftError.solutionOffShelf;
  if (spaceDownNameArr(draft).length) return DraftError.spaceOffShelf;
  const offShelf = spacesOf(draft).flatMap(offShelfCodes).at(-1);
  if (offShelf) return offShelf;
  if (draft.totalPriceChangeFlag !== 0) return DraftError.priceChanged;
  return checkBedFitWithDraftSync(draft).bedFitness ? DraftError.none : DraftError.bedMisfit;
}

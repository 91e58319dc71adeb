/*
 * Works out which soft items can still be swapped for gifts, and writes the swaps once they are
 * made. The offer lists are first reduced by what the draft has already replaced; spaces left
 * empty can then be dropped and the two lists joined. The result goes either into a copy of the
 * draft or into a selection map, and both ways pair gift and item through `giftFor`: same space,
 * same last category.
 */
import { MathUtils } from '@/component/common/money/MathUtils';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { type Id, sameId } from '@/services';
import { ItemStatus } from '../DecorateConst';
import { defaultSoftGroup } from '../kinds/groups';
import type {
  DraftContent,
  DraftData,
  GiftList,
  GiftSpace,
  SelectionMap,
  SoftItem,
  Space,
  SpaceDesigns,
} from '../types';
import { recordOf } from './edits';
import { bySpaceKey, softItemsOf, spaceKey, spacesOf } from './spaces';

const skuIdOf = (item: SoftItem) => item.furnitureDefault?.skuId;
/**
 * Only the first group identifies an item; further groups in its list play no part in the
 * comparison.
 */
const groupIdOf = (item: SoftItem) => item.bomGroupList?.[0]?.groupId;

/**
 * A space that loses all its items stays in the list with an empty array, until
 * `deleteNoGiftsSkuSpace` drops it.
 */
const without = (space: Space, idOf: (item: SoftItem) => Id | undefined, ids: (Id | undefined)[]): Space => ({
  ...space,
  optionalSoftResponseList: softItemsOf(space).filter((item) => !ids.some((id) => sameId(id, idOf(item)))),
});

function withoutReplaced(
  gifts: GiftList = {},
  replaced: GiftList | undefined,
  idOf: typeof skuIdOf,
): GiftList {
  // With nothing replaced yet, the caller gets the same object back, not a copy.
  if (!replaced) return gifts;
  const done = bySpaceKey(replaced.spaceDesignList);
  // The comparison stays within one space. If SKU 7 was replaced in space A, the items with
  // default SKU 7 leave A's list, but the same SKU in space B is still offered.
  const spaceDesignList = (gifts?.spaceDesignList ?? []).map((space) =>
    without(space, idOf, softItemsOf(done.get(spaceKey(space))).map(idOf)),
  );
  return { ...gifts, spaceDesignList };
}

/** The two lists without the gifts that the draft has already replaced. */
export const concatDraftAndOriginalGiftsSku = (
  gifts: GiftList | undefined,
  groups: GiftList | undefined,
  draft: DraftContent,
) => ({
  replaceAbleDto: withoutReplaced(gifts, draft.replacedAbleDto, skuIdOf),
  bomReplaceAbleDto: withoutReplaced(groups, draft.replacedBomAbleDto, groupIdOf),
});

/** The spaces without the groups that were replaced by a free one. */
export function bomRreplaceAbleDtoHeavySoftSelectionReplaceMap(
  records: Iterable<SoftItem[] | Map<string, SoftItem>>,
  spaces: Space[],
): Space[] {
  // Lists and maps both have `values()`, so either kind of record collection can be passed.
  const freed = [...records]
    .flatMap((items) => [...items.values()])
    .filter((item) => item.bomGroupSelected?.freeFlag === 1);
  // The ids are those of the designed groups, not of the free ones chosen, because `groupIdOf`
  // reads what the spaces offer. They apply to all the spaces, whichever space a record came from.
  const ids = freed.map((item) => item.bomGroupDefault?.groupId);
  return deepCopy(spaces).map((space) => without(space, groupIdOf, ids));
}

export const deleteNoGiftsSkuSpace = (spaces: Space[]): Space[] =>
  spaces.filter((space) => space.optionalSoftResponseList?.length);

export const hasGiftsSkuSpaceNames = (spaces: Space[]): string =>
  spaces.map((space) => space.spaceUsageName).join('、');

/**
 * Group spaces come first. A space found in both lists appears twice, since entries are not
 * merged; the other fields come from `replaceAbleDto` alone.
 */
export const assembleGiftData = ({ replaceAbleDto, bomReplaceAbleDto }: SpaceDesigns): GiftList =>
  deepCopy({
    ...replaceAbleDto,
    spaceDesignList: [
      ...(bomReplaceAbleDto?.spaceDesignList ?? []),
      ...(replaceAbleDto?.spaceDesignList ?? []),
    ],
  });

/**
 * The last gift of the category wins, and two items of one category in a space receive the same
 * gift.
 */
const giftFor = (item: SoftItem, gifts?: GiftSpace) =>
  gifts?.softResponseList?.findLast((gift) => sameId(gift.lastCategoryId, item.lastCategoryId));

function withGift(item: SoftItem, gift?: SoftItem): SoftItem {
  if (!gift) return item;
  const { bomGroupSelected, furnitureSelected } = gift;
  // A group gift takes precedence over furniture. The default group is read from the untouched
  // item before `bomGroupList` is cleared in the result.
  const choice = bomGroupSelected
    ? { bomGroupSelected, bomGroupDefault: defaultSoftGroup(item), bomGroupList: null }
    : { furnitureSelected };
  return { ...item, ...choice, status: ItemStatus.replaced };
}

/** Writes the result of the one-key replacement into a copy of the draft. */
export function setAfterReplaceSkuToDraftAction(
  data: DraftData,
  replaced: GiftSpace[],
  totalPriceDiff: number,
): DraftData {
  const gifts = bySpaceKey(replaced);
  const draft = data.draftContent;
  const spaceDesignSelected = spacesOf(draft).map((space) => ({
    ...space,
    softResponseList: space.softResponseList?.map((item) =>
      withGift(item, giftFor(item, gifts.get(spaceKey(space)))),
    ),
  }));
  // The difference is added to the stored total, which is not worked out anew: 100000 with a
  // difference of -500 gives 99500.
  const totalPrice = MathUtils.add(draft.totalPrice, totalPriceDiff);
  return deepCopy({ ...data, draftContent: { ...draft, spaceDesignSelected, totalPrice } });
}

/** The same result as records. They take the place of the other soft replacements of their space. */
export function withGiftRecords(
  map: SelectionMap<SoftItem>,
  list: Space[],
  replaced: GiftSpace[],
): SelectionMap<SoftItem> {
  const designs = bySpaceKey(list);
  // Only the outer map is copied. That is enough, because inner maps are replaced whole below and
  // never edited.
  const next = new Map(map);
  // A space that is not in the list has no designed items to build records from, so its gifts are
  // skipped.
  for (const gifts of replaced.filter((space) => designs.has(spaceKey(space)))) {
    const records = softItemsOf(designs.get(spaceKey(gifts))).flatMap((item) => {
      const gift = giftFor(item, gifts);
      return gift
        ? [
            [
              String(item.superKey),
              recordOf(item, { furniture: gift.furnitureSelected, group: gift.bomGroupSelected }),
            ] as const,
          ]
        : [];
    });
    // Setting a new inner map discards the space's earlier records. When no gift matches an item,
    // the entry is deleted, so no empty map stays behind.
    if (records.length) next.set(spaceKey(gifts), new Map(records));
    else next.delete(spaceKey(gifts));
  }
  return next;
}

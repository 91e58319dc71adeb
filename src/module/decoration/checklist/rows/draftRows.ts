/*
 * Lists what a draft holds, room by room, and shows each change against the default design with
 * its price difference. draftList reads the room choices, then turns the bought items of each
 * space into hard and soft rows. Items under the plain material or furniture rules are compared
 * here, default against chosen, while composite kinds are listed and priced by their own rules. A
 * replaced item gives the default entries first and the chosen ones after, and its row gets the
 * small title 替换为, on which the soft count relies.
 */
import { type AmountFormat, amount } from '@/component/common/money/amount';
import { MathUtils } from '@/component/common/money/MathUtils';
import { sameId } from '@/services';
import { ItemStatus } from '../../decorate/DecorateConst';
import {
  draftToSpaceDesignReplaceMap,
  getSolutionSpaceDesignReplaceCount,
} from '../../decorate/draft/roomChoices';
import { hardItemsOf, softItemsOf, spacesOf } from '../../decorate/draft/spaces';
import { cabinetName } from '../../decorate/kinds/cabinet';
import { skuKey } from '../../decorate/kinds/crafts';
import { furniture } from '../../decorate/kinds/furniture';
import { changePrice, rulesOf } from '../../decorate/kinds/itemKinds';
import { material } from '../../decorate/kinds/material';
import type { DraftContent, DraftSpace, Item, RoomChoice, RoomChoices, SoftSku } from '../../decorate/types';
import { FurnitureType } from '../types';
import {
  isWholeHouse,
  joinWords,
  packageEntries,
  pieces,
  type SkuRow,
  type SkuRowEntry,
  selectionEntry,
} from './SkuRow';

const REPLACED = '替换为';
const hardFormat: AmountFormat = { sign: 'always', grouped: true, unit: '元' };
/**
 * Soft prices are not grouped: 1500 reads +1500元 here but +1,500元 in a hard row.
 */
const softFormat: AmountFormat = { sign: 'always', decimals: 1, unit: '元' };

/**
 * A missing price counts as 0, so an item with nothing to deduct shows its whole price.
 */
const signed = (price?: number | null, less?: number | null, format = hardFormat) =>
  amount(MathUtils.minus(price ?? 0, less ?? 0), format);

export const joinDotted = (...names: (string | undefined)[]) => names.filter(Boolean).join('·');

export function replacementTexts({ defaultSpace, selected }: RoomChoice = {}) {
  if (!selected || sameId(defaultSpace?.spaceDesignId, selected.spaceDesignId)) return {};
  const newText = joinDotted(selected.solutionName, selected.spaceStyle);
  // An added room has no default to compare with, so its full price is shown: 1800 gives +1,800元.
  // Against a default of 3000 the same room gives -1,200元.
  if (!defaultSpace) {
    const priceText = `+${amount(selected.spaceDesignPrice ?? 0, { grouped: true, unit: '元' })}`;
    return { oldText: '更换为', newText, priceText };
  }
  const { spaceUsageName, solutionName, spaceStyle, spaceDesignPrice } = defaultSpace;
  return {
    oldText: `${joinDotted(spaceUsageName, solutionName, spaceStyle)} ${REPLACED}`,
    newText,
    priceText: signed(selected.spaceDesignPrice, spaceDesignPrice),
  };
}

/** Groups, cabinets, switches and paved floors have no single SKU; the rules of their kind list and price them. */
function compositeRow(item: Item, row: Omit<SkuRow, 'skuList'>, format: AmountFormat): SkuRow {
  const rules = rulesOf(item);
  const entriesOf = (shown: Item) =>
    rules.products(shown).map(
      (product): SkuRowEntry => ({
        skuName: cabinetName(product.replaceBomList ?? []) || joinWords(product.skuName, product.processName),
        smallSkuImg: product.image,
        product,
      }),
    );
  const isReplaced = item.status === ItemStatus.replaced;
  // The change price belongs to the item as a whole, so it stands on the first entry alone, and an
  // item without a status shows none.
  const chosen = entriesOf(item).map((entry, index) =>
    item.status && index === 0 ? { ...entry, skuPrice: amount(changePrice(item), format) } : entry,
  );
  // The default entries come from asking the same rules about a copy whose choice is cleared. The
  // null status is spread last, so the copy no longer reads as replaced.
  return {
    ...row,
    titleSmallText: isReplaced ? REPLACED : '',
    skuList: isReplaced ? [...entriesOf({ ...item, ...rules.clear(item), status: null }), ...chosen] : chosen,
  };
}

type Content = Pick<SkuRow, 'skuList' | 'titleSmallText'>;

function packageContent(item: Item, isAdded: boolean, isWhole: boolean): Content {
  const { hardPackageDefault: basic, hardPackageSelected: chosen } = item;
  if (isAdded) return { skuList: packageEntries(chosen, signed(chosen?.totalPrice)) };
  if (basic && chosen && sameId(basic.id, chosen.id)) return { skuList: packageEntries(basic) };
  // At this point the packages differ or one is missing. A whole-house item is then shown by the
  // first of its selections, without process or price.
  if (isWhole) {
    const first = item.hardItemSelectionList?.[0];
    return { skuList: first ? [{ ...selectionEntry(first), skuName: first.hardSelectionName }] : [] };
  }
  // From a package at 3000 to one at 1000 this reads -2,000元. A missing package adds no entry.
  const skuPrice = signed(chosen?.totalPrice, basic?.totalPrice);
  return {
    titleSmallText: REPLACED,
    skuList: [...packageEntries(basic), ...packageEntries(chosen, skuPrice)],
  };
}

function hardContent(item: Item, isWhole: boolean): Content {
  // `contain` is false also for a standard item that may be removed.
  const isAdded = !item.contain && item.isStandardItem !== 1;
  const chosen = item.hardItemSelected ?? item.hardItemDefault;
  if (!chosen) return packageContent(item, isAdded, isWhole);
  // Without a default the chosen item stands in for it, so the keys below match and one entry
  // without a price results.
  const basic = item.hardItemDefault ?? chosen;
  const price = chosen.processSelected?.price;
  // An added whole-house item shows its full process price even when it equals the default, so
  // this has to come before the keys are compared.
  if (isAdded && isWhole) return { skuList: [{ ...selectionEntry(chosen), skuPrice: signed(price) }] };
  // The key tells processes apart too: the same tile with another process counts as changed, even
  // at +0元.
  if (skuKey(basic) === skuKey(chosen)) return { skuList: [selectionEntry(isAdded ? chosen : basic)] };
  const skuPrice = signed(price, basic.processSelected?.price);
  return {
    titleSmallText: isAdded ? '' : REPLACED,
    skuList: [selectionEntry(basic), { ...selectionEntry(chosen), skuPrice }],
  };
}

export function draftHardRow(item: Item, isWhole: boolean): SkuRow {
  const row = { titleName: item.hardItemName, detailPage: 'HardSkuDetailPage' } as const;
  if (rulesOf(item) !== material) return compositeRow(item, row, hardFormat);
  return { ...row, ...hardContent(item, isWhole) };
}

const furnitureEntry = (sku: SoftSku): SkuRowEntry => ({
  skuName:
    sku.furnitureType === FurnitureType.madeToMeasure
      ? sku.furnitureName
      : joinWords(sku.brand, sku.color, sku.material),
  smallSkuImg: sku.smallImage,
  furnitureType: sku.furnitureType,
  itemCount: pieces(sku.itemCount),
  defaultSkuId: sku.skuId,
});

/**
 * Line totals are compared, not unit prices: one piece at 287.45 against three at 99.9 gives
 * -12.25, shown as -12.2元.
 */
const costOf = ({ price, itemCount }: SoftSku) => MathUtils.roundNumber((price ?? 0) * (itemCount ?? 0));

export function draftSoftRow(item: Item): SkuRow {
  const row = { titleName: item.category, detailPage: 'SoftSkuDetailPage' } as const;
  const rules = rulesOf(item);
  if (rules.side === 'soft' && rules !== furniture) return compositeRow(item, row, softFormat);
  const basic = item.furnitureDefault;
  const chosen = item.furnitureSelected ?? basic;
  if (!chosen) return { ...row, skuList: [] };
  // The same SKU gives one entry without a price, even if its count differs.
  if (!basic || sameId(basic.skuId, chosen.skuId)) return { ...row, skuList: [furnitureEntry(chosen)] };
  // A gift shows no price difference, yet its row is still marked and counted as replaced.
  const skuPrice =
    chosen.furnitureType === FurnitureType.gift ? '' : signed(costOf(chosen), costOf(basic), softFormat);
  return {
    ...row,
    titleSmallText: REPLACED,
    skuList: [furnitureEntry(basic), { ...furnitureEntry(chosen), skuPrice }],
  };
}

/** A draft also carries what was removed, and what is on offer but was never added. */
const isBought = ({ status, isStandardItem }: Item) =>
  status ? status !== ItemStatus.removed : isStandardItem !== 0;

/** A room's key is the id of its default design, also after a swap. */
const choiceOf = (rooms: RoomChoices, { roomId, spaceDesignId }: DraftSpace) =>
  rooms.get(String(roomId)) ??
  [...rooms.values()].find(({ selected }) => sameId(selected?.spaceDesignId, spaceDesignId ?? roomId));

/** What the decoration list shows of a draft. */
export function draftList(draft: DraftContent) {
  const rooms = draftToSpaceDesignReplaceMap(draft);
  const spaces = spacesOf(draft).map((space) => ({
    space,
    // The trial draft keeps a room's pictures with its chosen design.
    pictures: space.roomPictureDtoList ?? space.selected?.roomPictureDtoList,
    texts: replacementTexts(choiceOf(rooms, space)),
    hardRows: hardItemsOf(space)
      .filter(isBought)
      .map((item) => draftHardRow(item, isWholeHouse(space))),
    softRows: softItemsOf(space).filter(isBought).map(draftSoftRow),
  }));
  // Only rows marked as replaced count; a composite item that was merely added has an empty small
  // title and stays out.
  const softReplaceNum = spaces
    .flatMap(({ softRows }) => softRows)
    .filter((row) => row.titleSmallText).length;
  // The hard count is what remains of the draft's one total: 14 less 4 soft replacements gives 10.
  // The floor of 0 keeps it from going negative when the total is missing or smaller.
  const counts = {
    spaceReplaceNum: getSolutionSpaceDesignReplaceCount(rooms),
    hardReplaceNum: Math.max(0, (draft.customSelectItemCount ?? 0) - softReplaceNum),
    softReplaceNum,
  };
  return { spaces, counts };
}

/*
 * Builds the rules for cabinets, whose choice lives in their parts: a part in `replaceBomList`
 * holds its designed group and, once changed, a selected one beside it. Every reading goes through
 * `shownGroup`, which prefers the selected group, so default checks, keys, names and saved records
 * agree on what is shown. One factory serves the hard and the soft side, which differ in their
 * side and in the field that holds a saved change's old group. The price comes from the cabinet's
 * own total, not from adding up the parts.
 */
import { sameId } from '@/services';
import { ItemStatus } from '../DecorateConst';
import type { CabinetPart, Item } from '../types';
import { groupProducts, groupRow, removalPrice } from './groups';
import { bringsChoice, customized, type KindRules, operationText } from './KindRules';

const partsOf = (item: Item) => item.cabinetBomGroup?.replaceBomList ?? [];
const shownGroup = (part: CabinetPart) => part.bomGroupSelect ?? part.bomGroupDefault;
/**
 * A cabinet without parts counts as unchanged, because `every` holds for an empty list.
 */
const isAsDesigned = (item: Item) =>
  partsOf(item).every((part) => sameId(shownGroup(part)?.groupId, part.bomGroupDefault?.groupId));

/** The cabinet's own name and picture stay those of the default, so a changed one takes them from its parts. */
function shownCabinet(item: Item): Item['cabinetBomGroup'] {
  const { cabinetBomGroup } = item;
  if (isAsDesigned(item)) return cabinetBomGroup;
  const parts = partsOf(item);
  // Uses `||`, so an empty joined name falls back to the cabinet's own name. The picture comes
  // from the first part alone.
  return {
    ...cabinetBomGroup,
    groupName: cabinetName(parts) || cabinetBomGroup?.groupName,
    groupImage: shownGroup(parts[0])?.groupImage || cabinetBomGroup?.groupImage,
  };
}

/** The item has one record for both the default and the choice: its parts carry the two. */
const cabinet = (side: KindRules['side'], savedGroup: 'roomHardBomGroup' | 'roomBomGroup'): KindRules => ({
  side,
  choose: (item, choice) => ({ cabinetBomGroup: { ...item.cabinetBomGroup, ...choice.cabinet } }),
  clear: (item) => ({
    cabinetBomGroup: {
      ...item.cabinetBomGroup,
      priceDiff: 0,
      replaceBomList: partsOf(item).map(({ bomGroupSelect: _, ...part }) => part),
    },
  }),
  isDefault: isAsDesigned,
  // Unchanged parts contribute their default id, in part order: defaults 1 and 2 with the second
  // replaced by 9 give ['1', '9'].
  choiceKey: (item) => partsOf(item).map((part) => String(shownGroup(part)?.groupId)),
  replacementPrice: (item) => item.cabinetBomGroup?.priceDiff ?? 0,

  itemIds: (item) => [item.itemId],
  changeId: (change) => change.defaultItemId,
  applyChange(item, change) {
    // A removal sets no fields, so the designed parts stay available for the row and the removal
    // price.
    if (!bringsChoice(change)) return {};
    const { priceDiff, guiSelectedItemDto } = change;
    return {
      cabinetBomGroup: {
        ...item.cabinetBomGroup,
        priceDiff,
        replaceBomList: guiSelectedItemDto?.replaceBomList,
      },
    };
  },

  detailRows: (item) => [
    {
      categoryName: item.cabinetBomGroup?.secondCategoryName,
      operate: item.status === ItemStatus.replaced ? customized : operationText(item.status),
      productName: '',
      priceDiff: item.status === ItemStatus.removed ? removalPrice(item) : item.cabinetBomGroup?.priceDiff,
    },
  ],
  changeRow: (change) => groupRow(change.oldItemList?.[0]?.[savedGroup]),
  products(item) {
    const shown = shownCabinet(item);
    return groupProducts(shown, {
      categoryName: item.hardItemName ?? item.category ?? item.lastCategoryName,
      skuName: shown?.groupName ?? shown?.secondCategoryName,
      itemType: 5,
      replaceBomList: partsOf(item),
    });
  },
  // An unchanged part is saved too, with the same id as old and new SKU and a `priceDiff` of 0.
  versionRecords: (item) => [
    {
      solutionVersionSubItemList: partsOf(item).map((part) => ({
        itemId: part.bomGroupDefault?.itemId,
        componentId: part.bomGroupDefault?.componentId,
        parentComponentId: part.bomGroupDefault?.parentComponentId,
        oldSkuId: part.bomGroupDefault?.groupId,
        newSkuId: shownGroup(part)?.groupId,
        priceDiff: part.bomGroupSelect?.priceDiff ?? 0,
      })),
    },
  ],
});

export const hardCabinet = cabinet('hard', 'roomHardBomGroup');
export const softCabinet = cabinet('soft', 'roomBomGroup');

/**
 * Parts without a name are skipped, as `flatMap` drops the empty array: 'A', none and 'B' give
 * 'A+B'.
 */
export const cabinetName = (parts: CabinetPart[]) =>
  parts.flatMap((part) => shownGroup(part)?.groupName ?? []).join('+');

/** The parts as the cabinet pages ask the service for them. */
export const cabinetQuery = (parts?: CabinetPart[] | null) =>
  (parts ?? []).map((part) => {
    const { groupId, cabinetType, cabinetTypeName } = shownGroup(part) ?? {};
    const { groupId: defaultGroupId, itemCount: defaultGroupNum } = part.bomGroupDefault ?? {};
    return { groupId, defaultGroupId, defaultGroupNum, cabinetType, cabinetTypeName };
  });

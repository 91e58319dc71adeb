import { sum } from '@/component/common/money/sum';
import { sameId } from '@/services';
import type { HardItem, HardSku } from '../types';
import { chosenCraft, skuKeys } from './crafts';
import { type KindRules, operationText } from './KindRules';
import { material, newVersionItem, oldVersionItem } from './material';

export const floorEntries = (item: HardItem): HardSku[] => item.floorPavePasteDto?.hardItemSelectedList ?? [];
const designedEntries = (item: HardItem) => item.floorPavePasteDto?.hardItemDefaultList ?? [];

export const isBorder = (entry: HardSku) => entry.skuType === 1;

const isNewProduct = (item: HardItem, entry?: HardSku) =>
  !!entry && !designedEntries(item).some((each) => sameId(each.hardSelectionId, entry.hardSelectionId));

const isChanged = (item: HardItem, entry?: HardSku) =>
  isNewProduct(item, entry) ||
  (!!entry &&
    !designedEntries(item).some((each) =>
      sameId(chosenCraft(each)?.processId, chosenCraft(entry)?.processId),
    ));

/** A material whose choice is a list: the field, and perhaps a border. */
export const pavedFloor: KindRules = {
  ...material,
  isDefault: (item) => String(skuKeys(floorEntries(item))) === String(skuKeys(designedEntries(item))),
  choiceKey: (item) => skuKeys(floorEntries(item)),
  replacementPrice: (item) =>
    sum(floorEntries(item).map((entry) => (isChanged(item, entry) ? chosenCraft(entry)?.priceDiff : 0))),

  detailRows(item) {
    const entries = floorEntries(item);
    const border = entries.findLast(isBorder);
    const field = entries.findLast((entry) => !isBorder(entry));
    return entries
      .filter((entry) => isChanged(item, isBorder(entry) ? border : field))
      .map((entry) => ({
        categoryName: item.hardItemName,
        operate: operationText(item.status),
        productName: entry.hardSelectionName,
        priceDiff: chosenCraft(entry)?.priceDiff,
        skuType: isBorder(entry) ? Number(isNewProduct(item, field)) : entry.skuType,
      }));
  },
  versionRecords: (item) => [
    {
      newItemList: floorEntries(item).map((entry) => newVersionItem(item, entry)),
      oldItemList: [oldVersionItem(item)],
    },
  ],
};

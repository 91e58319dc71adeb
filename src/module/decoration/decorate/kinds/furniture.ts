/*
 * Implements the rules for single pieces of furniture, where a choice is one SKU set beside the
 * default one. The default is either already stored on the item or looked up in its list by
 * `defaultSkuId`. Choosing stores that default and drops the list, so later default checks, keys
 * and saved records no longer need the list.
 */
import { sameId } from '@/services';
import { ItemKind } from '../DecorateConst';
import type { SoftItem, SoftSku } from '../types';
import { badgesOf, bringsChoice, type KindRules, operationText, setOf } from './KindRules';

export const defaultFurniture = (item?: SoftItem | null): SoftSku | undefined =>
  item?.furnitureDefault ?? item?.furnitureList?.find(({ skuId }) => sameId(skuId, item.defaultSkuId));

export const shownFurniture = (item?: SoftItem | null): SoftSku | undefined =>
  item?.furnitureSelected ?? defaultFurniture(item);

const versionItem = (sku?: SoftSku | null) => ({
  itemId: sku?.itemId,
  furnitureType: sku?.furnitureType,
  num: sku?.itemCount,
  skuId: sku?.skuId,
  ...setOf(sku),
  basicProductId: sku?.basicProductId,
});

export const furniture: KindRules = {
  side: 'soft',
  // The default must be resolved before `furnitureList` becomes null, or it could no longer be
  // found. The count comes from the default: a chosen SKU that says 1 for a place designed with 2
  // is stored with 2.
  choose(item, choice) {
    const furnitureDefault = defaultFurniture(item);
    const chosen = choice.furniture ?? furnitureDefault;
    return {
      furnitureDefault,
      furnitureSelected: { ...chosen, itemCount: furnitureDefault?.itemCount },
      furnitureList: null,
    };
  },
  clear: () => ({ furnitureSelected: null }),
  // Without a selection both sides are the default SKU, so the item counts as unchanged.
  isDefault: (item) => sameId(shownFurniture(item)?.skuId, defaultFurniture(item)?.skuId),
  choiceKey: (item) => String(item.furnitureSelected?.skuId),
  replacementPrice: (item) => item.furnitureSelected?.priceDiff ?? 0,

  itemIds: (item) => [item.furnitureDefault?.itemId],
  changeId: (change) => change.defaultItemId,
  // The default gets its `source` mark for every change, also for a removal, while the selection
  // is set only by an addition or replacement.
  applyChange: (item, change) => ({
    furnitureDefault: { ...item.furnitureDefault, source: 'detail-xuanpei' },
    ...(bringsChoice(change) && { furnitureSelected: change.newItemFrontDto?.furnitureSelected }),
  }),

  detailRows(item) {
    const sku = shownFurniture(item);
    return [
      {
        categoryName: item.lastCategoryName,
        operate: operationText(item.status),
        productName: sku ? sku.furnitureName : '',
        priceDiff: sku ? sku.priceDiff : 0,
      },
    ];
  },
  changeRow({ newItemFrontDto }) {
    const sku = newItemFrontDto?.furnitureSelected;
    return {
      categoryName: sku?.lastCategoryName,
      productName: sku?.furnitureName,
      priceDiff: sku?.priceDiff,
    };
  },
  products(item) {
    const sku = shownFurniture(item);
    if (!sku) return [];
    // Beds and mattresses keep their own item type in the product row; other furniture is reported
    // as 0.
    const isBedding = item.itemType === ItemKind.bed || item.itemType === ItemKind.mattress;
    return [
      {
        skuId: sku.skuId,
        skuName: sku.furnitureName,
        categoryName: item.category ?? item.lastCategoryName,
        image: sku.smallImage,
        remarks: [sku.brand, sku.color, sku.itemSize].filter(Boolean).join(' '),
        itemCount: sku.itemCount,
        itemType: isBedding ? item.itemType! : 0,
        ...badgesOf(sku),
      },
    ];
  },
  versionRecords: ({ furnitureSelected, furnitureDefault }) => [
    {
      newItemList: [{ ...versionItem(furnitureSelected), replaceSkuId: furnitureDefault?.skuId }],
      oldItemList: [versionItem(furnitureDefault)],
    },
  ],
};

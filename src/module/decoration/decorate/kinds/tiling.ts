import { sum } from '@/component/common/money/sum';
import { sameId } from '@/services';
import { ItemKind, ItemStatus } from '../DecorateConst';
import type { HardItem, HardSku, SolutionVersionRecord, TilingReplacement } from '../types';
import { chosenCraft, defaultCraft, skuKey } from './crafts';
import { customized, type KindRules } from './KindRules';
import { materialProducts } from './material';

const partsOf = (item: HardItem) => item.putieHardItemList ?? [];

const isChanged = ({ hardItemSelected: chosen, hardItemDefault: sku }: HardItem) =>
  !!chosen && skuKey(chosen) !== skuKey(sku, defaultCraft(sku));

/** The SKUs of the parts that differ from the design, each with its part's `defaultItemId`. */
export const tilingSkus = (item: HardItem): HardSku[] =>
  partsOf(item)
    .filter(isChanged)
    .map(({ hardItemSelected, defaultItemId }) => ({ ...hardItemSelected, defaultItemId }));

const priceOf = (item: HardItem) => sum(tilingSkus(item).map((sku) => sku.priceDiff));

function withSkus(item: HardItem, skus: (HardSku | null | undefined)[]): HardItem[] {
  return partsOf(item).map((part) => {
    const sku = skus.findLast(
      (each) => sameId(each?.defaultItemId, part.defaultItemId) || sameId(each?.superKey, part.superKey),
    );
    return sku ? { ...part, hardItemSelected: sku } : part;
  });
}

/** A SKU may cover several areas, each with its own product. */
export function coveredAreas(sku: HardSku): TilingReplacement[] {
  if (sku.putieReplaceList?.length) return sku.putieReplaceList;
  const { processId: craftId, quantities } = chosenCraft(sku) ?? {};
  return [
    { itemId: sku.defaultItemId, skuId: sku.hardSelectionId, craftId, quantities, priceDiff: sku.priceDiff },
  ];
}

export const tilingVersionRecord = ({
  itemId,
  skuId,
  quantities,
  craftId,
  priceDiff,
}: TilingReplacement): SolutionVersionRecord => ({
  itemType: ItemKind.tiling,
  priceDiff: Number(priceDiff) || 0,
  operationType: ItemStatus.replaced,
  newItemList: [{ skuId, quantities, craftId }],
  oldItemList: [{ itemId }],
  solutionVersionSubItemList: [],
});

/** A floor of several parts. The choices stand on the parts, and each covered area is saved on its own. */
export const tiling: KindRules = {
  side: 'hard',
  choose(item, choice) {
    const putieHardItemList = withSkus(item, choice.tilingSkus ?? []);
    return { putieHardItemList, priceDiff: priceOf({ putieHardItemList }) };
  },
  clear: (item) => ({
    priceDiff: undefined,
    putieHardItemList: partsOf(item).map((part) => ({ ...part, hardItemSelected: null })),
  }),
  isDefault: (item) => !partsOf(item).some(isChanged),
  choiceKey: (item) => tilingSkus(item).map((sku) => `${sku.defaultItemId}:${skuKey(sku)}`),
  replacementPrice: priceOf,

  itemIds: (item) => partsOf(item).map((part) => part.defaultItemId),
  changeId: (change) => change.defaultItemId,
  applyChange(item, { operationType, hardItemSelectedList }) {
    if (operationType !== ItemStatus.replaced) return {};
    const skus = (hardItemSelectedList ?? []).map(
      ({ defaultItemId, hardItemSelected: sku }) => sku && { ...sku, defaultItemId },
    );
    const putieHardItemList = withSkus(item, skus);
    // Not the change's own amount: each part may come as a change of its own.
    return { putieHardItemList, priceDiff: priceOf({ putieHardItemList }) };
  },

  detailRows: (item) => [
    { categoryName: item.hardItemName, operate: customized, productName: '', priceDiff: priceOf(item) },
  ],
  changeRow: ({ priceDiff, hardItemSelectedList }) => ({
    categoryName: '地面',
    operate: customized,
    productName: (hardItemSelectedList ?? [])
      .map((part) => part.hardItemSelected?.lastCategoryName)
      .reverse()
      .join(' + '),
    priceDiff,
  }),
  products: (item) => (partsOf(item).length ? partsOf(item) : [item]).flatMap(materialProducts),
  versionRecords: (item) => tilingSkus(item).flatMap(coveredAreas).map(tilingVersionRecord),
};

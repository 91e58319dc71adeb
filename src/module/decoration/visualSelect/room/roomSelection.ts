import { amount } from '@/component/common/money/amount';
import { sameId } from '@/services';
import type { SoftItem, SoftSku } from '../../decorate/types';

export type ReplaceMap = Map<string, SoftItem>;

export const defaultOf = (category: SoftItem, record?: SoftItem) =>
  record?.furnitureDefault ?? category.furnitureList?.[0];

export const selectedOf = (category: SoftItem, record?: SoftItem) =>
  record?.furnitureSelected ?? category.furnitureList?.[0];

export const isDrawableRow = (category: SoftItem, sku: SoftSku): boolean =>
  sku.visibleFlag === 1 || (category.visibleFlag === 1 && sameId(sku.skuId, category.defaultSkuId));

const costOf = (sku?: SoftSku) => (sku?.price ?? 0) * (sku?.itemCount ?? 1);

export const priceDifference = (sku: SoftSku, designed?: SoftSku): string =>
  amount(costOf(sku) - costOf(designed), { decimals: 1, sign: 'always', unit: '元' });

export function replaceRecord(
  selection: SoftItem,
  previous: SoftItem | undefined,
  furnitureSelected: SoftSku,
): SoftItem {
  const { defaultSkuId, category, lastCategoryName, superKey, itemType } = selection;
  return {
    defaultSkuId,
    category,
    lastCategoryName,
    superKey,
    itemType,
    furnitureDefault: defaultOf(selection, previous),
    furnitureSelected,
  };
}

const hasUnSupportItem = (records: ReplaceMap): boolean =>
  [...records.values()].some(
    ({ furnitureSelected: sku }) => sku?.visibleFlag !== undefined && !sku.visibleFlag,
  );

/** Whether a new picture can show the map, into which `record` has just been put. */
export function canDraw(records: ReplaceMap, { furnitureSelected: sku, defaultSkuId }: SoftItem): boolean {
  return sku?.visibleFlag === 1 ? !hasUnSupportItem(records) : sameId(sku?.skuId, defaultSkuId);
}

/** The first three arguments of the save tip. */
export function saveTip(records: ReplaceMap, spaceName?: string) {
  const undrawn = [...records.values()].filter(
    ({ furnitureSelected }) => furnitureSelected?.visibleFlag !== 1,
  );
  const names = undrawn.map(({ lastCategoryName }) => lastCategoryName).join('、');
  return [undrawn.length < records.size ? spaceName : undefined, names, undrawn.length > 0] as const;
}

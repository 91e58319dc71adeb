import type { ChecklistSpace } from '../types';
import { type SkuRow, selectionEntry } from './SkuRow';

/** The hard items as designed. A titled row without a selection ends the space's rows. */
export function basicHardRows({ hardItemList }: ChecklistSpace): SkuRow[] {
  const rows: SkuRow[] = [];
  for (const { hardItemName, hardItemDefault: sku } of hardItemList ?? []) {
    if (!hardItemName && !sku?.headImage && !sku?.hardSelectionName) continue;
    if (!sku) break;
    rows.push({
      titleName: hardItemName,
      skuList: [{ ...selectionEntry(sku), smallSkuImg: sku.headImage, bomGroupId: sku.bomGroup?.groupId }],
      detailPage: sku.bomGroup ? 'CurtainSkuDetailPage' : 'HardSkuDetailPage',
    });
  }
  return rows;
}

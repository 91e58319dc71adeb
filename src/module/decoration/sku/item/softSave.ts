import { sameId } from '@/services';
import { getHardVisualImageGroupSkuIds, getVisualImageGroupSkuIds } from '../../decorate/draft/pictures';
import type { HardItem, SoftItem, SoftSku, Space } from '../../decorate/types';

export interface SoftSelectionItemParams {
  softItemName?: string;
  softItemSelectionList?: SoftSku[] | null;
  softItemDefault?: SoftSku | null;
  softItemSelected?: SoftSku | null;
  selectedSkuId?: SoftSku['skuId'];
  softSelectionInfo?: Space | null;
  itemType?: number;
  mattress?: SoftSku | null;
  bed?: SoftSku | null;
  supportDrawCategory?: boolean;
  spaceReplaceMap?: Map<string, SoftItem> | null;
  spaceHardReplaceMap?: Map<string, HardItem> | null;
  softSelectionChangeCallBack?(sku: SoftSku): void;
}

export const isVisual = (sku: SoftSku, { softSelectionInfo, softItemDefault }: SoftSelectionItemParams) =>
  sku.visibleFlag === 1 ||
  (softSelectionInfo?.visibleFlag === 1 && sameId(sku.skuId, softItemDefault?.skuId));

/** What precedes leaving. After the bed warning the tip is preferred to the redraw. */
export function saveStep(sku: SoftSku, params: SoftSelectionItemParams, wasWarned: boolean) {
  const { softItemSelected: before, supportDrawCategory, softSelectionInfo } = params;
  if (!before || sameId(before.skuId, sku.skuId)) return undefined;
  const redraw = supportDrawCategory && softSelectionInfo ? 'redraw' : undefined;
  const tip = isVisual(sku, params) ? 'tip' : undefined;
  return wasWarned ? (tip ?? redraw) : (redraw ?? tip);
}

export function replacementsWith({ skuId }: SoftSku, params: SoftSelectionItemParams) {
  const { softSelectionInfo: space, softItemSelected: before, softItemDefault } = params;
  const others = getVisualImageGroupSkuIds(space, params.spaceReplaceMap).filter(
    (id) => !sameId(id, before?.skuId),
  );
  return {
    skuIdList: skuId === undefined || sameId(skuId, softItemDefault?.skuId) ? others : [...others, skuId],
    replaceHardSkuIds: getHardVisualImageGroupSkuIds(space, params.spaceHardReplaceMap),
  };
}

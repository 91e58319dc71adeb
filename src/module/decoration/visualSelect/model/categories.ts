import { type Id, sameId } from '@/services';
import { ItemKind, ItemStatus } from '../../decorate/DecorateConst';
import { bedToMattressCompare } from '../../decorate/draft/bedFit';
import { chosenChildren, chosenCraft, containedChildren } from '../../decorate/kinds/crafts';
import { furniture, shownFurniture } from '../../decorate/kinds/furniture';
import { switchGroup } from '../../decorate/kinds/groups';
import { rulesOf } from '../../decorate/kinds/itemKinds';
import { material } from '../../decorate/kinds/material';
import { pavedFloor } from '../../decorate/kinds/pavedFloor';
import { tiling } from '../../decorate/kinds/tiling';
import type { HardSku } from '../../decorate/types';
import type { Category, SkuEntry, VisualSpace } from '../types';

const editableKinds = [furniture, material, pavedFloor, tiling, switchGroup];

/** Curtains, ceilings and cabinets are put together in the list editor. */
export const isEditable = (item: Category): boolean =>
  editableKinds.includes(rulesOf(item)) && !(item.isSoft && item.status === ItemStatus.removed);

export const isAddOn = (item?: Category): boolean => item?.isStandardItem === 0;
export const isHeating = (item?: Category): boolean => item?.itemType === ItemKind.system;
export const isSwitchGroup = (item?: Category): boolean => item?.itemType === ItemKind.switchGroup;

export const labelOf = (item: Category) => (item.isSoft ? item.lastCategoryName : item.hardItemName);

export const idOf = (sku?: SkuEntry | null): Id | undefined =>
  sku?.skuGroupId ?? sku?.hardSelectionId ?? sku?.skuId;

/** What an add-on suggests is not part of the design. */
export function designedSku(item: Category): SkuEntry | undefined {
  if (isAddOn(item)) return undefined;
  return (
    (item.isSoft ? item.furnitureDefault : (item.skuGroupVoDefault ?? item.hardItemDefault)) ?? undefined
  );
}

export const chosenSku = (item: Category): SkuEntry | undefined =>
  (item.isSoft ? item.furnitureSelected : (item.skuGroupVoSelected ?? item.hardItemSelected)) ?? undefined;

export const isDesigned = (item: Category, sku: SkuEntry): boolean =>
  sameId(idOf(sku), idOf(designedSku(item)));

export const isCurrent = (item: Category, sku: SkuEntry): boolean =>
  sameId(idOf(sku), idOf(chosenSku(item) ?? designedSku(item)));

export const isOffShelf = (item: Category): boolean =>
  (chosenSku(item)?.skuStatus ?? designedSku(item)?.skuStatus) === 1;

export const hasOffShelfMark = (item: Category, sku: SkuEntry): boolean =>
  (isDesigned(item, sku) && designedSku(item)?.skuStatus === 1) ||
  (isCurrent(item, sku) && chosenSku(item)?.skuStatus === 1);

export const offersChildren = (sku: SkuEntry): boolean => !!sku.processSelected?.hardItemSelection?.length;

/** The children that come with the item's current SKU. */
export function childrenOf(item: Category): HardSku[] {
  if (chosenCraft(item.hardItemSelected)?.selectChildHardItemList)
    return chosenChildren(item.hardItemSelected);
  return containedChildren(designedSku(item));
}

/** An empty list means "no child"; a missing one would read as the design's own. */
export const withChildren = (sku: SkuEntry, selectChildHardItemList: HardSku[]): SkuEntry => ({
  ...sku,
  processSelected: { ...sku.processSelected, selectChildHardItemList },
});

export const bedOf = (space?: VisualSpace) =>
  shownFurniture(space?.optionalSoftResponseList.findLast(({ itemType }) => itemType === ItemKind.bed));

export const fitsBed = (space: VisualSpace | undefined, item: Category, sku: SkuEntry): boolean =>
  item.itemType !== ItemKind.mattress || bedToMattressCompare(bedOf(space), sku);

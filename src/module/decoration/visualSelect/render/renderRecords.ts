import { sameId } from '@/services';
import { ItemKind, ItemStatus } from '../../decorate/DecorateConst';
import { chosenCraft, defaultCraft } from '../../decorate/kinds/crafts';
import { floorEntries, isBorder } from '../../decorate/kinds/pavedFloor';
import { coveredAreas } from '../../decorate/kinds/tiling';
import type { Group, HardItem, SoftSku } from '../../decorate/types';
import { isAddOn } from '../model/categories';
import { getViewId } from '../model/pictures';
import type { VisualState } from '../model/visualState';
import type { Category, RenderRecord, RenderRequestData, VisualSpace } from '../types';

function materialRecord({
  superKey,
  hardItemId,
  hardItemDefault: designed,
  ...item
}: HardItem): RenderRecord {
  const sku = item.hardItemSelected ?? designed;
  return {
    superKey,
    categoryId: hardItemId,
    skuId: designed?.hardSelectionId,
    craftId: defaultCraft(designed)?.processId,
    newSkuId: sku?.hardSelectionId,
    newCraftId: chosenCraft(sku)?.processId,
    lastCategoryId: sku?.lastCategoryId,
    lastCategoryName: sku?.lastCategoryName,
  };
}

const pieceRecord = (
  { superKey, lastCategoryId, lastCategoryName }: Category,
  skuId: RenderRecord['skuId'],
  newSkuId: RenderRecord['skuId'],
): RenderRecord[] =>
  newSkuId == null
    ? []
    : [
        {
          superKey,
          categoryId: lastCategoryId,
          skuId,
          craftId: '',
          newSkuId,
          newCraftId: '',
          lastCategoryId,
          lastCategoryName,
        },
      ];

/** A paved floor's border is a product of its own beside the tile. */
const borderRecords = (floor: HardItem): RenderRecord[] =>
  floorEntries(floor)
    .filter(isBorder)
    .map((hardItemSelected) =>
      materialRecord({
        ...floor,
        hardItemSelected,
        hardItemDefault: floor.floorPavePasteDto?.hardItemDefaultList?.find(isBorder),
      }),
    );

/** What the editor chose must stay in the picture. */
function groupRecords(item: Category): RenderRecord[] {
  const pairs: (Group | null | undefined)[][] = [
    [item.bomGroupDefault ?? item.bomGroupList?.[0], item.bomGroupSelected],
    [item.hardBomGroupDefault ?? item.bomGroup, item.hardBomGroupSelect],
    ...(item.cabinetBomGroup?.replaceBomList ?? []).map((part) => [
      part.bomGroupDefault,
      part.bomGroupSelect,
    ]),
  ];
  return pairs.flatMap(([designed, chosen]) => pieceRecord(item, designed?.groupId, chosen?.groupId));
}

/** One record for each area that the part's SKU covers; only the part's own area has a designed product. */
function tilingRecords(part: HardItem): RenderRecord[] {
  const { skuId, craftId, ...record } = materialRecord(part);
  const { defaultItemId } = part;
  return coveredAreas({ ...(part.hardItemSelected ?? part.hardItemDefault), defaultItemId }).map((area) => ({
    ...record,
    itemType: ItemKind.tiling,
    categoryId: record.lastCategoryId,
    newSkuId: area.skuId,
    newCraftId: area.craftId,
    ...(sameId(area.itemId, defaultItemId) && { skuId, craftId }),
  }));
}

const designedRecord = (item: Category): RenderRecord[] =>
  item.hardItemDefault ? [materialRecord({ ...item, hardItemSelected: undefined })] : [];

function hardRecords(item: Category): RenderRecord[] {
  if (item.putieHardItemList?.length) {
    // A restored tiling has no choice left, but the picture on screen may still show one.
    return item.putieHardItemList
      .filter((part) => part.hardItemSelected || item.isSelected)
      .flatMap(tilingRecords);
  }
  return item.hardItemSelected ? [materialRecord(item), ...borderRecords(item)] : groupRecords(item);
}

export const getHardSkuListForDR = (space: VisualSpace): RenderRecord[] =>
  space.hardItemList
    // What was removed in this visit may still be in the picture on screen.
    .filter((item) => !isAddOn(item) && (item.status !== ItemStatus.removed || item.isSelected))
    .flatMap((item) => (item.status === ItemStatus.removed ? designedRecord(item) : hardRecords(item)));

/** That of the chosen product, which may differ from the item's. */
const categoryOf = (sku?: SoftSku | null): Pick<Category, 'lastCategoryId' | 'lastCategoryName'> =>
  sku?.lastCategoryId == null
    ? {}
    : { lastCategoryId: sku.lastCategoryId, lastCategoryName: sku.lastCategoryName };

const getSoftSkuListForDR = (space: VisualSpace): RenderRecord[] =>
  space.optionalSoftResponseList.flatMap((item) => [
    ...pieceRecord(
      { ...item, ...categoryOf(item.furnitureSelected) },
      item.furnitureDefault?.skuId,
      item.furnitureSelected?.skuId,
    ),
    ...groupRecords(item),
  ]);

export const getSkuDataForDR = (state: VisualState, space: VisualSpace): RenderRequestData => ({
  hardSkuList: getHardSkuListForDR(space),
  softSkuList: getSoftSkuListForDR(space),
  roomId: space.spaceDesignId,
  linkageSpaceType: space.linkageSpaceType,
  viewId: getViewId(state, space.spaceDesignId),
});

/** Names what a request shows, for comparison. A record of the designed product is no choice. */
export const choicesIn = ({ softSkuList, hardSkuList }: RenderRequestData): string =>
  [...softSkuList, ...hardSkuList]
    .filter((record) => !sameId(record.newSkuId, record.skuId) || !sameId(record.newCraftId, record.craftId))
    .map(({ superKey, newSkuId, newCraftId }) => [superKey, newSkuId, newCraftId].join())
    .join(';');

export const getItemNameFromSelect = (records: RenderRecord[]): string =>
  JSON.stringify(records.map(({ lastCategoryName }) => lastCategoryName));

/*
 * Builds checklist rows from the hard and soft items of a contract, showing what was selected
 * without prices or replacements. An item's bomFlag decides the form: a cabinet becomes a
 * one-piece row of its own, a group opens the curtain page, and the rest open the hard or soft
 * page. For soft items the cabinet flag sits on the item itself, but the group flag on the
 * selected furniture.
 */
import type { RoomPicture } from '../../decorate/types';
import {
  BomFlag,
  type ChecklistHardItem,
  type ChecklistSoftItem,
  type ChecklistSpace,
  FurnitureType,
} from '../types';
import {
  isCustomCurtain,
  joinWords,
  packageEntries,
  pieces,
  type SkuRow,
  type SkuRowEntry,
  selectionEntry,
} from './SkuRow';

/**
 * Falls back to the head image, so the list has at least one picture, though its url may be
 * undefined.
 */
export const spacePictures = ({ roomPictureDtoList, headImage }: ChecklistSpace): RoomPicture[] =>
  roomPictureDtoList?.length ? roomPictureDtoList : [{ pictureUrl: headImage }];

const cabinetRow = (titleName: string | undefined, entry: SkuRowEntry): SkuRow => ({
  titleName,
  skuList: [{ ...entry, itemCount: pieces(1), furnitureType: FurnitureType.custom }],
  detailPage: 'CustomAmbryDetailPage',
});

function hardEntries({ hardItemSelected: sku, hardPackageSelected, bomFlag }: ChecklistHardItem) {
  if (!sku) return packageEntries(hardPackageSelected);
  const itemCount = bomFlag === BomFlag.counted ? pieces(sku.productCount) : undefined;
  // Only the first companion of the process is listed. It keeps the image, description and process
  // of the main item and replaces just id and name.
  const companions = (sku.processSelected?.hardItemSelection ?? [])
    .slice(0, 1)
    .map(({ hardSelectionId, hardSelectionName }) =>
      selectionEntry({ ...sku, hardSelectionId, hardSelectionName }),
    );
  return [{ ...selectionEntry(sku), itemCount }, ...companions];
}

export function contractHardRow(item: ChecklistHardItem, spaceImage: RoomPicture[]): SkuRow {
  const { hardItemName, hardItemDesc: skuName, hardItemImage: smallSkuImg, guiBomGroupQueryList } = item;
  // Tested before any selection is read, because a cabinet is described by the item's own fields.
  if (item.bomFlag === BomFlag.cabinet)
    return cabinetRow(hardItemName, { skuName, smallSkuImg, guiBomGroupQueryList, spaceImage });
  return {
    titleName: hardItemName,
    skuList: hardEntries(item),
    detailPage: item.bomFlag === BomFlag.group ? 'CurtainSkuDetailPage' : 'HardSkuDetailPage',
  };
}

export function contractSoftRow(item: ChecklistSoftItem, spaceImage: RoomPicture[]): SkuRow {
  const { itemName: skuName, itemImage: smallSkuImg, guiBomGroupQueryList, furnitureSelected: sku } = item;
  if (item.bomFlag === BomFlag.cabinet)
    return cabinetRow(item.category, { skuName, smallSkuImg, guiBomGroupQueryList, spaceImage });
  const isBom = sku?.bomFlag === BomFlag.group;
  // Without selected furniture there is no entry, and the row is kept with an empty list.
  const entry = sku && {
    skuName: joinWords(isBom || isCustomCurtain(item.lastCategoryId) ? '' : sku.brand, sku.furnitureName),
    smallSkuImg: sku.smallImage,
    itemCount: pieces(sku.itemCount),
    defaultSkuId: sku.skuId,
    bomGroupId: sku.skuId,
    furnitureType: sku.furnitureType,
    isBom,
  };
  return {
    titleName:
      sku?.furnitureType === FurnitureType.madeToMeasure ? item.rootCategoryName : item.lastCategoryName,
    skuList: entry ? [entry] : [],
    detailPage: isBom ? 'CurtainSkuDetailPage' : 'SoftSkuDetailPage',
  };
}

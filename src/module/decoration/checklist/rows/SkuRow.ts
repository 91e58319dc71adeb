/*
 * Shapes one line of a checklist and opens the detail page behind it. The row builders for basic,
 * contract and draft lists turn their items into SkuRow objects with the helpers here. The row,
 * not the entry, names the detail page; an entry goes with that name to openSkuEntry, which picks
 * the parameters for the page.
 */
import type { Navigation } from 'pre_box';
import { type Id, sameId } from '@/services';
import type { CabinetQueryItem } from '../../custom/types';
import { DecorateConst } from '../../decorate/DecorateConst';
import type { HardPackage, HardSku, ProductRow, RoomPicture, Space } from '../../decorate/types';
import { goSkuDetailPage } from '../../solution/spaces/goSkuDetailPage';

export interface SkuRowEntry {
  skuName?: string;
  smallSkuImg?: string;
  skuPrice?: string;
  itemCount?: string;
  furnitureType?: number;
  isBom?: boolean;
  defaultSkuId?: Id | null;
  bomGroupId?: Id | null;
  guiBomGroupQueryList?: CabinetQueryItem[];
  spaceImage?: RoomPicture[];
  /** Of a draft's group or cabinet: which page shows it depends on its kind. */
  product?: ProductRow;
}

/** One category of a checklist. */
export interface SkuRow {
  titleName?: string;
  titleSmallText?: string;
  skuList: SkuRowEntry[];
  detailPage: 'HardSkuDetailPage' | 'SoftSkuDetailPage' | 'CurtainSkuDetailPage' | 'CustomAmbryDetailPage';
}

export const isWholeHouse = ({ spaceUsageName }: Space) => spaceUsageName === '全屋';

export const isCustomCurtain = (categoryId?: Id) =>
  [DecorateConst.CUSTOMIZED_CURTAINS_ID, DecorateConst.NEW_CUSTOMIZED_CURTAINS_ID].some((id) =>
    sameId(id, categoryId),
  );

/**
 * Drops null, undefined and empty words, so a missing part leaves no double space.
 */
export const joinWords = (...words: (string | null | undefined)[]) => words.filter(Boolean).join(' ');

export const pieces = (count?: number | null) => `${count ?? 0}件`;

export const selectionEntry = (sku: HardSku): SkuRowEntry => ({
  skuName: joinWords(sku.hardSelectionName, sku.hardSelectionDesc, sku.processSelected?.processName),
  smallSkuImg: sku.smallImage,
  defaultSkuId: sku.hardSelectionId,
  bomGroupId: sku.hardSelectionId,
});

/**
 * Both ids come from the package's hardSelectionId, not from its own id. No package gives an empty
 * list, which callers can spread.
 */
export function packageEntries(pack?: HardPackage | null, skuPrice?: string): SkuRowEntry[] {
  if (!pack) return [];
  const { packageName, packageDesc, packageSmallUrl: smallSkuImg, hardSelectionId: id } = pack;
  const skuName = joinWords(packageName, packageDesc);
  return [{ skuName, smallSkuImg, skuPrice, defaultSkuId: id, bomGroupId: id }];
}

export function openSkuEntry(
  navigation: Pick<Navigation, 'navigate'>,
  detailPage: SkuRow['detailPage'],
  entry: SkuRowEntry,
): void {
  // A draft's group or cabinet is handled first, whatever page its row names; of that name only
  // hard or not is passed on.
  if (entry.product) {
    goSkuDetailPage(navigation, detailPage === 'HardSkuDetailPage', entry.product);
  } else if (detailPage === 'CurtainSkuDetailPage') {
    navigation.navigate(detailPage, { groupId: entry.bomGroupId ?? undefined, type: 1 });
  } else if (detailPage === 'CustomAmbryDetailPage') {
    const headerImage = entry.spaceImage?.[0]?.pictureUrl;
    navigation.navigate(detailPage, { queryList: entry.guiBomGroupQueryList, headerImage });
  } else {
    // The one id goes out as both skuId and groupId, and null becomes undefined, so neither
    // parameter is ever null.
    const { furnitureType, isBom } = entry;
    const skuId = entry.defaultSkuId ?? undefined;
    navigation.navigate(detailPage, {
      skuId,
      groupId: skuId,
      furnitureType,
      type: isBom ? 1 : furnitureType,
    });
  }
}

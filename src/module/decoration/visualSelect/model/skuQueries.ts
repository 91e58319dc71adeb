import { MathUtils } from '@/component/common/money/MathUtils';
import { sameId } from '@/services';
import { ItemKind } from '../../decorate/DecorateConst';
import { presentIds } from '../../decorate/draft/spaces';
import { defaultCraft } from '../../decorate/kinds/crafts';
import { shownFurniture } from '../../decorate/kinds/furniture';
import type { Solution } from '../../decorate/types';
import type { Category, SortChoice, VisualSpace } from '../types';
import type { HardQuery, SoftQuery, SortFields } from '../VisualSelectService';
import { PAGE_SIZE, visualConstants } from '../visualConstants';
import { bedOf, isAddOn, isHeating } from './categories';
import { heatedRoomIds } from './spaces';

/** Beds of this category suggest no mattress. */
const anyMattressCategory = 5011;

export const roomIdOf = (space?: VisualSpace) => space?.newRoomId ?? space?.spaceDesignId;

export const idsOfSolution = (solution?: Solution | null) => ({
  solutionId: solution?.solutionId,
  solutionVersionId: solution?.solutionVersionId,
});

export function combinationSorting({ data, lift }: SortChoice, isSoft?: boolean): SortFields {
  const keys = visualConstants.basisFilterParams;
  const direction = lift ? 1 : 2;
  return {
    intelligentSort: data === keys.default && isSoft ? 1 : 0,
    priceSort: data === keys.price ? direction : 0,
    salesSort: data === keys.sales ? direction : 0,
  };
}

export function hardQuery(item: Category, space: VisualSpace, spaces: VisualSpace[]): HardQuery {
  const sku = item.hardItemDefault;
  return {
    spaceId: roomIdOf(space),
    classifyId: item.hardItemClassId,
    selectedCraftId: defaultCraft(item.hardItemSelected ?? sku)?.processId,
    categoryIdList: [],
    ...(!isAddOn(item) && {
      hardItemId: sku?.hardSelectionId ?? undefined,
      craftId: defaultCraft(sku)?.processId,
      categoryIdList: presentIds([item.lastCategoryId]),
      oldItemIdList: [sku?.itemId ?? defaultCraft(sku)?.itemId],
      filterNonModelSkuFlag: isHeating(item) ? undefined : '1',
    }),
    ...(item.itemType === ItemKind.tiling && { replaceType: ItemKind.tiling }),
    ...(isHeating(item) && { newRoomIdList: heatedRoomIds(spaces) }),
    ...(item.setFlag ? { setNo: sku?.setNo, setVersion: sku?.setVersion } : {}),
  };
}

/** The service puts these two in front of the list and leaves them out of the rest. */
export function pinnedSkus(item: Category) {
  const ids = presentIds([item.furnitureSelected?.skuId, item.furnitureDefault?.skuId]);
  return { selectedSkuId: ids[0], excludeSkuIdList: ids.length ? ids : [0] };
}

function bedFields(space: VisualSpace): Partial<SoftQuery> {
  const bed = bedOf(space);
  if (!bed || sameId(bed.lastCategoryId, anyMattressCategory)) return { itemSize: bed?.itemSize };
  return {
    itemSize: bed.itemSize,
    suggestMattressLength: bed.suggestMattressLength,
    suggestMattressWidth: bed.suggestMattressWidth,
    suggestMattressMinHeight: bed.suggestMattressMinHeight,
    suggestMattressMaxHeight: bed.suggestMattressMaxHeight,
  };
}

export function softQuery(item: Category, space: VisualSpace, solution: Solution | null): SoftQuery {
  const sku = item.furnitureDefault ?? {};
  return {
    pageNo: 1,
    pageSize: PAGE_SIZE,
    length: sku.length,
    categoryLevelTwoId: sku.categoryLevelTwoId,
    itemType: item.itemType,
    ...(item.itemType === ItemKind.mattress && bedFields(space)),
    searchCondition: {
      baseSkuCount: sku.itemCount,
      baseSkuId: sku.skuId,
      furnitureType: shownFurniture(item)?.furnitureType,
      baseSkuTotalPrice: MathUtils.roundNumber((sku.price ?? 0) * (sku.itemCount ?? 0)),
      sort: '0',
      lengthRange: { maxValue: '', minValue: '' },
      brandIdList: [],
      categoryIdList: presentIds([item.lastCategoryId]),
      propertyValueIdList: [],
      styleId: null,
      ...pinnedSkus(item),
      ...combinationSorting({ data: 'DEFAULT', lift: true }, true),
      ...(item.setFlag
        ? { ...idsOfSolution(solution), setNo: sku.setNo, setVersion: sku.setVersion ?? sku.serVersion }
        : {}),
    },
  };
}

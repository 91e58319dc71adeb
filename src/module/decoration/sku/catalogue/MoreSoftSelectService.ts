/*
 * Turns the page's launch params and the server's filter conditions into the catalogue the page
 * works with, and builds the requests for the candidate list. `readConditions` comes first and
 * fixes the reset value and the default categories; `firstQuery` starts a query from these;
 * `listRequest` joins params, catalogue and query for each page number. The service class wraps
 * these pure steps with the actual calls.
 */
import { ask, type Id, sameId } from '@/services';
import { HttpDecorateApi } from '../../decorate/api/HttpDecorateApi';
import { DecorateFilterConst } from '../../decorate/DecorateConst';
import type { HardItem, SoftSku, Space } from '../../decorate/types';
import { pageSize } from '../components/useFilteredList';
import { SkuService } from '../SkuService';
import type { FilterConditions, FilterValue, ReplaceSkuQuery } from '../types';
import { emptyRange, idsOf, SectionId, sectionOf } from './filterSections';

export interface MoreSoftSelectParams {
  softItemDefault?: SoftSku | null;
  softItemSelected?: SoftSku | null;
  /** What the opener lists itself. */
  skuIds?: Id[];
  /** Handed back as it came. */
  filterData?: unknown;
  itemType?: number;
  /** The space's current mattress; for a lamp, its current lamp. */
  mattress?: SoftSku | null;
  bed?: SoftSku | null;
  supportDrawCategory?: boolean;
  /** Opened straight from the editor, for a mattress or a lamp. */
  directTo?: boolean;
  freeAble?: number;
  spaceId?: Id;
  skuId?: Id;
  furnitureType?: number;
  selectedSkuId?: Id;
  spaceSelectionInfo?: Space | null;
  spaceHardReplaceMap?: Map<string, HardItem> | null;
  selectCallBack?(sku: SoftSku, filterData: unknown): void;
}

/**
 * The filter panel's value plus what the chips and menus choose. Sort and style are whole entries,
 * and only their ids are sent.
 */
interface CatalogueQuery extends FilterValue {
  bannerSelectList: Id[];
  sort: (typeof DecorateFilterConst.sortList)[number];
  style: (typeof DecorateFilterConst.styleList)[number];
}

/**
 * Skips missing items and items without an id, since `flatMap` drops the empty arrays: [null, {
 * skuId: 7 }] gives [7].
 */
const getListIds = (list: (SoftSku | null | undefined)[]) => list.flatMap((sku) => sku?.skuId ?? []);

export function readConditions(
  conditions: FilterConditions,
  { softItemDefault, directTo, bed }: MoreSoftSelectParams,
) {
  const { bannerPropertyId, needDisplayPropertyIds } = conditions.needDisplayProperties ?? {};
  const sections = needDisplayPropertyIds?.map((id) => sectionOf(conditions, id));
  // The loose comparison catches null and undefined but keeps an id of 0.
  const ownCategory = softItemDefault?.lastCategoryId == null ? [] : [softItemDefault.lastCategoryId];
  // Without display properties there are no sections, and this stays empty even if the conditions
  // carry types.
  const allCategories = sections ? idsOf(sectionOf(conditions, SectionId.type).options) : [];
  const sizes = sections?.find(({ propertyId }) => propertyId === SectionId.size)?.options;
  // What a reset returns to, and also the first query. From the editor it covers all listed
  // categories, and with a bed it preselects the sizes whose name equals the bed's `itemSize`
  // exactly; no match means no size filter. Otherwise it is the item's own category.
  const resetValue: FilterValue = {
    brandIdList: [],
    categoryIdList: directTo ? allCategories : ownCategory,
    propertyValueIdList: directTo && bed ? idsOf(sizes?.filter(({ name }) => name === bed.itemSize)) : [],
    lengthRange: emptyRange,
  };
  // An empty title also falls back to the general one, because `||` is used rather than `??`.
  return {
    title: conditions.pageTitle || '更多选配',
    sections,
    bannerList: bannerPropertyId ? sectionOf(conditions, bannerPropertyId).options : [],
    resetValue,
    /** Asked for while no category is chosen. */
    defaultCategoryIdList: sections || directTo ? allCategories : ownCategory,
  };
}

export type Catalogue = ReturnType<typeof readConditions>;

/**
 * Takes the first sort and style entries themselves, not copies, as the menus recognise the
 * unfiltered state by identity.
 */
export const firstQuery = ({ resetValue }: Catalogue): CatalogueQuery => ({
  ...resetValue,
  bannerSelectList: [],
  sort: DecorateFilterConst.sortList[0],
  style: DecorateFilterConst.styleList[0],
});

/**
 * An empty category choice is replaced by the defaults: with defaults [3, 4], [] sends [3, 4] and
 * [4] sends [4]. Banner choices travel in the same list as the panel's property values, banner ids
 * first.
 */
export function listRequest(
  params: MoreSoftSelectParams,
  catalogue: Catalogue,
  query: CatalogueQuery,
  pageNo: number,
): ReplaceSkuQuery {
  const { softItemDefault: base, directTo, mattress, bed } = params;
  // The items left out of an editor-opened list. If mattress and base are both SKU 7, only [7] is
  // excluded; with mattress 9 and base 7 it is [9, 7]. Pages opened from another list exclude the
  // opener's `skuIds` instead.
  const held = sameId(mattress?.skuId, base?.skuId) ? [base] : [mattress, base];
  // The bed's measurements go along only when the page was opened from the editor and a bed is
  // known. Otherwise the spread adds no fields at all.
  return {
    pageNo,
    pageSize,
    itemType: params.itemType,
    ...(directTo &&
      bed && {
        itemSize: bed.itemSize,
        suggestMattressWidth: bed.suggestMattressWidth,
        suggestMattressLength: bed.suggestMattressLength,
        suggestMattressMinHeight: bed.suggestMattressMinHeight,
        suggestMattressMaxHeight: bed.suggestMattressMaxHeight,
      }),
    searchCondition: {
      freeAble: params.freeAble,
      baseSkuId: base?.skuId,
      baseSkuCount: base?.itemCount,
      baseSkuTotalPrice: base?.price,
      furnitureType: base?.furnitureType,
      brandIdList: query.brandIdList,
      categoryIdList: query.categoryIdList.length ? query.categoryIdList : catalogue.defaultCategoryIdList,
      excludeSkuIdList: directTo ? getListIds(held) : params.skuIds,
      lengthRange: query.lengthRange,
      propertyValueIdList: [...query.bannerSelectList, ...query.propertyValueIdList],
      sort: query.sort.id,
      styleId: query.style.id,
      selectedSkuId: directTo ? mattress?.skuId : null,
      ...(params.supportDrawCategory && { modelFlag: 1 }),
    },
  };
}

export class MoreSoftSelectService {
  static getListIds = getListIds;

  static async queryConditionByLastCategoryId(params: MoreSoftSelectParams): Promise<Catalogue> {
    const lastCategoryId = params.softItemDefault?.lastCategoryId;
    return readConditions(await ask(SkuService.queryConditionByLastCategoryId, { lastCategoryId }), params);
  }

  /** Returns the loader of the list's pages. Opened from the editor, the designer's list is requested first, once. */
  static queryReplaceSkuByConditions(params: MoreSoftSelectParams, catalogue: Catalogue) {
    const { spaceId, itemType, softItemDefault: base } = params;
    // Lives as long as the loader returned below, so pages loaded through the same loader share
    // it.
    let recommended: Promise<unknown> | undefined;
    return async (pageNo: number, query: CatalogueQuery) => {
      if (params.directTo) {
        const { skuId, furnitureType } = base ?? {};
        // The promise is stored before it is awaited, so a second page asked for meanwhile waits
        // for the same request instead of sending another. Its answer is not used here; only the
        // order of the calls matters.
        recommended ??= HttpDecorateApi.querySoftSkuList.send({
          spaceId,
          skuId,
          selectedSkuId: skuId,
          furnitureType,
          itemType,
        });
        await recommended;
      }
      const { skuList } = await ask(
        SkuService.queryReplaceSkuByConditions,
        listRequest(params, catalogue, query, pageNo),
      );
      // `rows` is undefined when the answer has no `skuList`, so the caller has to accept that.
      return { rows: skuList };
    };
  }
}

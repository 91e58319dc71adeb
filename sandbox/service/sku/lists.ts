import type { HardSkuListItem } from '@/module/decoration/custom/types';
import { type Body, number, Refusal } from '../endpoint';
import type { BodyOf, Handlers } from '../handlers';

import { findCategory, relatedCategories } from '../solution/catalogue/categories';
import { noBorder } from '../solution/catalogue/skus';
import { idsOf, listOf } from '../solution/requests';
import { defaultSkuOf, softItemView } from '../solution/views/items';
import { skuPicture } from '../solution/views/pictures';
import { groupView, hardSkuView, softSkuView } from '../solution/views/skus';
import { askedSlot, offersFor, slotOfClass, sortedBy } from './slots';

function groups(spaceId: unknown, { defaultGroupId }: Body): HardSkuListItem[] {
  const item = askedSlot(spaceId, defaultGroupId);
  return offersFor(item).map((sku) => ({ bomGroup: groupView(item, sku) }));
}

function materials(body: BodyOf<'/productprogram/v529/queryHardSkuList'>): HardSkuListItem[] {
  const item =
    body.areaId || body.hardItemId
      ? askedSlot(body.spaceId, body.areaId, body.hardItemId)
      : slotOfClass(body.spaceId, body.classifyId);
  const categoryIds = idsOf(body.categoryIdList);
  const selectedId = number(body.selectedHardItemId) || item.skuId;
  const isFloor = body.oldSkuList !== undefined || body.needAddNoSelectOption !== undefined;
  return [...sortedBy(offersFor(item), body), ...(body.needAddNoSelectOption ? [noBorder] : [])]
    .filter(({ category }) => !categoryIds.length || categoryIds.includes(category.id))
    .filter(({ skuId }) => !body.defaultNeedRemove || skuId !== item.skuId)
    .map((sku) => {
      const isSelected = sku.skuId === selectedId;
      const view = hardSkuView(item, sku, { craftId: isSelected ? number(body.selectedCraftId) : undefined });
      return isFloor ? { ...view, selectSelection: isSelected } : view;
    });
}

export const listHandlers: Handlers = {
  /** The designer's short list: the default and what has its style. */
  '/productprogram/v529/querySoftSkuList': ({ spaceId, skuId }, { world }) => {
    const item = askedSlot(spaceId, skuId);
    const offers = offersFor(item);
    const shortList = offers.filter((sku) => sku.style === defaultSkuOf(item).style || sku.isGift);
    const next = offers.find((sku) => !shortList.includes(sku));
    const more = { hasMore: Boolean(next), moreImageUrl: next && skuPicture(next) };
    return {
      ...softItemView(world, item),
      furnitureList: shortList.map((sku, index) => ({ ...softSkuView(item, sku), ...(index === 0 && more) })),
    };
  },

  '/productprogram/v529/queryHardSkuList': (body) =>
    body.bomParam ? groups(body.spaceId, listOf([body.bomParam])[0] ?? {}) : materials(body),

  '/productprogram/queryRelationCategory': ({ categoryId }) => {
    const category = findCategory(categoryId);
    if (!category) throw new Refusal('商品分类不存在');
    return {
      relationCategoryList: relatedCategories(category).map(({ id, name }) => ({
        categoryId: id,
        categoryName: name,
      })),
    };
  },
};

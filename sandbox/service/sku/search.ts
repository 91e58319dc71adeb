import type { ReplaceCandidate } from '@/module/decoration/sku/types';
import { type Body, number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { pageOf } from '../page';
import { findSku } from '../solution/catalogue/catalogue';
import { brands, type Category, type CategoryKey, findCategory } from '../solution/catalogue/categories';
import { finishes } from '../solution/catalogue/colors';
import type { Sku } from '../solution/catalogue/skus';
import { idsOf, listOf } from '../solution/requests';
import { softSkuView } from '../solution/views/skus';
import { offersFor, slotOfDefault, sortedBy } from './slots';

const Section = { type: -1, brand: -2, length: -3, size: 51, material: 61, color: 62 };

/** The filter has a drawing for the length of these. */
const drawnFurniture: CategoryKey[] = ['sofa', 'coffeeTable', 'sideboard', 'nightstand'];

const properties = [
  { id: Section.size, name: '尺寸', values: ({ sizes }: Category) => sizes, of: (sku: Sku) => sku.size },
  {
    id: Section.material,
    name: '材质',
    values: ({ materials }: Category) => materials,
    of: (sku: Sku) => sku.material,
  },
  {
    id: Section.color,
    name: '颜色',
    values: ({ finish }: Category) => finishes[finish].map(({ name }) => name),
    of: (sku: Sku) => sku.color.name,
  },
];

/** The styles of the catalogue behind each entry of the app's style menu. */
const menuStyles: Record<number, number[]> = { 7: [5], 6: [3, 6], 4: [7, 8], 5: [1, 2, 4] };

const valueId = (propertyId: number, index: number) => propertyId * 100 + index;
const brandId = (brand: string) => brands.indexOf(brand) + 1;
/** A category's models are offered as its sub-categories. */
const modelId = (category: Category, model: number) => category.id * 100 + model + 1;

const propertiesOf = (category: Category) =>
  properties.map(({ id, name, values }) => ({
    propertyId: id,
    propertyName: name,
    propertyValueList: values(category).map((propertyValue, index) => ({
      propertyValueId: valueId(id, index),
      propertyValue,
    })),
  }));

/** Within one section any chosen value will do; a section without a choice lets everything pass. */
function allows(chosen: number[], offered: number[], own: number): boolean {
  return chosen.includes(own) || !offered.some((id) => chosen.includes(id));
}

function matches(sku: Sku, condition: Body): boolean {
  const { category } = sku;
  // Chips send their ids as property values, also when they are categories.
  const values = idsOf(condition.propertyValueIdList);
  const models = category.models.map((_, model) => modelId(category, model));
  const [{ minValue, maxValue } = {}] = listOf([condition.lengthRange]);
  const length = Number.parseInt(sku.size, 10) || 0;
  return (
    [values, idsOf(condition.categoryIdList)].every((ids) => allows(ids, models, models[sku.model])) &&
    allows(idsOf(condition.brandIdList), brands.map(brandId), brandId(sku.brand)) &&
    properties.every(({ id, values: valuesOf, of }) => {
      const ids = valuesOf(category).map((_, index) => valueId(id, index));
      return allows(values, ids, ids[valuesOf(category).indexOf(of(sku))]);
    }) &&
    (menuStyles[number(condition.styleId)]?.includes(sku.style.id) ?? true) &&
    length >= number(minValue, 0) &&
    length <= number(maxValue, Number.POSITIVE_INFINITY)
  );
}

const modelsOf = (category: Category) =>
  category.models.map((categoryName, model) => ({ categoryId: modelId(category, model), categoryName }));

export const searchHandlers: Handlers = {
  '/sku/v730/queryPropertyListByLastCategoryId': ({ lastCategoryId }) => {
    const category = findCategory(lastCategoryId);
    if (!category) throw new Refusal('商品分类不存在');
    return { categoryList: modelsOf(category), propertyList: propertiesOf(category) };
  },

  '/sku/v540/queryConditionByLastCategoryId': ({ lastCategoryId }) => {
    const category = findCategory(lastCategoryId);
    if (!category) throw new Refusal('商品分类不存在');
    const measure = drawnFurniture.includes(category.key) ? Section.length : Section.size;
    return {
      pageTitle: `更多${category.name}`,
      needDisplayProperties: {
        bannerPropertyId: category.key === 'mattress' ? Section.material : Section.type,
        needDisplayPropertyIds: [Section.type, Section.brand, measure, Section.material, Section.color],
      },
      categoryList: modelsOf(category),
      brandList: category.section.brands.map((brandName) => ({ brandId: brandId(brandName), brandName })),
      propertyList: propertiesOf(category),
    };
  },

  '/sku/v540/queryReplaceSkuByConditions': (body, { world }) => {
    const [condition = {}] = listOf([body.searchCondition]);
    const item = slotOfDefault(condition.baseSkuId, condition.baseSkuCount, condition.freeAble);
    const excluded = idsOf(condition.excludeSkuIdList);
    const direction = [0, 1, -1][number(condition.sort)] ?? 0;
    const found = sortedBy(offersFor(item), condition)
      .filter((sku) => !excluded.includes(sku.skuId) && matches(sku, condition))
      .sort((a, b) => direction * (a.price - b.price));
    // Without the designer's list before it, the catalogue itself must offer the way back to the default.
    const pinned = (
      condition.selectedSkuId ? [...new Set([number(condition.selectedSkuId), item.skuId])] : []
    )
      .flatMap((skuId) => findSku(world, skuId) ?? [])
      .filter((sku) => sku.category === item.category && excluded.includes(sku.skuId) && !sku.isOffShelf);
    const isMisfit = (sku: Sku) =>
      sku.category.key === 'mattress' &&
      Boolean(body.itemSize) &&
      (sku.size !== text(body.itemSize) ||
        (sku.mattressHeight ?? 0) > number(body.suggestMattressMaxHeight, Number.POSITIVE_INFINITY));
    const view = (sku: Sku): ReplaceCandidate => ({
      ...softSkuView(item, sku),
      itemId: undefined,
      errorStatus: isMisfit(sku) ? 1 : 0,
    });
    const skus = [...pinned, ...found];
    return { skuList: pageOf(skus, body.pageNo, body.pageSize).items.map(view), totalRecords: skus.length };
  },
};

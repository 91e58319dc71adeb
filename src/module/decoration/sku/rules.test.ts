import { expect, test } from 'vitest';
import type { HardSku, SoftSku } from '../decorate/types';
import { fitBlocks } from './catalogue/fitChecks';
import { firstQuery, listRequest, readConditions } from './catalogue/MoreSoftSelectService';
import {
  childrenOf,
  craftDifference,
  getPriceChange,
  getWholehardItemSelected,
  preparedSku,
  withCraft,
} from './item/hardChoice';
import { saveStep } from './item/softSave';
import { bedReminder } from './skuFit';

const WASTE = '可能有空间浪费';
const TOO_BIG = '可能会放置不下';

test.each([
  [5001, '2400*900*800', '2182*900*800', []],
  [5001, '2400*900*800', '2666*900*800', []],
  [5001, '2400*900*800', '2181*900*800', [WASTE]],
  [5001, '2400*900*800', '2667*900*800', [TOO_BIG]],
  [5013, '1200*600*400', '1210*600*400', [TOO_BIG]],
  [5013, '1200*600*400', '1200*600', [WASTE]],
  [5008, '1800*2000', '1800*2000', []],
  [5008, '1800*2000', '2000*1900', [WASTE, '别忘记连同床垫一起替换哦']],
  [5008, '1800*2000', '2000*2200', [TOO_BIG, '别忘记连同床垫一起替换哦']],
  [5058, '1800*2000', '1800*2000', ['您选择的床垫的尺寸规格可能和床不匹配']],
  [9999, '1200*600*400', '3000*600*400', []],
])('in category %i, %s replaced by %s gives %j', (categoryLevelTwoId, designed, itemSize, verdicts) => {
  const blocks = fitBlocks(
    { categoryLevelTwoId, itemSize: designed },
    { itemSize },
    { mattress: '1800*2000' },
  );
  expect(blocks.map(({ verdict }) => verdict)).toEqual(verdicts);
});

test('the bed reminder gives the thickness in centimetres, and none when the bed has no limit', () => {
  expect(bedReminder({ itemSize: '1500*2000', suggestMattressMaxHeight: 235 })).toContain(
    '厚度不超过23.5厘米',
  );
  expect(bedReminder({ itemSize: '1500*2000' })).not.toContain('厚度');
});

test.each<[SoftSku, boolean, boolean, string | undefined]>([
  [{ skuId: 1, visibleFlag: 1 }, true, false, undefined],
  [{ skuId: 2, visibleFlag: 1 }, true, false, 'redraw'],
  [{ skuId: 2, visibleFlag: 1 }, true, true, 'tip'],
  [{ skuId: 2, visibleFlag: 1 }, false, false, 'tip'],
  [{ skuId: 2 }, false, false, undefined],
])(
  'saving %j (drawable %s, after the bed warning %s) leads to %s',
  (sku, supportDrawCategory, wasWarned, step) => {
    const params = { softItemSelected: { skuId: 1 }, softSelectionInfo: {}, supportDrawCategory };
    expect(saveStep(sku, params, wasWarned)).toBe(step);
  },
);

const priced = (price: number, priceDiff = 0): HardSku => ({
  hardSelectionId: 1,
  processSelected: { processId: 1, price, priceDiff },
});

test('hard prices depend on the mode of the item, and a craft difference is exact', () => {
  expect(getPriceChange(priced(99.5), { isFromUncontain: true })).toBe('+99.50元');
  expect(getPriceChange(priced(700, -300), {})).toBe('-300元');
  expect(getPriceChange(priced(700), {})).toBe('+0元');
  expect(craftDifference(priced(130.1), priced(100), {})).toBe('+30.1元');
});

test('"no boiler" is offered once however often the list is prepared, and is handed back only as the choice', () => {
  const mode = { classifyId: 128, isFromWhole: true, isStandardItem: 1 };
  const heating = {
    hardSelectionId: 5,
    hardProcessList: [{ processId: 7, hardItemSelection: [priced(8000)] }],
  };
  const once = preparedSku(heating, heating, mode);
  const twice = preparedSku(once, once, mode);
  const [, noBoiler, ...others] = childrenOf(twice);
  expect([noBoiler.hardSelectionDesc, others]).toEqual(['不需要锅炉（开发商已提供锅炉）', []]);

  const result = getWholehardItemSelected(withCraft(twice, { selectChildHardItem: noBoiler }));
  expect(childrenOf(result)).toHaveLength(1);
  expect(result.processSelected?.selectChildHardItemList).toEqual([noBoiler]);
});

test("the mattress list starts at the bed's size, and leaves out the held mattress once", () => {
  const mattress = { skuId: 4, lastCategoryId: 9 };
  const params = { directTo: true, softItemDefault: mattress, mattress, bed: { itemSize: '1500*2000' } };
  const propertyValueList = ['1800*2000', '1500*2000'].map((propertyValue, propertyValueId) => ({
    propertyValue,
    propertyValueId,
  }));
  const catalogue = readConditions(
    {
      needDisplayProperties: { needDisplayPropertyIds: [-1, 51] },
      categoryList: [{ categoryId: 9 }, { categoryId: 10 }],
      propertyList: [{ propertyId: 51, propertyValueList }],
    },
    params,
  );
  const query = { ...firstQuery(catalogue), categoryIdList: [], bannerSelectList: [77] };
  expect(listRequest(params, catalogue, query, 1)).toMatchObject({
    itemSize: '1500*2000',
    searchCondition: {
      excludeSkuIdList: [4],
      selectedSkuId: 4,
      categoryIdList: [9, 10],
      propertyValueIdList: [77, 1],
    },
  });
});

/*
 * Checks the rules behind the comparison pages on plain data, with nothing mounted and no host.
 * The tests cover which drafts can be selected, what a cell shows, when a row is highlighted or a
 * space can be jumped to, and how solutions are sorted into columns.
 */
import { expect, test } from 'vitest';
import { compareKeysOf, obstacleOf, preselect, toggle } from './drafts/select/selection';
import { canJumpTo, differ, hardCell, perDraft, softCell, spaceDesignCell } from './drafts/table/cells';
import type { CompareHardEntry, DraftListItem } from './drafts/types';
import { combImgData, combSoftData } from './solutions/tables';
import type { ContrastInfo } from './solutions/types';

/**
 * Eligible as it stands. `fields` is spread last, so even an explicit undefined replaces the
 * status of 4.
 */
const draft = (draftId: number, fields: DraftListItem = {}) => ({
  draftId,
  draftProfileNum: draftId,
  solutionStatus: 4,
  ...fields,
});
/**
 * Passes undefined on, which keeps a refused selection apart from an empty one.
 */
const chosen = (drafts?: DraftListItem[]) =>
  drafts && compareKeysOf(drafts).map((key) => key.draftProfileNum);

// The first two drafts each have two obstacles and so fix the order: the purchase type is named
// before the design date, and the date before the status.
test.each([
  [{ purchaseType: 2, standardHardSolutionFlag: 0 }, '非APP下单方案，不支持加入对比'],
  [{ standardHardSolutionFlag: 0, solutionStatus: 5 }, '2018年8月前的设计方案，不支持加入对比'],
  [{ purchaseType: 1, solutionStatus: undefined }, '所选方案已下架，不支持加入对比'],
  [{ purchaseType: 0 }, undefined],
])('a draft with %j is kept out by: %s', (fields, obstacle) => {
  expect(obstacleOf(draft(1, fields))).toBe(obstacle);
});

test('the eligible ones of the first three rows start selected; at most three are compared, in list order', () => {
  const drafts = preselect([draft(1, { solutionStatus: 5 }), draft(2), draft(3), draft(4), draft(5)]);
  // Ids start at 1 and follow the list, so `id - 1` is the draft's index. After a refusal the
  // remaining taps are skipped.
  const tap = (...ids: number[]) =>
    ids.reduce<DraftListItem[] | undefined>((list, id) => list && toggle(list, list[id - 1]), drafts);
  expect(chosen(drafts)).toEqual([2, 3]);
  // Tapping 2 leaves 3, tapping 5 gives 3 and 5, and tapping 2 again puts it back in front, by its
  // place in the list and not by the order of taps.
  expect(chosen(tap(2, 5, 2))).toEqual([2, 3, 5]);
  // 5 is the third choice, so 4 would be a fourth and is refused.
  expect(tap(5, 4)).toBeUndefined();
});

const sofa = { skuId: 1, brand: '木朴', furnitureName: '沙发', priceDiff: 1200.5 };

// Only the fields named in an expectation are compared. The categories 676 and "105001" come as a
// number and as a string, and both must hide the brand.
test.each([
  [hardCell({ hardSelectionName: '去除木门', priceDiff: -800 }), { isGrey: true, priceDiff: '-800元' }],
  [hardCell({ priceDiff: 5 }), { name: '-', priceDiff: '' }],
  [hardCell({ hardSelectionName: '砖'.repeat(25), priceDiff: 0 }), { name: '砖'.repeat(20), priceDiff: '' }],
  [softCell(sofa), { name: '木朴 沙发', priceDiff: '+1,200.5元', badge: undefined }],
  [softCell({ ...sofa, skuCompareStatus: 1 }), { isGrey: true, isOffShelf: true, priceDiff: '' }],
  [softCell(sofa, 676), { name: '沙发' }],
  [softCell(sofa, '105001'), { name: '沙发' }],
  [softCell({ ...sofa, bomFlag: 1, furnitureType: 2 }), { name: '沙发', badge: 'gifts' }],
  [softCell({ ...sofa, furnitureType: 3 }), { name: '沙发', badge: 'custom' }],
  [softCell({ ...sofa, furnitureType: 1 }), { name: '木朴 沙发', badge: 'custom' }],
  [softCell({ brand: '木朴', priceDiff: 9 }), { name: '-', priceDiff: '' }],
  [spaceDesignCell({ spaceDesignPriceDiff: 9 }), { name: '-', priceDiff: '' }],
])('cell %# shows %j', (cell, expected) => {
  expect(cell).toMatchObject(expected);
});

test('a row is highlighted when a draft has another item, another craft or none', () => {
  const tile = { hardSelectionId: 7, hardSelectionName: '柔光砖' };
  // Padding to two lets a single entry be compared with a draft that has none: "7/柔光砖" against
  // "/".
  const isHighlighted = (...entries: CompareHardEntry[]) => differ(perDraft(entries, 2).map(hardCell));
  // The id is written into a text, so 7 and "7" are the same item.
  expect(isHighlighted(tile, { ...tile, hardSelectionId: '7' })).toBe(false);
  expect(isHighlighted(tile, { ...tile, hardSelectionId: 8 })).toBe(true);
  expect(isHighlighted(tile, { ...tile, hardSelectionName: '柔光砖（菱形铺）' })).toBe(true);
  expect(isHighlighted(tile)).toBe(true);
});

test('only a space whose five lists are all empty has no screening button', () => {
  expect([{ hardItemList: [] }, { spaceUsageList: [1] }, { spaceSelected: [{}] }].map(canJumpTo)).toEqual([
    false,
    true,
    true,
  ]);
});

test('solutions with gaps and repeated names stay in their columns', () => {
  // `brand` also serves as the picture, so one letter shows where a space ended up in both tables.
  const space = (roomUsageName: string, classTwoName: string, brand: string) => ({
    roomUsageName,
    roomImgList: [brand],
    furnitureClassifyList: [{ classTwoName, furnitureList: [{ brand }] }],
  });
  // The first solution has "客厅" twice, the second has no spaces, and the third has a "书房" without
  // furniture.
  const solutions: ContrastInfo[] = [
    { spaceList: [space('全屋', '灯具', 'w'), space('客厅', '沙发', 'a'), space('客厅', '沙发', 'b')] },
    {},
    { spaceList: [{ roomUsageName: '书房' }, space('客厅', '灯具', 'c'), space('客厅', '沙发', 'd')] },
  ];
  const soft = [...combSoftData(solutions)].map(([name, rows]) => [
    name,
    [...rows].map(([label, row]) =>
      [label, ...row.map((cell) => cell.map(({ brand }) => brand).join(''))].join('|'),
    ),
  ]);
  // The two "客厅" merge into "ab", the second solution keeps its empty column, and "全屋" is left
  // out.
  expect(soft).toEqual([
    ['客厅', ['沙发|ab||d', '灯具|||c']],
    ['书房', []],
  ]);
  const pictures = [...combImgData(solutions)].map(([name, row]) => [
    name,
    ...row.map((cell) => cell?.roomImgList?.join('')),
  ]);
  // An undefined cell means that the solution lacks the space; an empty text means that it has the
  // space but no pictures.
  expect(pictures).toEqual([
    ['客厅', 'ab', undefined, 'cd'],
    ['书房', undefined, undefined, ''],
  ]);
});

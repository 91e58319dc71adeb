/*
 * Covers the rows for cases, articles and soft orders by mounting them and reading the page as a
 * user would. The tables compare the whole text of a row, so a wrong order of parts or a stray
 * separator fails too. The press tests follow the calls a row makes to its owner and the marks
 * that result. Timers are faked before each test and restored after it, and pressing a mark
 * includes a short wait.
 */
import { mount, wait } from '@sandbox/testing/mount';
import { flushSync } from 'react-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Code } from '../common/constants/Code';
import { ItemAddBagComponent, type SkuRecord } from './ItemAddBagComponent';
import { type CaseRecord, ItemCaseComponent } from './ItemCaseComponent';
import { ItemSoftOrderComponent, type SoftOrderRecord } from './ItemSoftOrderComponent';
import type { RowSelectionProps } from './rowSelection';

/**
 * Reads the last div directly under the body, which holds what was mounted most recently.
 */
const text = () => document.querySelector('body > div:last-of-type')!.textContent;
const marks = () => page.getByRole('checkbox').elements() as HTMLElement[];
const isChosen = () => marks().map((mark) => mark.ariaChecked === 'true');
const pressMark = (index: number) => {
  flushSync(() => marks()[index].click());
  wait(1);
};

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * The two prices differ, so the expected text shows which of them a row picked.
 */
const design = { name: '原木', category: '软装', furnitureNum: 9, price: 128000, spacePrice: 36800 };

// Only the item_case kind shows the whole-home price; item_space and a missing kind show the space
// price. A discount of "0%" and a count of 0 drop their parts, and so do null fields.
test.each<[number | undefined, CaseRecord, string]>([
  [Code.item_case, { discount: '12%' }, '原木软装  共9件家具整套方案有12%优惠全屋价 ￥128000元'],
  [Code.item_case, { discount: '0%', furnitureNum: 0 }, '原木软装全屋价 ￥128000元'],
  [Code.item_space, { spaceName: '客厅', discount: '12%' }, '原木软装客厅  共9件家具空间价 ￥36800元'],
  [undefined, { style: '日式' }, '原木日式软装  共9件家具空间价 ￥36800元'],
  [Code.item_case, { category: null, furnitureNum: null, price: undefined }, '原木'],
])('a case row of kind %s with %j', (type, record, expected) => {
  mount(<ItemCaseComponent type={type} isHideSelectCase rowData={{ ...design, ...record }} />);
  expect(text()).toBe(expected);
});

// Ids are compared as text, so "0" matches 0 and 7 matches "7". The second case fails on its
// section, 7 against 8. A null choice does not match row "0", but with no ids at all both sides
// are empty and the row counts as chosen.
test.each<[RowSelectionProps, boolean]>([
  [{ rowId: '0', headerId: 7, sSingleSelectId: 0, sHeaderId: '7' }, true],
  [{ rowId: '0', headerId: 7, sSingleSelectId: '0', sHeaderId: 8 }, false],
  [{ rowId: '0', sSingleSelectId: null }, false],
  [{}, true],
])('the row %j is chosen: %s', (ids, expected) => {
  mount(<ItemCaseComponent {...ids} rowData={design} />);
  expect(isChosen()).toEqual([expected]);
});

test('a case row is opened by its body and chosen by its mark', () => {
  const onItemClick = vi.fn();
  const onSelected = vi.fn();
  const row = (isSelectLimit: boolean) => (
    <ItemCaseComponent {...{ onItemClick, onSelected, isSelectLimit }} headerId={3} rowData={design} />
  );
  const { draw } = mount(row(false));
  pressMark(0);
  expect(onSelected.mock.calls).toEqual([[design, 3]]);
  expect(onItemClick).not.toHaveBeenCalled();
  // The limit replaces the selector with a margin, so no checkbox is left, yet the body still
  // opens the row.
  draw(row(true));
  expect(marks()).toEqual([]);
  (page.getByText('原木').element() as HTMLElement).click();
  expect(onItemClick.mock.calls).toEqual([[design]]);
});

// The rows get no common owner state, so whatever they share lies outside the single row.
test('all article rows share one multiple selection, which a new row empties', () => {
  const reported: (string | undefined)[] = [];
  const report = (skus: SkuRecord[]) => reported.push(skus.map(({ skuName }) => skuName).join());
  const rows = (names: string[]) =>
    names.map((skuName, index) => (
      <ItemAddBagComponent
        key={skuName}
        isMulti
        rowId={index}
        rowData={{ skuId: skuName, skuName }}
        onSelected={report}
      />
    ));
  const { draw } = mount(rows(['沙发', '茶几']));
  // The report keeps the order of pressing: the second row, then both with the second first, then
  // the first alone after the second is pressed again.
  for (const index of [1, 0, 1]) pressMark(index);
  expect(reported).toEqual(['茶几', '茶几,沙发', '沙发']);
  expect(isChosen()).toEqual([true, false]);
  // Adding the third row clears the choice, and the marks are read after a second drawing of the
  // same list.
  for (let drawing = 0; drawing < 2; drawing++) draw(rows(['沙发', '茶几', '灯']));
  expect(isChosen()).toEqual([false, false, false]);
  // The report holds the new row alone, so the earlier choice is gone from the shared selection
  // and not just from the marks.
  pressMark(2);
  expect(reported.at(-1)).toBe('灯');
});

// A missing part is skipped along with its slash, whereas a null material still leaves the slash
// after the colour.
test.each<[SoftOrderRecord, string]>([
  [{ productColor: '白', productMaterial: '棉麻', productSize: '1.8米' }, '白/棉麻/1.8米'],
  [{ productColor: '白', productSize: '1.8米' }, '白/1.8米'],
  [{ productColor: '白', productMaterial: null }, '白/'],
  [{ productCount: 2, deliveryStatusStr: '已取消' }, 'x2已取消'],
])('the order line of %j', (order, expected) => {
  mount(<ItemSoftOrderComponent rowData={order} />);
  expect(text()).toBe(expected);
});

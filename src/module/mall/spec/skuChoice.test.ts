import { expect, test } from 'vitest';
import { choose, defaultChoice, describeChoice, keepChoice, type Spec, step } from './skuChoice';

const group = (propertySeq: number, ...values: string[]) => ({
  propertyList: values.map((propertyValue) => ({ propertySeq, propertyValue })),
});
const [size, color] = [group(1, '小', '大'), group(2, '黑', '白')];
const spec: Spec = {
  propertyGroupList: [size, group(9), color],
  skuList: { '1:小;2:黑;': { skuId: 1 }, '1:大;2:白;': { skuId: 2 } },
};

test('a combination without a SKU sells nothing, and keeps the last SKU on show', () => {
  const first = defaultChoice(spec);
  expect(first.chooseProduct).toEqual({ skuId: 1 });
  const missing = choose(spec, first, 0, size.propertyList[1]);
  expect(missing).toMatchObject({ noStock: true, chooseProduct: { skuId: 1 } });
  const found = choose(spec, missing, 1, color.propertyList[1]);
  expect(found).toMatchObject({ noStock: false, chooseProduct: { skuId: 2 } });
  expect(describeChoice(found)).toBe('大/白');
});

test('a choice outlasts a reload of the goods that still offer it, with their new price', () => {
  const chosen = step(choose(spec, defaultChoice(spec), 0, size.propertyList[1]), 1);
  const white = choose(spec, chosen, 1, color.propertyList[1]);
  const dearer = { ...spec, skuList: { '1:大;2:白;': { skuId: 2, price: 9 } } };
  expect(keepChoice(dearer, white)).toEqual({ ...white, chooseProduct: { skuId: 2, price: 9 } });
  expect(keepChoice({ ...spec, propertyGroupList: [size] }, white)).toMatchObject({ number: 1 });
});

test('goods without properties have the key ";"', () => {
  expect(defaultChoice({ skuList: { ';': { skuId: 7 } } }).chooseProduct).toEqual({ skuId: 7 });
});

test.each([
  [1, -1, 1],
  [1, 1, 2],
  [5, 1, 5],
] as const)('the quantity %i and %i make %i', (number, by, result) => {
  expect(step({ ...defaultChoice(spec), number }, by).number).toBe(result);
});

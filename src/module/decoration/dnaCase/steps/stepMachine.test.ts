import { expect, test } from 'vitest';
import { initialValues, type WizardValues } from '../CaseWizardState';
import { asksOnBack, clearedOnBack, nextStep, type Offered, previousStep } from './stepMachine';

const values = (own: Partial<WizardValues>): WizardValues => ({ ...initialValues, ...own });
const marks = (...visited: number[]) =>
  [5, 4, 3, 2, 1].map((id) => ({ id, visible: id === 1 || visited.includes(id) }));
const rooms = (chosen: number) => [
  { optionalSpaceList: [0, 1].map((place) => ({ isSelect: place === chosen })) },
];
const groups = (price_diff: number) => [
  { furnitureList: [{ isSelected: false }, { isSelected: true, price_diff }] },
];

test.each<[number, Offered, number]>([
  [2, { 3: true }, 3],
  [2, { 3: false }, 4],
  [0, { 3: false, 4: true }, 4],
  [2, { 3: false, 4: false }, 5],
  [2, { 3: false, 4: false, 5: false }, 6],
  [3, { 3: true, 4: false, 5: true }, 5],
  [4, { 4: true }, 5],
  [4, { 5: false }, 6],
  [5, {}, 6],
])('from step %d with the offers %j the next is %d', (from, offered, next) => {
  expect(nextStep(from, offered)).toBe(next);
});

test.each([
  [6, [3, 4, 5], 5],
  [6, [3, 4], 4],
  [6, [], 1],
  [5, [3, 5], 3],
  [4, [4, 5], 1],
  [1, [3], undefined],
  [0, [], undefined],
])('back from step %d after visiting %j leads to %s', (from, visited, previous) => {
  expect(previousStep(from, marks(...visited))).toBe(previous);
});

test.each<[number, string, Partial<WizardValues>, boolean]>([
  [3, 'no design confirmed', { originReplaceRoomList: rooms(0) }, false],
  [
    3,
    'the default chosen again',
    { originReplaceRoomList: rooms(0), optionalReplaceRoomList: rooms(0) },
    false,
  ],
  [3, 'another design', { originReplaceRoomList: rooms(0), optionalReplaceRoomList: rooms(1) }, true],
  [4, 'a piece at the same price', { optionalSoftSpaceList: groups(0) }, false],
  [4, 'a cheaper piece', { optionalSoftSpaceList: groups(-35.5) }, true],
  [
    4,
    'a piece chosen in the room',
    { optionalSoftSpaceList: [{ optionalSoftResponseList: groups(9) }] },
    true,
  ],
  [5, 'a reset upgrade', { selectUpgradesList: [{ selectedUpgradeItems: null }] }, false],
  [5, 'an add-on package', { selectAddBag: [{ selected: true }] }, true],
  [6, 'an add-on package', { selectAddBag: [{ selected: true }] }, false],
])('back from step %d with %s', (step, _, own, asks) => {
  expect(asksOnBack(step, values(own))).toBe(asks);
});

test('back from the furniture step takes its differences off the price and restores a copy of the groups', () => {
  const origin = [{ furnitureList: [{ skuId: 1 }] }];
  const cleared = clearedOnBack(
    4,
    values({
      price_discount_case: 100.3,
      optionalSoftSpaceList: groups(0.1),
      originOptionalSoftSpaceList: origin,
    }),
  );
  expect(cleared).toEqual({
    price_discount_case: 100.2,
    optionalSoftSpaceList: origin,
    replaceProductDtos: [],
  });
  expect(cleared.optionalSoftSpaceList).not.toBe(origin);
});

import { expect, test } from 'vitest';
import { initialState } from '../../decorate/models/solutionDetailState';
import { type BarLayout, type BarState, barLayout } from './barLayout';
import { draftNotice } from './draftNotice';

const solutionData = { totalPrice: 1000, solutionTotalSalePrice: 900, showOperation: true };
const offer: BarState = { ...initialState, solutionData, draftData: { draftContent: {} }, orderStatus: 15 };
const at = (orderSubStatus: number) => ({ orderStatus: 16, orderSubStatus });
const older = { isLatestVersion: false };

test.for<[string, Partial<BarState> & Parameters<typeof barLayout>[1], Partial<BarLayout> | undefined]>([
  ['the stage is unknown', { orderStatus: 0 }, undefined],
  ['a room is off the shelf', { draftErrorCode: 2 }, undefined],
  ['a draft is under contract', { ...at(161), dataType: 'draft' }, undefined],
  ['staff look at it', { orderStatus: 0, isStaff: true }, { price: 1000, hasLink: true, action: undefined }],
  ['it is the newest version', {}, { action: 'both', isSubmitDisabled: false }],
  ['it is an older one', older, { action: 'submit' }],
  ['a product is off the shelf', { draftErrorCode: 4 }, { action: 'both', isSubmitDisabled: true }],
  [
    'it is a trial',
    { experienceVirtual: true, draftErrorCode: 4 },
    { price: 900, isSubmitDisabled: undefined },
  ],
  ['an activity shows it', { isActivity: true, draftErrorCode: 2 }, { action: 'select' }],
  ['it is unsigned', at(161), { action: 'both', isSubmitDisabled: false }],
  ['it is submitted', at(162), { action: 'both', isSubmitDisabled: true }],
  ['a newer one is submitted', { ...at(162), ...older }, { action: 'detail' }],
  ['an older one has no sub-stage', { ...at(0), ...older }, { action: undefined }],
  ['the same has a loan', { ...at(0), ...older, isLoan: true }, { action: 'submit' }],
  [
    'the order is unpaid',
    { ...at(162), dataType: 'order', orderData: { totalPrice: 5 } },
    { price: 5, action: 'pay' },
  ],
  [
    'the order is signed',
    { ...at(163), dataType: 'order' },
    { price: undefined, hasLink: false, action: 'detail' },
  ],
  ['the work has begun', { orderStatus: 17 }, { hasLink: false, action: undefined }],
])('the bar when %s', ([, fields, expected]) => {
  const layout = barLayout({ ...offer, ...fields }, fields);
  if (!expected) expect(layout).toBeUndefined();
  for (const [name, value] of Object.entries(expected ?? {}))
    expect(layout![name as keyof BarLayout], name).toBe(value);
});

test.for<[number, number, string, string]>([
  [-1280.5, 0, '最新上线时低了', '1280.5'],
  [300, 2, '保存选配时高了', '300'],
])('a price that moved by %d is explained', ([totalPriceChangeFlag, versionNum, ending, marked]) => {
  expect(draftNotice(5, { totalPriceChangeFlag }, versionNum)).toMatchObject({
    lead: expect.stringContaining(ending),
    marked,
    hasLink: true,
  });
});

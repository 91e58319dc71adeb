/*
 * Pins down the payment rules with tables of inputs and expected results: typed amounts, limits,
 * presets, card and ID checks, record texts and outcomes. The functions are called directly,
 * without rendering a page or asking a service. Most order records come from `dues`, which fills
 * in standard sums that a row can override.
 */
import { expect, test } from 'vitest';
import { BankCardCheckUtils, shapeCardNumber, shapeIdNumber } from '../bankCard/BankCardCheckUtils';
import type { OrderPayInfo } from '../order/OrderPayInfo';
import {
  checkToPay,
  constructShowData,
  presetAmount,
  previewedAmount,
  readTypedAmount,
} from './cashier/cashierRules';
import { PayCheckUtils } from './PayCheckUtils';
import { paymentFault } from './paymentFault';
import { recordFields } from './records/recordFields';
import { recordLook } from './records/recordLook';
import { outcomeOf, paymentInfoOf } from './result/outcome';

/**
 * `info` is spread last, so a row's own `minDeposit` or `newRestAmount` replaces the 5000 or 300.
 */
const dues = (info: OrderPayInfo) => constructShowData({ minDeposit: 5000, newRestAmount: 300, ...info });
const INVALID = '请输入有效金额';
/**
 * The middle eight digits are the date 19880612. Rejected variants below change the month to 13 or
 * the day to 32.
 */
const ID = '330106198806121234';

// Undefined means the input is refused, whereas an empty string is a valid, cleared field. Extra
// decimals are cut and not rounded: 1.239 becomes 1.23.
test.each([
  ['1,234.5', '1234.5'],
  ['1.239', '1.23'],
  ['1.', '1.'],
  ['0.0', '0.0'],
  ['', ''],
  ['.5', undefined],
  ['1.2.3', undefined],
  ['012', undefined],
  ['1e9', undefined],
  ['-3', undefined],
])('typing %j leaves the amount %j', (typed, amount) => {
  expect(readTypedAmount(typed)).toBe(amount);
});

// Status 5 is capped by the 300 that remain, while status 3 may exceed it. The minimum shrinks by
// what was paid, 5000 - 1000 = 4000, and the bound itself passes. The row with 0.7000000000000001
// leaves a remainder just below 0.3, so the comparison has to tolerate floating-point noise.
test.each<[string, OrderPayInfo, string | undefined]>([
  ['0', { orderStatus: 3 }, INVALID],
  ['1.', { orderStatus: 3 }, INVALID],
  ['0.001', { orderStatus: 3 }, INVALID],
  ['100000000.01', { orderStatus: 3 }, INVALID],
  ['100000000', { orderStatus: 3 }, undefined],
  ['300.5', { orderStatus: 5 }, '超出需支付金额'],
  ['300', { orderStatus: 5 }, undefined],
  ['0.3', { orderStatus: 5, newRestAmount: 1 - 0.7000000000000001 }, undefined],
  ['300.5', { orderStatus: 4, orderSubStatus: 161 }, undefined],
  ['4999', { orderStatus: 2 }, '金额需大于5000'],
  ['5000', { orderStatus: 2 }, undefined],
  ['3999', { orderStatus: 2, paidAmount: 1000 }, '金额需大于4000'],
  ['4000', { orderStatus: 2, paidAmount: 1000 }, undefined],
])('the cashier checks %s against %o: %s', (amount, info, fault) => {
  expect(checkToPay(amount, dues(info))).toBe(fault);
});

// In status 3 the minimum deposit is preset only while nothing is paid; after that it is the
// remainder. A remainder of 0 presets nothing.
test.each<[OrderPayInfo, number | undefined]>([
  [{ orderStatus: 3 }, 5000],
  [{ orderStatus: 3, paidAmount: 1 }, 300],
  [{ orderStatus: 2, paidAmount: 1 }, undefined],
  [{ orderStatus: 5 }, 300],
  [{ orderStatus: 5, newRestAmount: 0 }, undefined],
])('%o presets %s', (info, preset) => {
  expect(presetAmount(dues(info))).toBe(preset);
});

// The minimum deposit is 20,000 here. 5000 + 3000 stays below it, so 20,000 is named; 19,000.1 +
// 3000.2 exceeds it, so the sum is. Once 20,000 is already paid, only the typed 3000 counts.
test.each([
  [5000, '3000', 20_000],
  [19_000.1, '3000.2', 22_000.3],
  [20_000, '3000', 3000],
])('with %d paid, the contract for %s names %d', (paidAmount, typed, named) => {
  expect(previewedAmount(typed, dues({ orderStatus: 3, minDeposit: 20_000, paidAmount }))).toBe(named);
});

/**
 * These two records differ in whether consent matters: paying the deposit without agreeing is
 * refused, paying the stage is not.
 */
const deposit = dues({ orderStatus: 3, newRestAmount: 15_000 });
const stage = dues({ orderStatus: 5, newRestAmount: 600_000 });

// Each row changes a payment that would otherwise pass. A `singleLimit` of 0 is a real limit and
// not a missing one. With an ID card, 500000 is the highest accepted amount, although 600,000 are
// due.
test.each<[Partial<Parameters<typeof paymentFault>[0]>, string | undefined]>([
  [{}, undefined],
  [{ dues: undefined }, '订单信息获取失败，请重试'],
  [{ dues: dues({ orderStatus: 5, allMoney: 2 }) }, '您已交清全款，无需再次支付'],
  [{ isAgreed: false }, undefined],
  [{ dues: deposit, isAgreed: false }, '请先同意签订协议'],
  [{ dues: dues({ orderStatus: 4, orderSubStatus: 161 }), amount: '1' }, '金额需大于5000'],
  [{ dues: dues({ orderStatus: 4, orderSubStatus: 161, paidAmount: 5000 }), amount: '1' }, undefined],
  [{ singleLimit: 999 }, '支付金额超过单笔限额'],
  [{ singleLimit: 0, idCard: ID }, '支付金额超过单笔限额'],
  [{ amount: '500000', idCard: ID }, undefined],
  [{ amount: '500000.01', idCard: ID }, INVALID],
  [{ amount: '1e3', idCard: ID }, INVALID],
  [{ amount: 'undefined', idCard: ID }, INVALID],
  [{ idCard: '330106198813121234' }, '请填写正确身份证号码'],
])('paying with %o: %s', (attempt, fault) => {
  // Spreading the attempt last lets an explicit `dues: undefined` remove the record.
  expect(paymentFault({ amount: '1000', dues: stage, isAgreed: true, ...attempt })).toBe(fault);
});

test.each([
  [PayCheckUtils.isBankCard, ['6'.repeat(16), '6'.repeat(19)], ['6'.repeat(17), '0'.repeat(16)]],
  [
    PayCheckUtils.checkInfoCard,
    ['33010619880000123x', '330106880612123'],
    [`${ID}1`, `a${ID}`, '330106198806321234'],
  ],
  [
    BankCardCheckUtils.isBankCardNumAvailable,
    ['6'.repeat(16), '6'.repeat(19)],
    ['6'.repeat(15), '6'.repeat(20)],
  ],
  [BankCardCheckUtils.isUserIdNumAvailable, ['33010619881332123x'], ['3'.repeat(16)]],
  [BankCardCheckUtils.isPhoneAvailable, ['13800138001'], ['16800138001', '1380013800']],
])('%o tells good texts from bad ones', (check, good, bad) => {
  // Equality with `good` demands both that no good text is dropped and that no bad one gets
  // through. `filter` also passes an index and the array, which the checks must ignore.
  expect([...good, ...bad].filter(check)).toEqual(good);
});

test('card and ID numbers are grouped as they are typed', () => {
  // Characters other than digits are removed before grouping, so the groups of four do not depend
  // on where they were typed. The ID number below keeps its final x but loses the Y.
  expect(shapeCardNumber('6214-83a00 12345678')).toBe('6214 8300 1234 5678');
  expect(shapeIdNumber('33010619880612Y123x')).toBe('330106 19880612 123x');
});

// Only type 1 is shown with a minus sign; the amount in the record is positive for all three.
test.each([
  [1, '-20', '支付成功', '交款'],
  [2, '+20', '退款成功', '退款'],
  [3, '+20', '返款成功', '返款'],
])('a record of type %i of 20 yuan reads %s %s', (transactionType, sum, status, kind) => {
  const record = { id: 1, transactionType, transactionAmount: 20 };
  expect(recordLook(record)).toMatchObject({ sum, status });
  expect(recordFields(record)[0]).toContainEqual(['交易类型:', kind]);
});

/**
 * The sums agree with each other: 6000.1 + 3999.9 = 10,000.
 */
const partial = { stageTotalAmount: 10_000, stageFillAmount: 6000.1, stageRemainAmount: 3999.9 };

// When more remains than the total, 12,000 against 10,000, the paid sum is the received 3000 and
// not the difference of -2000. For the deposit it is 8000 - 0.1 = 7999.9, whatever the stage has
// received. A reported success with nothing received stays unconfirmed.
test.each([
  [partial, false, 'failed', 6000.1],
  [{ ...partial, stageFillAmount: 3000, stageRemainAmount: 12_000 }, 'false', 'failed', 3000],
  [{ ...partial, stageFillAmount: 0, stageRemainAmount: 10_000 }, 'true', 'unconfirmed', 0],
  [partial, 'true', 'partial', 6000.1],
  [
    { ...partial, orderStatus: 15, depositMoneyDefalut: 8000, depositMoneyLeft: 0.1 },
    true,
    'partialDeposit',
    7999.9,
  ],
  [{ ...partial, orderStatus: 15, stageRemainAmount: 0 }, true, 'complete', 10_000],
])('the result %o, reported as %j, is %s', (result, isSuccess, kind, paidMoney) => {
  // `isPaid` is left out, so these rows exercise the default that combines the reported success
  // with the received amount.
  const outcome = outcomeOf(result, isSuccess);
  expect([outcome.kind, paymentInfoOf(outcome).paidMoney]).toEqual([kind, paidMoney]);
});

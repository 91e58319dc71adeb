/*
 * Checks the text of an amount for combinations of format options, including those where rounding
 * changes the sign or the number of digits.
 */
import { expect, test } from 'vitest';
import { type AmountFormat, amount } from './amount';

// Sign and commas are set after rounding: 999.99 with one decimal becomes 1000.0 and only then
// gets its comma, and -0.04 becomes 0.0 without a minus.
test.for<[Parameters<typeof amount>[0], AmountFormat, string]>([
  [0.1 + 0.2, {}, '0.3'],
  ['1234567.5', { grouped: true, unit: '元' }, '1,234,567.5元'],
  [-1200, { grouped: true, sign: 'always' }, '-1,200'],
  [999.99, { decimals: 1, grouped: true }, '1,000.0'],
  [99, { decimals: 1 }, '99'],
  [99, { decimals: 2, padsWhole: true, sign: 'nonZero' }, '+99.00'],
  [-35.25, { decimals: 1, sign: 'always', unit: '元' }, '-35.2元'],
  [99.95, { decimals: 1, sign: 'always' }, '+100.0'],
  [-1.005, { decimals: 2 }, '-1.00'],
  [1.1 + 0.05 + 0.1, { decimals: 1 }, '1.3'],
  [-0.04, { decimals: 1 }, '0.0'],
  [0, { sign: 'always', unit: '元' }, '+0元'],
  [0, { sign: 'nonZero' }, '0'],
  ['0.00', { zero: '', unit: '元' }, ''],
  [-120, { sign: 'never' }, '120'],
  [120, { sign: 'always', prefix: ' ¥ ' }, '+ ¥ 120'],
  [null, { unit: '元', zero: '免费' }, ''],
  ['面议', { missing: '--' }, '--'],
])('%j with %j reads %j', ([value, format, text]) => expect(amount(value, format)).toBe(text));

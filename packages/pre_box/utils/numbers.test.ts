/*
 * Pins down the helpers for prices, dates, mobile numbers and digests, mostly by tables of input
 * and expected result. The price cases aim at values that binary fractions can't hold exactly.
 */
import { expect, test } from 'vitest';
import { CheckUtils } from './CheckUtils';
import { DateUtils } from './DateUtils';
import { EncryptUtils } from './EncryptUtils';
import { MathUtils } from './MathUtils';

test('sums and differences of prices are exact', () => {
  // Tries each cent from 0.01 to 200.00 and collects those that fail, so a failure lists the
  // amounts.
  const wrong = Array.from({ length: 20_000 }, (_, index) => index + 1).filter(
    (cents) => MathUtils.add(cents / 100, 0.01) !== (cents + 1) / 100,
  );
  expect(wrong).toEqual([]);
  expect(MathUtils.add('12.5', 0.25)).toBe(12.75);
  expect(MathUtils.minus(0.3, 0.1)).toBe(0.2);
  expect(MathUtils.add(null, undefined)).toBe(0);
});

// 1e-7 takes the fallback in `roundNumber`: "1e-7e2" is no number, so it is multiplied by 100 and
// rounds to 0. The negative half rounds away from zero because the sign is put back after
// rounding.
test.each([
  [10.075, 10.08],
  [-10.075, -10.08],
  ['35.5', 35.5],
  [1e-7, 0],
  ['', 0],
])('%s rounds to %s', (value, rounded) => {
  expect(MathUtils.roundNumber(value)).toBe(rounded);
});

// Zero and empty text take no plus, and "-120" loses its sign in the text.
test.each([
  [12.5, true, '12.5'],
  ['-120', false, '120'],
  [0, false, '0'],
  ['', false, '0'],
])('the price difference %s takes a plus: %s, and reads %s', (value, hasPlus, text) => {
  expect(MathUtils.checkRate(value)).toBe(hasPlus);
  expect(MathUtils.getFloatStr(value)).toBe(text);
});

test.each([
  ['yyyy-MM-dd hh:mm:ss', '2018-03-05 09:07:03'],
  ['M/d', '3/5'],
  ['yy q', '18 1'],
])('the pattern %s gives %s', (pattern, text) => {
  // Month 2 is March, hence quarter 1. The date is built from local parts, so the time zone
  // doesn't matter.
  expect(DateUtils.format(new Date(2018, 2, 5, 9, 7, 3), pattern)).toBe(text);
});

test('a time that is none has no text', () => {
  expect(DateUtils.format('soon')).toBe('');
});

test.each([
  ['13800138000', true],
  ['1380013800', false],
  ['23800138000', false],
  ['1380013800a', false],
  [undefined, false],
])('%s is a mobile number: %s', (text, isPhone) => {
  expect(CheckUtils.isPhone(text)).toBe(isPhone);
});

test('digests are lower-case hexadecimal text', () => {
  expect(EncryptUtils.sha256('abc')).toBe('ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
});

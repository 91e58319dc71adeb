/*
 * Pins down how prices are rounded, added, multiplied and divided, and what unusable input gives.
 */
import { expect, test } from 'vitest';
import { MathUtils } from './MathUtils';

// The number 12 stays whole, but the text '12' is no integer to `Number.isInteger` and gets a
// decimal. Halves round upwards: -0.25 becomes -2.5, then -2, then -0.2.
test.each<[unknown, number | undefined, boolean | undefined, string]>([
  [12, undefined, undefined, '12'],
  ['12', undefined, undefined, '12.0'],
  [7, 2, false, '7.00'],
  [12.34, undefined, undefined, '12.3'],
  ['1.005', 2, undefined, '1.01'],
  [-0.25, 1, undefined, '-0.2'],
  [-0.04, 1, undefined, '0.0'],
  [0, 2, false, '0.00'],
  ['1,234', 2, undefined, '0'],
  ['-0', 1, undefined, '0'],
  ['.5', 1, undefined, '0'],
  [null, 2, undefined, '0'],
])('%j with %s decimals, whole numbers skipped: %s', (value, digits, skipInteger, text) => {
  expect(MathUtils.formatDecimalSkipInteger(value, digits, skipInteger)).toBe(text);
});

test('prices add up exactly', () => {
  // Collects the failing cents, so a failure lists them. Plain addition would fail here: 0.05 +
  // 0.01 gives 0.060000000000000005.
  const wrong = Array.from({ length: 20_000 }, (_, index) => index + 1).filter(
    (cents) => MathUtils.add(cents / 100, '0.01') !== (cents + 1) / 100,
  );
  expect(wrong).toEqual([]);
});

test('the second number of a product or quotient is a whole one', () => {
  expect(MathUtils.multi('1.5', 2.9)).toBe(3);
  expect(MathUtils.division('5', '2.9')).toBe(2.5);
  // 0.5 is cut to 0 before the division, so it gives undefined like a real 0.
  expect([0, '0', 0.5].map((divisor) => MathUtils.division(5, divisor))).toEqual(Array(3).fill(undefined));
});

test('a card number loses its blanks', () => {
  expect(MathUtils.trimAll(' 6222 0212\u00a03456\t')).toBe('622202123456');
  expect(MathUtils.trimAll(6222)).toBeUndefined();
});

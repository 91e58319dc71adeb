/*
 * Covers masking by position, the order of the terminal marks and the array and text helpers,
 * including input that is too short or of the wrong type.
 */
import { expect, test } from 'vitest';
import { DataUtils } from './DataUtils';
import { FormatUtils } from './FormatUtils';
import { PlatformUtils } from './PlatformUtils';

test('a phone number keeps its first three and last four digits', () => {
  expect(FormatUtils.formatPhone('abcdefghijk')).toBe('abc****hijk');
  expect(FormatUtils.formatPhone('1234567')).toBe('123****');
});

test('the terminal is told by the first of its marks', () => {
  expect(PlatformUtils.getTerminal('iPhone MicroMessenger')).toBe('wechat');
  expect(PlatformUtils.getTerminal('Mozilla (iPhone)')).toBe('ios');
  // The marks are case-sensitive, so "iphone" falls through to "web".
  expect(PlatformUtils.getTerminal('iphone')).toBe('web');
});

test('array helpers change the given array', () => {
  const array = [1, 1, 2, 1];
  // `toBe` compares identity: the same array must come back, not a copy.
  expect(DataUtils.spliceArrElement(array, 1)).toBe(array);
  expect(array).toEqual([2]);
});

test.for([
  ['a1', true],
  ['a', false],
  [12, false],
  [{}, false],
  [null, false],
])('isInStr(%j, "1") is %s', ([text, isIn]) => {
  // `Boolean` folds the undefined given for values that aren't strings into false.
  expect(Boolean(DataUtils.isInStr(text, '1'))).toBe(isIn);
});

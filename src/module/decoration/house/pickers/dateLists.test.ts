/*
 * Checks the date lists against a clock that stands at noon on 29 November 2027.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getDayList, getMonthList, getYearList } from './dateLists';

beforeEach(() => {
  // `Date` counts months from 0, so 10 is November. Only `Date` is faked; timers keep running.
  vi.useFakeTimers({ now: new Date(2027, 10, 29, 12), toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

test('the past is not offered', () => {
  expect(getYearList()).toEqual([2032, 2031, 2030, 2029, 2028, 2027]);
  expect(getMonthList(2027)).toEqual([11, 12]);
  expect(getMonthList(2028)).toHaveLength(12);
  expect(getDayList(2027, 11)).toEqual([29, 30]);
});

// All later than the faked month, so each is complete; 2028 is a leap year.
test.each([
  [2027, 12, 31],
  [2028, 2, 29],
  [2029, 2, 28],
  [2032, 4, 30],
])('in %i the month %i has %i days', (year, month, days) => {
  expect(getDayList(year, month)).toHaveLength(days);
});

/*
 * Fixes the behaviour that pages rely on in a set of mixed helpers: price texts, checks while
 * typing, version order, order stages, page params, list changes and host calls. Most cases are
 * plain input and output; the last one needs a running host.
 */
import { startHost } from '@sandbox/testing';
import type { ScreenProps } from 'pre_box';
import { expect, test, vi } from 'vitest';
import { AppUtils } from './AppUtils';

type Amount = string | number | null | undefined;

test.each<[Amount, Amount, string]>([
  [999, 999, '999'],
  ['999.50', '999.50', '999.50'],
  [1000, '1,000', '1,000'],
  ['1234567.50', '1,234,567.5', '1,234,567.5'],
  [-1234.5, '-1,234.5', '-1,234.5'],
  ['面议', '面议', '面议'],
  [undefined, undefined, ''],
])('the price %j shows as %j', (amount, text, alwaysText) => {
  // `toBe` also checks the type: `formatCurrency` hands 999 and undefined back as they came, while
  // `addCurrencyCommas` gives a text for both.
  expect(AppUtils.formatCurrency(amount)).toBe(text);
  expect(AppUtils.addCurrencyCommas(amount)).toBe(alwaysText);
});

// Unfinished input has to survive, so '1234.' keeps its point. A needless leading zero empties the
// field and reports an error; '1,234' empties it without one.
test.each<[Amount, Amount, boolean]>([
  ['12345.6', '12,345.6', false],
  ['0.50', '0.50', false],
  ['-123', '-123', false],
  ['-123456', '-123,456', false],
  ['1234.', '1,234.', false],
  ['1,234', '', false],
  [0, 0, false],
  ['0123', '', true],
  ['00123', '', true],
  ['00.5', '', true],
])('a field holds %j after %j was typed', (typed, text, isRefused) => {
  const onError = vi.fn();
  expect(AppUtils.formatCurrencyOrigin(typed, onError)).toBe(text);
  expect(onError).toHaveBeenCalledTimes(isRefused ? 1 : 0);
});

test.each([
  ['6.0.10', '6.0.9', true],
  ['6.0.3', '6.0.3.0', true],
  ['6.1', '6.0.3', true],
  ['6.0.2', '6.0.3', false],
  ['6', '6.0.1', false],
  ['6.x.1', '6.2.0', true],
])('version %s is at least %s: %s', (a, b, isAtLeast) => {
  expect(AppUtils.compareVersion(a, b)).toBe(isAtLeast);
});

test('an order reaches its stages one after the other, a cancelled one none', () => {
  const names = (state: number, mark: 'isActive' | 'isCancel') =>
    AppUtils.getStepArr(state)
      .filter((stage) => stage[mark])
      .map(({ name }) => name);
  // State 3 is the deposit stage, and a stage counts as reached when its number is at most the
  // present one: 1, 2 and 3.
  expect(names(3, 'isActive')).toEqual(['接触', '意向', '定金']);
  expect(names(3, 'isCancel')).toEqual([]);
  expect(names(0, 'isActive')).toEqual([]);
  // State 0 marks all six stages as cancelled and none as active.
  expect(names(0, 'isCancel')).toHaveLength(6);
});

test('a page whose params hold nothing reads the launch props', () => {
  const screenProps = { orderId: '7' };
  const read = (params?: object) =>
    AppUtils.getParams({
      props: { navigation: { state: { params } }, screenProps } as unknown as ScreenProps,
    });
  const loop: { page?: object } = {};
  // An object that contains itself makes `JSON.stringify` throw, yet such params must still be
  // returned.
  loop.page = loop;
  // Params with nothing but a function count as empty, just like missing ones.
  expect([undefined, {}, { callBack: () => {} }].map(read)).toEqual(Array(3).fill(screenProps));
  expect([{ id: 1 }, loop].map(read)).toEqual([{ id: 1 }, loop]);
});

test('lists change in place', () => {
  const posts = [{ shareOrderId: 1 }, { shareOrderId: 2 }, { shareOrderId: 1 }];
  // `toBe` demands the same array, not a copy, and both posts with id 1 have to go.
  expect(AppUtils.spliceHomeSunArrElement(posts, 1)).toBe(posts);
  expect(posts).toEqual([{ shareOrderId: 2 }]);
});

test('the host tells its version and keeps texts for all bundles', async () => {
  // The host has to be up before the version and the memory cache are asked for.
  await startHost();
  const version = await new Promise((resolve) => AppUtils.getAppVersion(resolve));
  expect(version).toMatch(/^\d+\.\d+\.\d+$/);
  AppUtils.setMemoryCache('MQTT_RENDER_PROGRESS', '7001');
  expect(await AppUtils.getMemoryCache('MQTT_RENDER_PROGRESS')).toBe('7001');
  AppUtils.removeMemoryCache('MQTT_RENDER_PROGRESS');
  expect(await AppUtils.getMemoryCache('MQTT_RENDER_PROGRESS')).toBeFalsy();
});

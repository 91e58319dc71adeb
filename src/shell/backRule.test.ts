/*
 * Runs two back rules against made-up containers and compares what they set off. Navigation inside
 * the bundle is heard through the `goBack` mock, and requests to the host through the log of
 * `startHost`. The table covers the default host, with separate tests for iOS and for a container
 * that has no navigation yet.
 */
import { startHost } from '@sandbox/testing';
import type { NavigatorContainer, Params } from 'pre_box';
import { afterEach, expect, test, vi } from 'vitest';
import { backRule } from './backRule';

/**
 * Has no `leavesWithoutParams`, so `NewHomeSun` without its function swallows the press.
 */
const life = backRule({ selfHandled: ['NewHomeSun'], homeRoute: 'LifeHomePage' });
const user = backRule({
  selfHandled: ['MyRepairPage'],
  leavesWithoutParams: true,
  homeRoute: 'UserHomePage',
});
/**
 * Shared by all containers, so it is cleared after each test; otherwise earlier calls would count
 * in the next row.
 */
const goBack = vi.fn();
afterEach(() => goBack.mockClear());

/**
 * Puts `index` filler pages below the tested one, so 0 makes it the lowest. `isLoading` stays
 * undefined, which the rule takes as loaded. The cast is needed because only the parts the rule
 * reads are there.
 */
const stack = (index: number, routeName: string, params?: Params) =>
  ({
    nav: { index, routes: [...Array(index).fill({ routeName: 'Other' }), { routeName, params, key: '' }] },
    goBack,
  }) as unknown as NavigatorContainer;

test.for<[string, typeof life, NavigatorContainer, calls: string[], screenProps?: Params]>([
  ['a self-handled page without its function keeps the key', life, stack(1, 'NewHomeSun'), []],
  ['another page goes back', life, stack(1, 'EssayDetailPage'), ['goBack', 'popTracker']],
  ['the lowest page leaves to the host', life, stack(0, 'EssayDetailPage'), ['finish', 'popString']],
  ['the home page asks for a second press', life, stack(0, 'LifeHomePage'), ['showToast']],
  [
    'but not above other pages',
    life,
    stack(0, 'LifeHomePage', { fromNative: true }),
    ['finish', 'popString'],
  ],
  [
    'also where the bundle’s first page has no params of its own',
    user,
    stack(0, 'UserHomePage'),
    ['finish', 'popString'],
    { fromNative: true },
  ],
  ['a self-handled page without params leaves', user, stack(0, 'MyRepairPage'), ['finish']],
  ['or goes back', user, stack(1, 'MyRepairPage'), ['goBack']],
  ['but not with params', user, stack(1, 'MyRepairPage', { orderId: 1 }), []],
])('%s', async ([, answer, container, calls, screenProps]) => {
  const host = await startHost();
  // True in each row, also where no call is expected: a press that does nothing still counts as
  // taken.
  expect(answer(container, screenProps)).toBe(true);
  // Places `goBack` before the host's operations whatever the real order was, so the comparison
  // proves order only among the latter.
  const heard = [...goBack.mock.calls.map(() => 'goBack'), ...host.log.map(({ operation }) => operation)];
  expect(heard).toEqual(calls);
});

test('on iOS the home page leaves to the host without the exit toast', async () => {
  const host = await startHost({ os: 'ios', bundle: 'life' });
  life(stack(0, 'LifeHomePage'));
  expect(host.log.map(({ operation }) => operation)).toEqual(['popViewController']);
});

// Without `nav` the rule falls back to an empty list of routes, finds no page and returns false.
test('before the first page is open the key is the host’s', () => {
  expect(life({} as NavigatorContainer)).toBe(false);
});

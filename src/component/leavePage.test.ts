/*
 * Checks `leavePage` by the calls it causes: mocks record the navigation's own methods, and the
 * host started by `startHost` records what it is told. Each test starts the host, puts its routes
 * on the stack and then leaves the last one.
 */
import { startHost, told } from '@sandbox/testing';
import { type NavigatorContainer, NavigatorStack } from 'pre_box';
import { expect, onTestFinished, test, vi } from 'vitest';
import { type LeaveRule, leavePage } from './leavePage';

/**
 * The last name is the current page, the ones before it lie below. `NavigatorStack` is shared, so
 * the entry is popped when the test finishes; otherwise its routes would leak into the next test.
 */
function openRoutes(...names: string[]) {
  const routes = names.map((routeName) => ({ routeName }));
  NavigatorStack.push('decoration', { nav: { routes, index: names.length - 1 } } as NavigatorContainer);
  onTestFinished(() => NavigatorStack.pop());
}

// Each row holds a rule, the expected navigation calls and the expected host calls in order. The
// page below is a tab page, so the missing tab bar call for 'ios' comes from the platform, not
// from the route.
test.for<[LeaveRule | undefined, moves: string[], calls: string[]]>([
  [undefined, ['goBack'], ['popTracker 1']],
  [{ to: 'pop', tabBar: 'ios' }, ['pop'], []],
  [{ to: 'top', popsTracker: 3 }, ['popToTop'], ['popTracker 3']],
  [{ to: 'host', tabBar: 'before' }, [], ['hideTabBar false', 'finish']],
  [
    { to: 'host', tabBar: 'after', popsAndroidTracker: true },
    [],
    ['popString', 'finish', 'hideTabBar false'],
  ],
])('leaving the second page on Android by %j', async ([rule, moves, calls]) => {
  const host = await startHost({ os: 'android' });
  const operations = { goBack: vi.fn(), pop: vi.fn(), popToTop: vi.fn() };
  openRoutes('HomePage', 'Contract');
  leavePage({ state: { routeName: 'Contract' }, ...operations }, rule);
  // Lists a name once per call, so a doubled call fails too.
  expect(Object.entries(operations).flatMap(([name, { mock }]) => mock.calls.map(() => name))).toEqual(moves);
  // Compares arguments and order, which is what tells 'before' from 'after'.
  expect(host.log.map(({ operation, args }) => [operation, ...args].join(' '))).toEqual(calls);
});

// With a single route there is nothing to pop to, so 'top' has to end in the host.
test('the only page leaves the bundle when it is to go to the first', async () => {
  await startHost({ os: 'ios' });
  openRoutes('Records');
  const popToTop = vi.fn();
  leavePage({ state: { routeName: 'Records' }, goBack: vi.fn(), pop: vi.fn(), popToTop }, { to: 'top' });
  expect(told('popViewController')).toHaveLength(1);
  expect(popToTop).not.toHaveBeenCalled();
});

// The tab bar returns above a tab page or on the way to the host, but not above a page of the
// bundle without one.
test.each([
  ['HomePage', 'back', 1],
  ['RepairRecordPage', 'back', 0],
  ['RepairRecordPage', 'host', 1],
] as const)('above %s, leaving by "%s" shows the tab bar %d times', async (below, to, times) => {
  await startHost();
  openRoutes(below, 'RepairPage');
  const operations = { goBack: vi.fn(), pop: vi.fn(), popToTop: vi.fn() };
  leavePage({ state: { routeName: 'RepairPage' }, ...operations }, { to, tabBar: 'before' });
  expect(told('hideTabBar')).toHaveLength(times);
});

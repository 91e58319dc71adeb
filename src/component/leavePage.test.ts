import { startHost, told } from '@sandbox/testing';
import { type NavigatorContainer, NavigatorStack } from 'pre_box';
import { expect, onTestFinished, test, vi } from 'vitest';
import { type LeaveRule, leavePage } from './leavePage';

function openRoutes(count: number) {
  const routes = Array.from({ length: count }, () => ({}));
  NavigatorStack.push('decoration', { nav: { routes, index: count - 1 } } as NavigatorContainer);
  onTestFinished(() => NavigatorStack.pop());
}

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
  openRoutes(2);
  leavePage({ state: { routeName: 'Contract' }, ...operations }, rule);
  expect(Object.entries(operations).flatMap(([name, { mock }]) => mock.calls.map(() => name))).toEqual(moves);
  expect(host.log.map(({ operation, args }) => [operation, ...args].join(' '))).toEqual(calls);
});

test('the only page leaves the bundle when it is to go to the first', async () => {
  await startHost({ os: 'ios' });
  openRoutes(1);
  const popToTop = vi.fn();
  leavePage({ state: { routeName: 'Records' }, goBack: vi.fn(), pop: vi.fn(), popToTop }, { to: 'top' });
  expect(told('popViewController')).toHaveLength(1);
  expect(popToTop).not.toHaveBeenCalled();
});

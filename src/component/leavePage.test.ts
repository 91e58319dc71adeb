import { startHost } from '@sandbox/testing';
import { type NavigatorContainer, NavigatorStack } from 'pre_box';
import { expect, test, vi } from 'vitest';
import { type LeaveRule, leavePage } from './leavePage';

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
  NavigatorStack.push('decoration', { nav: { routes: [{}, {}], index: 1 } } as NavigatorContainer);
  leavePage({ state: { routeName: 'Contract' }, ...operations }, rule);
  NavigatorStack.pop();
  expect(Object.entries(operations).flatMap(([name, { mock }]) => mock.calls.map(() => name))).toEqual(moves);
  expect(host.log.map(({ operation, args }) => [operation, ...args].join(' '))).toEqual(calls);
});

/*
 * Tests what "back" does by comparing one list: calls of the page's own `goBack` first, then the
 * operations logged by the host. Each test that goes back pushes a fake navigator onto the shared
 * stack and pops it before asserting, so that nothing is left for the next test.
 */
import { setBundleName } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { type NavigatorContainer, NavigatorStack } from 'pre_box';
import { afterEach, expect, test, vi } from 'vitest';
import { BackController } from './BackController';

const goBack = vi.fn();
const page = (routeName = 'OrderList') => ({ state: { routeName, key: '' }, goBack });
afterEach(() => {
  setBundleName('decoration');
  goBack.mockClear();
});

// In the bundle "life" the index from the props decides, so 0 leaves and missing props go back. On
// iOS, leaving the order list goes to the detail page, and the tab switch needs both `artPay` and
// `isFromProduct`.
test.for([
  ['android', 'life', { index: 0 }, ['finish', 'popString']],
  ['ios', 'life', { index: 0, artPay: true }, ['popToDetail false']],
  [
    'ios',
    'life',
    { index: 0, backProp: true, artPay: true, isFromProduct: true },
    ['popToDetail true', 'switchHomeTab 1'],
  ],
  ['android', 'life', undefined, ['goBack', 'popTracker 1']],
  // Here the open pages count, of which this test has two.
  ['android', 'decoration', { index: 0 }, ['goBack', 'popTracker 1']],
] as const)('back on %s in the bundle %s with %j', async ([os, bundle, screenProps, calls]) => {
  const host = await startHost({ bundle, os });
  const navigator = { nav: { routes: [], index: 1 } } as unknown as NavigatorContainer;
  NavigatorStack.push('decoration', navigator);
  BackController.back(page(), screenProps);
  // The tab switch is sent from a 10 ms timer, so the log is complete only after a short wait.
  await new Promise((resolve) => setTimeout(resolve, 20));
  NavigatorStack.pop();
  const heard = host.log.map(({ operation, args }) => [operation, ...args].join(' '));
  expect([...goBack.mock.calls.map(() => 'goBack'), ...heard]).toEqual(calls);
});

test('back from the only open page leaves the bundle, also for a caller that tells nothing of itself', async () => {
  const host = await startHost({ bundle: 'user' });
  NavigatorStack.push('user', { nav: { routes: [{}], index: 0 } } as unknown as NavigatorContainer);
  BackController.back(page());
  NavigatorStack.pop();
  expect(goBack).not.toHaveBeenCalled();
  expect(host.log.map(({ operation }) => operation)).toEqual(['finish', 'popString']);
});

test('the second press leaves the app up to two seconds after the first', async () => {
  const host = await startHost();
  vi.useFakeTimers({ now: 10_000 });
  // The presses fall at 10000, 12001 and 14001. The second comes 2001 ms after the first and
  // counts as a new first press; the third comes exactly 2000 ms later, which still leaves the
  // app.
  for (const wait of [0, 2001, 2000]) {
    vi.advanceTimersByTime(wait);
    BackController.exitApp();
  }
  vi.useRealTimers();
  expect(host.log.map(({ operation }) => operation)).toEqual(['showToast', 'showToast', 'exitApp']);
});

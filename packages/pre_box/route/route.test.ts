/*
 * Covers link parsing, the key of a replaced page, the fallback for a page's params and the stack
 * of navigators. Most cases need only plain objects or mock functions for the navigation, since
 * the code under test merely reads a few fields or calls one method. The bundle name and the
 * navigator stack are module state that outlives a test, so the tests that change them also put
 * them back.
 */
import { setBundleName } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { expect, test, vi } from 'vitest';
import { NavigatorStack } from './NavigatorStack';
import type { Navigation, NavigatorContainer, ScreenProps } from './navigation';
import { PreRouterUtils } from './PreRouterUtils';
import { SchemeUtils } from './SchemeUtils';

const parse = (url: unknown) => {
  // Both callbacks write to one list, so comparing it with a single item also proves that just one
  // of them ran, and only once.
  const heard: unknown[] = [];
  SchemeUtils.parseScheme(
    url as string,
    (...route) => heard.push(route),
    (error) => heard.push(error),
  );
  return heard;
};

// Further path parts are dropped ("A/B" opens A), the bundle may be empty, and values keep their
// percent escapes.
test.for<[unknown, unknown]>([
  [
    'rn://decoration/DetailPage?solutionId=12&orderId=3',
    ['decoration', 'DetailPage', { solutionId: '12', orderId: '3' }],
  ],
  ['rn://decoration/A?', ['decoration', 'A', {}]],
  ['rn://decoration/A/B', ['decoration', 'A', {}]],
  ['rn:///A?url=a%2Fb', ['', 'A', { url: 'a%2Fb' }]],
  ['rn://life/A?next=rn://life/B?c=1&d=2', ['life', 'A', { next: 'rn://life/B', c: '1', d: '2' }]],
  ['native://user/login', '非法协议'],
  ['RN://decoration/A', '非法协议'],
  ['rn:/decoration/A', '非法协议'],
  ['rn://decoration', '非法协议'],
  [undefined, '非法协议'],
])('reads %s', ([url, expected]) => {
  expect(parse(url)).toEqual([expected]);
});

test('the mall takes a further question mark for a part of the value', () => {
  setBundleName('mall');
  expect(parse('rn://mall/A?next=rn://life/B?c=1&d=2')).toEqual([
    ['mall', 'A', { next: 'rn://life/B?c=1', d: '2' }],
  ]);
  setBundleName('decoration');
});

// `onRoute` runs inside the parser's try block, so its own error ends in the same catch as a
// malformed link.
test('a listener that fails on its route is told that the link is bad', () => {
  const onError = vi.fn();
  const fail = () => {
    throw new Error('broken');
  };
  SchemeUtils.parseScheme('rn://decoration/A', fail, onError);
  expect(onError).toHaveBeenCalledWith('非法协议');
});

test('the key of a replaced page is its name and the present second', () => {
  // The clock stands 987 ms into a second. The key passes through a date's text, which drops them,
  // so it ends in 000.
  vi.useFakeTimers({ now: 1_700_000_000_987 });
  const dispatch = vi.fn();
  PreRouterUtils.replacePage({ dispatch }, 'OrderDetail');
  vi.useRealTimers();
  expect(dispatch).toHaveBeenCalledWith({
    key: 'OrderDetail1700000000000',
    type: 'REPLACE',
    routeName: 'OrderDetail',
    params: {},
  });
});

test('a page without params of its own reads what the bundle was started with', () => {
  const screen = (params?: object) => ({
    props: { navigation: { state: { params } }, screenProps: { index: 0 } } as unknown as ScreenProps,
  });
  // Only absent params fall back to the launch props; an empty object counts as params and is
  // returned as it is.
  expect(PreRouterUtils.getParams(screen())).toEqual({ index: 0 });
  expect(PreRouterUtils.getParams(screen({}))).toEqual({});
});

test('back leaves the bundle from its only page, as the newest navigator counts them', async () => {
  const host = await startHost({ os: 'ios' });
  const navigator = (count: number) =>
    ({ nav: { routes: Array(count).fill({}), index: count - 1 } }) as unknown as NavigatorContainer;
  const navigation = { pop: vi.fn() } satisfies Partial<Navigation>;
  const [lower, upper] = [navigator(1), navigator(3)];

  // With no navigator the route count is 0, so this call closes the host's page. It is the one
  // operation logged at the end.
  NavigatorStack.goBack(navigation);
  NavigatorStack.push('decoration', lower);
  NavigatorStack.push('decoration', upper);
  NavigatorStack.goBack(navigation);
  expect(NavigatorStack.getStackIndex()).toBe(2);
  // Removing the lower root must leave the newer one current, which a plain removal of the last
  // item would get wrong.
  NavigatorStack.pop(lower);
  expect(NavigatorStack.currentNavigator()).toBe(upper);
  NavigatorStack.pop();
  NavigatorStack.pop();

  expect(navigation.pop).toHaveBeenCalledOnce();
  expect(host.log.map(({ operation }) => operation)).toEqual(['popViewController']);
});

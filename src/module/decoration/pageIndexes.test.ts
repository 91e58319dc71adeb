/*
 * Checks which page dispatchRouter opens for given start values. Each row names a system, the
 * launch values and the expected route, and the single test body runs them one after another. The
 * rows pin the differences between the systems: Android is driven by extra_int_rn or rn_uri, iOS
 * by pageIndex or pageName.
 */
import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import type { LaunchProps } from '@/shell';
import { dispatchRouter } from './pageIndexes';

const unsupported = { routeName: 'NoRouterEmptyPage' };

// An expected undefined means that no route comes back at all, which differs from the empty page.
// The pair with orderSource 6 and '6' shows that the type of the value decides the page.
test.for<[os: 'android' | 'ios', launch: LaunchProps, route: object | undefined]>([
  ['android', { extra_int_rn: 1, artPay: true }, { routeName: 'OrderList' }],
  ['ios', { pageIndex: 1, artPay: true }, { routeName: 'OrderList', params: { artPay: true } }],
  ['ios', { extra_int_rn: 1 }, unsupported],
  ['ios', { pageIndex: 2, orderId: 7 }, { routeName: 'OrderDetail', params: { orderId: 7 } }],
  [
    'android',
    { extra_int_rn: 13, orderSource: 6, orderIdAndroid: 'A1' },
    { routeName: 'ValetWholeProjectOrderPage', params: { orderId: 'A1' } },
  ],
  [
    'android',
    { extra_int_rn: 13, orderSource: '6', orderIdAndroid: 'A1' },
    { routeName: 'WholeProjectOrderPage', params: { orderId: 'A1' } },
  ],
  ['ios', { pageIndex: 10, orderId: 7 }, { routeName: 'HardComparePage', params: { orderId: 7 } }],
  ['android', { extra_int_rn: 14 }, undefined],
  [
    'android',
    { extra_int_rn: 100, app_router: 'rn://decoration/RepairPage?orderId=5' },
    { routeName: 'RepairRecordPage', params: { orderId: '5', fromNative: true } },
  ],
  [
    'android',
    { extra_int_rn: 100, app_router: 'native://user/login' },
    { routeName: 'NoRouterEmptyPage', isFallback: true },
  ],
  [
    'android',
    { extra_int_rn: 77, rn_uri: 'OrderList' },
    { routeName: 'OrderList', params: { extra_int_rn: 77, rn_uri: 'OrderList' } },
  ],
  ['android', { pageName: 'OrderList' }, unsupported],
  ['ios', { pageName: 'OrderList' }, { routeName: 'OrderList', params: { pageName: 'OrderList' } }],
  ['android', {}, unsupported],
])('on %s, %j opens %j', async ([os, launch, route]) => {
  // The host must run with the row's system before dispatching, since the router asks for the
  // system during the call.
  await startHost({ os });
  expect(await dispatchRouter(launch)).toEqual(route);
});

/*
 * Turns the values that the host starts the bundle with into a route name and its params. A
 * numeric page index picks one of the builders in the table, and a launch without a matching index
 * goes to namedRoute, which looks for a page name instead. Builders may be asynchronous, so
 * callers await the result.
 */
import { host, phoneOS, uncheckedRoute } from '@kelvra/platform';
import { byPageIndex, entryValues, type LaunchProps } from '@/shell';

/**
 * Asked anew on each call and not kept in a constant, so that the tests can switch the system
 * between rows.
 */
const isAndroid = () => phoneOS() === 'android';

/**
 * Wraps the host's callback in a promise. The callback passes orderId first and accessToken
 * second.
 */
const orderDetailValues = (): Promise<{ accessToken: string; orderId: unknown }> =>
  new Promise((resolve) => {
    host.indexUtil?.getConvertProps?.((orderId, accessToken) => resolve({ accessToken, orderId }));
  });

/** The host may name a page itself, which then gets all that the bundle was started with. */
function namedRoute(launch: LaunchProps) {
  // Android needs rn_uri before a name counts, and pageName then takes precedence over it. So {
  // pageName: 'OrderList' } opens OrderList on iOS but NoRouterEmptyPage on Android.
  const name = isAndroid() ? launch.rn_uri && (launch.pageName ?? launch.rn_uri) : launch.pageName;
  return name
    ? { routeName: uncheckedRoute(name), params: { ...launch } }
    : { routeName: 'NoRouterEmptyPage' as const };
}

export const dispatchRouter = byPageIndex<'decoration'>(
  {
    // Android drops the launch values here: artPay true reaches OrderList on iOS alone.
    1: (launch) => ({
      routeName: 'OrderList',
      params: isAndroid() ? undefined : entryValues(launch, 'backProp', 'artPay', 'isFromProduct'),
    }),
    2: async (launch) => ({
      routeName: 'OrderDetail',
      params: isAndroid() ? await orderDetailValues() : entryValues(launch, 'accessToken', 'orderId'),
    }),
    6: (launch) => ({
      routeName: 'DNACaseList',
      params: {
        ...entryValues(launch, 'buildingId', 'customerHouseId', 'orderId'),
        ...(isAndroid() ? {} : { backProp: false }),
        fromNative: true,
      },
    }),
    7: (launch) => ({
      routeName: 'OptPayResultPage',
      params: entryValues(launch, 'isSuccess', 'payResultMessage', 'orderId', 'gradeId'),
    }),
    9: () => ({ routeName: 'HousePropertyPage' }),
    10: (launch) => ({ routeName: 'HardComparePage', params: entryValues(launch, 'orderId') }),
    11: () => ({ routeName: 'ProjectCaseListPage' }),
    12: () => ({ routeName: 'MyPromotionOrderPage' }),
    // The comparison is strict: the number 6 opens ValetWholeProjectOrderPage, the text '6' the
    // other page.
    13: (launch) => ({
      routeName: launch.orderSource === 6 ? 'ValetWholeProjectOrderPage' : 'WholeProjectOrderPage',
      params: { orderId: isAndroid() ? launch.orderIdAndroid : launch.orderId },
    }),
    // A known index without a page; being listed keeps it from reaching namedRoute.
    14: () => undefined,
    15: (launch) => ({
      routeName: 'OptPayOrderPage',
      params: { isMain: true, ...entryValues(launch, 'orderId', 'localFrom', 'animationType') },
    }),
    16: (launch) => ({ routeName: 'MyBankPage', params: entryValues(launch, 'localFrom') }),
    17: (launch) => ({ routeName: 'NewWelfarePage', params: entryValues(launch, 'bindPhoneNum') }),
    18: () => ({ routeName: 'InviteRewardPage' }),
    19: () => ({ routeName: 'WelfareListPage' }),
    otherwise: namedRoute,
  },
  new Map([['RepairPage', 'RepairRecordPage']]),
);

/*
 * Checks which route and parameters each redirect hands to `navigate`, that the host is told to
 * hide its tab bar, and what is stored about the order's source for the cashier. Each test gets a
 * fresh host, but the home, its mock and the view are shared by all of them, so the assertion on
 * the route looks at the last call.
 */
import { startHost, type TestHost } from '@sandbox/testing';
import { beforeEach, expect, test } from 'vitest';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { type CallingView, HomeMessageHandler } from './HomeMessageHandler';
import { testHome } from './home.testing';

let phone: TestHost;
beforeEach(async () => {
  phone = await startHost();
});

const houseInfo = { customerHouseId: 7, orderSource: 6 };
const { home, navigate } = testHome({ houseInfo, showRightsModalOrderId: 5, showRightsModalGradeId: 2 });
/**
 * Has no `onClose`, like a view that isn't a dialog. The 30 days should turn up only in the
 * parameters of the list of goods.
 */
const view: CallingView = {
  props: { navigation: home.props.navigation, houseInfo },
  data: { confirmSolutionInfo: { leaveRoomDays: 30 } },
};
const localFrom = 'HomePage';
const loan = { orderId: 5, adviserMobileNum: '', fromNative: false, fromPage: localFrom };
const handler = HomeMessageHandler;

// Each redirect is wrapped in a function, so it runs after `beforeEach` has started the host. A
// null house differs from one left out: the default parameter replaces undefined only.
test.for<[string, object, () => void]>([
  ['OptPayOrderPage', { orderId: 5, localFrom }, () => handler.redirectOptPayOrderPage(view, 5)],
  [
    'EditApartmentPage',
    { customerHouseId: 7, finishAction: 1, localFrom },
    () => handler.redirectEditApartmentPage(home),
  ],
  ['EditApartmentPage', { finishAction: 3, localFrom }, () => handler.redirectEditApartmentPage(home, null)],
  [
    'StyleSubmitRecordPage',
    { orderId: 5, allMoney: 100, isConfirmed: false, localFrom },
    () => handler.redirectStylePage(view, 5, true, false, 100),
  ],
  ['SubmitDemandGuidePage', { orderId: 5, localFrom }, () => handler.redirectStylePage(view, 5, false)],
  [
    'WholeDetailedListPage',
    { orderId: 5, isNeedConfirm: false, leaveRoomDays: 30, localFrom },
    () => handler.redirectSolutionDetailPage(view, 5, 9, 4),
  ],
  [
    'SolutionDetailPage',
    { programId: 9, orderId: 5, houseInfo: {} },
    () => handler.redirectSolutionDetailPage(view, 5, 9, 1),
  ],
  ['LoanDetailPage', loan, () => handler.redirectLoanDetailPage(home, null)],
  ['LoanDetailPage', { ...loan, loanId: 3 }, () => handler.redirectLoanDetailPage(home, 3)],
  [
    'RightsRulePage',
    { orderGradeId: 2, orderId: 5, localFrom },
    () => handler.rightsModalHandleSkipRights(home),
  ],
])('to %s with %j, without the tab bar', ([route, params, leave]) => {
  leave();
  // `toEqual` treats an undefined key like a missing one, so the rows needn't spell out parameters
  // that have no value.
  expect(navigate.mock.lastCall).toEqual([route, params]);
  expect(phone.log).toContainEqual(expect.objectContaining({ operation: 'hideTabBar', args: [true] }));
});

test.for([
  [6, true],
  [1, false],
] as const)(
  'the cashier learns whether staff placed the order (source %i)',
  async ([orderSource, isValet]) => {
    // Changes only the source: 6 equals the handler's `valetOrder` and must be stored as true, 1
    // as false.
    const props = { ...view.props, houseInfo: { ...houseInfo, orderSource } };
    HomeMessageHandler.redirectOptPayOrderPage({ props }, 5);
    expect(await new Promise((resolve) => PersistentUtils.isValetOrder(resolve))).toBe(isValet);
  },
);

/*
 * Holds the ways out of the payment result page, each worked out from the routes that are open at
 * that moment. Finishing goes back to a known page or past the deposit forms, opening the order
 * reuses its page below or puts a new one in, and paying again replaces the result with the
 * cashier. The route list runs from the bottom of the stack to the top, and pop counts are
 * differences between places in it.
 */
import { events } from '@kelvra/platform';
import { type Navigation, NavigatorStack } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { AppUtils } from '@/component/common/utils/AppUtils';
import type { PageScope } from '@/component/page';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { RouteStackHelper } from '@/shell/RouteStackHelper';
import { orderIdOf } from '../../order/whole/orderParams';
import { withOrderRoute } from '../../order/whole/withOrderRoute';
import { type Outcome, paymentInfoOf } from './outcome';

/**
 * Called without its object from here on, so it must not depend on `this`.
 */
const { isPageInStack } = RouteStackHelper;

const orderPages = ['WholeProjectOrderPage', 'ValetWholeProjectOrderPage', 'CaseOrderDetailPage'];

/** The forms on the way to a deposit. Once that is paid, they have nothing left to submit. */
const forms = ['EditApartmentPage', 'PerfectApartmentPage', 'PerfectApartmentSuccessPage'];

/**
 * Without a route list this gives an empty array, which sends `leaveForms` to the home page.
 */
const openNames = () => NavigatorStack.currentRoutes()?.map(({ routeName }) => routeName) ?? [];

/** The place of the lowest form that leads directly to the page at this place, or else that place itself. */
const placeOfForms = (names: string[], place: number): number =>
  names.slice(0, place).findLastIndex((name) => !forms.includes(name)) + 1;

function leaveForms(navigation: Navigation): void {
  const names = openNames();
  // For Home, EditApartmentPage, PerfectApartmentPage and the result page, the last non-form below
  // the result is at 0, so the place is 1 and 4 - 1 = 3 pages are popped. Place 0 means that only
  // forms lie below, and there is no page to return to.
  const place = placeOfForms(names, names.length - 1);
  if (place > 0) navigation.pop(names.length - place);
  else NavigatorStack.goBackHomePage();
}

/**
 * The order of the checks matters: the plan record page wins over the others, and the home page
 * counts only together with one of two further pages.
 */
export function complete(navigation: Navigation): void {
  const hasHome = isPageInStack('HomePage');
  if (isPageInStack('MyPlanRecordPage')) AppUtils.popToPage(navigation, 'MyPlanRecordPage');
  else if (hasHome && isPageInStack('ChooseExistingPlanPage')) AppUtils.popToPage(navigation, 'HomePage');
  else if (hasHome && isPageInStack('OptPayOrderPage')) navigation.popToTop();
  else leaveForms(navigation);
  if (!RouteStackHelper.topRouteIsName('OptPayResultPage', 'HomePage')) return;
  FunNativeUtils.hideTabBar(false);
  StoredFlags.clearPayFlag();
}

/** Returns to the order's page if that is open below: another page of the kind may show another order. */
export function openOrder(navigation: Navigation, scope: PageScope, orderId: Id, localFrom?: string): void {
  const routes = NavigatorStack.currentRoutes() ?? [];
  const place = routes.findIndex(({ routeName, params = {} }) => {
    // An order page that carries no order id in its parameters is accepted as a match.
    const shownId = orderIdOf(params);
    return orderPages.includes(routeName) && (!shownId || sameId(shownId, orderId));
  });
  // With five routes and the order at place 2, two pages are popped.
  if (place >= 0) {
    scope.leave(() => navigation.pop(routes.length - 1 - place));
    return;
  }
  withOrderRoute(scope, orderId, (route) =>
    scope.leave(() => {
      // Read again, because the stack may have changed while the route was being determined.
      const names = openNames();
      const top = names.length - 1;
      const cashier = names.indexOf('OptPayOrderPage');
      // For Home, PerfectApartmentPage, cashier and result, `top` is 3 and the forms start at 1,
      // so two pages go and `replace` turns the remaining form into the order page. Home stays
      // beneath it.
      navigation.pop(top - placeOfForms(names, cashier < 0 ? top : cashier));
      navigation.replace(route, { orderId, isFromPayResult: true, localFrom });
    }),
  );
}

export function payAgain(navigation: Navigation, scope: PageScope, orderId: Id, outcome: Outcome): void {
  const deposit = {
    type: TypeCode.down_payment,
    orderState: Code.state_payment,
    retStageFillAmount: outcome.totalPaid,
  };
  // The flag arrives through a callback, so the navigation has to happen inside it. The deposit
  // fields are added only for "partialDeposit"; spreading false adds nothing.
  StoredFlags.getPayFlag((payFlag) =>
    scope.leave(() => {
      navigation.replace('OptPayOrderPage', {
        paymentInfo: paymentInfoOf(outcome),
        orderNum: orderId,
        orderId,
        ...(outcome.kind === 'partialDeposit' && deposit),
        ...(String(payFlag) === 'true' && { localFrom: 'HomePage', againPay: 'true' }),
      });
      events.emit('refreshPay');
    }),
  );
}

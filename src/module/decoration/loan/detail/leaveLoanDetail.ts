import { events } from '@kelvra/platform';
import { type Navigation, NavigatorStack } from 'pre_box';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { RouteStackHelper } from '@/shell/RouteStackHelper';
import type { LoanParams } from '../LoanParams';

/** `AboutLoanPage` would offer a second application, so it closes too. */
function returnToCashier(navigation: Navigation<LoanParams>): void {
  events.emit('refreshLoanInfo');
  const key = RouteStackHelper.goBackJumpPage('AboutLoanPage');
  if (RouteStackHelper.isPageInStack('OptPayOrderPage')) AppUtils.popToPage(navigation, 'OptPayOrderPage');
  else if (key === NavigatorStack.currentRoutes()?.[0]?.key) leavePage(navigation, { to: 'host' });
  else if (key) navigation.goBack(key);
  else leavePage(navigation, { to: 'pop' });
}

export function leaveLoanDetail(
  navigation: Navigation<LoanParams>,
  params: LoanParams,
  hasLoan: boolean,
): void {
  const { fromNative, fromHome, localFrom, fromPage } = params;
  if (String(fromNative) === 'true' && hasLoan) {
    leavePage(navigation, { to: 'host' });
  } else if (localFrom === 'HomePage' || String(fromHome) === 'true') {
    leavePage(navigation, { to: 'top', tabBar: 'after' });
  } else {
    callParam(params.onBack);
    if (fromPage === 'AboutLoanPage' && hasLoan) returnToCashier(navigation);
    else leavePage(navigation, fromPage === 'HomePage' ? { to: 'top', tabBar: 'before' } : { to: 'pop' });
  }
}

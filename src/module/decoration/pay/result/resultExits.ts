import { events } from '@kelvra/platform';
import type { Navigation } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import type { PageScope } from '@/component/page';
import { FunNativeUtils, type Id } from '@/services';
import { RouteStackHelper } from '@/shell/RouteStackHelper';
import { type Outcome, paymentInfoOf } from './outcome';

const { isPageInStack } = RouteStackHelper;

export const withOrderRoute = (
  open: (route: 'ValetWholeProjectOrderPage' | 'WholeProjectOrderPage') => void,
) =>
  PersistentUtils.isValetOrder((isValet) =>
    open(isValet ? 'ValetWholeProjectOrderPage' : 'WholeProjectOrderPage'),
  );

export function complete(navigation: Navigation): void {
  const hasHome = isPageInStack('HomePage');
  if (isPageInStack('MyPlanRecordPage')) AppUtils.popToPage(navigation, 'MyPlanRecordPage');
  else if (hasHome && isPageInStack('ChooseExistingPlanPage')) AppUtils.popToPage(navigation, 'HomePage');
  else leavePage(navigation, { to: hasHome && isPageInStack('OptPayOrderPage') ? 'top' : 'pop' });
  if (!RouteStackHelper.topRouteIsName('OptPayResultPage', 'HomePage')) return;
  FunNativeUtils.hideTabBar(false);
  StoredFlags.clearPayFlag();
}

export function openOrder(navigation: Navigation, scope: PageScope, orderId: Id, localFrom?: string): void {
  withOrderRoute((route) =>
    scope.leave(() => {
      // The order list opens the same page under a second name.
      const openPage = ([route, 'CaseOrderDetailPage'] as const).find(isPageInStack);
      if (openPage) return AppUtils.popToPage(navigation, openPage);
      if (isPageInStack('OptPayOrderPage')) AppUtils.popToPage(navigation, 'OptPayOrderPage');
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

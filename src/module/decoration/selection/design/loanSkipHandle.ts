/*
 * Sends the user from an order to the matching loan page, with the order's figures as route
 * parameters.
 */
import type { Navigation } from 'pre_box';
import type { Id } from '@/services';
import { setLoanableAmount } from '../../loan/LoanFormData';
import type { LoanRecord } from '../../loan/LoanService';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import type { NodeData } from '../../mainFrame/MainFrame';

/** The least order status that the loan introduction is told. */
const APPLYING = 4;

export interface OrderLoan {
  loanList: LoanRecord[];
  order: NodeData;
}

/** Opens the loan page that fits the number of loans. */
export function loanSkipHandle(
  navigation: Pick<Navigation, 'navigate'>,
  orderId: Id | undefined,
  { loanList, order: { unpaidMoney, orderStatus = 0, homeAdviserMobile } }: OrderLoan,
): void {
  // A missing or negative unpaid sum becomes 0, both in the loan form data and in the route.
  const loanAmount = Math.max(0, unpaidMoney ?? 0);
  // The list length is the index: 0 opens the introduction, 1 the detail, and from 2 on the lookup
  // is undefined and gives the list page.
  const route = (['AboutLoanPage', 'LoanDetailPage'] as const)[loanList.length] ?? 'LoanListPage';
  setLoanableAmount(loanAmount);
  // Without loans a status of 2 is passed as 4, while 6 stays 6; with loans the status goes
  // through unchanged.
  navigation.navigate(route, {
    orderId,
    loanId: loanList.length === 1 ? loanList[0].loanId : '',
    loanAmount,
    loanList,
    state: loanList.length ? orderStatus : Math.max(orderStatus, APPLYING),
    adviserMobileNum: homeAdviserMobile ?? '',
    localFrom: HomeFrameConst.homepage,
    isFromScheme: true,
  });
}

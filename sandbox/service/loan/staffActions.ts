/*
 * Offers the staff the next step for an order's open loan, from handling through crediting and
 * disbursing to credited, with rejection possible at each stage before the end. The steps change
 * the loan object itself, so the customer's pages show the new status at once.
 */
import { LOAN } from '../order/ledger';
import { dues, pay } from '../order/payments';
import type { StaffActions } from '../staffActions';
import { openLoan } from './loans';

export const staffActions: StaffActions = ({ world, order }) => {
  const loan = order && openLoan(world, order);
  if (!order || !loan) return [];
  // The customer may have paid by other means meanwhile.
  const credit = order.solution ? Math.min(loan.amount, dues(world, order).stageRemainAmount) : 0;
  return [
    loan.status === 'handling' && {
      label: 'Loan: hand the papers to the bank',
      run() {
        loan.status = 'crediting';
      },
    },
    loan.status === 'crediting' && {
      label: 'Loan: approve',
      run() {
        loan.status = 'disbursing';
        loan.approvedAt = Date.now();
      },
    },
    loan.status === 'disbursing' &&
      credit > 0 && {
        label: 'Loan: credit the money',
        run() {
          // Paying comes first: if it throws, the loan stays in disbursing. The entry's id lets
          // the loan's details show the credited amount.
          loan.entryId = pay(world, order, credit, LOAN).id;
          loan.status = 'credited';
        },
      },
    {
      label: 'Loan: reject',
      run() {
        loan.status = 'rejected';
        loan.cancelled = { at: Date.now(), reason: '银行审批未通过' };
      },
    },
  ];
};

import type { ImageSourcePropType } from 'react-native';
import * as LoanImages from './LoanImages';
import type { LoanRecord } from './LoanService';

/** Where the detail page stands: 2 the application, 3 bank handling, 4 approval and lending, 5 credited. */
export type LoanStep = 2 | 3 | 4 | 5;

interface LoanStatus {
  showStatus: LoanStep;
  title: string;
  group?: 'inProgress' | 'credited' | 'cancelled';
  badge: ImageSourcePropType;
  timeLabel: string;
  timeField: 'applyTime' | 'accountedTime' | 'cancelTime';
  /** For page tracking. */
  name: string;
}

const applied = { timeLabel: '申请时间', timeField: 'applyTime' } as const;
const lending = {
  ...applied,
  showStatus: 4,
  title: '银行审批放款',
  group: 'inProgress',
  badge: LoanImages.loan_grant,
} as const;
const cancelled = {
  showStatus: 2,
  title: '申请取消',
  group: 'cancelled',
  badge: LoanImages.loan_cancel,
  timeLabel: '取消时间',
  timeField: 'cancelTime',
} as const;

const loanStatuses: Record<number, LoanStatus | undefined> = {
  1: {
    ...applied,
    showStatus: 3,
    title: '银行办理贷款',
    group: 'inProgress',
    badge: LoanImages.loan_handle,
    name: '办理中',
  },
  2: { ...lending, name: '入账中' },
  3: {
    showStatus: 5,
    title: '贷款入账',
    group: 'credited',
    badge: LoanImages.loan_recorded,
    timeLabel: '入账时间',
    timeField: 'accountedTime',
    name: '已入账',
  },
  4: { ...cancelled, name: '已取消' },
  5: { ...lending, name: '下款中' },
  6: { ...cancelled, name: '已驳回' },
};

const unknown: LoanStatus = {
  ...applied,
  showStatus: 2,
  title: '申请取消',
  badge: LoanImages.loan_handle,
  name: '已驳回',
};

export const getShowLoanStatus = ({ loanStatus = 0 }: LoanRecord): LoanStatus =>
  loanStatuses[loanStatus] ?? unknown;

/** Cancelled applications come last, and only on request unless there are no others. */
export function listedLoans(loans: LoanRecord[], showsCancelled: boolean) {
  const loanCancleList = loans.filter((loan) => getShowLoanStatus(loan).group === 'cancelled');
  const others = loans.filter((loan) => !loanCancleList.includes(loan));
  const areAllCancelled = loans.length > 0 && !others.length;
  const rows = showsCancelled || areAllCancelled ? [...others, ...loanCancleList] : others;
  return { rows, areAllCancelled, hasHidden: rows.length < loans.length };
}

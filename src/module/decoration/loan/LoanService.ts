import { BaseService, type Id } from '@/services';

export interface LoanRecord {
  loanId: Id;
  /** See `loanStatuses`. */
  loanStatus?: number;
  loanMoney?: number;
  applyTime?: string;
  accountedTime?: string;
  cancelTime?: string;
  accountedAmount?: number;
  year?: number;
  interestRate?: number;
  applyer?: string;
  applyerIdNum?: string;
  cancelReason?: string;
  reApply?: boolean;
  /** When the bank approved. */
  entertainTime?: string;
  homeConsultant?: { mobile?: string } | null;
}

export interface LoanTerm {
  year: number;
  /** Percent a year. */
  interestRate: number;
  isSelected?: boolean;
}

export interface LoanBaseData {
  bankId?: Id;
  loanMapDataList?: LoanTerm[];
}

export interface LoanApplication {
  bankId: Id;
  loanYears: number;
  orderNum: Id;
  amount: string;
  applyerIdNum: string;
  applyer: string;
}

type OfOrder = { orderId?: Id | null };

export class LoanService extends BaseService {
  static getLoanList = BaseService.operation('/loan/queryLoanList')<OfOrder, { loanList?: LoanRecord[] }>();
  static queryLoanDetail = BaseService.operation('/loan/queryLoanDetail')<{ loanId: Id }, LoanRecord>();
  static getLoanBaseData = BaseService.operation('/loan/getLoanBaseData')<OfOrder, LoanBaseData>();
  static submitLoanData = BaseService.operation('/loan/createLoan')<LoanApplication, { loanId?: Id }>();
  static createKelvraLoanOrder = BaseService.operation('/productprogram/v529/createKelvraLoanOrder')<
    LoanApplication,
    { loanId?: Id }
  >();
  static cancelLoan = BaseService.operation('/loan/cancelLoan')<{ loanId: Id; reason: string }>();
  static queryLoanPermissionInfo = BaseService.operation('/programOrder/queryLoanPermissionInfo')<
    OfOrder,
    { loanAble?: boolean; loanCount?: number }
  >();
}

declare global {
  interface ServiceCalls {
    LoanService: typeof LoanService;
  }
}

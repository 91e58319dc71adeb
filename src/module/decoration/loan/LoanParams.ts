import type { Id } from '@/services';
import type { LoanRecord } from './LoanService';

/** The loan pages hand these on to each other. */
export interface LoanParams {
  orderId?: Id | null;
  /** Absent or empty for a new application. */
  loanId?: Id | null;
  adviserMobileNum?: string;
  /** Spares the list page its request. */
  loanList?: LoanRecord[];
  localFrom?: string;
  fromPage?: string;
  fromHome?: boolean;
  fromNative?: boolean;
  /** Lets the opener reload its loans. */
  onBack?(): void;
  /** Unread: the amounts travel in `LoanFormData`. */
  loanAmount?: number;
  state?: Id;
  isFromScheme?: boolean;
}

/*
 * Holds the loans of a world and the rules for who may borrow how much. The list starts with past
 * applications rebuilt from the ledger, then one open loan for each seed; index.ts appends new
 * ones and staffActions.ts changes them in place. Its order is oldest first within an order, and
 * loansOf depends on that.
 */
import { idNumbers } from '../bankCard/banks';
import { DAY, daysAgo } from '../dates';
import { LOAN, ledger } from '../order/ledger';
import type { Order } from '../order/orders';
import { dues } from '../order/payments';
import { type World, worldPart } from '../World';

export const LENDER = { id: 1, name: '中国工商银行' };
/**
 * Caps what canLoanAmount offers, after cents are dropped: a rest of 86,420.50 allows 86,420, and
 * a rest of 623,450.80 allows 500,000.
 */
const MAX_LOAN = 500_000;

/** Percent a year, by the years that a loan runs. */
export const rates = new Map([
  [1, 3.5],
  [2, 3.5],
  [3, 3.75],
  [5, 4],
  [8, 4.25],
]);

/**
 * The numbers go to the client as loanStatus; the code here compares the names.
 */
export const statuses = { handling: 1, crediting: 2, credited: 3, cancelled: 4, disbursing: 5, rejected: 6 };
type LoanStatus = keyof typeof statuses;

export interface Loan {
  loanId: number;
  orderId: number;
  status: LoanStatus;
  amount: number;
  year: number;
  interestRate: number;
  applyer: string;
  applyerIdNum: string;
  appliedAt: number;
  approvedAt?: number;
  /**
   * Filled for rejected loans as well, with the bank's reason, so its presence means that the
   * application ended without money.
   */
  cancelled?: { at: number; reason: string };
  /** The ledger's entry, once the money has reached the order. */
  entryId?: number;
}

/** The loan in the seeded ledger took three applications. */
const pastLoans = (world: World) =>
  ledger(world)
    .filter(({ payType }) => payType === LOAN)
    .flatMap(({ id, orderId = 0, amount, at }): Loan[] => {
      // Counts back from the time the money arrived. Fractions order events within a day: applied
      // at 7, cancelled at 6.9, applied again at 6.8.
      const before = (days: number) => at - days * DAY;
      const applicant = { applyer: world.people.owner.nickName, applyerIdNum: idNumbers.owner ?? '' };
      const terms = { ...applicant, orderId, year: 3, interestRate: 3.75 };
      // The loan ids are constants, so a second loan entry in the seeded ledger would repeat them.
      return [
        {
          ...terms,
          loanId: 5101,
          status: 'cancelled',
          amount: 80_000,
          appliedAt: before(7),
          cancelled: { at: before(6.9), reason: '修改贷款选项' },
        },
        {
          ...terms,
          loanId: 5102,
          status: 'rejected',
          amount: 250_000,
          appliedAt: before(6.8),
          cancelled: { at: before(6.1), reason: '银行审批未通过' },
        },
        {
          ...terms,
          loanId: 5103,
          status: 'credited',
          amount,
          appliedAt: before(6),
          approvedAt: before(2),
          entryId: id,
        },
      ];
    });

/** The landlord has one in each status that is in progress. */
export const openLoanSeeds = [
  { loanId: 5104, orderId: 10015004, status: 'handling', amount: 60_000 },
  { loanId: 5105, orderId: 10015034, status: 'crediting', amount: 90_000 },
  { loanId: 5106, orderId: 10015024, status: 'disbursing', amount: 120_000 },
] as const;

/**
 * Spreading each seed makes a new object, so later changes of status don't reach the constants
 * that links.ts reads. Just the disbursing loan has an approval time, as the staff's approval sets
 * both together.
 */
export const loans = worldPart<Loan[]>((world) => [
  ...pastLoans(world),
  ...openLoanSeeds.map((seed) => ({
    ...seed,
    year: 5,
    interestRate: 4,
    applyer: world.people.landlord.nickName,
    applyerIdNum: '330106197509083318',
    appliedAt: daysAgo(2, 17, 30),
    approvedAt: seed.status === 'disbursing' ? daysAgo(1, 10) : undefined,
  })),
]);

/** Newest first. */
export const loansOf = (world: World, order: Order): Loan[] =>
  loans(world)
    .filter(({ orderId }) => orderId === order.orderId)
    .reverse();

/** An order has one at most. */
export const openLoan = (world: World, order: Order): Loan | undefined =>
  loansOf(world, order).find(({ status }) => ['handling', 'crediting', 'disbursing'].includes(status));

/** The loan that the home leads to. */
export function currentLoan(world: World, order: Order): { loanId: number } | null {
  // Skips cancelled and rejected loans alike, since both carry `cancelled`; a credited loan still
  // counts.
  const loan = loansOf(world, order).find(({ cancelled }) => !cancelled);
  return loan ? { loanId: loan.loanId } : null;
}

/** Whole yuan of the contract's rest; a deposit can't be borrowed. */
export const canLoanAmount = (world: World, order: Order): number =>
  order.solution ? Math.min(MAX_LOAN, Math.floor(dues(world, order).stageRemainAmount)) : 0;

import { DAY } from '../dates';
import { DEPOSIT, type Order } from './orders';
import { reachedAt } from './stages';

/** By grade: what must be paid, and within how many days of the deposit. */
export const gradeTerms = [
  { amount: 0, days: 365 },
  { amount: DEPOSIT, days: 180 },
  { amount: 20_000, days: 90 },
  { amount: 50_000, days: 60 },
];

export const gradeDeadline = (order: Order, days: number) =>
  (reachedAt(order, 'deposited') ?? Date.now()) + days * DAY;

export function raiseGrade(order: Order, paid: number): void {
  for (const grade of [2, 3] as const) {
    const { amount, days } = gradeTerms[grade];
    if (order.gradeId < grade && paid >= amount && Date.now() <= gradeDeadline(order, days))
      order.gradeId = grade;
  }
}

/** Orders of the last five months have a subsidy in place of the graded privileges. */
export const rightsVersionOf = ({ history }: Order) => (Date.now() - history[0].at < 150 * DAY ? 4 : 3);

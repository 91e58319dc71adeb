import { MathUtils } from '@/component/common/money/MathUtils';
import type { PaymentResult } from '@/services/payment/Payment';
import { isRefused } from '../booking';

const DEPOSIT_STAGE = 15;

export interface Outcome {
  /** "unconfirmed": nobody has refused the payment, and the service has no money of it yet. */
  kind: 'failed' | 'unconfirmed' | 'complete' | 'partial' | 'partialDeposit';
  remaining: number;
  total: number;
  totalPaid: number;
}

/**
 * `isPaid` says whether the service has booked the payment. When it isn't known which one the page is about, it goes by
 * the reported success, but a link can claim that too, so there must be money.
 */
export function outcomeOf(
  result: PaymentResult,
  isSuccess: unknown,
  isPaid = String(isSuccess) === 'true' && Number(result.stageFillAmount) > 0,
): Outcome {
  const totalPaid = MathUtils.roundNumber(result.stageFillAmount);
  const pair = (remaining?: number, total?: number) => ({
    remaining: MathUtils.roundNumber(remaining),
    total: MathUtils.roundNumber(total),
    totalPaid,
  });
  const stage = pair(result.stageRemainAmount, result.stageTotalAmount);
  const deposit = pair(result.depositMoneyLeft, result.depositMoneyDefalut);
  if (!isPaid) return { kind: isRefused(isSuccess) ? 'failed' : 'unconfirmed', ...stage };
  if (result.orderStatus === DEPOSIT_STAGE && deposit.remaining > 0)
    return { kind: 'partialDeposit', ...deposit };
  return { kind: stage.remaining > 0 ? 'partial' : 'complete', ...stage };
}

export const isUnpaid = ({ kind }: Outcome): boolean => kind === 'failed' || kind === 'unconfirmed';

export function paymentInfoOf(outcome: Outcome) {
  const { remaining, total, totalPaid } = outcome;
  const paidMoney = isUnpaid(outcome) && total <= remaining ? totalPaid : MathUtils.minus(total, remaining);
  return { unpaidMoney: remaining, paidMoney, totalPrice: total };
}

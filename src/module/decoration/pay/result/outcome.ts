import { MathUtils } from '@/component/common/money/MathUtils';
import type { PaymentResult } from '@/services/payment/Payment';

const DEPOSIT_STAGE = 15;

export interface Outcome {
  /** "unconfirmed": the host reports a success of which the service has no money yet. */
  kind: 'failed' | 'unconfirmed' | 'complete' | 'partial' | 'partialDeposit';
  remaining: number;
  total: number;
  totalPaid: number;
}

/**
 * A link can claim success, and a booking can be late, so the service must have received money too: with a known
 * payment, at least `paidWithIt`.
 */
export function outcomeOf(result: PaymentResult, isSuccess: unknown, paidWithIt = 0): Outcome {
  const totalPaid = MathUtils.roundNumber(result.stageFillAmount);
  const pair = (remaining?: number, total?: number) => ({
    remaining: MathUtils.roundNumber(remaining),
    total: MathUtils.roundNumber(total),
    totalPaid,
  });
  const stage = pair(result.stageRemainAmount, result.stageTotalAmount);
  const deposit = pair(result.depositMoneyLeft, result.depositMoneyDefalut);
  if (String(isSuccess) !== 'true') return { kind: 'failed', ...stage };
  if (totalPaid <= 0 || totalPaid < paidWithIt) return { kind: 'unconfirmed', ...stage };
  if (result.orderStatus === DEPOSIT_STAGE && deposit.remaining > 0)
    return { kind: 'partialDeposit', ...deposit };
  return { kind: stage.remaining > 0 ? 'partial' : 'complete', ...stage };
}

export function paymentInfoOf({ kind, remaining, total, totalPaid }: Outcome) {
  const isUnpaid = kind === 'failed' || kind === 'unconfirmed';
  const paidMoney = isUnpaid && total <= remaining ? totalPaid : MathUtils.minus(total, remaining);
  return { unpaidMoney: remaining, paidMoney, totalPrice: total };
}

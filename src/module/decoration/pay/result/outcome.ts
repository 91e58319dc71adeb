import { MathUtils } from '@/component/common/money/MathUtils';
import type { PaymentResult } from '@/services/payment/Payment';

const DEPOSIT_STAGE = 15;

export interface Outcome {
  kind: 'failed' | 'complete' | 'partial' | 'partialDeposit';
  remaining: number;
  total: number;
  totalPaid: number;
}

/** A link can claim success, so the service must have received money too. */
export function outcomeOf(result: PaymentResult, isSuccess: unknown): Outcome {
  const totalPaid = MathUtils.roundNumber(result.stageFillAmount);
  const pair = (remaining?: number, total?: number) => ({
    remaining: MathUtils.roundNumber(remaining),
    total: MathUtils.roundNumber(total),
    totalPaid,
  });
  const stage = pair(result.stageRemainAmount, result.stageTotalAmount);
  const deposit = pair(result.depositMoneyLeft, result.depositMoneyDefalut);
  if (String(isSuccess) !== 'true' || totalPaid <= 0) return { kind: 'failed', ...stage };
  if (result.orderStatus === DEPOSIT_STAGE && deposit.remaining > 0)
    return { kind: 'partialDeposit', ...deposit };
  return { kind: stage.remaining > 0 ? 'partial' : 'complete', ...stage };
}

export function paymentInfoOf({ kind, remaining, total, totalPaid }: Outcome) {
  const paidMoney = kind === 'failed' && total <= remaining ? totalPaid : MathUtils.minus(total, remaining);
  return { unpaidMoney: remaining, paidMoney, totalPrice: total };
}

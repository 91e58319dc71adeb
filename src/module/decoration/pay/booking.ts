import { MathUtils } from '@/component/common/money/MathUtils';
import { ask, type Id } from '@/services';
import { paymentRecordsCall } from '@/services/request/FetchData';
import { knownId, type OrderRef, PayAction } from './PayAction';

/*
 * What has become of a payment: the service's record says that it was paid, the bank or the person that it was
 * refused. Anything else is unknown, also a success that isn't booked yet. Then the service is asked again for as long
 * as a booking takes, and no page takes the same payment meanwhile.
 */

export interface BegunPayment extends OrderRef {
  /** In yuan, as typed. */
  amount: string;
  /** What the order had received before. */
  paidAmount: number;
}

/** Milliseconds within which the service books what a person has paid. From then on its record counts. */
export const BOOKING_LIMIT = 60_000;
/** Milliseconds until the service is asked for a missing payment again. */
export const PAUSE = 3000;

const [PAYMENT, , REBATE] = [1, 2, 3];

/** Whether a reported payment has failed. Without a verdict nobody knows. */
export const isRefused = (isSuccess: unknown): boolean => String(isSuccess) === 'false';

/**
 * Whether what the order has received contains the payment. Other money may have come meanwhile: a loan, or what
 * somebody else has paid.
 */
export async function isBookedIn(payment: BegunPayment, received = 0, orderNum?: Id): Promise<boolean> {
  if (received <= payment.paidAmount) return false;
  if (received === MathUtils.add(payment.paidAmount, payment.amount)) return true;
  const orderId = knownId(payment.orderId) ?? orderNum ?? '';
  const days = await ask(paymentRecordsCall, { orderId, orderNum: orderId, type: '' });
  const newestFirst = days
    .flatMap(({ recordList }) => recordList ?? [])
    .filter(({ transactionType }) => transactionType !== REBATE)
    .sort((a, b) => String(b.createTimeStr).localeCompare(String(a.createTimeStr)));
  // Those that make up the difference have come since the payment began.
  let rest = MathUtils.minus(received, payment.paidAmount);
  for (const { transactionType, transactionAmount = 0 } of newestFirst) {
    if (rest <= 0) return false;
    const sum = transactionType === PAYMENT ? transactionAmount : -transactionAmount;
    if (sum === Number(payment.amount)) return true;
    rest = MathUtils.minus(rest, sum);
  }
  return false;
}

export async function isBooked(payment: BegunPayment): Promise<boolean> {
  const { paidAmount, orderNum } = await PayAction.queryFamilyOrderPayInfo(payment);
  return isBookedIn(payment, paidAmount, orderNum);
}

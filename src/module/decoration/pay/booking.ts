import { MathUtils } from '@/component/common/money/MathUtils';
import { ask } from '@/services';
import { paymentRecordsCall } from '@/services/request/FetchData';
import { knownId, type OrderRef, PayAction } from './PayAction';

interface BegunPayment extends OrderRef {
  amount: string;
  paidAmount: number;
}

const [PAYMENT, , REBATE] = [1, 2, 3];

/** What the order has received once the payment is booked. */
export const sumWith = ({ paidAmount, amount }: BegunPayment): number => MathUtils.add(paidAmount, amount);

/** Whether the service has the payment. Other money may have come meanwhile: a loan, or what somebody else has paid. */
export async function isBooked(payment: BegunPayment): Promise<boolean> {
  const { paidAmount = 0, orderNum } = await PayAction.queryFamilyOrderPayInfo(payment);
  if (paidAmount <= payment.paidAmount) return false;
  if (paidAmount === sumWith(payment)) return true;
  const orderId = knownId(payment.orderId) ?? orderNum ?? '';
  const days = await ask(paymentRecordsCall, { orderId, orderNum: orderId, type: '' });
  const newestFirst = days
    .flatMap(({ recordList }) => recordList ?? [])
    .filter(({ transactionType }) => transactionType !== REBATE)
    .sort((a, b) => String(b.createTimeStr).localeCompare(String(a.createTimeStr)));
  // Those that make up the difference have come since the payment began.
  let rest = MathUtils.minus(paidAmount, payment.paidAmount);
  for (const { transactionType, transactionAmount = 0 } of newestFirst) {
    if (rest <= 0) return false;
    const received = transactionType === PAYMENT ? transactionAmount : -transactionAmount;
    if (received === Number(payment.amount)) return true;
    rest = MathUtils.minus(rest, received);
  }
  return false;
}

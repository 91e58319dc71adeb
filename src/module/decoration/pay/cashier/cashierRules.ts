import { Code } from '@/component/common/constants/Code';
import { MathUtils } from '@/component/common/money/MathUtils';
import { firstFault } from '@/component/form/typedText';
import type { Id } from '@/services';
import type { OrderPayInfo } from '../../order/OrderPayInfo';
import { ABOVE_UNPAID, INVALID_AMOUNT, isAmountUpTo } from '../PayCheckUtils';

const NOT_SIGNED = 161;
const MAX_AMOUNT = 1e8;

/** What the cashier's rules need of an order, in yuan. */
export interface Dues {
  orderState: number;
  isUnsigned: boolean;
  isDeposit: boolean;
  isFullyPaid: boolean;
  /** A first deposit exists, so this one is an addition with a contract of its own. */
  addsDeposit: boolean;
  unpaid: number;
  paid: number;
  total: number;
  minDeposit: number;
  /** What is still missing of the minimum deposit. */
  depositLeft: number;
}

const yuan = (value?: Id | null) => MathUtils.roundNumber(value);

export function constructShowData(info: OrderPayInfo, defaultDeposit?: Id | null): Dues {
  const orderState = info.orderStatus ?? Number.NaN;
  const isUnsigned = info.orderSubStatus === NOT_SIGNED;
  const [paid, minDeposit] = [yuan(info.paidAmount), yuan(defaultDeposit || info.minDeposit)];
  return {
    orderState,
    isUnsigned,
    isDeposit: orderState <= Code.state_payment || isUnsigned,
    isFullyPaid: info.allMoney === 1 || info.allMoney === 2,
    addsDeposit: Boolean(info.hasDepositContract) || paid >= minDeposit,
    unpaid: yuan(info.newRestAmount),
    paid,
    total: yuan(info.finalOrderPrice?.value),
    minDeposit,
    depositLeft: Math.max(0, MathUtils.minus(minDeposit, paid)),
  };
}

/** The amount that the field starts with. */
export function presetAmount({ orderState, unpaid, paid, minDeposit }: Dues): number | undefined {
  if (orderState <= Code.state_payment && minDeposit > 0 && paid <= 0) return minDeposit;
  return orderState >= Code.state_payment && unpaid > 0 ? unpaid : undefined;
}

/** From the signing stage on the deposit contract needs no tick. */
export const startsAgreed = ({ orderState, unpaid }: Dues) => orderState > Code.state_payment && unpaid > 0;

/** Whether the amount switches the deposit's pay button on. */
export function isDepositAmount(text: string, dues: Dues): boolean {
  const amount = Number(text);
  if (amount === presetAmount(dues)) return true;
  return amount > 0 && (dues.orderState === Code.state_payment || amount >= dues.depositLeft);
}

/**
 * The amount that a typed text stands for, or nothing for a text that is no amount. Stray characters are not
 * dropped: "1e9" must not become 19.
 */
export function readTypedAmount(typed: string): string | undefined {
  const text = typed.replace(/[,\s]/g, '');
  if (!text) return '';
  return /^(0|[1-9]\d*)(\.\d*)?$/.test(text) ? text.replace(/(\.\d\d)\d+$/, '$1') : undefined;
}

export function checkToPay(text: string, { orderState, isUnsigned, unpaid, depositLeft }: Dues) {
  const amount = Number(text);
  return firstFault([
    [!isAmountUpTo(text, MAX_AMOUNT), INVALID_AMOUNT],
    [orderState > Code.state_payment && !isUnsigned && amount > unpaid, ABOVE_UNPAID],
    [orderState < Code.state_payment && amount < depositLeft, `金额需大于${depositLeft}`],
  ]);
}

/** The sum that the contract's preview names. */
export function previewedAmount(text: string, { addsDeposit, paid, minDeposit }: Dues): number {
  const amount = Number(text) || 0;
  return addsDeposit ? amount : Math.max(minDeposit, MathUtils.add(paid, amount));
}

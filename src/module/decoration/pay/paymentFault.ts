import { firstFault } from '@/component/form/typedText';
import type { Id } from '@/services';
import { checkToPay, type Dues, isDepositAmount } from './cashier/cashierRules';
import { ABOVE_CARD_LIMIT, INVALID_AMOUNT, isAmountUpTo, PayCheckUtils } from './PayCheckUtils';
import { isPaying } from './runningPayment';

const MOST_BY_TYPED_CARD = 500_000;

interface Attempt {
  amount: string;
  /** What the order's record says. Nothing is paid without it. */
  dues?: Dues;
  /** The deposit contract is ticked. */
  isAgreed: boolean;
  /** What the card takes at once, in yuan. */
  singleLimit?: Id;
  /** Of the holder of a card that is typed in on the spot. */
  idCard?: string;
}

/** Why this may not be paid now, as the text for the person. Each way to pay asks here. */
export function paymentFault({ amount, dues, isAgreed, singleLimit, idCard }: Attempt): string | undefined {
  if (isPaying()) return '支付结果确认中，请稍候';
  if (!dues) return '订单信息获取失败，请重试';
  if (dues.isFullyPaid) return '您已交清全款，无需再次支付';
  const isTyped = idCard !== undefined;
  return (
    checkToPay(amount, dues) ??
    firstFault([
      [isTyped && !isAmountUpTo(amount, MOST_BY_TYPED_CARD), INVALID_AMOUNT],
      [dues.isDeposit && !isDepositAmount(amount, dues), `金额需大于${dues.depositLeft}`],
      [dues.isDeposit && !isAgreed, '请先同意签订协议'],
      [Number(amount) > Number(singleLimit ?? Number.NaN), ABOVE_CARD_LIMIT],
      [isTyped && !PayCheckUtils.checkInfoCard(idCard), '请填写正确身份证号码'],
    ])
  );
}

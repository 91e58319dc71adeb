import { PreColors } from 'pre_box';
import type { ImageSourcePropType } from 'react-native';
import { amount } from '@/component/common/money/amount';
import type { PaymentRecord } from '@/services/payment/Payment';
import { staticPicture } from '../../info/staticPicture';
import dk from '../images/dk.png';
import jytb from '../images/jytb.png';
import pos from '../images/pos.png';
import tui from '../images/tui.png';
import wc from '../images/wc.png';
import wh from '../images/wh.png';
import xianjin from '../images/xianjin.png';
import zfb from '../images/zfb.png';

export const [PAYMENT, REFUND, REBATE] = [1, 2, 3] as const;
export const LOAN_PAY_TYPE = 146;

const channelIcons: Record<number, ImageSourcePropType | undefined> = {
  6: xianjin,
  24: xianjin,
  25: pos,
  51: wh,
  90: zfb,
  91: wc,
  92: jytb,
  93: xianjin,
  [LOAN_PAY_TYPE]: dk,
};

function iconOf({ transactionType, payType = 0 }: PaymentRecord) {
  if (transactionType === REFUND) return tui;
  return transactionType === REBATE ? { uri: staticPicture('icon_rebate.png') } : channelIcons[payType];
}

function statusOf({ transactionType, payType }: PaymentRecord) {
  if (transactionType === PAYMENT) return payType === LOAN_PAY_TYPE ? '已入账' : '支付成功';
  return transactionType === REFUND ? '退款成功' : '返款成功';
}

/** The sign is the customer's: what comes back to them is positive. */
export function recordLook(record: PaymentRecord) {
  const { transactionType, transactionAmount } = record;
  const sign = transactionType === REFUND || transactionType === REBATE ? '+' : '-';
  return {
    icon: iconOf(record),
    status: statusOf(record),
    sum: sign + amount(transactionAmount),
    color: transactionType === PAYMENT ? PreColors.tvBlack : '#EE7100',
  };
}

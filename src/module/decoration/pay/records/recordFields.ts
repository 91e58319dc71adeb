import type { PaymentRecordDetail } from '../PayService';
import { LOAN_PAY_TYPE, PAYMENT, REBATE, REFUND } from './recordLook';

type Field = [label: string, value: string | undefined];

const withUnit = (value: number | null | undefined, unit: string) =>
  value === undefined || value === null ? '' : `${value}${unit}`;

const head = (record: PaymentRecordDetail, kind: string): Field[] => [
  ['订单号:', record.orderNum],
  ['交易类型:', kind],
  ['款项类型:', record.paymentTypeStr],
];

function paymentFields(record: PaymentRecordDetail): Field[][] {
  const first: Field[] = [
    ...head(record, '交款'),
    ['交款渠道:', record.paySourceStr],
    ['交易方式:', record.payTypeStr],
  ];
  const numbers: Field[] = [
    ['凭据编号:', record.payNo],
    ['交易参考号:', record.posNo],
  ];
  const receiver: Field = ['Kelvra收款公司:', record.receiveSideStr];
  if (record.payType !== LOAN_PAY_TYPE)
    return [first, [...numbers, ['交易日期:', record.createTimeStr], receiver]];
  const loan = record.loanKelvraInfo ?? {};
  return [
    first,
    [
      ['申请贷款金额:', withUnit(loan.amount, '元')],
      ['申请贷款日期:', loan.applyTimeStr],
      ['贷款银行:', loan.bankName],
      ['贷款年限:', withUnit(loan.loanYears, '年')],
      ['年利率:', withUnit(loan.annualRate, '%')],
      ['贷款手续费:', withUnit(loan.poundage, '元')],
    ],
    [
      ['实际入账金额:', withUnit(loan.accountedAmount, '元')],
      ['贷款入账日期:', loan.accountedTimeStr],
      ...numbers,
      receiver,
    ],
  ];
}

const payoutFields = (record: PaymentRecordDetail, kind: '退款' | '返款', cardLabel: string): Field[][] => [
  head(record, kind),
  [
    [`${kind}方式:`, record.payTypeStr],
    ['客户姓名:', record.customerName],
    [cardLabel, record.bankCardNumber],
    [`${kind}到账银行:`, record.headBankName],
    ['银行支行:', record.branchBankName],
    [`${kind}日期:`, record.createTimeStr],
    [`Kelvra${kind}公司:`, record.receiveSideStr],
  ],
];

/** The rows of a record in their groups; none for an unknown kind. */
export function recordFields(record: PaymentRecordDetail): Field[][] {
  if (record.transactionType === PAYMENT) return paymentFields(record);
  if (record.transactionType === REFUND) return payoutFields(record, '退款', '退款卡号:');
  return record.transactionType === REBATE ? payoutFields(record, '返款', '卡号:') : [];
}

/**
 * Checks typed payment data by pattern: amounts, bank card numbers of 16 or 19 digits, and
 * identity numbers of 15 or 18 characters.
 */
const monthAndDay = String.raw`(0\d|1[0-2])([0-2]\d|3[01])`;
const idNumber = new RegExp(
  String.raw`^([1-9]\d{7}${monthAndDay}\d{3}|[1-9]\d{5}[1-9]\d{3}${monthAndDay}\d{3}[\dXx])$`,
);

export const PayCheckUtils = {
  isPositiveNumber: (text: string) => /^\+?\d+(\.\d+)?$/.test(text),
  isBankCard: (text: string) => /^[1-9](\d{15}|\d{18})$/.test(text),
  checkInfoCard: (text: string) => idNumber.test(text),
};

export const INVALID_AMOUNT = '请输入有效金额';
export const ABOVE_UNPAID = '超出需支付金额';
export const ABOVE_CARD_LIMIT = '支付金额超过单笔限额';

/**
 * Both ends are included: with most 100, '0.01' and '100' pass, '0.001' and '100.01' don't.
 */
export const isAmountUpTo = (text: string, most: number): boolean =>
  PayCheckUtils.isPositiveNumber(text) && Number(text) >= 0.01 && Number(text) <= most;

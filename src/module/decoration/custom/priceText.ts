import { amount } from '@/component/common/money/amount';

/** A price difference with its sign and unit; the pages differ in what they write for none. */
export const priceText = (difference: number | undefined, zero: '' | '+0元' | '0元') =>
  amount(difference, { sign: 'nonZero', unit: '元', zero });

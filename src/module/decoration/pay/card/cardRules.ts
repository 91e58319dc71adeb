/*
 * Checks the input of a card payment against an ordered list of rules, each pairing a condition
 * with its message.
 */
import { TypeCode } from '@/component/common/constants/TypeCode';
import type { Id } from '@/services';
import {
  ABOVE_CARD_LIMIT,
  ABOVE_UNPAID,
  firstFault,
  INVALID_AMOUNT,
  isAmountUpTo,
  PayCheckUtils,
} from '../PayCheckUtils';

const MAX_AMOUNT = 500_000;

interface CardInput {
  amount: string;
  /** 1 for a deposit, which may exceed what is unpaid. */
  type?: Id;
  unpaidMoney?: Id | null;
  singleLimit: number;
  idCard: string;
}

/**
 * A missing unpaidMoney becomes NaN, and no amount is greater than NaN, so that rule doesn't
 * apply. Plain Number(null) would give 0 and refuse every amount.
 */
export const checkoutInput = ({ amount, type, unpaidMoney, singleLimit, idCard }: CardInput) =>
  firstFault([
    [!isAmountUpTo(amount, MAX_AMOUNT), INVALID_AMOUNT],
    [
      Number(type) !== TypeCode.down_payment && Number(amount) > Number(unpaidMoney ?? Number.NaN),
      ABOVE_UNPAID,
    ],
    [Number(amount) > singleLimit, ABOVE_CARD_LIMIT],
    [!PayCheckUtils.checkInfoCard(idCard), '请填写正确身份证号码'],
  ]);

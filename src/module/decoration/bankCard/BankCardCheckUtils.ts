import { group } from '@/component/form/typedText';

/** None of these tests a check digit: the bank does. */
export const BankCardCheckUtils = {
  isBankCardNumAvailable: (text: string) => /^[1-9]\d{15,18}$/.test(text),
  isUserIdNumAvailable: (text: string) => /^(\d{15}|\d{17}[\dXx])$/.test(text),
  isPhoneAvailable: (text: string) => /^1[34578]\d{9}$/.test(text),
};

export const shapeCardNumber = (typed: string) => group(typed.replace(/\D/g, ''), [4]);
export const shapeIdNumber = (typed: string) => group(typed.replace(/[^\dXx]/g, ''), [6, 8]);

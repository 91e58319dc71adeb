import { events } from '@kelvra/platform';
import { firstFault } from '../pay/PayCheckUtils';
import type { LoanTerm } from './LoanService';

export interface LoanRateEntry extends Required<LoanTerm> {
  /** The estimated monthly payment, with two decimals. */
  payMoney: string;
}

const emptyForm = () => ({
  /** The most that the order may borrow; 0 for no upper check. */
  unPayAmount: 0,
  /** The typed text; the number 0 while nothing is entered. */
  loanAmount: 0 as number | string,
  rateInfoList: [] as LoanRateEntry[],
  applyer: '',
  applyerIdNum: '',
});

/** The one application of the bundle, which the loan pages and their openers share. */
export const LoanFormData = emptyForm();

// It holds a name and an identity number, which are nobody else's.
events.addListener('newPerson', () => void Object.assign(LoanFormData, emptyForm()));

export function setLoanableAmount(yuan: number): void {
  LoanFormData.unPayAmount = yuan;
  LoanFormData.loanAmount = yuan;
}

export const formAmount = () =>
  LoanFormData.loanAmount === 0 ? LoanFormData.unPayAmount : LoanFormData.loanAmount;

/** Flat-rate instalments of the amount's whole part. Integer arithmetic keeps an exact half rounding up. */
export function monthlyPayment(amount: number | string, { year, interestRate }: LoanTerm): string {
  const factorPerMillion = 1e6 + Math.round(interestRate * 1e4) * Math.trunc(year);
  const cents = Math.round(
    (factorPerMillion * Number.parseInt(String(amount), 10)) / (1e4 * Math.trunc(year * 12)),
  );
  return (Number.isFinite(cents) ? cents / 100 : 0).toFixed(2);
}

/** `isInit` also marks the one-year term. */
export function constructLoanRateInfo(entries: LoanTerm[] | null | undefined, isInit: boolean): void {
  if (!entries?.length) return;
  LoanFormData.rateInfoList = entries.map((term) => ({
    year: term.year,
    interestRate: term.interestRate,
    payMoney: monthlyPayment(formAmount(), term),
    isSelected: (isInit && term.year === 1) || Boolean(term.isSelected),
  }));
}

export const getSelectedLoanRateInfo = () =>
  LoanFormData.rateInfoList.findLast(({ isSelected }) => isSelected) ?? null;

export function updateSeletedTerm(year: number): void {
  LoanFormData.rateInfoList = LoanFormData.rateInfoList.map((entry) => ({
    ...entry,
    isSelected: entry.year === year,
  }));
}

export function checkApplication(): string | undefined {
  const { applyer, applyerIdNum, loanAmount, unPayAmount } = LoanFormData;
  return firstFault([
    [!applyer, '请填写姓名'],
    [!applyerIdNum, '请填写身份证号'],
    [Number(loanAmount) <= 0, '申请贷款的金额不能为0'],
    [!/^([1-9]\d*|\d)(\.\d{1,2})?$/.test(String(loanAmount)), '申请贷款的金额填写不正确'],
    [unPayAmount > 0 && Number(loanAmount) > unPayAmount, `您最多可申请${unPayAmount}元，请重新输入`],
  ]);
}

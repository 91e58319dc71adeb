import { useMemo } from 'react';
import { firstFault } from '@/component/form/typedText';
import { createModel } from '@/shell';
import { addModel, store, useVisitStore, type VisitStore } from '../store';
import type { LoanTerm } from './LoanService';

export interface LoanRateEntry extends Required<LoanTerm> {
  /** The estimated monthly payment, with two decimals. */
  payMoney: string;
}

export interface LoanForm {
  /** The most that the order may borrow; 0 for no upper check. */
  unPayAmount: number;
  /** The typed text; the number 0 while nothing is entered. */
  loanAmount: number | string;
  rateInfoList: LoanRateEntry[];
  applyer: string;
  applyerIdNum: string;
}

const emptyForm: LoanForm = {
  unPayAmount: 0,
  loanAmount: 0,
  rateInfoList: [],
  applyer: '',
  applyerIdNum: '',
};

/** The application that the loan pages and their openers share. */
export const loanFormModel = createModel({
  state: emptyForm,
  reducers: { update: (state, changes: Partial<LoanForm>): LoanForm => ({ ...state, ...changes }) },
});

declare module '../store' {
  interface Models {
    loanFormModel: typeof loanFormModel;
  }
}
addModel({ loanFormModel });

const formOf = ({ getState, dispatch }: VisitStore): LoanForm =>
  new Proxy(
    { ...emptyForm },
    {
      get: (_, name) => Reflect.get(getState().loanFormModel, name),
      set(_, name, value) {
        dispatch.loanFormModel.update({ [name]: value });
        return true;
      },
    },
  );

/** The application of the visit in front. A loan page keeps to its own, `useLoanForm`, whatever opens over it. */
export const LoanFormData = formOf(store);

export function useLoanForm(): LoanForm {
  const visit = useVisitStore();
  return useMemo(() => formOf(visit), [visit]);
}

export function setLoanableAmount(yuan: number, form = LoanFormData): void {
  form.unPayAmount = yuan;
  form.loanAmount = yuan;
}

export const formAmount = ({ loanAmount, unPayAmount } = LoanFormData) =>
  loanAmount === 0 ? unPayAmount : loanAmount;

/** Flat-rate instalments of the amount's whole part. Integer arithmetic keeps an exact half rounding up. */
export function monthlyPayment(amount: number | string, { year, interestRate }: LoanTerm): string {
  const factorPerMillion = 1e6 + Math.round(interestRate * 1e4) * Math.trunc(year);
  const cents = Math.round(
    (factorPerMillion * Number.parseInt(String(amount), 10)) / (1e4 * Math.trunc(year * 12)),
  );
  return (Number.isFinite(cents) ? cents / 100 : 0).toFixed(2);
}

/** `isInit` also marks the one-year term. */
export function constructLoanRateInfo(
  entries: LoanTerm[] | null | undefined,
  isInit: boolean,
  form = LoanFormData,
): void {
  // Without its years or its rate, a term is no offer.
  const offered = entries?.filter(({ year, interestRate }) => year && interestRate != null) ?? [];
  if (!offered.length) return;
  form.rateInfoList = offered.map((term) => ({
    year: term.year,
    interestRate: term.interestRate,
    payMoney: monthlyPayment(formAmount(form), term),
    isSelected: (isInit && term.year === 1) || Boolean(term.isSelected),
  }));
}

export const getSelectedLoanRateInfo = ({ rateInfoList } = LoanFormData) =>
  rateInfoList.findLast(({ isSelected }) => isSelected) ?? null;

export function updateSeletedTerm(year: number, form = LoanFormData): void {
  form.rateInfoList = form.rateInfoList.map((entry) => ({
    ...entry,
    isSelected: entry.year === year,
  }));
}

export function checkApplication(form = LoanFormData): string | undefined {
  const { applyer, applyerIdNum, loanAmount, unPayAmount } = form;
  return firstFault([
    [!applyer, '请填写姓名'],
    [!applyerIdNum, '请填写身份证号'],
    [Number(loanAmount) <= 0, '申请贷款的金额不能为0'],
    [!/^([1-9]\d*|\d)(\.\d{1,2})?$/.test(String(loanAmount)), '申请贷款的金额填写不正确'],
    [unPayAmount > 0 && Number(loanAmount) > unPayAmount, `您最多可申请${unPayAmount}元，请重新输入`],
  ]);
}

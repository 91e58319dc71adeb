import { Toast } from 'dovra-design';
import { DURATION } from 'pre_box';
import { useEffect, useReducer, useRef, useState } from 'react';
import { lacksRecord, useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { failText } from '@/services';
import { LoanAction } from '../LoanAction';
import { checkApplication, constructLoanRateInfo, setLoanableAmount, useLoanForm } from '../LoanFormData';
import type { LoanParams } from '../LoanParams';
import type { LoanBaseData } from '../LoanService';

export interface Applicant {
  nameValue: string;
  idNumberValue: string;
}

const showToast = (text: string) => Toast.info(text, DURATION.LENGTH_SHORT);

/** One loan, or while there is no `loanId` the application for one. `showTerms` opens the sheet of its terms. */
export function useLoanDetail(params: LoanParams, showTerms: () => void) {
  const orderId = params.orderId ?? '';
  const scope = usePageScope();
  const form = useLoanForm();
  const [loanId, setLoanId] = useState(params.loanId || undefined);
  const [isBusy, setIsBusy] = useState(false);
  /** Counts the changes of `form` that the form did not make itself. */
  const [formVersion, touchForm] = useReducer((count: number) => count + 1, 0);
  const detail = useLoad(async () => (loanId ? LoanAction.getLoanDetailInfo(loanId) : undefined), [loanId]);

  // Drops the terms and the amount that were meant for another application. Only a typed amount is a string.
  useEffect(() => {
    if (loanId) return;
    form.rateInfoList = [];
    if (typeof form.loanAmount === 'string') setLoanableAmount(0, form);
  }, [loanId, form]);

  // The two responses come in either order. Later ones leave the form as it has been filled in.
  const rateInfo = useRef<LoanBaseData>(undefined);
  const hasAmount = useRef(false);
  useLoad(async () => (loanId ? undefined : LoanAction.queryFamilyOrderPayInfo(orderId)), [loanId], {
    onSuccess(orderInfo) {
      if (!orderInfo || hasAmount.current) return;
      hasAmount.current = true;
      const typed = typeof form.loanAmount === 'string' && form.loanAmount;
      setLoanableAmount(orderInfo.canLoanAmount ?? 0, form);
      if (typed) form.loanAmount = typed;
      constructLoanRateInfo(form.rateInfoList, false, form);
      touchForm();
    },
  });
  const rates = useLoad(async () => (loanId ? undefined : LoanAction.getLoanRateInfo(orderId)), [loanId], {
    onSuccess(answer) {
      if (!answer || rateInfo.current) return;
      rateInfo.current = answer;
      constructLoanRateInfo(answer.loanMapDataList, true, form);
      touchForm();
    },
  });

  function chooseTerm(): void {
    if (rateInfo.current) showTerms();
    else scope.run(rates.need, { onBusy: setIsBusy, onSuccess: showTerms });
  }

  return {
    loanId,
    loan: loanId ? detail.data : undefined,
    hasFailed: lacksRecord(detail),
    loadData: detail.retry,
    isBusy,
    formVersion,
    touchForm,
    chooseTerm,

    onSubmitLoan({ nameValue, idNumberValue }: Applicant) {
      Object.assign(form, { applyer: nameValue, applyerIdNum: idNumberValue });
      const fault = checkApplication(form);
      if (fault) return showToast(fault);
      // Nobody applies on terms that were not shown.
      if (!rateInfo.current) return chooseTerm();
      scope.write(() => LoanAction.createKelvraLoanOrder(orderId, rateInfo.current, form), {
        once: `request loan ${orderId}`,
        onBusy: setIsBusy,
        async find() {
          const loan = await LoanAction.findLoanInProgress(orderId);
          return loan && { result: loan.loanId };
        },
        onSuccess: setLoanId,
        onError: (error) => showToast(failText(error, '提交申请失败')),
      });
    },

    cancel(reason: string): void {
      if (!loanId) return;
      scope.write(() => LoanAction.cancleLoan(loanId, reason), {
        once: `cancel loan ${loanId}`,
        onBusy: setIsBusy,
        onError: () => showToast('取消贷款申请失败'),
      });
    },

    reApply(): void {
      form.loanAmount = 0;
      hasAmount.current = false;
      rateInfo.current = undefined;
      setLoanId(undefined);
    },
  };
}

import { Toast } from 'dovra-design';
import { DURATION } from 'pre_box';
import { useReducer, useRef, useState } from 'react';
import { useLoad } from '@/component/load';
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

/** One loan, or while there is no `loanId` the application for one. */
export function useLoanDetail(params: LoanParams) {
  const orderId = params.orderId ?? '';
  const scope = usePageScope();
  const form = useLoanForm();
  const [loanId, setLoanId] = useState(params.loanId || undefined);
  const [isBusy, setIsBusy] = useState(false);
  /** Counts the changes of `form` that the form did not make itself. */
  const [formVersion, touchForm] = useReducer((count: number) => count + 1, 0);
  const detail = useLoad(async () => (loanId ? LoanAction.getLoanDetailInfo(loanId) : undefined), [loanId]);

  // The two responses come in either order, and each rebuilds the terms from what both have brought. Later ones
  // leave the form as it has been filled in.
  const rateInfo = useRef<LoanBaseData>(undefined);
  const hasAmount = useRef(false);
  function rebuildTerms() {
    constructLoanRateInfo(rateInfo.current?.loanMapDataList, true, form);
    touchForm();
  }
  useLoad(async () => (loanId ? undefined : LoanAction.queryFamilyOrderPayInfo(orderId)), [loanId], {
    onSuccess(orderInfo) {
      if (!orderInfo || hasAmount.current) return;
      hasAmount.current = true;
      setLoanableAmount(orderInfo.canLoanAmount ?? 0, form);
      rebuildTerms();
    },
  });
  useLoad(async () => (loanId ? undefined : LoanAction.getLoanRateInfo(orderId)), [loanId], {
    onSuccess(rates) {
      if (!rates || rateInfo.current) return;
      rateInfo.current = rates;
      rebuildTerms();
    },
  });

  return {
    loanId,
    loan: loanId ? detail.data : undefined,
    hasFailed: detail.status === 'network_error' || detail.status === 'business_error',
    loadData: detail.retry,
    isBusy,
    formVersion,
    touchForm,

    onSubmitLoan({ nameValue, idNumberValue }: Applicant) {
      Object.assign(form, { applyer: nameValue, applyerIdNum: idNumberValue });
      const fault = checkApplication(form);
      if (fault) return showToast(fault);
      scope.write(() => LoanAction.createKelvraLoanOrder(orderId, rateInfo.current, form), {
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

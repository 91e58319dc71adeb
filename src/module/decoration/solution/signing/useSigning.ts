import { Message, Toast } from 'dovra-design';
import { NavigatorStack } from 'pre_box';
import { useRef, useState } from 'react';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { loadingToast } from '@/component/page';
import { DURATION } from '@/component/toast/ToastView';
import { type Envelope, failText } from '@/services';
import { EventFunc } from '@/services/tracking';
import { DraftError } from '../../decorate/DecorateConst';
import { checkUserRightHint } from '../../decorate/SolutionApi';
import { SolutionDraftService } from '../../decorate/SolutionDraftService';
import type { PreSignInfo, SignBody, SignResult } from '../../decorate/types';
import type { SolutionPage } from '../detail/useSolutionPage';
import { solutionModel, solutionState } from '../solutionStore';

type Step =
  | { name: 'experience' | 'rights' }
  /** `body` is what the contract amount was asked for, so that exactly this is ordered. */
  | { name: 'confirm'; info: PreSignInfo; body: SignBody }
  | { name: 'result'; result: SignResult };

const track = (name: string, id: string, payload?: object) => EventFunc({ name, id })(payload);
const ofPage = { page_title: '设计需求详情页' };
const toast = (text: string) => Toast.info(text, DURATION.LENGTH_SHORT);
const showFailure = (envelope: Envelope) => toast(failText(envelope, '服务异常'));

/** Outlives the page, which the customer may leave at once. */
const refreshPlansSoon = () => setTimeout(() => Message.sendMessage('MyPlanRecordRefresh', {}), 1000);

export type Signing = ReturnType<typeof useSigning>;

/** The way from "提交签约" over the reminder and the agreement to the order. */
export function useSigning(page: SolutionPage) {
  const { navigation, params, scope } = page;
  const [step, setStep] = useState<Step>();
  const [isAgreeRect, setIsAgreeRect] = useState(false);
  const isBusy = useRef(false);
  const close = () => setStep(undefined);

  function updateLoadingStatus(isLoading: boolean): void {
    isBusy.current = isLoading;
    loadingToast(isLoading);
  }

  function preSigningJudge(): void {
    if (isBusy.current) return;
    close();
    const { draftData, solutionVersionId } = solutionState();
    const body = {
      solutionVersionPrice: draftData?.draftContent?.totalPrice ?? undefined,
      orderNum: params.orderId,
      solutionId: draftData?.draftContent?.solutionSelected?.solutionId,
      solutionVersionId,
    };
    updateLoadingStatus(true);
    const confirm = (info: PreSignInfo) => setStep({ name: 'confirm', info, body });
    SolutionDraftService.queryPreSignInfoVersion({ updateLoadingStatus }, body, confirm, showFailure);
  }

  function submitOrder(): void {
    track('提交方案签约', 'action_decoration_submit_signing', ofPage);
    const { draftData, rightsData, draftErrorCode } = solutionState();
    if (page.isExperience) setStep({ name: 'experience' });
    else if (draftErrorCode === DraftError.selectedOffShelf) return;
    else if (!draftData || !rightsData) toast('权益数据有错误，请稍后再试');
    else if (checkUserRightHint(draftData.draftContent, rightsData.gradeId, rightsData.upGradeCouponAmount))
      setStep({ name: 'rights' });
    else preSigningJudge();
  }

  function saveDraftAndCreateOrder(body: SignBody): void {
    const onCreated = (result: SignResult) => {
      refreshPlansSoon();
      Message.sendMessage(TypeCode.EMIT_REFRESH_HOME, {});
      setStep({ name: 'result', result });
      // The bar under the result must not offer to sign again.
      if (page.isOnTop)
        solutionModel.queryOrderSolutionInfo({ programId: params.programId, orderId: params.orderId });
    };
    updateLoadingStatus(true);
    SolutionDraftService.createFamilyOrder({ updateLoadingStatus }, body, onCreated, (envelope) => {
      showFailure(envelope);
      refreshPlansSoon();
    });
  }

  return {
    step,
    close,
    isAgreeRect,
    submitOrder,
    preSigningJudge,

    /** For the back button: closes an open dialog, and returns whether there was one. */
    dismiss(): boolean {
      const isDialog = !!step && step.name !== 'result';
      if (isDialog) close();
      return isDialog;
    },

    toggleAgreement(): void {
      setIsAgreeRect(!isAgreeRect);
      track('提交签约-勾选签订合同', 'action_solution_submit_order_check_agreement');
    },

    clickAgreement({ serviceContractUrl: pdfUrl, serviceContractName: title }: PreSignInfo): void {
      track('提交签约-查看合同模板', 'action_solution_submit_order_view_agreement_template');
      navigation.navigate('EContractPage', {
        hasMenu: false,
        pdfUrl,
        isAgreeRect,
        title,
        agreeBack: () => setIsAgreeRect(true),
      });
    },

    confirm(body: SignBody): void {
      if (isBusy.current) return;
      close();
      if (solutionState().draftData?.draftContent) saveDraftAndCreateOrder(body);
      else toast('草稿数据为空，无法下单');
      track('提交签约-确认提交', 'action_solution_submit_order_alert_confirm');
    },

    cancel(): void {
      close();
      setIsAgreeRect(false);
      track('提交签约-放弃提交', 'action_solution_submit_order_alert_cancel');
    },

    goOptPayOrderPage(): void {
      close();
      navigation.navigate('OptPayOrderPage', {
        orderId: params.orderId ?? '',
        type: 0,
        localFrom: 'solutionDetailPage',
      });
      track('支付签约方案', 'action_decoration_pay_sign_solution', ofPage);
    },

    backToMyPlanListPage(): void {
      close();
      track('提交成功-返回查看方案列表', 'action_virtual_solution_submit_success_back_list');
      if (params.localFrom === 'DecoratePlanGuidePage2')
        scope.leave(() => navigation.navigate('MyPlanRecordPage', {}));
      else page.backBtnPress();
    },

    quitExperience: (): void => scope.leave(() => NavigatorStack.goBack(navigation)),
  };
}

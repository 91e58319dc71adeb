import { Message, Toast } from 'dovra-design';
import { useState } from 'react';
import { Code } from '@/component/common/constants/Code';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { leavePage } from '@/component/leavePage';
import { loadingToast } from '@/component/page';
import { DURATION } from '@/component/toast/ToastView';
import { ask, type Id } from '@/services';
import { EventFunc } from '@/services/tracking';
import { DraftService } from '../../decorate/api/DraftService';
import { DraftError } from '../../decorate/DecorateConst';
import { checkUserRightHint } from '../../decorate/SolutionApi';
import type { PreSignInfo, SignBody, SignResult } from '../../decorate/types';
import { PayAction } from '../../pay/PayAction';
import { holdPayment } from '../../pay/paymentHold';
import type { SolutionPage } from '../detail/useSolutionPage';
import { SubStatus } from './barLayout';

type Step =
  | { name: 'experience' | 'rights' }
  /** `body` is what the contract amount was asked for, so that exactly this is ordered. */
  | { name: 'confirm'; info: PreSignInfo; body: SignBody }
  | { name: 'result'; result: SignResult };

const track = (name: string, id: string, payload?: object) => EventFunc({ name, id })(payload);
const ofPage = { page_title: '设计需求详情页' };
const toast = (text: string) => Toast.info(text, DURATION.LENGTH_SHORT);
const serviceError = { otherwise: '服务异常' };

async function createFamilyOrder(body: SignBody): Promise<SignResult> {
  try {
    return await ask(DraftService.createFamilyOrder, body, serviceError);
  } finally {
    // Outlives the page, which the customer may leave at once.
    setTimeout(() => Message.sendMessage('MyPlanRecordRefresh', {}), 1000);
  }
}

/** The result of a signing whose response was lost. */
async function findSigned(orderId?: Id): Promise<{ result: SignResult } | undefined> {
  const { orderStatus = 0, orderSubStatus, allMoney } = await PayAction.queryFamilyOrderPayInfo({ orderId });
  const isSigned =
    orderStatus > Code.state_sign ||
    orderSubStatus === SubStatus.submitted ||
    orderSubStatus === SubStatus.signed;
  return isSigned ? { result: { allMoney } } : undefined;
}

export type Signing = ReturnType<typeof useSigning>;

/** The way from "提交签约" over the reminder and the agreement to the order. */
export function useSigning(page: SolutionPage) {
  const { navigation, params, scope } = page;
  const [step, setStep] = useState<Step>();
  const [isAgreeRect, setIsAgreeRect] = useState(false);
  const close = () => setStep(undefined);

  function preSigningJudge(): void {
    close();
    const { draftData, solutionVersionId } = page.state;
    const body = {
      solutionVersionPrice: draftData?.draftContent?.totalPrice ?? undefined,
      orderNum: params.orderId,
      solutionId: draftData?.draftContent?.solutionSelected?.solutionId,
      solutionVersionId,
    };
    void scope.run(() => ask(DraftService.queryPreSignInfoForVersion, body, serviceError), {
      onBusy: loadingToast,
      onSuccess: (info) => setStep({ name: 'confirm', info, body }),
    });
  }

  function submitOrder(): void {
    track('提交方案签约', 'action_decoration_submit_signing', ofPage);
    const { draftData, draftErrorCode } = page.state;
    const noRights = () => toast('权益数据有错误，请稍后再试');
    if (page.isExperience) setStep({ name: 'experience' });
    else if (draftErrorCode === DraftError.selectedOffShelf) return;
    else if (!draftData) noRights();
    else
      void scope.run(page.needRights, {
        onBusy: loadingToast,
        onSuccess(rights) {
          if (!rights) return noRights();
          const { gradeId, upGradeCouponAmount } = rights;
          if (checkUserRightHint(draftData.draftContent, gradeId, upGradeCouponAmount))
            setStep({ name: 'rights' });
          else preSigningJudge();
        },
      });
  }

  const saveDraftAndCreateOrder = (body: SignBody) => {
    const write = scope.write(() => createFamilyOrder(body), {
      once: `sign order ${params.orderId}`,
      onBusy: loadingToast,
      find: () => findSigned(params.orderId),
      done: '提交签约成功',
      onDone: () => Message.sendMessage(TypeCode.EMIT_REFRESH_HOME, {}),
      onSuccess: (result) => setStep({ name: 'result', result }),
    });
    return holdPayment(params.orderId, write);
  };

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
      navigation.push('EContractPage', {
        hasMenu: false,
        pdfUrl,
        isAgreeRect,
        title,
        agreeBack: () => setIsAgreeRect(true),
      });
    },

    confirm(body: SignBody): void {
      close();
      if (page.state.draftData?.draftContent) saveDraftAndCreateOrder(body);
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
      navigation.push('OptPayOrderPage', {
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

    quitExperience: (): void => scope.leave(() => leavePage(navigation, { to: 'pop' })),
  };
}

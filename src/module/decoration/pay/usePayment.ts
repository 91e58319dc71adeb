import { Toast } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { useEffect, useRef } from 'react';
import { loadingToast, usePageScope } from '@/component/page';
import { failText, type Id, sameId } from '@/services';
import { LEFT_BEFORE_PAYING } from '@/services/payment/Payment';
import { knownId } from './PayAction';
import {
  addResultPage,
  openBankPayment,
  type PayCard,
  type Payment,
  type PayReport,
  payAtBank,
} from './runningPayment';

/** What differs between the pages that take a card payment. */
interface CardFace {
  /** The name under which the host hears of the payment. */
  pageName: string;
  onStart?(): void;
  onFault(fault: 'refused' | 'noGateway' | 'cancelled' | 'declined' | 'unknown', text: string): void;
}

interface PayingPage {
  navigation: Pick<Navigation, 'replace'> & { state: { key: string } };
  orderId?: Id;
  localFrom?: string;
}

/** Replaces the page in front by the result of a payment for its order, and returns what pays by card. */
export function usePayment(page: PayingPage, face: CardFace) {
  const scope = usePageScope();

  function showResult(report: PayReport, own?: Payment): boolean {
    const { navigation, orderId, localFrom } = page;
    const paidId = knownId(report.orderId) ?? own?.orderId;
    // The host tells every page of every payment.
    const isForOrder = orderId && paidId ? sameId(orderId, paidId) : Boolean(own);
    const isShown = isForOrder && scope.isInFront;
    // The page that began the payment shows its result also when it was covered: once it is in front again.
    if (isShown || own?.page === navigation.state.key)
      scope.leave(() =>
        navigation.replace('OptPayResultPage', {
          ...report,
          orderId: paidId ?? orderId,
          ...(own && { payment: { amount: own.amount, paidAmount: own.paidAmount } }),
          ...(localFrom && { localFrom }),
        }),
      );
    return isShown;
  }
  const newest = useRef(showResult);
  newest.current = showResult;
  useEffect(() => addResultPage((...result) => newest.current(...result)), []);

  /** `check` rejects when the payment may not begin. */
  return (payment: Payment, card: PayCard, check?: () => Promise<void>): void => {
    // Nothing is charged before the bank starts, which it does only while the page is in front.
    void scope.write(
      async (step) => {
        if (check) await step(check());
        return step(openBankPayment(payment, card));
      },
      {
        once: `open payment ${payment.orderId}`,
        onBusy: loadingToast,
        onError: (error) => face.onFault('refused', failText(error, '系统出现异常，请稍后再试')),
        onSuccess(opened) {
          if (!opened) return;
          const { gatewayUrl } = opened;
          if (!gatewayUrl) return face.onFault('noGateway', '支付参数异常');
          // The person would take the bank's page for that of what is in front.
          if (!scope.isInFront) return void Toast.info(LEFT_BEFORE_PAYING);
          face.onStart?.();
          payAtBank({ ...opened, gatewayUrl }, face.pageName, (fault, text) => {
            if (!scope.isInFront) Toast.info(text);
            if (scope.isOpen) face.onFault(fault, text);
          });
        },
      },
    );
  };
}

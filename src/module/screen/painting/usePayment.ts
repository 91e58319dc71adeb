import { events } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { useRef, useState } from 'react';
import { loadingToast, usePageScope } from '@/component/page';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { LEFT_BEFORE_PAYING } from '@/services/payment/Payment';
import { GalleryService } from '../service/GalleryService';
import { type PayResult, pollOrder } from './pollOrder';

/** Buying one painting: the pay sheet, the host's payment, and its result. */
export function usePayment(artId: Id, reload: () => void) {
  const scope = usePageScope();
  const [step, setStep] = useState<'choosing' | 'result'>();
  const [result, setResult] = useState<PayResult>('processing');
  const order = useRef<{ orderId: Id; isPending: boolean }>(undefined);

  function settle(next: PayResult): void {
    setResult((old) => (old === 'paid' ? old : next));
    // A late "paid" must not leave the pay sheet open for a second payment.
    if (next === 'paid') setStep((old) => old && 'result');
  }

  /** An order that nobody pays lapses, so it can be made again when no response came. */
  const pay = (payKey: number) =>
    scope.run(() => GalleryService.createArtOrder(artId), {
      onBusy: loadingToast,
      onSuccess(orderId) {
        if (!scope.isInFront) return void Toast.info(LEFT_BEFORE_PAYING);
        order.current = { orderId, isPending: true };
        setStep(undefined);
        FunNativeUtils.redirectNativePayForScreen(payKey, orderId);
      },
    });

  useMessage('payResult', (report) => {
    const own = order.current;
    if (!own?.isPending || (report?.orderId && !sameId(report.orderId, own.orderId))) return;
    own.isPending = false;
    setStep('result');
    settle('processing');
    const tell = (next: PayResult) => (next === 'paid' || order.current === own) && settle(next);
    pollOrder(own.orderId, tell, reload, report?.isSuccess === false);
  });

  /** The last order may have been paid after all, so it is asked for once more. */
  const payAgain = () =>
    scope.run(async () => order.current && GalleryService.isOrderPaid(order.current.orderId), {
      onBusy: loadingToast,
      onError: () => setStep('choosing'),
      onSuccess(isPaid) {
        if (!isPaid) return setStep('choosing');
        settle('paid');
        reload();
        events.emit('paySuccessRefresh');
      },
    });

  return { step, result, open: () => setStep('choosing'), close: () => setStep(undefined), pay, payAgain };
}

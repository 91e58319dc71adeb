import { AlertModal, Toast } from 'dovra-design';
import { useState } from 'react';
import { loadingToast, usePageScope } from '@/component/page';
import { ask, failText, type Id } from '@/services';
import { SkuOrderApi } from './SkuOrderApi';

/** Asks before a SKU order is cancelled. */
export function useSkuCancel() {
  const scope = usePageScope();
  const [orderId, setOrderId] = useState<Id>();
  const hide = () => setOrderId(undefined);

  function cancel() {
    hide();
    if (orderId === undefined) return;
    scope.write(() => ask(SkuOrderApi.cancelSkuOrder, { orderId }, { mayBeEmpty: true }), {
      once: `cancel order ${orderId}`,
      onBusy: loadingToast,
      onError: (error) => Toast.failure(failText(error)),
    });
  }

  const dialog = (
    <AlertModal
      visible={orderId !== undefined}
      title="取消订单"
      contain="您确认要取消该订单吗？"
      close={hide}
      bottom={[
        { title: '再想想', onPress: hide },
        { title: '确认', onPress: cancel },
      ]}
    />
  );
  return { open: (id: Id) => setOrderId(id), dialog };
}

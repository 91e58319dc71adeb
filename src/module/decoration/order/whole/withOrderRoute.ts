import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { loadingToast, type PageScope } from '@/component/page';
import { ask, type Id } from '@/services';
import { ProgramOrderService } from '../ProgramOrderService';

/** The `orderSource` of an order that staff placed for the customer. */
export const VALET_SOURCE = 6;

/** Hands over the page that shows orders of this one's kind; without a response, that of the order last dealt with. */
export function withOrderRoute(
  scope: PageScope,
  orderId: Id,
  open: (route: 'ValetWholeProjectOrderPage' | 'WholeProjectOrderPage') => void,
): void {
  const choose = (isValet?: boolean | null) =>
    open(isValet ? 'ValetWholeProjectOrderPage' : 'WholeProjectOrderPage');
  void scope.run(() => ask(ProgramOrderService.queryFamilyOrderPayInfo, { orderId }), {
    onBusy: loadingToast,
    onSuccess: ({ orderSource }) => choose(orderSource === VALET_SOURCE),
    onError: () => PersistentUtils.isValetOrder(choose),
  });
}

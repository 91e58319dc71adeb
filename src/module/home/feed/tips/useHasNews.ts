import { useHome } from '../useHome';

/** Whether cards wait that were pushed for the selected house. */
export function useHasNews(): boolean {
  const { showOrHiddenPushMessageTip, pushOrderId, orderId } = useHome(
    'showOrHiddenPushMessageTip',
    'pushOrderId',
    'orderId',
  );
  return showOrHiddenPushMessageTip && Boolean(pushOrderId) && pushOrderId === orderId;
}

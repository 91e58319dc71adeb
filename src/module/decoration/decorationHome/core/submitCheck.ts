import { ask } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import type { HomeView } from '../HomeView';
import { updateLoadingStatus } from './updateLoadingStatus';

/** The owner accepts the finished home, or says what is wrong with it. */
export function submitCheck(
  page: HomeView,
  comment: string,
  confirm: 0 | 1,
  onSuccess?: () => void,
): Promise<void> {
  const body = { orderId: page.state.orderId ?? undefined, comment, confirm };
  const options = { mayBeEmpty: true, otherwise: '提交失败' } as const;
  return page.scope.write(() => ask(MainFrameService.deliveryFinalCheck, body, options), {
    once: `accept home ${body.orderId}`,
    onBusy: (isBusy) => updateLoadingStatus(page, isBusy),
    done: '提交成功',
    onDone: refreshHome,
    onSuccess,
  });
}

import { events } from '@kelvra/platform';
import type { Id } from '@/services';
import { GalleryService } from '../service/GalleryService';

export type PayResult = 'processing' | 'paid' | 'failed';

const INTERVAL = 2000;
const LIMIT = 8000;

/**
 * Asks for the order until it is paid or the time is up; it goes on when the page closes. Responses may arrive
 * in any order, and "paid" is final. A payment that the host reports as failed may only have lost its answer, so the
 * service is asked too, but one response settles it.
 */
export function pollOrder(
  orderId: Id,
  onResult: (result: PayResult) => void,
  onEnd: () => void,
  hasFailed = false,
): void {
  let isPaid = false;
  const end = (result: PayResult) => {
    if (isPaid) return;
    isPaid = result === 'paid';
    clearInterval(repetition);
    clearTimeout(limit);
    onEnd();
    events.emit('paySuccessRefresh');
    onResult(result);
  };
  const query = () =>
    GalleryService.isOrderPaid(orderId).then(
      (isPaidNow) => (isPaidNow || hasFailed) && end(isPaidNow ? 'paid' : 'failed'),
      () => isPaid || onResult('failed'),
    );
  const repetition = setInterval(query, INTERVAL);
  const limit = setTimeout(() => end('failed'), LIMIT);
  if (hasFailed) void query();
}

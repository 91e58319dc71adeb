import { Emitter } from '@kelvra/platform';
import { writeLimit } from '@/component/page';
import { type Id, sameId } from '@/services';
import { ofPerson } from '@/services/session/ofPerson';

type OrderId = Id | null | undefined;

/** One entry for each write that may still change what its order costs. */
const holds = ofPerson(() => new Set<{ orderId: OrderId }>());
const changes = new Emitter();

export const isPaymentHeld = (orderId: OrderId): boolean =>
  [...holds.current].some((hold) => sameId(hold.orderId, orderId));

/** Calls the listener with each order whose dues change, and returns the cleanup. */
export function watchDues(listener: (orderId: OrderId) => void): () => void {
  const subscription = changes.addListener('change', listener);
  return () => subscription.remove();
}

/** Lets the pages that take a payment of the order load what is due again, before they take one. */
export const renewDues = (orderId: OrderId): void => changes.emit('change', orderId);

/**
 * For every write that may change an order's price: until its outcome is known, no page takes a payment of the order.
 *
 *     holdPayment(orderId, scope.write(join, { once: `join promotions ${orderId}` }));
 */
export async function holdPayment(orderId: OrderId, write: Promise<void>): Promise<void> {
  const { current } = holds;
  const hold = { orderId };
  current.add(hold);
  renewDues(orderId);
  const limit = new Promise<void>((resolve) => setTimeout(resolve, writeLimit));
  await Promise.race([write, limit]).finally(() => {
    current.delete(hold);
    renewDues(orderId);
  });
}

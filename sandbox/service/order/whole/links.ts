/*
 * Collects links that open the order pages with sample data. Some hold only an order id, while
 * others carry values read from the order record and the promotions of the given world, so they
 * match what the pages would be served.
 */
import { promotionSummary } from '../../promotion/promotions';
import { jsonLink, type SampleLink, type SampleLinks } from '../../sampleLinks';
import type { World } from '../../World';
import { orders } from '../orders';
import { orderRecord } from './orderRecord';
import { sampleOrders } from './samples';

/**
 * Apart from the first, these ids must exist in sampleOrders with fitting data: 10015014 is
 * prepaid but unsigned, 10015024 has a group deadline, and 10015005 is scheduled and has
 * increments.
 */
const OWNERS_ORDER = 10013633;
const AWAITS_CONFIRMATION = 10015014;
const GROUP_PURCHASE = 10015024;
const AWAITS_CONSENT = 10015005;

/**
 * The sample orders belong to the landlord, so the link names that user.
 */
const ofLandlord = (route: string, orderId: number): SampleLink => ({
  link: `rn://decoration/${route}?orderId=${orderId}`,
  user: 'landlord',
});

// These pages keep their loading view when their request fails.
const allows = ['never ends loading'];

export function wholeOrderLinks(world: World): SampleLinks {
  // The id must exist: orderRecord would throw on undefined, and no links at all would be built.
  const orderOf = (id: number) => orders(world).find(({ orderId }) => orderId === id)!;
  const { paidMoney, actualPayMent } = orderRecord(world, orderOf(OWNERS_ORDER));
  const { promotionList, promotionCode } = promotionSummary(world, orderOf(OWNERS_ORDER));
  // This order has the increments trait; without it the list page would open empty.
  const { incrementItemInfo } = orderRecord(world, orderOf(AWAITS_CONSENT));
  return [
    `rn://decoration/WholeProjectOrderPage?orderId=${OWNERS_ORDER}`,
    ...sampleOrders().map(({ orderId }) => ofLandlord('WholeProjectOrderPage', orderId)),
    // Somebody else's group purchase.
    `rn://decoration/WholeProjectOrderPage?orderId=${GROUP_PURCHASE}`,
    'rn://decoration/CaseOrderDetailPage?orderId=10012987',
    ...sampleOrders()
      .filter(({ traits }) => traits.isValet)
      .map(({ orderId }) => ofLandlord('ValetWholeProjectOrderPage', orderId)),
    'rn://decoration/ServiceFlowPage',
    jsonLink('decoration/IncrementListPage', { incrementItemInfo }),
    ofLandlord('SoftOrderListPage', AWAITS_CONSENT),
    { ...ofLandlord('WholeListPage', AWAITS_CONSENT), allows },
    { ...ofLandlord('WholeListPage', AWAITS_CONFIRMATION), allows },
    { ...ofLandlord('WholeConfirmPage', AWAITS_CONFIRMATION), allows },
    'rn://decoration/StartWorkConfirmSuccessPage?finalOrderPrice=226980&preferentialAmount=1260',
    jsonLink('decoration/ActivityListPage', {
      orderId: OWNERS_ORDER,
      promotionList,
      promotionCode,
      obj: { paidMoney, actualPayMent },
    }),
  ];
}

/*
 * Makes sample links to the goods order pages from the owner's present orders, so the list follows
 * the world's data. Detail pages get only an order id, while the product, review and delivery
 * pages also receive their data inside the link.
 */
import { memberships } from '../rights/memberships';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import type { World } from '../World';
import { goodsOrders } from './goodsOrders';
import { productLine, waybillOf } from './views';

/** These pages stay on their loading view when the request fails. */
const allows = ['never ends loading'];

export function links(world: World): SampleLinks {
  // `goodsOrders` returns the orders of all customers, and cancels overdue unpaid ones as it does
  // so.
  const orders = goodsOrders(world).filter(({ ownerId }) => ownerId === world.people.owner.id);
  const withProducts = (route: string, orderId: number) => {
    // If the owner has no order with this id, `data` is undefined and the link is still made.
    const data = orders.find((order) => order.orderId === orderId)?.lines.map(productLine);
    return jsonLink(`decoration/${route}`, { orderId, data });
  };
  const parcel = orders.find(({ orderId }) => orderId === 20010006)?.parcels[0];
  return [
    'rn://decoration/OrderList',
    { link: 'rn://decoration/OrderList', user: 'new' },
    ...orders.map(({ kind, orderId }): SampleLinks[number] =>
      kind === 'sku'
        ? `rn://decoration/SkuOrderDetailPage?orderId=${orderId}`
        : { link: `rn://decoration/OrderDetail?orderId=${orderId}`, allows },
    ),
    jsonLink('decoration/PlusListPage', { data: memberships(world)[0] }),
    jsonLink('decoration/DeliveryDetailPage', { orderId: 20010006, ...waybillOf(parcel) }),
    { link: 'rn://decoration/MultiDeliverysPage?orderId=20010005', allows },
    withProducts('OrderProductList', 20010005),
    withProducts('OrderEvaluationList', 20010007),
    withProducts('PublishEvaluation', 20010007),
    withProducts('MyEvaluation', 20010008),
    'rn://decoration/EvaluationSuccess',
  ];
}

/*
 * Offers staff the next step for goods orders of the signed-in user, as labelled buttons. The
 * table ties each verb to the stages it applies to and to the move it runs; building orders are
 * delivered like shipped ones.
 */
import type { StaffActions } from '../staffActions';
import type { World } from '../World';
import type { GoodsOrder, GoodsStage } from './GoodsOrder';
import { goodsOrdersOf } from './goodsOrders';
import { acceptGoodsOrder, cancelGoodsOrder, deliverGoodsOrder, shipParcel } from './moves';

const steps: [verb: string, stages: GoodsStage[], run: (order: GoodsOrder, world: World) => void][] = [
  ['Accept', ['paid'], (order) => acceptGoodsOrder(order)],
  ['Ship a parcel of', ['preparing'], (order) => shipParcel(order)],
  ['Deliver', ['shipped', 'building'], (order) => deliverGoodsOrder(order)],
  ['Refund', ['refunding'], (order, world) => cancelGoodsOrder(world, order)],
];

/** Each step is offered for the order that came to wait for it last. */
export const staffActions: StaffActions = ({ world, user }) => {
  if (!user) return [];
  const orders = goodsOrdersOf({ world, user }).sort((a, b) => b.changedAt - a.changedAt);
  const expiring = orders.find(({ stage, payBy }) => stage === 'unpaid' && payBy);
  return [
    ...steps.map(([verb, stages, run]) => {
      // When no order is in a fitting stage, the entry stays undefined in the returned list.
      const order = orders.find(({ stage }) => stages.includes(stage));
      return order && { label: `${verb} goods order ${order.orderId}`, run: () => run(order, world) };
    }),
    expiring && {
      label: `Leave 20 seconds to pay goods order ${expiring.orderId}`,
      run() {
        // Shortens the deadline on the order object itself, so mallOrderRecord counts down from
        // the new value.
        expiring.payBy = Date.now() + 20_000;
      },
    },
  ];
};

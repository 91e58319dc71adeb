/*
 * Offers staff a cash payment for an order that has an offline appointment and an amount still
 * due.
 */
import { CASH } from '../order/ledger';
import { dues, pay } from '../order/payments';
import type { StaffActions } from '../staffActions';
import { offlineAppointments } from './cashier';

export const staffActions: StaffActions = ({ world, order }) => {
  if (!order) return [];
  const appointments = offlineAppointments(world);
  const rest = dues(world, order).stageRemainAmount;
  return [
    rest > 0 &&
      appointments.has(order.orderId) && {
        label: 'Record the cash payment',
        run() {
          // Paying comes first: if it throws, the appointment stays and the action can be offered
          // again.
          pay(world, order, rest, CASH);
          appointments.delete(order.orderId);
        },
      },
  ];
};

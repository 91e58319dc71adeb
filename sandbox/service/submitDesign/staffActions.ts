/*
 * Offers staff the steps that a designer would take on an order's open demand, and a switch for
 * group bookings. The demand's status decides which step is shown, so starting and finishing never
 * appear together.
 */
import { pushNews } from '../feed/push';
import type { StaffActions } from '../staffActions';
import { finishDesign, groupBookings, openDemand, TaskStatus } from './demands';

export const staffActions: StaffActions = ({ world, order }) => {
  if (!order) return [];
  const demand = openDemand(world, order);
  const isNext = order.stage === 'designing';
  const bookings = groupBookings(world);
  return [
    demand?.status === TaskStatus.submitted && {
      label: 'Designer starts',
      isNext,
      run() {
        demand.status = TaskStatus.designing;
      },
    },
    demand?.status === TaskStatus.designing && {
      label: 'Design finished',
      isNext,
      run() {
        // Moves the demand and the order first, so that both news items are pushed for the
        // finished state.
        finishDesign(world, order);
        pushNews(world, order, 1);
        pushNews(world, order, 2);
      },
    },
    {
      label: 'In a group booking',
      isOn: bookings.has(order.orderId),
      // A toggle: delete returns false when the order wasn't in the set, and only then is it
      // added.
      run: () => bookings.delete(order.orderId) || bookings.add(order.orderId),
    },
  ];
};

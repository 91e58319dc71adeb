/*
 * Offers the panel the order's next step and a recommendation push, or nothing without an order.
 */
import type { StaffActions } from '../staffActions';
import { pushNews, recommendCases } from './push';
import { nextStep } from './steps';

export const staffActions: StaffActions = ({ world, order }) => {
  if (!order) return [];
  const step = nextStep(world, order);
  return [
    step && {
      label: step.by === 'staff' ? step.label : `For the customer: ${step.label}`,
      isNext: step.by === 'staff' && 'fallback',
      run() {
        step.run(world, order);
        // Comes after the step has run, because the push carries the newest notice the order has
        // by then.
        pushNews(world, order, 1);
        pushNews(world, order, 2);
      },
    },
    { label: 'Push a recommendation', run: () => recommendCases(world, order) },
  ];
};

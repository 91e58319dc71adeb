import type { StaffActions } from '../staffActions';
import { pushNews, recommendCases } from './push';
import { steps } from './steps';

export const staffActions: StaffActions = ({ world, order }) => {
  if (!order) return [];
  const step = steps[order.stage];
  return [
    step && {
      label: step.by === 'staff' ? step.label : `For the customer: ${step.label}`,
      isNext: step.by === 'staff' && 'fallback',
      run() {
        step.run(world, order);
        pushNews(world, order, 1);
        pushNews(world, order, 2);
      },
    },
    { label: 'Push a recommendation', run: () => recommendCases(world, order) },
  ];
};

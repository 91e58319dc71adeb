/*
 * While an order is being built, gives the staff buttons that move it on: complete the running
 * construction stage, start the next one, or add a broadcast. The first two exclude each other.
 * Each run changes the site fetched from siteOf in place.
 */
import { dayText } from '../dates';
import { pushNews } from '../feed/push';
import type { StaffActions } from '../staffActions';
import { beginNextNode, siteOf } from './sites';

export const staffActions: StaffActions = ({ world, order }) => {
  if (order?.stage !== 'building') return [];
  const { site, begins, passed } = siteOf(world, order);
  const isPassed = passed === begins.length;
  const hasBroadcast = site.broadcasts.some(({ at }) => dayText(at) === dayText(Date.now()));
  return [
    !isPassed && {
      label: 'Complete the construction stage',
      isNext: true,
      run() {
        site.passed = begins.length;
      },
    },
    isPassed && {
      label: 'Start the next construction stage',
      isNext: true,
      run() {
        beginNextNode(world, order);
        if (order.stage !== 'building') pushNews(world, order, 1);
      },
    },
    !hasBroadcast && {
      label: "Add today's broadcast",
      run() {
        const position = begins.length - 1;
        const line = site.broadcasts.filter((broadcast) => broadcast.position === position).length;
        site.broadcasts.push({ at: Date.now(), position, line });
      },
    },
  ];
};

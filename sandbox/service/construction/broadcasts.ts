/*
 * Reports what happened on a building site, day by day, from the broadcasts that the site keeps.
 * The handler takes a page of them, newest first, and groups it by construction stage.
 * broadcastDay then fills in workers, hours and pictures from the date alone, so asking again
 * gives the same report.
 */
import { DAY, dayText } from '../dates';
import { number } from '../endpoint';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import { DAYS_A_LINE, diary } from './diary';
import { craftPictures, phases, stageName, steward } from './phases';
import { daysBetween } from './progress';
import { type Broadcast, siteOf } from './sites';

export function broadcastDay({ at, position, line }: Broadcast) {
  // Changes every three days and drives the variation below. Turn 12 gives two workers, 7 hours, 良
  // and no site pictures; turn 13 gives up to three workers, 8 hours, 优 and pictures.
  const turn = Math.floor(at / DAY / DAYS_A_LINE);
  const { workers } = phases[position];
  // A stage that outlasts its diary repeats the last line.
  const { description, crafts } = diary[position][line] ?? diary[position].at(-1);
  const present = workers.slice(0, 2 + (turn % 2));
  const workTime = 7 + (turn % 3);
  return {
    workDate: dayText(at),
    workNumber: present.length,
    workTime,
    confusion: turn % 4 ? '优' : '良',
    capturingImageList: turn % 3 ? ['picture://site/building', ...craftPictures(crafts.slice(0, 1))] : [],
    recordVoList: [{ description, picUrlList: craftPictures(crafts) }],
    workerTodayRecordVos: present.map(([name, workType], index) => ({
      name,
      workType,
      startWork: `08:${index}5`,
      endWork: `${8 + workTime}:${index + 1}0`,
    })),
  };
}

const positionsOf = (days: { position: number }[]) => [...new Set(days.map(({ position }) => position))];

export const broadcasts: Handlers = {
  '/delivery/queryOrderRoadworkBroadcastList': ({ orderId, pageNo, pageSize }, call) => {
    const { site, hardStatus, start, end } = siteOf(call.world, askedOrder(call, orderId));
    // Copied first, because reverse works in place and the site's own list must stay oldest first.
    const all = [...site.broadcasts].reverse();
    const size = number(pageSize, 15);
    const days = all.slice((number(pageNo, 1) - 1) * size).slice(0, size);
    return {
      projectManagerName: steward.name,
      statusName: stageName(hardStatus),
      workDays: daysBetween(start, end),
      // Clients compare this with their rows, which include a title for each stage.
      totalCount: all.length + positionsOf(all).length,
      roadworkBroadcastStage: positionsOf(days).map((position) => ({
        statusName: phases[position].name,
        broadcastDayDataVos: days.filter((day) => day.position === position).map(broadcastDay),
      })),
    };
  },
};

import type { BroadcastDay, BroadcastStage } from '../DeliveryService';

type StageRow = { type: 0; statusName?: string | null };
export type DayRow = BroadcastDay & { type: 1; statusName?: string | null };
export type BroadcastRow = StageRow | DayRow;

const MAX_THUMBNAILS = 6;

/** The rows of one page. A stage that goes on from the row `before` gets no second title. */
export function buildRows(stages: BroadcastStage[], before?: BroadcastRow): BroadcastRow[] {
  let isContinued = before !== undefined;
  return stages.flatMap(({ statusName, broadcastDayDataVos }): BroadcastRow[] => {
    isContinued &&= statusName === before?.statusName;
    const days = (broadcastDayDataVos ?? []).map((day): DayRow => ({ ...day, type: 1, statusName }));
    return isContinued ? days : [{ type: 0, statusName }, ...days];
  });
}

export const summaryOf = ({ workNumber, workTime, confusion }: BroadcastDay): string =>
  [
    workNumber && `到岗${workNumber}人 | `,
    workTime && `到岗时间${workTime}小时 | `,
    confusion && `整洁度${confusion}`,
  ]
    .filter(Boolean)
    .join('');

/** The camera's pictures if there are any, else those of the records. */
export function thumbnailsOf({ capturingImageList, recordVoList }: BroadcastDay) {
  if (capturingImageList?.length)
    return { pictures: capturingImageList.slice(0, MAX_THUMBNAILS), hasMoreMark: false };
  const all = recordVoList?.flatMap(({ picUrlList }) => picUrlList ?? []) ?? [];
  return { pictures: all.slice(0, MAX_THUMBNAILS), hasMoreMark: all.length > MAX_THUMBNAILS };
}

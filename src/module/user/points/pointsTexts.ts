import type { Task } from './PointsApi';

const POINTS_PER_YUAN = 100;

export function getKvbPrice(value: number): string {
  if (value < 99_999) return String(value);
  const tenThousands = value / 10_000;
  return `${Number.isInteger(tenThousands) ? tenThousands : tenThousands.toFixed(2)}万`;
}

export const pointsPrice = (yuan: number): string => `${getKvbPrice(Math.round(POINTS_PER_YUAN * yuan))}积分`;

export const isDone = ({ finishNumber, finishedNumber }: Task): boolean =>
  (finishNumber ?? 1) <= (finishedNumber ?? 0);

export function taskButtonText(task: Task): string {
  const needed = task.finishNumber ?? 1;
  const open = task.openUrl ? '去完成' : '待完成';
  return `${isDone(task) ? '已完成' : open}${needed === 1 ? '' : `${task.finishedNumber ?? 0}/${needed}`}`;
}

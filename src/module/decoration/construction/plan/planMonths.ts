import { DateUtils } from 'pre_box';
import type { PlanNode, Schedule } from '../DeliveryService';

export interface PlanDay {
  /** YYYY-MM-DD */
  date: string;
  /** Within the construction period. */
  available: boolean;
  isHoliday: boolean;
  nodes: PlanNode[];
}

interface PlanMonth {
  title: string;
  /** The weekday of the 1st; 0 is Sunday. */
  firstWeekday: number;
  days: PlanDay[];
}

const nodesOf = (schedule: Schedule): PlanNode[] =>
  Object.values(schedule).filter(
    (member): member is PlanNode => typeof member === 'object' && member !== null,
  );

function localDate(text?: string | null): Date {
  const [year, month, day] = (text ?? '').split('-').map(Number);
  return new Date(year, month - 1, day);
}

/** Every month from the plan's start to its last node; none if one of the two dates is missing. */
export function planMonths(schedule: Schedule): PlanMonth[] {
  const start = localDate(schedule.startDate);
  const end = localDate(schedule.finalEnd?.startDate);
  const nodes = nodesOf(schedule);
  const holidays = new Set(nodes.flatMap((node) => node.holidays ?? []));
  const count = (end.getFullYear() - start.getFullYear()) * 12 + end.getMonth() - start.getMonth() + 1;

  return Array.from({ length: count }, (_, offset) => {
    const dayOf = (number: number) => new Date(start.getFullYear(), start.getMonth() + offset, number);
    const first = dayOf(1);
    const length = new Date(first.getFullYear(), first.getMonth() + 1, 0).getDate();
    return {
      title: `${first.getFullYear()}年${first.getMonth() + 1}月`,
      firstWeekday: first.getDay(),
      days: Array.from({ length }, (_, index) => {
        const day = dayOf(index + 1);
        const date = DateUtils.format(day);
        return {
          date,
          available: day >= start && day <= end,
          isHoliday: holidays.has(date),
          nodes: nodes.filter((node) => node.startDate === date),
        };
      }),
    };
  });
}

export const isMilestone = ({ nodeName }: PlanNode): boolean => /验收|结束/.test(nodeName ?? '');

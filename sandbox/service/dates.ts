const HOUR = 60 * 60_000;
export const DAY = 24 * HOUR;
/** The service lives by Chinese time, wherever it runs. */
const OFFSET = 8 * HOUR;

/**
 * A moment some days ago (or ahead, when negative), at a given time of day, so that seeds look lived in. What
 * would come later today has happened just now.
 */
export function daysAgo(days: number, hour = 10, minute = 0): number {
  const now = Date.now();
  const midnight = Math.floor((now + OFFSET) / DAY - days) * DAY - OFFSET;
  const moment = midnight + hour * HOUR + minute * 60_000;
  return days < 0 ? moment : Math.min(moment, now);
}

/** YYYY-MM-DD HH:mm:ss */
export const timeText = (time: number): string =>
  new Date(time + OFFSET).toISOString().slice(0, 19).replace('T', ' ');

/** Without the seconds. */
export const minuteText = (time: number): string => timeText(time).slice(0, 16);

export const dayText = (time: number) => timeText(time).slice(0, 10);

/** Whole days from today to a day (YYYY-MM-DD); 0 when that has passed. */
export const daysUntil = (day: string): number =>
  Math.max(0, (Date.parse(day) - Date.parse(dayText(Date.now()))) / DAY);

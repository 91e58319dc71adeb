export const DAY = 24 * 60 * 60_000;

/** A moment some days ago (or ahead, when negative), at a given time of day, so that seeds look lived in. */
export function daysAgo(days: number, hour = 10, minute = 0): number {
  const date = new Date(Date.now() - days * DAY);
  date.setHours(hour, minute, 0, 0);
  return date.getTime();
}

/** YYYY-MM-DD HH:mm:ss in local time. */
export function timeText(time: number): string {
  const local = new Date(time - new Date(time).getTimezoneOffset() * 60_000);
  return local.toISOString().slice(0, 19).replace('T', ' ');
}

/** Without the seconds. */
export const minuteText = (time: number): string => timeText(time).slice(0, 16);

export const dayText = (time: number) => timeText(time).slice(0, 10);

/** Milliseconds since 1970, or NaN. "YYYY-MM-DD HH:mm:ss" is local time, which not every engine reads by itself. */
export function parseTime(time: number | string | null | undefined): number {
  if (typeof time === 'number') return time;
  const parts = /^(\d{4})[-/](\d\d?)[-/](\d\d?)(?: (\d\d?):(\d\d)(?::(\d\d))?)?$/.exec(time ?? '');
  if (!parts) return Date.parse(time ?? '');
  const [year, month, day, hours, minutes, seconds] = parts.slice(1).map((part) => Number(part ?? 0));
  return new Date(year, month - 1, day, hours, minutes, seconds).getTime();
}

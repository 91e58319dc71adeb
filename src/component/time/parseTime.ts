const HOUR = 3_600_000;
/** The service writes its times as Chinese time, wherever the phone is. */
const SERVICE_OFFSET = 8 * HOUR;

/** Milliseconds since 1970, or NaN, of a time that the service sent. */
export function parseTime(time: number | string | null | undefined): number {
  if (typeof time === 'number') return time;
  const parts = /^(\d{4})[-/](\d\d?)[-/](\d\d?)(?:[ T](\d\d?):(\d\d)(?::(\d\d)(?:\.\d+)?)?)?$/.exec(
    time ?? '',
  );
  if (!parts) return Date.parse(time ?? '');
  const [year, month, day, hours, minutes, seconds] = parts.slice(1).map((part) => Number(part ?? 0));
  return Date.UTC(year, month - 1, day, hours, minutes, seconds) - SERVICE_OFFSET;
}

/** "YYYY-MM-DD HH:mm:ss", as the service reads it. */
export const serviceTimeText = (time: number): string =>
  new Date(time + SERVICE_OFFSET).toISOString().slice(0, 19).replace('T', ' ');

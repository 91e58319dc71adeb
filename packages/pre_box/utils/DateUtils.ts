type Time = Date | number | string;

export class DateUtils {
  /**
   * The local time in a pattern of yyyy, M, d, h (0 to 23), m, s, q (quarter) and S (ms). A doubled
   * letter has two digits; of each letter the first run counts.
   */
  static format(time: Time, pattern = 'yyyy-MM-dd'): string {
    const date = new Date(time);
    if (Number.isNaN(date.getTime())) return '';
    const parts: [RegExp, number][] = [
      [/M+/, date.getMonth() + 1],
      [/d+/, date.getDate()],
      [/h+/, date.getHours()],
      [/m+/, date.getMinutes()],
      [/s+/, date.getSeconds()],
      [/q+/, Math.floor(date.getMonth() / 3) + 1],
      [/S/, date.getMilliseconds()],
    ];
    const year = pattern.replace(/y+/, (run) => String(date.getFullYear()).slice(-run.length));
    return parts.reduce(
      (text, [token, value]) =>
        text.replace(token, (run) => (run.length > 1 ? String(value).padStart(2, '0') : String(value))),
      year,
    );
  }
}

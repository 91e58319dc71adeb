/** Fills the first run of each of y, M, d, h, m, s and q, and the first S: `dateFormate('yyyy-MM-dd', date)`. */
export function dateFormate(format: string, date: Date): string {
  const parts = {
    M: date.getMonth() + 1,
    d: date.getDate(),
    h: date.getHours(),
    m: date.getMinutes(),
    s: date.getSeconds(),
    q: Math.floor(date.getMonth() / 3) + 1,
  };
  return Object.entries(parts)
    .reduce(
      (text, [letter, value]) =>
        text.replace(new RegExp(`${letter}+`), (run) => String(value).padStart(Math.min(run.length, 2), '0')),
      format.replace(/y+/, (run) => String(date.getFullYear()).slice(-run.length)),
    )
    .replace('S', String(date.getMilliseconds()));
}

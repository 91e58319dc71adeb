const yearsOffered = 6;

const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** This year and the next ones, the latest first. */
export function getYearList(): number[] {
  const thisYear = new Date().getFullYear();
  return range(thisYear, thisYear + yearsOffered - 1).reverse();
}

/** The months, counted from 1, that are not over yet. */
export function getMonthList(year: number): number[] {
  const now = new Date();
  return range(year === now.getFullYear() ? now.getMonth() + 1 : 1, 12);
}

/** The days of a month from today on. */
export function getDayList(year: number, month: number): number[] {
  const now = new Date();
  const isThisMonth = year === now.getFullYear() && month === now.getMonth() + 1;
  return range(isThisMonth ? now.getDate() : 1, new Date(year, month, 0).getDate());
}

/** "2022-09-26" as "2022年09月26日". */
export function cnDate(date: string | null | undefined, whenMissing = '年月日'): string {
  if (!date) return whenMissing;
  const [year, month = '', day = ''] = date.split('-');
  return `${year}年${month}月${day}日`;
}

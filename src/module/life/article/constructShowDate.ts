import { parseTime } from '@/component/time';

export function constructShowDate(time?: string | number | null, now = Date.now()): string {
  const ms = Number(time) || (time ? parseTime(time) : 0);
  if (!ms) return '';
  const minutes = Math.trunc((now - ms) / 60_000);
  if (minutes < 1) return '刚刚';
  if (minutes < 60) return `${minutes}分钟前`;
  if (minutes < 1440) return `${Math.trunc(minutes / 60)}小时前`;
  const date = new Date(ms);
  const year = date.getFullYear() === new Date(now).getFullYear() ? '' : `${date.getFullYear()}年`;
  return `${year}${date.getMonth() + 1}月${date.getDate()}日 ${date.getHours()}:${date.getMinutes()}`;
}

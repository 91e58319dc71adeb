/*
 * Holds status codes with their colours, the short texts about a record, and the messages sent
 * after a confirmation. Apart from that sending, results depend only on the arguments.
 */
import { Message } from 'dovra-design';

export const SUBMITTED = 1;
export const WAITING_FOR_CUSTOMER = 112;
export const DETAIL_PAGE = '设计需求详情页';

const orange = '#FFA940';
const statusColors: Record<number, string | undefined> = {
  [-2]: orange,
  1: orange,
  2: '#007AFF',
  3: '#404040',
  112: orange,
};

export const statusColor = (taskStatus?: number | null) => statusColors[taskStatus ?? -1] ?? '#919191';

/**
 * An undefined status is not cancelled; null is.
 */
export const isCancelled = (taskStatus?: number | null) => taskStatus === -1 || taskStatus === null;

export function submitterLine(familyName?: string, createTime?: string): string {
  // Four characters stay whole; a fifth makes the name four characters plus dots.
  const name = familyName && familyName.length > 4 ? `${familyName.slice(0, 4)}...` : familyName;
  return (name ? `由 ${name} 提交 ` : '提交时间  ') + (createTime ?? '');
}

/** The status as page views name it. */
export const trackedStatus = (taskStatus: unknown) =>
  ['已提交', '设计中', '设计完成'][Number(taskStatus) - 1] ?? '已取消';

export function announceConfirmation(): void {
  Message.sendMessage('refreshHomeRn', {});
  Message.sendMessage('refreshStyleSubmitRecordPage', {});
}

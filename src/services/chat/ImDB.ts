import { bundleName, type ChatBody, host, phoneOS } from '@kelvra/platform';
import { ImCore } from './ImCore';

/** An iPhone's deletions take two ids. With fewer arguments than a native method takes, its promise crashes the app. */
const onlyOne = (id: string | number): [string, null?] =>
  phoneOS() === 'ios' ? [String(id), null] : [String(id)];

/** In the home bundle, the iOS host has the names of the two delete operations swapped. */
const areDeletesCrossed = () => bundleName() === 'home' && phoneOS() === 'ios';

/** The chat messages and the unread count that the host keeps on the device. */
export const ImDB = {
  queryChatBodys: (beforeTime: number, count: number, flag: false) =>
    host.ImDBModule?.queryChatBodys?.(beforeTime, count, flag),
  queryAllUnRead: () => host.ImDBModule?.queryAllUnRead?.(),
  deleteChatBodyData: () => host.ImDBModule?.deleteChatBodyData?.(),
  upDateAllUnRead() {
    ImCore.messageCount();
    return host.ImDBModule?.upDateAllUnRead?.();
  },
  deleteUserMessage: (first: string, second: string) =>
    host.ImDBModule?.[areDeletesCrossed() ? 'deleteMessage' : 'deleteUserMessage']?.(first, second),
  deleteMessage: (id: string | number) =>
    host.ImDBModule?.[areDeletesCrossed() ? 'deleteUserMessage' : 'deleteMessage']?.(...onlyOne(id)),
  /** One message or a list of them. */
  insertMessage: (messages: ChatBody | ChatBody[]) => host.ImDBModule?.insertMessage?.([messages].flat()),
};

/** For the newest messages: four days ahead, in case the phone's clock is behind the service's. */
export const firstPageTime = () => Date.now() + 345_600_000;

/** The unread count, from either form that hosts return; undefined when the host doesn't know. */
export async function queryUnreadCount(): Promise<number | undefined> {
  const answer = await ImDB.queryAllUnRead();
  return typeof answer === 'object' ? answer?.value : answer;
}

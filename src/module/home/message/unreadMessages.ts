import type { ChatBody } from '@kelvra/platform';
import { DateUtils, warn } from 'pre_box';
import { newestOnly } from '@/component/load/newestOnly';
import { FunNativeUtils, failText, UserSession } from '@/services';
import { firstPageTime, ImDB, queryUnreadCount } from '@/services/chat';
import { isDone, MessageBoxApi } from '@/shared/messageBox/MessageBoxApi';
import { store } from '../store';
import { chatPreview, greeting } from './chatPreview';
import '../mine/userModel';

export const noNews = '没有新的消息';

const { updateImMessageInfo, updateSystemMessageInfo } = store.dispatch.userModel;
const needResult = true;
/** Counts requested before a log-out, or before the user read the messages, are stale. */
const requests = { chat: newestOnly(), system: newestOnly() };

/** Whether it is known what the newest message says. */
async function queryChat(isNewest: () => boolean): Promise<boolean> {
  const [imCount = 0, messages] = await Promise.all([
    queryUnreadCount(),
    ImDB.queryChatBodys(firstPageTime(), 1, false),
  ]);
  const newest: ChatBody = messages?.[0] ?? {};
  const imContent = await chatPreview(newest);
  if (imContent === undefined) return false;
  const imTime = newest.createTime ? DateUtils.format(newest.createTime, 'MM月dd日 hh:mm') : '';
  if (isNewest()) updateImMessageInfo({ imCount, imContent, imTime });
  return true;
}

async function querySystem(isNewest: () => boolean): Promise<void> {
  const answer = await MessageBoxApi.queryUnReadMessageCount({ needResult, messageGroupId: 0 });
  if (!isNewest() || !isDone(answer)) return;
  const groups = Array.isArray(answer.obj) ? answer.obj : [];
  const newest = groups.findLast(({ messageGroupId }) => messageGroupId === 0);
  updateSystemMessageInfo({
    systemCount: newest?.count ?? 0,
    systemContent: newest?.msgContent ?? noNews,
    systemTime: newest?.createTime ?? '',
  });
}

/** A failure leaves the messages unchanged. */
const quietly =
  <Values extends unknown[]>(act: (...values: Values) => Promise<void>) =>
  (...values: Values): Promise<void> =>
    act(...values).catch((error) => warn('The messages are as they were:', error));

/** Sums up what waits in the chat and in the message box. */
export const queryUnRead = quietly(async () => {
  const isNewestChat = requests.chat.begin();
  const isNewestSystem = requests.system.begin();
  if (!(await UserSession.getToken())) {
    updateSystemMessageInfo({ systemCount: 0, systemContent: noNews });
    updateImMessageInfo({ imCount: 0, imContent: greeting });
  } else if (await queryChat(isNewestChat)) {
    await querySystem(isNewestSystem);
  }
});

export const readMessage = quietly(async ({ msgId }: { msgId?: string | number }) => {
  if (msgId && isDone(await MessageBoxApi.queryReadMessage({ needResult, msgId }))) await queryUnRead();
});

export const readAllMessages = quietly(async () => {
  const answer = await MessageBoxApi.queryAllReadMessage({ needResult });
  // The press was on another bundle's page, so only the host can say it there.
  if (!isDone(answer)) return FunNativeUtils.showToast(failText(answer));
  requests.system.begin();
  const { systemContent } = store.getState().userModel.systemMessageInfo;
  updateSystemMessageInfo({ systemCount: 0, systemContent });
});

export function clearChatCount(): void {
  requests.chat.begin();
  updateImMessageInfo({ ...store.getState().userModel.imMessageInfo, imCount: 0 });
}

import { type ChatBody, textStore } from '@kelvra/platform';
import { readJson } from '@/component/common/utils/readJson';
import { ChatMessageType } from '@/services/chat/ChatMessageType';
import { chatKeys } from '@/services/chat/chatKeys';

export const greeting = '欢迎咨询Kelvra在线客服，很高兴为您服务';

const previews: Record<number, string> = {
  [ChatMessageType.MSG_TYPE_IMAGE]: '[图片]',
  [ChatMessageType.MSG_TYPE_AUDIO]: '[语音]',
  [ChatMessageType.MSG_TYPE_VIDEO]: '[视频]',
  [ChatMessageType.MSG_TYPE_EXPRESSION]: '[表情]',
  [ChatMessageType.APP_MSG_TYPE_LINK]: '[图文链接]',
  [ChatMessageType.APP_MSG_TYPE_FILE]: '[文件]',
  [ChatMessageType.APP_MSG_TYPE_PDF_FILE]: '[文件]',
};

/** The preview line of a chat message; nothing for a recalled message whose sender is unknown. */
export async function chatPreview({ msgType = 0, content, from }: ChatBody): Promise<string | undefined> {
  if (msgType === ChatMessageType.MSG_TYPE_TEXT) return content ?? '';
  if (msgType !== ChatMessageType.APP_MSG_TYPE_WITHDRAW) return previews[msgType] ?? greeting;
  const owner = readJson<{ id?: string }>(await textStore.getItem(chatKeys.owner));
  return owner && (from === owner.id ? '你撤回了一条消息' : '"小Kel"撤回了一条消息');
}

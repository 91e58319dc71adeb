import { isWebAddress } from '@kelvra/platform';
import { ImCore } from '@/services/chat';
import { store } from '../../store';
import {
  CHAT_CMD,
  CHAT_TYPE,
  type ChatMessage,
  IMessageType,
  LocalStatus,
  type MessageDraft,
  MSG_ORIGIN,
} from '../ChatMessage';
import { uploadFile } from '../ChatService';
import { chatLog } from '../chatLog';
import '../imModel';

const { imModel } = store.dispatch;

/** React Native has no `crypto`. */
const newUuid = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (letter) => {
    const digit = Math.floor(Math.random() * 16);
    return (letter === 'x' ? digit : 8 + (digit % 4)).toString(16);
  });

const addressOf = ({ to, clientMsgId }: ChatMessage) => ({
  msgOrigin: MSG_ORIGIN,
  chatId: String(to),
  chatType: CHAT_TYPE,
  uuid: clientMsgId ?? newUuid(),
});

const upload = async (sceneName: string, uri: string, extension: string) =>
  (await uploadFile(sceneName, uri, `dovra_${Date.now()}.${extension}`)).fileUrl;

/** Android's picker gives some files as bare paths. */
export const withScheme = (path: string) => (/^[a-z]+:/i.test(path) ? path : `file://${path}`);

const sendTextMessage = async (message: ChatMessage) =>
  ImCore.sendTextMessage({ ...addressOf(message), text: message.content ?? '' });

async function sendVoiceMessage(message: ChatMessage) {
  const { fileUrl = '', voicelength = '0' } = message.extras ?? {};
  const url = await upload('chat-voice', fileUrl, 'aac');
  imModel.updateVoiceFile({ clientMsgId: message.clientMsgId, fileUrl: url });
  return ImCore.sendAudioMessage({ ...addressOf(message), url, voiceLength: `${voicelength}` });
}

async function sendImage(message: ChatMessage) {
  const { fileUrl = '', uploadUrl = '', imgWidth = '', imgHeight = '' } = message.extras ?? {};
  const url = isWebAddress(fileUrl) ? fileUrl : await upload('chat-img', uploadUrl, 'jpg');
  return ImCore.sendImageMessage({
    ...addressOf(message),
    url,
    imgWidth: `${imgWidth}`,
    imgHeight: `${imgHeight}`,
  });
}

async function sendVideo(message: ChatMessage) {
  const { fileUrl = '', uploadUrl = '', imgWidth = 100, imgHeight = 100 } = message.extras ?? {};
  const url = isWebAddress(fileUrl) ? fileUrl : await upload('chat-video', withScheme(uploadUrl), 'mp4');
  return ImCore.sendVideoMessage({
    ...addressOf(message),
    url,
    imgWidth: `${imgWidth}`,
    imgHeight: `${imgHeight}`,
  });
}

const senders: Record<number, (message: ChatMessage) => Promise<unknown>> = {
  [IMessageType.TEXT]: sendTextMessage,
  [IMessageType.VOICE]: sendVoiceMessage,
  [IMessageType.IMAGE]: sendImage,
  [IMessageType.VIDEO]: sendVideo,
};

const mark = ({ clientMsgId, id }: ChatMessage, localStatus: number) =>
  imModel.noteDelivery({ msgId: clientMsgId, id, localStatus });

function sendMsgException(message: ChatMessage, error: unknown): void {
  chatLog.error('send error : ', error);
  mark(message, LocalStatus.SEND_TIME_ERROR);
}

/** Success is reported later, by the host's status event. */
async function deliver(message: ChatMessage): Promise<void> {
  await senders[message.msgType ?? 0]?.(message).catch((error) => sendMsgException(message, error));
}

export function onSend(draft: MessageDraft): Promise<void> {
  const { user, otherUser } = store.getState().imModel;
  const message: ChatMessage = {
    ...draft,
    chatType: CHAT_TYPE,
    cmd: CHAT_CMD,
    msgOrigin: MSG_ORIGIN,
    from: String(user.id),
    to: String(otherUser.id),
    createTime: Date.now(),
    sendDirect: 0,
    clientMsgId: newUuid(),
    localStatus: LocalStatus.SEND,
  };
  imModel.showOwn(message);
  return deliver(message);
}

export async function onReSend([message]: ChatMessage[]): Promise<void> {
  if (!message) return;
  mark(message, LocalStatus.SEND);
  await deliver(message);
}

import { jsonHeaders, type ResponseEnvelope, warn } from 'pre_box';
import { listOf, UserSession } from '@/services';
import { ImDB } from '@/services/chat';
import { reactToCode } from '@/services/request/answerReactions';
import { currentAct } from '@/services/session/logInTurn';
import { ofPerson } from '@/services/session/ofPerson';
import { uploadPicture, uploadProfiles } from '@/services/upload';
import { type ChatMessage, LocalStatus, MSG_ORIGIN } from './ChatMessage';
import { chatLog } from './chatLog';

interface HistoryQuery {
  current: number;
  msgOrigin: number;
  sessionIds: string[];
  size: number;
  /** "YYYY-MM-DD HH:mm:ss"; the service includes that whole second. */
  endTime: string;
  sort: 'desc';
}

type SharedField =
  'appMsgType' | 'chatType' | 'cmd' | 'content' | 'sendDirect' | 'msgType' | 'target' | 'extras';

export interface HistoryRow extends Pick<ChatMessage, SharedField> {
  messageId: string;
  createTime: number;
  groupAccount?: string;
  fromImAccount: string;
  toImAccount: string;
}

interface ChatSession {
  id: string | number;
  fromImAccount: string;
  headImg?: string;
}

const authorization = ofPerson(() => '');

export const getAuthorization = () => authorization.current;
export function setAuthorization(chatToken: string): void {
  authorization.current = chatToken;
}

/** The chat service has its own token and envelope, so its calls bypass the app's request clients. */
async function post<Data>(url: string, body: object): Promise<ResponseEnvelope & { data?: Data | null }> {
  const act = currentAct();
  const askedWith = authorization.current;
  const headers = { ...jsonHeaders, Authorization: askedWith };
  const response = await fetch(url, { method: 'POST', headers, body: JSON.stringify(body) });
  const answer = await response.json();
  if (askedWith === authorization.current) reactToCode(answer.code, act);
  return answer;
}

const toMessage = (row: HistoryRow): ChatMessage => ({
  appMsgType: row.appMsgType,
  chatType: row.chatType,
  cmd: row.cmd,
  clientMsgId: row.messageId,
  id: row.messageId,
  content: row.content,
  createTime: row.createTime,
  localStatus: LocalStatus.SEND_SUCCESS,
  msgOrigin: MSG_ORIGIN,
  groupId: row.groupAccount,
  sendDirect: row.sendDirect,
  msgType: row.msgType,
  readStatus: 1,
  target: row.target,
  msgStatus: 50,
  from: row.fromImAccount,
  to: row.toImAccount,
  extras: row.extras,
});

/** Not after a log-out, which has cleared the phone's messages. */
async function keep(messages: ChatMessage[], asker: Promise<string | undefined>): Promise<void> {
  if ((await asker) === (await UserSession.getToken())) await ImDB.insertMessage(messages);
}

export async function listSyncImChatMessage(api: string, body: HistoryQuery, store = true) {
  chatLog.debug('checkMessageMoreFromHttp start');
  const url = `${api}/tessik-im/im/chat/message/listSyncImChatMessage`;
  const asker = UserSession.getToken();
  const list = (await post<{ list?: HistoryRow[] }>(url, body)).data?.list;
  const messages = listOf(list).map(toMessage);
  if (store) keep(messages, asker).catch(warn);
  return messages;
}

export function queryDovraChatSession(api: string, toImAccount: string) {
  const url = `${api}/tessik-im/im/chat/session/queryDovraChatSession`;
  chatLog.info(`queryDovraChatSession start: ${url}`);
  return post<ChatSession>(url, { toImAccount });
}

export const withdrawMessage = (api: string, body: { messageId: string }) =>
  post(`${api}/tessik-im/im/chat/message/withdraw`, body).catch(warn);

/** The text itself arrives as a message event. */
export const transformVoiceToString = (api: string, body: { messageId?: string }) =>
  post(`${api}/tessik-im/im/chat/message/voiceTranslate`, body).catch(warn);

/** Rejects unless the file was stored. */
export function uploadFile(sceneName: string, fileUri: string, fileName: string) {
  chatLog.debug(`uploadFile chatType = ${sceneName}`);
  return uploadPicture(fileUri, uploadProfiles.chat(getAuthorization(), sceneName, fileName));
}

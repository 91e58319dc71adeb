import { textStore } from '@kelvra/platform';
import { warn } from 'pre_box';
import { readJson } from '@/component/common/utils/readJson';
import { chatKeys } from '@/services/chat/chatKeys';
import type { ChatUser } from './ChatMessage';

const CANCEL_NOTIFICATION = 'saveCancelNotification';

const write = (key: string, text: string) => textStore.setItem(key, text).catch(warn);
const readUser = async (key: string) => readJson<ChatUser>(await textStore.getItem(key)) ?? undefined;

export const saveOwnerInfo = (user: ChatUser) => write(chatKeys.owner, JSON.stringify(user));
export const loadOwnerInfo = () => readUser(chatKeys.owner);
export const saveXiaoKelInfo = (user: ChatUser) => write(chatKeys.assistant, JSON.stringify(user));
export const loadXiaoKelInfo = () => readUser(chatKeys.assistant);
export const saveSessionId = (id: string | number) => write(chatKeys.sessionId, String(id));
export const loadSessionId = () => textStore.getItem(chatKeys.sessionId);
export const saveCancelNotification = () => write(CANCEL_NOTIFICATION, CANCEL_NOTIFICATION);
export const readCancelNotification = () => textStore.getItem(CANCEL_NOTIFICATION);

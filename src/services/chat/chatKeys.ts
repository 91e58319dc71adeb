import { textStore } from '@kelvra/platform';
import { warn } from 'pre_box';

/** What the chat bundle keeps on the device about its user and the conversation. */
export const chatKeys = {
  sessionId: 'im_chat_sessionId',
  assistant: 'im_chat_xiaoKel',
  owner: 'im_chat_owner',
} as const;

export const removeChatCache = () =>
  Promise.all(Object.values(chatKeys).map((key) => textStore.removeItem(key))).catch(warn);

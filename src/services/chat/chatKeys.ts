/** What the chat bundle keeps on the device about its user and the conversation. */
export const chatKeys = ['im_chat_sessionId', 'im_chat_xiaoKel', 'im_chat_owner'];

/** The kinds of chat messages that previews tell apart. */
export const ChatMessageType = {
  MSG_TYPE_TEXT: 1,
  MSG_TYPE_IMAGE: 3,
  MSG_TYPE_AUDIO: 34,
  MSG_TYPE_VIDEO: 43,
  MSG_TYPE_EXPRESSION: 47,
  APP_MSG_TYPE_LINK: 5,
  APP_MSG_TYPE_FILE: 6,
  APP_MSG_TYPE_PDF_FILE: 44,
  APP_MSG_TYPE_WITHDRAW: 10002,
} as const;

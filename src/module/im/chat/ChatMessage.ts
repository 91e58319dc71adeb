import type { ChatBody } from '@kelvra/platform';

export const IMessageType = {
  TEXT: 1,
  IMAGE: 3,
  MSG_RES_RECOMMEND_ANSWER: 33,
  VOICE: 34,
  VIDEO: 43,
  FILE: 44,
  CARD: 49,
  MSG_WITHDRAW: 10002,
} as const;

export const IMSysInfoType = { SYSNOTI: -10009 } as const;

export const LocalStatus = {
  UNSEND: 0,
  SEND: 1,
  SEND_TIME_OUT: -1,
  SEND_TIME_ERROR: -2,
  SEND_SUCCESS: 2,
  RECEIVED: 3,
  RECEIVEDQOS: 4,
  RECEIVED_SUCCESS: 5,
} as const;

export const PlayStatus = { PLAYING: 10, STOP: 12 } as const;
export const TransformStatus = {
  UNLOAD: 'unLoad',
  LOADING: 'loading',
  END: 'end',
  TIMEOUT: 'timeOut',
} as const;
export const IMenuAction = { TAKE_PHOTO: 1, PICKER_VIDEO: 2, PICKER_CAMERA: 3 } as const;
export const LoadStatus = { SUCCESS: 0, ERROR: 1, LOADING: 3 } as const;
export const ConnectStatus = { SUCCESS: 0, FAILED: 1, CONNECTING: 2 } as const;

export type ValueOf<Table> = Table[keyof Table];

export const MSG_ORIGIN = 3;
export const CHAT_TYPE = 2;
export const CHAT_CMD = 11;

export interface ChatMessage extends ChatBody {
  playStatus?: ValueOf<typeof PlayStatus>;
  isTransforming?: ValueOf<typeof TransformStatus>;
}

/** What the toolbar and the pickers hand to the room. */
export type MessageDraft = Pick<ChatMessage, 'msgType' | 'cmd' | 'content' | 'extras'>;

export interface ChatUser {
  id?: string;
  avatar?: string;
}

import {
  type ChatMessage,
  type ChatUser,
  ConnectStatus,
  LoadStatus,
  PlayStatus,
  TransformStatus,
  type ValueOf,
} from './ChatMessage';
import { MessageUtils } from './MessageUtils';

export const PAGE_SIZE = 20;

interface ImState {
  connectStatus?: ValueOf<typeof ConnectStatus>;
  loadStatus: ValueOf<typeof LoadStatus>;
  /** Why the room was not opened, unless it was the network. */
  refusal?: string;
  /** Newest first. */
  messages: ChatMessage[];
  extraData: number;
  user: ChatUser;
  otherUser: ChatUser;
  isLoadingEarlier: boolean;
  hasEarlier: boolean;
  /** Another one for each page of older messages that could not be loaded. */
  lostPage?: object;
  token?: string;
  sysInfo?: ChatMessage;
  /** The room is open and the app in the foreground. */
  inRoom?: boolean;
  /** What is typed but not sent, in whichever room. */
  draft: string;
  /** How often the room was entered. A list that was hidden meanwhile loads nothing more, so each time has its own. */
  entries: number;
}

const emptyRoom: ImState = {
  messages: [],
  extraData: 0,
  user: {},
  otherUser: {},
  isLoadingEarlier: true,
  hasEarlier: true,
  loadStatus: LoadStatus.LOADING,
  draft: '',
  entries: 0,
};

export const initialState: ImState = {
  ...emptyRoom,
  connectStatus: ConnectStatus.SUCCESS,
  token: '',
  sysInfo: {},
};

const { getMessageId } = MessageUtils;

const set =
  <Field extends keyof ImState>(field: Field) =>
  (state: ImState, value: NonNullable<ImState[Field]>): ImState => ({ ...state, [field]: value });

/** Untouched messages keep their identity, so that their rows don't render again. */
const change = (state: ImState, patchOf: (message: ChatMessage) => ChatMessage | false): ImState => ({
  ...state,
  messages: state.messages.map((message) => {
    const patch = patchOf(message);
    return patch ? { ...message, ...patch } : message;
  }),
});

const play = (state: ImState, key?: string) =>
  change(state, (message) => {
    const playStatus = key && getMessageId(message) === key ? PlayStatus.PLAYING : PlayStatus.STOP;
    return message.playStatus !== playStatus && { playStatus };
  });

/** Pages overlap: the service pages by whole seconds, and its clock isn't the phone's. */
function append(messages: ChatMessage[], older: ChatMessage[]): ChatMessage[] {
  const shown = new Set(messages.map(({ id }) => id));
  return [...messages, ...older.filter(({ id }) => !id || !shown.has(id))];
}

function insertByTime(messages: ChatMessage[], added: ChatMessage): ChatMessage[] {
  const older = messages.findIndex(({ createTime }) => Number(createTime) <= Number(added.createTime));
  const at = older < 0 ? messages.length : older;
  return [...messages.slice(0, at), added, ...messages.slice(at)];
}

function nextTransform(now: ChatMessage['isTransforming'], update: ChatMessage['isTransforming']) {
  if (now === TransformStatus.END) return now;
  if (update === TransformStatus.TIMEOUT) return TransformStatus.UNLOAD;
  return now === TransformStatus.LOADING ? TransformStatus.END : update;
}

export type DeliveryReport = NonNullable<BundleEvents['Message.onMessageStatus']>;

export const imReducers = {
  resetData: (): ImState => emptyRoom,
  exitRoom: (): ImState => ({ ...emptyRoom, connectStatus: ConnectStatus.SUCCESS, token: '', inRoom: false }),
  clearMsg: (state: ImState): ImState => ({ ...state, messages: [], entries: state.entries + 1 }),

  receiveMessage(state: ImState, message: ChatMessage): ImState {
    const { messages } = state;
    // Outgoing messages have no id yet, which doesn't make two of them the same.
    if (messages.length === 1 && message.id && messages[0].id === message.id) return state;
    return { ...state, messages: [message, ...messages], extraData: Date.now() };
  },

  /** Own messages that the history lacks, newest first. */
  insertMessages: (state: ImState, added: ChatMessage[]): ImState => ({
    ...state,
    messages: added.reduceRight(insertByTime, state.messages),
  }),

  updateMessage: (state: ImState, { msgId, id, localStatus }: DeliveryReport): ImState => ({
    ...change(state, (message) => getMessageId(message) === msgId && { id, localStatus }),
    extraData: Date.now(),
  }),

  removeMessage: (state: ImState, { msgId }: { msgId: string }): ImState => ({
    ...state,
    messages: state.messages.filter(({ id }) => id !== msgId),
  }),

  playVoice: (state: ImState, { id }: { id?: string }) => play(state, id),
  cancelPlayVoice: (state: ImState) => play(state),

  updateVoiceFile: (state: ImState, { clientMsgId, fileUrl }: { clientMsgId?: string; fileUrl: string }) =>
    change(
      state,
      (message) => message.clientMsgId === clientMsgId && { extras: { ...message.extras, fileUrl } },
    ),

  updateVoiceContent: (state: ImState, update: Pick<ChatMessage, 'id' | 'content' | 'isTransforming'>) =>
    change(
      state,
      ({ id, content, isTransforming }) =>
        !!id &&
        id === update.id && {
          isTransforming: nextTransform(isTransforming, update.isTransforming),
          content: update.content || content,
        },
    ),

  /** A first page that comes after a received message is dropped; "load earlier" reaches it again. */
  loadMessages: (state: ImState, { isFirst, data }: { isFirst: boolean; data: ChatMessage[] }): ImState => ({
    ...state,
    messages: isFirst && state.messages.length ? state.messages : append(state.messages, data),
    hasEarlier: true,
    isLoadingEarlier: false,
  }),

  loadMessagesFromHttp: (state: ImState, { data }: { data: ChatMessage[] }): ImState => ({
    ...state,
    messages: append(state.messages, data),
    hasEarlier: data.length >= PAGE_SIZE,
    isLoadingEarlier: false,
  }),

  updateLoadDataStatus: (state: ImState): ImState => ({
    ...state,
    hasEarlier: true,
    isLoadingEarlier: true,
    lostPage: undefined,
  }),
  endLoadingEarlier: (state: ImState): ImState => ({ ...state, isLoadingEarlier: false, lostPage: {} }),
  updateEarlier: set('hasEarlier'),
  saveUser: set('user'),
  saveOther: set('otherUser'),
  saveToken: set('token'),
  updateLoadStatus: set('loadStatus'),
  failToLoad: (state: ImState, refusal?: string): ImState => ({
    ...state,
    loadStatus: LoadStatus.ERROR,
    refusal,
  }),
  changeConnectStatus: set('connectStatus'),
  setRoomStatus: set('inRoom'),
  saveDraft: set('draft'),
  receiveSysInfo: set('sysInfo'),
};

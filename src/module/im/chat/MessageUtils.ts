import { DateUtils } from 'pre_box';
import { type ChatMessage, IMessageType, IMSysInfoType, LocalStatus } from './ChatMessage';

const DAY = 86_400_000;
const LABEL_GAP = 900_000;
const WITHDRAW_WINDOW = 300_000;

const { TEXT, IMAGE, VIDEO, VOICE, CARD, FILE, MSG_WITHDRAW } = IMessageType;
const { UNSEND, SEND, SEND_TIME_OUT, SEND_TIME_ERROR } = LocalStatus;
const chatTypes = new Set<unknown>([TEXT, IMAGE, VIDEO, VOICE, CARD, FILE, MSG_WITHDRAW]);
const undelivered = new Set<unknown>([UNSEND, SEND, SEND_TIME_OUT, SEND_TIME_ERROR]);

/** Accounts come as numbers or as text. */
export const isSameAccount = (one: unknown, other: unknown): boolean =>
  Boolean(one) && String(one) === String(other);

export const MessageUtils = {
  isSameDay(one: ChatMessage, other?: ChatMessage): boolean {
    const day = DateUtils.format(one.createTime ?? Number.NaN);
    return day !== '' && day === DateUtils.format(other?.createTime || Number.NaN);
  },

  isSameUser: (one: ChatMessage, other?: ChatMessage): boolean => isSameAccount(one.from, other?.from),

  timeFormat(milliseconds?: number | string): string {
    const seconds = Math.round(Number(milliseconds) / 1000);
    if (!(seconds >= 1)) return '0″';
    return seconds <= 60 ? `${seconds}″` : `${Math.floor(seconds / 60)}′${seconds % 60}″`;
  },

  formatDate(message: ChatMessage): string {
    const { createTime } = message;
    if (!createTime) return '';
    const now = Date.now();
    if (MessageUtils.isSameDay(message, { createTime: now })) return DateUtils.format(createTime, 'hh:mm');
    return DateUtils.format(createTime, now - createTime < DAY ? '昨天 hh:mm' : 'M月d日 hh:mm');
  },

  isFifteenIn: (one: ChatMessage, other?: ChatMessage): boolean =>
    !!other?.createTime && Math.abs(Number(one.createTime) - other.createTime) <= LABEL_GAP,

  checkMsgIsChat: (type?: number): boolean => chatTypes.has(type),
  isSystemStyle: (type?: number): boolean => type === MSG_WITHDRAW,
  checkMsgIsSysInfo: (type?: number): boolean => type === IMSysInfoType.SYSNOTI,
  isShowMsgTip: (localStatus?: number): boolean => undelivered.has(localStatus),
  getMessageId: ({ clientMsgId, id }: ChatMessage): string | undefined => clientMsgId || id,

  checkMsgCanWithdraw: ({ createTime }: ChatMessage): boolean =>
    typeof createTime === 'number' && Date.now() - createTime < WITHDRAW_WINDOW,
};

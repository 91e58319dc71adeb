import { events, host, type ImCoreModule, type Listener, type Subscription } from '@kelvra/platform';

/** A message on its way out; which fields it needs depends on its kind. */
interface OutgoingMessage {
  msgOrigin: number;
  chatId: string;
  chatType: number;
  /** The client's own id of the message. */
  uuid: string;
  text?: string;
  url?: string;
  imgWidth?: string | number;
  imgHeight?: string | number;
  voiceLength?: string | number;
  fileName?: string;
  fileUrl?: string;
  description?: string;
  thumbUrl?: string;
}

type SendOperation = Extract<keyof ImCoreModule, `send${string}`>;

/** The host takes a message as separate values in a fixed order. */
const send =
  (operation: SendOperation, ...fields: (keyof OutgoingMessage)[]) =>
  (message: OutgoingMessage) =>
    host.ImCoreModule?.[operation]?.(...fields.map((field) => message[field]));

const picture = ['msgOrigin', 'chatId', 'url', 'imgWidth', 'imgHeight', 'chatType', 'uuid'] as const;
const link = [
  'msgOrigin',
  'chatId',
  'fileName',
  'fileUrl',
  'description',
  'thumbUrl',
  'chatType',
  'uuid',
] as const;

type ChatEvent = Extract<keyof BundleEvents, `Message.${string}`>;

const countEvent = 'Message.onCount';

const listen =
  <Name extends ChatEvent>(eventName: Name) =>
  (handler?: Listener<BundleEvents[Name]>): Subscription | undefined =>
    typeof handler === 'function' ? events.addListener(eventName, handler) : undefined;

const off = (subscription?: Subscription | null): void => subscription?.remove();

/** One handler at a time: a new one replaces the last, and passing none removes it. */
function oneListener<Name extends ChatEvent>(eventName: Name) {
  let held: Subscription | undefined;
  return (handler?: Listener<BundleEvents[Name]>): Subscription | undefined => {
    off(held);
    held = listen(eventName)(handler);
    return held;
  };
}

/** The chat's connection, which the host keeps. */
export const ImCore = {
  connect: (socketHost: string, port: string | number) => host.ImCoreModule?.connect?.(socketHost, port),
  login: (api: string, kind: number, token: string) => host.ImCoreModule?.login?.(api, kind, token),
  logout: () => host.ImCoreModule?.logout?.(),

  sendTextMessage: send('sendTextMessage', 'msgOrigin', 'chatId', 'text', 'chatType', 'uuid'),
  sendImageMessage: send('sendImageMessage', ...picture),
  sendVideoMessage: send('sendVideoMessage', ...picture),
  sendAudioMessage: send('sendAudioMessage', 'msgOrigin', 'chatId', 'url', 'voiceLength', 'chatType', 'uuid'),
  sendLinkImgMessage: send('sendLinkImgMessage', ...link),
  sendLinkTextMessage: send('sendLinkTextMessage', ...link),
  readMessage: (id: string) => host.ImCoreModule?.readMessage?.(id),

  /** Makes the bundle's listeners read the unread count again. */
  messageCount: () => events.emit(countEvent),

  listen,
  off,
  toReceived: oneListener('Message.onMessageReceive'),
  toMessageStatus: oneListener('Message.onMessageStatus'),
  toConnectStatus: oneListener('Message.onServiceStatusChange'),
  toKickOther: oneListener('Message.kickOther'),
  toAssignXiaoKel: oneListener('Message.onAssignXiaoKel'),
  onMessageCount: oneListener(countEvent),
  onMessageRecommendAnswer: oneListener('Message.onMessageRecommendAnswer'),
};

import { events, host, type Listener, type Subscription } from '@kelvra/platform';

interface OutgoingMessage {
  msgOrigin: number;
  chatId: string;
  chatType: number;
  /** The client's own id of the message. */
  uuid: string;
}

interface OutgoingMedia extends OutgoingMessage {
  url: string;
  imgWidth: string;
  imgHeight: string;
}

interface OutgoingLink extends OutgoingMessage {
  fileName: string;
  fileUrl: string;
  description: string;
  thumbUrl: string;
}

/** The host takes a message as separate values. */
const mediaValues = (message: OutgoingMedia) => {
  const { msgOrigin, chatId, url, imgWidth, imgHeight, chatType, uuid } = message;
  return [msgOrigin, chatId, url, imgWidth, imgHeight, chatType, uuid] as const;
};

const linkValues = (message: OutgoingLink) => {
  const { msgOrigin, chatId, fileName, fileUrl, description, thumbUrl, chatType, uuid } = message;
  return [msgOrigin, chatId, fileName, fileUrl, description, thumbUrl, chatType, uuid] as const;
};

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
  /** The port may come from the host's own list, as a text. */
  connect: (socketHost: string, port: string | number) =>
    host.ImCoreModule?.connect?.(socketHost, Number(port)),
  login: (api: string, kind: number, token: string) => host.ImCoreModule?.login?.(api, kind, token),
  logout: () => host.ImCoreModule?.logout?.(),

  sendTextMessage: ({ msgOrigin, chatId, text, chatType, uuid }: OutgoingMessage & { text: string }) =>
    host.ImCoreModule?.sendTextMessage?.(msgOrigin, chatId, text, chatType, uuid),
  sendImageMessage: (message: OutgoingMedia) =>
    host.ImCoreModule?.sendImageMessage?.(...mediaValues(message)),
  sendVideoMessage: (message: OutgoingMedia) =>
    host.ImCoreModule?.sendVideoMessage?.(...mediaValues(message)),
  sendAudioMessage(message: OutgoingMessage & { url: string; voiceLength: string }) {
    const { msgOrigin, chatId, url, voiceLength, chatType, uuid } = message;
    return host.ImCoreModule?.sendAudioMessage?.(msgOrigin, chatId, url, voiceLength, chatType, uuid);
  },
  sendLinkImgMessage: (message: OutgoingLink) =>
    host.ImCoreModule?.sendLinkImgMessage?.(...linkValues(message)),
  sendLinkTextMessage: (message: OutgoingLink) =>
    host.ImCoreModule?.sendLinkTextMessage?.(...linkValues(message)),
  /** Some services number their messages. */
  readMessage: (id: string | number) => host.ImCoreModule?.readMessage?.(String(id)),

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

import type {
  BundleName,
  ChatBody,
  ChatExtras,
  ImCoreModule,
  ImDBModule,
  ImNotifyModule,
} from '@kelvra/platform';
import type { Host } from '../Host';
import { thumbnails } from './pictures';

type Size = ChatExtras['imgWidth'];

const kinds = { text: 1, picture: 3, voice: 34, video: 43, file: 44, card: 49 };

export function chatCore(host: Host, bundle: BundleName): ImCoreModule {
  const { chat } = host;
  const send =
    (msgType: number, read: (...values: never[]) => ChatBody | Promise<ChatBody>) =>
    async (...values: unknown[]) => {
      const [msgOrigin, chatId, ...content] = values;
      const [chatType, clientMsgId] = content.slice(-2);
      const message = { msgOrigin, to: String(chatId), chatType, clientMsgId, msgType } as ChatBody;
      return chat.send({ ...message, ...(await read(...(content as never[]))) });
    };
  const media = (fileUrl: string, imgWidth: Size, imgHeight: Size) => ({
    extras: { fileUrl, thumbUrl: fileUrl, imgWidth, imgHeight },
  });
  const video = async (fileUrl: string, imgWidth: Size, imgHeight: Size) => ({
    extras: {
      fileUrl,
      thumbUrl: (await thumbnails.get(fileUrl).catch(() => undefined))?.path,
      imgWidth,
      imgHeight,
    },
  });
  const link = (fileName: string, fileUrl: string, description: string, thumbUrl: string) => ({
    extras: { fileName, fileUrl, description, thumburl: thumbUrl, appRouter: fileUrl },
  });

  return {
    connect: async () => ({ value: chat.isConnected }),
    async login(_api, _kind, token) {
      if (bundle === 'im') await chat.listen();
      return chat.logIn(token);
    },
    logout: () => chat.logOut(),
    sendTextMessage: send(kinds.text, (content: string) => ({ content })),
    sendImageMessage: send(kinds.picture, media),
    sendVideoMessage: send(kinds.video, video),
    sendAudioMessage: send(kinds.voice, (fileUrl: string, voicelength: Size) => ({
      extras: { fileUrl, voicelength },
    })),
    sendLinkImgMessage: send(kinds.card, link),
    sendLinkTextMessage: send(kinds.card, link),
    readMessage: (id) => chat.read(id),
  };
}

/** The chat's messages on this device. */
export function chatStore(host: Host): ImDBModule {
  const { chat, isAndroid } = host;
  // One bundle calls the two deletions by each other's name, so the second id tells them apart.
  const remove = async (first: string, second?: string | null) => {
    if (!second) chat.remove(({ id }) => id === first);
    else chat.remove(({ from, to }) => [from, to].every((party) => party === first || party === second));
  };
  return {
    queryChatBodys: async (beforeTime, count) => chat.query(beforeTime, count),
    queryAllUnRead: async () => (isAndroid ? { value: chat.countUnread() } : chat.countUnread()),
    deleteChatBodyData: async () => chat.remove(() => true),
    deleteMessage: remove,
    deleteUserMessage: remove,
    insertMessage: async (messages) => chat.insert([messages].flat() as ChatBody[]),
    upDateAllUnRead: async () => {
      chat.markRead();
      void host.send('action_clear_message_num');
    },
  };
}

export function chatNotices(host: Host): ImNotifyModule {
  const openSettings = async () => host.screen.openPage?.({ kind: 'notifications' });
  return {
    areNotificationsEnabled: async () => ({ value: host.phone.permissions.notifications }),
    openNotification: openSettings,
    needNotification: async () => {
      host.chat.isAnnounced = true;
    },
    cancelNotification: async () => {
      host.chat.isAnnounced = false;
    },
    cancelAllNotification: async () => {
      host.chat.isAnnounced = false;
    },
  };
}

import type { ChatBody, ChatLogIn } from '@kelvra/platform';
import { ChatStore } from './ChatStore';
import type { Host } from './Host';
import { openChat } from './links';
import { assistantReply } from './replies';

const DELIVERED = 2;
const NOT_DELIVERED = -1;
const THINKING = 900;

/** The customer-service chat: its connection, and the messages that it keeps on this phone. */
export class Chat extends ChatStore {
  /** Whether the phone announces new messages. */
  isAnnounced = true;
  private account = '';

  constructor(private readonly host: Host) {
    super(`kelvra-chat/${host.options.world}/`);
  }

  logIn(token: string): ChatLogIn {
    const { session } = this.host;
    if (!session || token !== session.accessToken) return {};
    this.account = String(session.user.id);
    return { loginStatus: 0, tessikUserId: this.account, token };
  }

  logOut() {
    this.account = '';
  }

  /** Resolves at once; delivery is reported as an event. */
  async send(message: ChatBody) {
    const { clientMsgId, to } = message;
    const isDelivered = this.host.phone.online && this.account !== '';
    const sent = this.complete({ ...message, from: this.account, sendDirect: 0, readStatus: 1 });
    if (isDelivered) this.insert([sent]);
    void this.host.emit('Message.onMessageStatus', {
      msgId: clientMsgId,
      id: isDelivered ? sent.id : undefined,
      localStatus: isDelivered ? DELIVERED : NOT_DELIVERED,
    });
    if (!isDelivered) return;
    setTimeout(() => this.receive({ ...assistantReply(message), from: to, to: sent.from }), THINKING);
  }

  receive(message: ChatBody) {
    const arrived = this.complete({
      msgType: 1,
      chatType: 2,
      msgOrigin: 3,
      sendDirect: 1,
      readStatus: 0,
      ...message,
    });
    this.insert([arrived]);
    void this.host.emit('Message.onMessageReceive', arrived);
    void this.host.send('message_on_receive');
    void this.host.emit('setMessageCount', { messageCount: this.countUnread() });
    if (this.isAnnounced)
      this.host.notify({
        title: '小Kel',
        text: String(arrived.content ?? '[消息]'),
        open: () => void openChat(this.host),
      });
  }

  private complete(message: ChatBody): ChatBody {
    const id = crypto.randomUUID();
    return {
      id,
      clientMsgId: id,
      cmd: 11,
      msgStatus: 50,
      localStatus: DELIVERED,
      createTime: Date.now(),
      ...message,
    };
  }
}

import type { ChatBody, ChatLogIn } from '@kelvra/platform';
import type { MqttClient } from 'mqtt';
import type { HistoryRow } from '@/module/im/chat/ChatService';
import type { Host } from '../Host';
import { openChat } from '../links';
import { ChatStore } from './ChatStore';

const DELIVERED = 2;
const NOT_DELIVERED = -1;
const WITHDRAWAL = 10002;

const toBody = ({ messageId, fromImAccount, toImAccount, ...row }: HistoryRow): ChatBody => ({
  ...row,
  id: messageId,
  clientMsgId: messageId,
  from: fromImAccount,
  to: toImAccount,
  msgOrigin: 3,
  msgStatus: 50,
  localStatus: DELIVERED,
  readStatus: row.sendDirect === 0 ? 1 : 0,
});

/** The host's chat client: its connection to the service, and the messages that it keeps on this phone. */
export class Chat extends ChatStore {
  /** Whether the phone announces new messages. */
  isAnnounced = true;
  /** What the panel makes go wrong. `busyLogIns` counts down. */
  readonly faults = { failsDelivery: false, isCutOff: false, busyLogIns: 0 };
  private login?: { account: string; token: string };
  private link?: Promise<MqttClient>;
  /** Messages that came while the phone had no connection. */
  private readonly waiting: HistoryRow[] = [];

  constructor(private readonly host: Host) {
    super(`kelvra-chat/${host.options.world}/`);
  }

  get isConnected() {
    return this.host.phone.online && !this.faults.isCutOff;
  }

  logIn(token: string): ChatLogIn {
    if (this.faults.busyLogIns > 0) {
      this.faults.busyLogIns -= 1;
      return { loginStatus: 1 };
    }
    const { session } = this.host;
    if (!session || token !== session.accessToken) return {};
    const account = String(session.user.id);
    this.login = { account, token };
    // The store outlives a restart of the phone, which may come up with another person.
    this.remove(({ from, to }) => [from, to].every((party) => party && party !== account));
    return { loginStatus: 0, tessikUserId: account, token };
  }

  logOut() {
    this.login = undefined;
    this.waiting.length = 0;
    void this.link?.then((client) => client.end(true));
    this.link = undefined;
  }

  kickOut() {
    this.logOut();
    void this.host.emit('Message.kickOther', {});
  }

  reportConnection() {
    void this.host.emit('Message.onServiceStatusChange', { connected: this.isConnected && !!this.login });
    if (this.isConnected) for (const row of this.waiting.splice(0)) this.receive(row);
  }

  /** Delivery is reported as an event. */
  async send({ clientMsgId, ...message }: ChatBody) {
    const row = await this.transmit(message).catch(() => undefined);
    if (row) this.insert([{ ...toBody(row), clientMsgId }]);
    await this.host.emit('Message.onMessageStatus', {
      msgId: clientMsgId,
      id: row?.messageId,
      localStatus: row ? DELIVERED : NOT_DELIVERED,
    });
  }

  /** Has the assistant write to the user unasked. */
  async askForNews() {
    const row = await this.host.service.chat('news', this.host.token);
    if (row) this.receive(row);
  }

  read(id: string) {
    this.markRead(id);
    this.announceCount();
  }

  /** Subscribes to the service's messages. Most runs never chat, so the link opens on first use. */
  listen() {
    this.link ??= import('mqtt').then(async ({ default: mqtt }) => {
      const { brokerUrl, brokerPassword } = this.host.service.connection;
      const client = await mqtt.connectAsync(brokerUrl, {
        username: 'host',
        password: brokerPassword,
        writeCache: false,
      });
      client.on('message', (topic, text) => {
        if (topic === `chat/${this.login?.account}`) this.receive(JSON.parse(text.toString()));
      });
      await client.subscribeAsync('chat/+');
      return client;
    });
    return this.link;
  }

  private async transmit(message: ChatBody) {
    const { login } = this;
    if (!login || !this.isConnected || this.faults.failsDelivery) return undefined;
    await this.listen();
    return this.host.service.chat('send', login.token, message);
  }

  private receive(row: HistoryRow) {
    if (!this.isConnected) return void this.waiting.push(row);
    const known = this.find(row.messageId);
    const arrived = known ? { ...known, content: row.content } : toBody(row);
    if (row.msgType === WITHDRAWAL) this.remove(({ id }) => id === row.extras?.regetMsgId);
    this.insert([arrived]);
    void this.host.emit('Message.onMessageReceive', arrived);
    this.announceCount();
    if (known || row.msgType === WITHDRAWAL || !this.isAnnounced || this.host.screen.isShowing?.('im'))
      return;
    this.host.notify({ title: '小Kel', text: row.content || '[消息]', open: () => void openChat(this.host) });
  }

  private announceCount() {
    void this.host.send('message_on_receive');
    void this.host.emit('setMessageCount', { messageCount: this.countUnread() });
  }
}

import type { ChatBody } from '@kelvra/platform';
import { DeviceStore } from '../device/DeviceStore';

const key = 'messages';

/** The host's local store of chat messages, newest first. */
export class ChatStore {
  private readonly store: DeviceStore;

  constructor(prefix: string) {
    this.store = new DeviceStore(prefix);
  }

  query(beforeTime: number, count: number) {
    return this.messages.filter(({ createTime }) => Number(createTime) < beforeTime).slice(0, count);
  }

  find(messageId: string) {
    return this.messages.find(({ id }) => id === messageId);
  }

  countUnread() {
    return this.messages.filter(({ readStatus }) => readStatus === 0).length;
  }

  /** Replaces a message that is already stored. */
  insert(added: ChatBody[]) {
    const ids = new Set(added.map(({ id }) => id));
    const all = [...added, ...this.messages.filter(({ id }) => !ids.has(id))];
    this.messages = all.sort((one, other) => Number(other.createTime) - Number(one.createTime));
  }

  /** One message, or all of them. */
  markRead(id?: string) {
    this.messages = this.messages.map((message) =>
      id === undefined || message.id === id ? { ...message, readStatus: 1 } : message,
    );
  }

  remove(shouldGo: (message: ChatBody) => boolean) {
    this.messages = this.messages.filter((message) => !shouldGo(message));
  }

  private get messages(): ChatBody[] {
    return JSON.parse(this.store.read(key) ?? '[]');
  }

  private set messages(messages: ChatBody[]) {
    this.store.write(key, JSON.stringify(messages));
  }
}

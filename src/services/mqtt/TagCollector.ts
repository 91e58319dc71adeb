/*
 * Gathers what is known of user and client into one object, sends it to the broker after each
 * connection, and keeps the latest label that comes back. The setters return the collector for
 * chaining and belong before `connect`, since `announce` sends whatever has been gathered by then.
 */
import { BrokerLink, type BrokerLinkOptions } from './BrokerLink';

type Connection = Pick<BrokerLinkOptions, 'username' | 'password' | 'reconnectPeriod'>;

/** Reports user and client to the service's broker, and receives their routing label. */
export class TagCollector {
  private announcement = {};
  private label?: string;
  private onLabel?: (label: string) => void;
  private readonly link = new BrokerLink({
    onConnect: () => this.announce(),
    onMessage: (_topic, label) => {
      this.label = label;
      this.onLabel?.(label);
    },
  });

  static newInstance(): TagCollector {
    return new TagCollector();
  }

  user(token?: string, nickName?: string, phone?: string): this {
    this.announcement = { ...this.announcement, token, nickName, phone };
    return this;
  }

  client(client: string, os: string, appVersion?: string): this {
    this.announcement = { ...this.announcement, client, os, appVersion };
    return this;
  }

  connect(url: string, options: Connection): this {
    void this.link.connect(url, { ...options, keepsTrying: true });
    return this;
  }

  tag(callback: (label: string) => void): void {
    // A label that came earlier is not passed on here; `getLabel` still returns it.
    this.onLabel = callback;
  }

  getLabel(): string | undefined {
    return this.label;
  }

  /** The label is given up too. */
  close(): void {
    this.link.close();
    // Cleared after the link is closed, when no late message can set it again.
    this.label = undefined;
  }

  private announce(): void {
    const { clientId } = this.link;
    // The question waits for the broker's answer to the subscription; otherwise the label could be
    // sent before this client listens for it.
    this.link.subscribe(`router-label/${clientId}`, () => {
      this.link.publish(`router-label/ask/${clientId}`, JSON.stringify(this.announcement));
    });
  }
}

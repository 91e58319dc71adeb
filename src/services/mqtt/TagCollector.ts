import type { IClientOptions, MqttClient } from 'mqtt';
import { warn } from 'pre_box';

type Connection = Pick<IClientOptions, 'username' | 'password' | 'reconnectPeriod'>;

/** Tells the service's broker who uses which client, and hears from it which routing label they get. */
export class TagCollector {
  private announcement = {};
  private label?: string;
  private onLabel?: (label: string) => void;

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
    // Only a logged-in user needs the broker, so its client is loaded here.
    import('mqtt')
      .then(({ connect }) => this.listen(connect(url, { ...options, resubscribe: false })))
      .catch(warn);
    return this;
  }

  tag(callback: (label: string) => void): void {
    this.onLabel = callback;
  }

  getLabel(): string | undefined {
    return this.label;
  }

  private listen(client: MqttClient): void {
    const { clientId } = client.options;
    client.on('error', warn);
    client.on('connect', () => {
      client.subscribe(`router-label/${clientId}`, () => {
        client.publish(`router-label/ask/${clientId}`, JSON.stringify(this.announcement));
      });
    });
    client.on('message', (_topic, message) => {
      this.label = message.toString();
      this.onLabel?.(this.label);
    });
  }
}

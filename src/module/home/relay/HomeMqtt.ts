import { setting } from '@kelvra/platform';
import type { MqttClient } from 'mqtt';
import { log, warn } from 'pre_box';
import { readJson } from '@/component/common/utils/readJson';
import { newestOnly } from '@/component/load/newestOnly';
import { LogCore, Service } from '@/services';
import { pendingHosts } from '@/services/address/servers';
import { hearMessages } from '@/services/bus/hearMessages';
import type { RenderDetails, RenderNews, RenderStatus } from '@/services/bus/RenderStatus';

const details: Record<RenderStatus['code'], (news: RenderNews) => Omit<RenderDetails, 'uploadData'>> = {
  1: ({ nodeMessage, nextExpectTime = 0, nextExpectRatio = 0, expectRatio }) => ({
    nodeMessage,
    duration: nextExpectTime > 0 ? nextExpectTime : 0.1,
    progress: nextExpectRatio / 100,
    expectRatio,
  }),
  2: ({ url }) => ({ uri: url?.[0], nodeMessage: '' }),
  3: ({ remainQueueCount }) => ({ remainQueueCount }),
  4: ({ taskId }) => ({ taskId }),
};

const isCode = (type: unknown): type is RenderStatus['code'] => Object.hasOwn(details, String(type));

export function renderStatus(news: RenderNews): RenderStatus | undefined {
  const { resourceType: code, taskId } = news;
  return isCode(code) ? { code, message: { ...details[code](news), uploadData: news }, taskId } : undefined;
}

/** Hears over the service's broker how far the picture is that the user waits for. */
export class HomeMqtt {
  private readonly clientId = `com.kelvra.device${Date.now()}`;
  private readonly connections = newestOnly();
  private client?: MqttClient;
  private topic = '';

  private readonly messages = hearMessages({
    mqtt_reconnect: () => void this.connect('mqtt_reconnect begin'),
  });

  constructor(private readonly statusCallback: (status: RenderStatus) => void) {}

  close(): void {
    this.messages.remove();
    this.connections.begin();
    this.client?.end(true);
  }

  listenTopic(topic: string): void {
    this.unSubscribeCurrentTopic();
    this.topic = topic;
    if (this.client?.connected) this.subscribe();
    else this.connect('mqtt_disconnect_start_reconnect');
  }

  unSubscribeCurrentTopic(): void {
    if (this.topic && this.client?.connected) this.client.unsubscribe(this.topic);
    this.topic = '';
  }

  private async connect(reason: string): Promise<void> {
    LogCore.debug('HomeMqtt', reason);
    const isNewest = this.connections.begin();
    this.client?.end(true);
    try {
      // Only who has a picture rendered needs the broker, so its client is loaded here.
      const { connect } = await import('mqtt');
      await pendingHosts();
      if (isNewest()) this.use(connect(Service.mqHost, this.options));
    } catch (error) {
      warn(error);
    }
  }

  private get options() {
    const [username, password] = [setting('renderBrokerUser'), setting('renderBrokerPassword')];
    const { clientId } = this;
    return { clientId, username, password, connectTimeout: 3000, resubscribe: false };
  }

  private use(client: MqttClient): void {
    this.client = client;
    let wasConnected = false;
    client.on('connect', () => {
      wasConnected = true;
      this.subscribe();
    });
    client.on('error', warn);
    // A broker that can't be reached is not asked again and again: the next topic is the next attempt.
    client.on('close', () => {
      if (!wasConnected) client.end(true);
    });
    client.on('message', (_topic, payload) => this.hear(payload.toString()));
  }

  private subscribe(): void {
    if (this.topic) this.client?.subscribe(this.topic);
  }

  private hear(json: string): void {
    log('HomeMqtt', json);
    const status = renderStatus(readJson<RenderNews>(json) ?? {});
    if (status) this.statusCallback(status);
  }
}

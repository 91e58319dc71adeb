/*
 * Keeps one topic subscribed on the broker and turns its JSON reports into render statuses for the
 * callback. Setting a topic connects if necessary; the subscription itself is made on each
 * connection, so a reconnection restores it from the stored topic. A loss while a topic is set is
 * remembered until the next grant, which then reports that news may have been missed. Building the
 * client already registers a bus listener, so its owner has to close it.
 */
import { setting } from '@kelvra/platform';
import { log } from 'pre_box';
import { readJson } from '@/component/common/utils/readJson';
import { LogCore, Service } from '@/services';
import { pendingHosts } from '@/services/address/servers';
import { hearMessages } from '@/services/bus/hearMessages';
import type { RenderDetails, RenderNews, RenderStatus } from '@/services/bus/RenderStatus';
import { BrokerLink } from '@/services/mqtt/BrokerLink';

/**
 * One entry per known type; the keys also decide which news is accepted at all.
 */
const details: Record<RenderStatus['code'], (news: RenderNews) => Omit<RenderDetails, 'uploadData'>> = {
  // A missing or non-positive time becomes 0.1, and the ratio turns from percent into a fraction,
  // so 40 gives 0.4.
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

/**
 * Looks at own keys only, so a type such as "toString" is refused although objects inherit it.
 */
const isCode = (type: unknown): type is RenderStatus['code'] => Object.hasOwn(details, String(type));

export function renderStatus(news: RenderNews): RenderStatus | undefined {
  const { resourceType: code, taskId } = news;
  // The original news travels along as uploadData, for those who need more than the derived
  // values.
  return isCode(code) ? { code, message: { ...details[code](news), uploadData: news }, taskId } : undefined;
}

/** Subscribes to the progress of the user's pending render on the service's broker. */
export class HomeMqtt {
  /**
   * Made once per instance, so a reconnection uses the same id.
   */
  private readonly clientId = `com.kelvra.device${Date.now()}`;
  private readonly link = new BrokerLink({
    onConnect: () => {
      this.trace(1, '服务器连接成功');
      this.subscribe();
    },
    onFailure: (message) => this.trace(4, message),
    onLost: (message) => {
      // With no topic set nothing can be missed, so such a loss doesn't count.
      this.mayHaveMissed = this.topic !== '';
      this.trace(5, message);
    },
    onMessage: (_topic, json) => this.hear(json),
  });
  private topic = '';
  private subscribeCallback?: () => void;
  private mayHaveMissed = false;

  private readonly messages = hearMessages({
    mqtt_reconnect: () => this.connect('mqtt_reconnect begin'),
  });

  constructor(
    private readonly statusCallback: (status: RenderStatus) => void,
    /** Runs when the topic is heard again after the connection was lost. */
    private readonly onResumed?: () => void,
  ) {}

  close(): void {
    this.messages.remove();
    this.link.close();
  }

  /** `callback` runs after each acknowledged subscription, also after a reconnection. */
  listenTopic(topic: string, callback?: () => void): void {
    // Replaced on every call, also by nothing, so a callback of the previous topic isn't kept.
    this.subscribeCallback = callback;
    // A broker may handle the two packets side by side, and the same topic would end up unsubscribed.
    if (topic !== this.topic) this.unSubscribeCurrentTopic();
    // Set before connecting, because the subscription made on connection reads it from here.
    this.topic = topic;
    if (this.link.isConnected) this.subscribe();
    else this.connect('mqtt_disconnect_start_reconnect');
  }

  unSubscribeCurrentTopic(): void {
    if (this.topic) this.link.unsubscribe(this.topic);
    this.topic = '';
    // What was missed on a topic that was given up concerns nobody any more.
    this.mayHaveMissed = false;
  }

  private connect(reason: string): void {
    LogCore.debug('HomeMqtt', reason);
    // Reads the address only after pending address changes are done, so the link gets a promise
    // and not a value that may be outdated.
    const url = Promise.resolve(pendingHosts()).then(() => Service.mqHost);
    void this.link.connect(url, {
      clientId: this.clientId,
      username: setting('renderBrokerUser'),
      password: setting('renderBrokerPassword'),
      connectTimeout: 3000,
    });
  }

  private subscribe(): void {
    // A connection may come up after the topic was given up; it then stays without a subscription.
    if (!this.topic) return;
    this.link.subscribe(this.topic, (isGranted) => {
      // A refusal keeps the mark of a loss, so a later grant can still report it.
      if (!isGranted) return this.trace(3, '订阅失败');
      this.trace(2, '订阅成功');
      this.subscribeCallback?.();
      // Runs after the subscription callback, and the mark is then cleared so that one loss is
      // reported once.
      if (this.mayHaveMissed) this.onResumed?.();
      this.mayHaveMissed = false;
    });
  }

  private trace(code: unknown, detail: unknown): void {
    // The topic is read at the time of the event, so after an unsubscription the line shows none.
    log(`MQTT_REMOTE_MSG TOPIC = ${this.topic} MSG_CODE = ${code} meta = ${JSON.stringify(detail)}`);
  }

  private hear(json: string): void {
    // News that yields nothing becomes an empty object, which has no type and so ends without a
    // status.
    const news = readJson<RenderNews>(json) ?? {};
    // Here the code in the log line is the task id, not one of the numbers 1 to 5 used for
    // connection events.
    this.trace(news.taskId, news);
    const status = renderStatus(news);
    if (status) this.statusCallback(status);
  }
}

import { setting } from '@kelvra/platform';
import { readJson } from '@/component/common/utils/readJson';
import { BrokerLink } from '@/services/mqtt/BrokerLink';
import { commandTopic, isSafeMac } from '../service/screens';

export const MqttLinkStatus = {
  connected: 1,
  subscribed: 2,
  subscriptionRefused: 3,
  connectionFailed: 4,
  connectionLost: 5,
  screenAlive: 6,
  screenSilent: 7,
  notConnected: 8,
  remoteControl: 9,
  pulseReply: 10,
  closed: 11,
  bindSuccess: 13,
  pushResult: 14,
} as const;

interface ScreenMessage {
  /** 0 to the screen, 1 from it. */
  requestType?: number;
  /** 1 the screen shows the pushed picture, 0 its download failed. */
  downloadState?: number;
}

type Codes = typeof MqttLinkStatus;
type TextCode = Codes[Exclude<keyof Codes, 'pushResult'>];
export type LinkReport =
  { code: TextCode; message: string } | { code: Codes['pushResult']; message: ScreenMessage };

const PULSE_TIME = 8000;
/** Milliseconds after which a broker that doesn't answer a subscription is no longer there. */
const ANSWER_TIME = 5000;

const subscribeTopic = (mac: string) => `1/${mac}/#`;
const sendTopicForPulse = (mac: string) => commandTopic(mac, 'isScreenAlive');
const pushImgTopic = (mac: string) => commandTopic(mac, 'pushImg');

/** Listens to what picture screens report. Commands reach them through the service; only the pulse is sent here. */
export class ScreenMqtt {
  private readonly clientId = `com.kelvra.device${Date.now()}`;
  private client?: BrokerLink = new BrokerLink({
    onConnect: () => this.connectedStep?.(),
    onMessage: (topic, json) => this.receive(topic, json),
    onFailure: (message) => this.report('connectionFailed', message),
    onLost: (message) => {
      clearTimeout(this.silence);
      clearTimeout(this.keepScreenAlive);
      this.report('connectionLost', message);
    },
  });
  private macAddress = '';
  private isScreenAlive = false;
  private subscribeCallback?: () => void;
  /** Follows the newest screens. Runs again after each automatic reconnection. */
  private connectedStep?: () => void;
  private silence?: ReturnType<typeof setTimeout>;
  private keepScreenAlive?: ReturnType<typeof setTimeout>;
  private sendKeepAlive?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly statusCallback: (report: LinkReport) => void,
    private readonly isCheckScreen = false,
  ) {}

  /** `callback` runs after every acknowledged subscription from now on, also after a reconnection. */
  connectScreen(mac: string, callback?: () => void): void {
    if (!this.accepts([mac])) return;
    this.subscribeCallback = callback;
    const previous = this.macAddress;
    this.macAddress = mac;
    this.connectedStep = () => {
      this.report('connected', '服务器连接成功');
      this.subscribe(subscribeTopic(mac));
      this.stopPulse();
      if (this.isCheckScreen) this.screenAliveObserver();
    };
    if (this.client?.isConnected) {
      // A broker may handle the two packets side by side, and the same topic would end up unsubscribed.
      if (previous && previous !== mac) this.client.unsubscribe(subscribeTopic(previous));
      this.subscribe(subscribeTopic(mac));
    } else this.connect();
  }

  /** With several screens, `callback` runs without waiting for the acknowledgements. */
  subscribeArray(macs: string[], callback?: () => void): void {
    if (macs.length === 1) {
      this.connectScreen(macs[0], callback);
      return;
    }
    if (!this.accepts(macs)) return;
    this.connectedStep = () => {
      for (const mac of macs) this.subscribe(pushImgTopic(mac));
      callback?.();
    };
    if (this.client?.isConnected) this.connectedStep();
    else this.connect();
  }

  screenAliveObserver(): void {
    this.stopPulse();
    if (!this.client?.isConnected) {
      this.report('notConnected', '未连接服务器');
      return;
    }
    const pulse = JSON.stringify({ requestType: 0, requestId: Date.now() });
    this.client.publish(sendTopicForPulse(this.macAddress), pulse);
    this.keepScreenAlive = setTimeout(() => {
      this.report('screenSilent', '目标设备未连接');
      this.screenAliveObserver();
      this.isScreenAlive = false;
    }, PULSE_TIME);
  }

  remoteControlTopic(command: string): string {
    return commandTopic(this.macAddress, command);
  }

  close(): void {
    clearTimeout(this.silence);
    this.stopPulse();
    this.client?.close();
    this.client = undefined;
    this.report('closed', 'client销毁成功');
  }

  private accepts(macs: string[]): boolean {
    if (!this.client) return false;
    const areSafe = macs.every(isSafeMac);
    if (!areSafe) this.report('subscriptionRefused', '订阅失败');
    return areSafe;
  }

  private connect(): void {
    const url = setting('screenBrokerUrl');
    const login = { username: setting('screenBrokerUser'), password: setting('screenBrokerPassword') };
    if (!url || !login.username || !login.password) {
      this.report('connectionFailed', 'No broker is set');
      return;
    }
    void this.client?.connect(url, { ...login, clientId: this.clientId, connectTimeout: 3000 });
  }

  private subscribe(topic: string): void {
    clearTimeout(this.silence);
    // The phone itself may take minutes to notice that the connection is dead.
    this.silence = setTimeout(() => {
      this.report('connectionLost', '服务器无响应');
      this.connect();
    }, ANSWER_TIME);
    this.client?.subscribe(topic, (isGranted) => {
      clearTimeout(this.silence);
      if (!isGranted) return this.report('subscriptionRefused', '订阅失败');
      this.report('subscribed', '订阅成功');
      this.subscribeCallback?.();
    });
  }

  private receive(topic: string, json: string): void {
    const message = readJson<ScreenMessage>(json);
    if (message?.requestType !== 1) return;
    if (topic === sendTopicForPulse(this.macAddress)) this.receivePulse(json);
    else if (topic === this.remoteControlTopic('getRemoteControl')) this.report('remoteControl', json);
    else if (topic === this.remoteControlTopic('bindSuccess')) this.report('bindSuccess', json);
    else if (topic.includes('pushImg')) this.statusCallback({ code: MqttLinkStatus.pushResult, message });
  }

  private receivePulse(json: string): void {
    this.report('pulseReply', json);
    this.stopPulse();
    this.sendKeepAlive = setTimeout(() => this.screenAliveObserver(), PULSE_TIME);
    if (!this.isScreenAlive) this.report('screenAlive', '目标设备已连接');
    this.isScreenAlive = true;
  }

  private stopPulse(): void {
    clearTimeout(this.keepScreenAlive);
    clearTimeout(this.sendKeepAlive);
  }

  private report(status: Exclude<keyof Codes, 'pushResult'>, message: string): void {
    this.statusCallback({ code: MqttLinkStatus[status], message });
  }
}

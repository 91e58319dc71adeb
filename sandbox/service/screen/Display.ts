/*
 * Simulates a picture screen as an MQTT client and defines the shape of its messages, settings and
 * content. A command arrives on a topic, waits as long as the mode says, changes the content
 * object in place and is usually answered on a topic of the same form. Commands carry
 * `requestType` 0 and answers 1, which matters because the screen is subscribed to its own answers
 * too.
 */
import type { MqttClient } from 'mqtt';
import type { PowerSchedule } from '@/module/screen/records';
import type { Broker } from '../server/Broker';

/**
 * Here "offline" and "silent" both drop commands, "slow" delays them, and "failing" affects just
 * the pushing of pictures.
 */
export const displayModes = ['works', 'offline', 'slow', 'silent', 'failing'] as const;
export type DisplayMode = (typeof displayModes)[number];

export interface ShownImage {
  imgId: number;
  imgUrl: string;
  width: number;
  height: number;
}

export interface DisplaySettings {
  light: { open: number; light: number };
  horizontal: string;
  loopSetting: { open: number; time: number };
  time: PowerSchedule[];
}

export interface DisplayContent {
  settings: DisplaySettings;
  /** Newest first. */
  images: ShownImage[];
}

/** What the panel shows of a screen. */
export interface DisplayView {
  macId: string;
  name: string;
  /** The person's name in the seeds. */
  administrator?: string;
  code: string;
  mode: DisplayMode;
  picture?: string;
  pictureCount: number;
  light: number;
  isLandscape: boolean;
}

export interface DisplayMessage extends Partial<DisplaySettings> {
  requestType?: number;
  requestId?: unknown;
  image?: ShownImage;
  imgId?: number;
  downloadState?: number;
}

export const topicOf = (macId: string, command: string) => `1/${macId}/1/1/${command}`;

/**
 * A picture that is pushed again moves to the front instead of appearing twice: ids 1, 2, 3 with 3
 * pushed become 3, 1, 2.
 */
export const withImage = (images: ShownImage[], image: ShownImage) => [
  image,
  ...images.filter(({ imgId }) => imgId !== image.imgId),
];

/**
 * Three of the settings travel as JSON text inside the message; `horizontal` is a plain string
 * already.
 */
export const settingTexts = ({ light, horizontal, loopSetting, time }: DisplaySettings) => ({
  light: JSON.stringify(light),
  horizontal,
  loopSetting: JSON.stringify(loopSetting),
  time: JSON.stringify(time),
});

const AUTOMATIC_LIGHT = 70;
/** Milliseconds that a download or a binding takes. */
const WORK_TIME = 600;
/**
 * Replaces the usual delay and is not added to it.
 */
const SLOW_TIME = 7000;

/** A simulated picture screen: an MQTT client that knows only what the broker brings it. */
export class Display {
  mode: DisplayMode = 'works';
  /** Resolves once the screen has subscribed to its topics. */
  readonly client: Promise<MqttClient>;
  private shownSince = Date.now();

  constructor(
    broker: Broker,
    private readonly macId: string,
    private content: DisplayContent,
  ) {
    this.client = broker.connectDevice(macId).then(async (client) => {
      // The listener is attached before the subscription, so that no message slips through between
      // the two.
      client.on('message', (topic, payload) => this.receive(topic.split('/').at(-1) ?? '', String(payload)));
      await client.subscribeAsync(`1/${macId}/#`);
      return client;
    });
    // The world may close first.
    this.client.catch(() => {});
  }

  get face() {
    const { images, settings } = this.content;
    const { loopSetting, light, horizontal } = settings;
    // With 3 pictures, a loop time of 10000 and 45 seconds gone, there were 4 turns and 4 % 3 = 1
    // picks the second picture. Without pictures the remainder is NaN and `picture` is undefined.
    const turns = loopSetting.open ? Math.floor((Date.now() - this.shownSince) / loopSetting.time) : 0;
    return {
      picture: images[turns % images.length]?.imgUrl,
      pictureCount: images.length,
      light: light.open ? AUTOMATIC_LIGHT : light.light,
      isLandscape: horizontal === '1',
    };
  }

  private receive(command: string, json: string) {
    const message = readMessage(json);
    // Without the check of `requestType` the screen would obey its own answers, which come back
    // through the wildcard subscription.
    if (message.requestType !== 0 || this.mode === 'offline' || this.mode === 'silent') return;
    const usual = command === 'pushImg' || command === 'bind' ? WORK_TIME : 0;
    // `unref` lets the process exit while a delayed command is still waiting.
    setTimeout(() => this.obey(command, message), this.mode === 'slow' ? SLOW_TIME : usual).unref();
  }

  /**
   * The request's own fields are taken out by name, because what is left in `settings` is merged
   * into the content as it is.
   */
  private obey(command: string, { requestType: _, requestId, image, imgId, ...settings }: DisplayMessage) {
    const { content } = this;
    const report = (name: string, fields = {}) =>
      void this.client.then((client) => {
        // The answer repeats `requestId`, by which the sender can match it to the command.
        const payload = JSON.stringify({ requestType: 1, requestId, ...fields });
        if (client.connected) client.publish(topicOf(this.macId, name), payload);
      });

    if (command === 'isScreenAlive') report(command);
    else if (command === 'bind') report('bindSuccess');
    else if (command === 'reset') content.images = [];
    else if (command === 'deleteImg') content.images = content.images.filter((old) => old.imgId !== imgId);
    else if (command === 'pushImg' && image) {
      // The picture list stays untouched, and `downloadState` 0 reports the failure.
      if (this.mode === 'failing') return report(command, { downloadState: 0 });
      content.images = withImage(content.images, image);
      // Restarts the loop, so that the new picture at index 0 is the one on show.
      this.shownSince = Date.now();
      report(command, { downloadState: 1, image });
    } else if (command.startsWith('set')) {
      // Merges just the fields that were sent, then reports all settings, whichever one was
      // changed.
      Object.assign(content.settings, settings);
      report('getRemoteControl', settingTexts(content.settings));
    }
  }
}

/**
 * Malformed JSON and a bare null become an empty message. It has no `requestType`, so `receive`
 * ignores it.
 */
export function readMessage(json: string): DisplayMessage {
  try {
    return JSON.parse(json) ?? {};
  } catch {
    return {};
  }
}

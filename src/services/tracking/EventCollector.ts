import { phoneOS, setting, textStore } from '@kelvra/platform';
import { FunNativeUtils } from '../host/FunNativeUtils';
import { HttpUtil } from '../request/HttpUtil';
import { NetUtil } from '../request/NetUtil';
import { clickCategory, collected, uploadBody, uploadUrl } from './collection';
import { pageChain, startTime } from './rules';
import { EventType, type TrackingEvent } from './TrackingEvent';

const debugKey = '__CONTROL_DEBUG_URL__';
const chain = pageChain();

/** A dispatcher for the host's trackers or, without a host, for the app's own collector. */
export const EventCollector = {
  async dispatchEvent(event: TrackingEvent): Promise<void> {
    const own = collected(event, chain);
    if (!own) return;
    if (phoneOS() === 'web') {
      await EventCollector.dispatchHttpEvent(own);
      return;
    }
    const debugUrl = await textStore.getItem(debugKey).catch(() => null);
    if (debugUrl) {
      EventCollector.debugTrack(`${debugUrl}/event-collect/${setting('collectorKey')}`, { events: [own] });
    }
    EventCollector.dispatchNativeEvent(own);
  },

  dispatchNativeEvent(event: TrackingEvent): void {
    const { type, id, name = '', attributes, duration = 0, payload, previous = '' } = event;
    if (type === EventType.CLICK) {
      FunNativeUtils.sendEventTracker(clickCategory, name, JSON.stringify(payload ?? {}));
    }
    if (type === EventType.PAGE) {
      const seconds = duration / 1000;
      FunNativeUtils.sendPageTracker(
        name,
        JSON.stringify(attributes),
        seconds,
        startTime(event),
        previous,
        id,
      );
    }
  },

  dispatchHttpEvent(event: TrackingEvent): Promise<void> {
    return EventCollector.upload(setting('collectorKey'), [event]);
  },

  debugTrack(url: string, body: object): void {
    NetUtil.post(url, body, () => {});
  },

  async upload(appId: string, events: TrackingEvent[]): Promise<void> {
    const source = { deviceInfo: { deviceOs: phoneOS() }, clientInfo: { platform: 'web' } };
    if (uploadUrl()) await HttpUtil.post(uploadUrl(), uploadBody(appId, events, source));
  },

  /** From the next event on, each one is also posted to this address. */
  setDebugUrl(url: string): Promise<void> {
    return textStore.setItem(debugKey, url);
  },
};

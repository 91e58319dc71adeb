import { setting } from '@kelvra/platform';
import { cleanEvent, hasName, type pageChain, startTime } from './rules';
import { EventType, type TrackingEvent } from './TrackingEvent';

/** ms that a page must be seen to count */
const glance = 1000;

/** The host's category of button presses. */
export const clickCategory = '按钮点击';

/** The event as it is collected, or nothing when it is not worth it. */
export function collected(event: TrackingEvent, chain: ReturnType<typeof pageChain>) {
  const isSeen = event.type === EventType.CLICK || (event.duration ?? 0) > glance;
  return isSeen && hasName(event) ? chain(cleanEvent(event)) : undefined;
}

const path = '//app-collector/appcollector/uploadCollectorData';

/** The collector's address, or '' in an installation without one. */
export const uploadUrl = () => setting('collectorHost') && setting('collectorHost') + path;

export function uploadBody(
  appId: string,
  events: TrackingEvent[],
  source: { deviceInfo: object; clientInfo: object },
) {
  const now = String(Date.now());
  return {
    statisticsInfos: events.map((event) => ({
      actionInfo: {
        actionName: event.name,
        actionType: '0',
        actionValue: JSON.stringify(event.attributes ?? {}),
        collectionTimestamp: String(startTime(event)),
        pageId: event.type === EventType.CLICK ? null : now,
        eventCategory: event.type === EventType.CLICK ? clickCategory : '页面',
      },
      userInfo: {},
      ...source,
    })),
    appId,
    uploadTimestamp: now,
    uploadType: '0',
  };
}

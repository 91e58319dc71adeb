import { NetUtil } from '../request/NetUtil';
import { collected, uploadBody, uploadUrl } from './collection';
import { analyticsChain } from './dispatchTrack';
import type { Dispatch, TrackingEvent } from './TrackingEvent';

export function upload(appId: string, events: TrackingEvent[]): void {
  const source = { deviceInfo: { deviceOs: '' }, clientInfo: {} };
  if (uploadUrl()) NetUtil.post(uploadUrl(), uploadBody(appId, events, source), () => {});
}

export const dispatchHttpEvent = (appId: string, event: TrackingEvent): void => upload(appId, [event]);

/** A dispatcher that sends straight to the collector, under an application id of its own. */
export const tracking =
  (appId: string): Dispatch =>
  (event) => {
    const own = collected(event, analyticsChain);
    if (own) dispatchHttpEvent(appId, own);
  };

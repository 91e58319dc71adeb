/*
 * Cleans tracking events and hands them to `TrackingApi`, clicks as one flat set of properties and
 * page views with the name of the page before. Page views depend on two pieces of module state:
 * `lastPage` finds quick repeats, and `analyticsChain` is also advanced by the dispatcher in
 * tracking.ts. An event of another type is ignored.
 */
import { log, warn } from 'pre_box';
import { cleanEvent, hasName, pageChain, startTime } from './rules';
import { TrackingApi } from './TrackingApi';
import { type Dispatch, EventType, type TrackingEvent } from './TrackingEvent';

export const trackerTag = 'AnalysticsTracker';
/** Two starts of one page within this time (ms) are one. */
const repeatTime = 200;

/** The chain of page names that the host's analytics sees. */
export const analyticsChain = pageChain();
let lastPage: TrackingEvent | undefined;

/**
 * Starts at 1000 and 1100 are one view, at 1000 and 1250 two. Without a timestamp on both sides,
 * or with 0, a view is never a repeat.
 */
const isRepeated = ({ name, timestamp }: TrackingEvent) =>
  lastPage?.name === name &&
  !!timestamp &&
  !!lastPage?.timestamp &&
  timestamp - lastPage.timestamp < repeatTime;

function trackClick(event: TrackingEvent): void {
  const { id, name = '', attributes, payload } = cleanEvent(event);
  // Attributes win over payload fields of the same name. A payload that is not an object, such as
  // a string result, is left out.
  const properties: Record<string, unknown> = {
    ...(typeof payload === 'object' ? payload : undefined),
    ...attributes,
  };
  if (properties.id) delete properties.id;
  log(trackerTag, properties);
  TrackingApi.trackEvent((id ?? '').replaceAll('-', '_'), name, properties);
}

function trackPage(event: TrackingEvent): void {
  if (isRepeated(event)) {
    log(trackerTag, 'same page duration less than 200ms break ');
    return;
  }
  // Checked before the state changes, so a nameless page becomes neither `lastPage` nor the next
  // page's `fromPage`.
  if (!hasName(event)) return;
  lastPage = event;
  const page = analyticsChain(cleanEvent(event));
  log(trackerTag, page);
  TrackingApi.trackViewScreen(page.name!, {
    param: page.attributes,
    duration: (page.duration ?? 0) / 1000,
    collectTimestamp: startTime(page),
    fromPage: page.previous,
    pageId: page.id,
  });
}

/** The default dispatcher: hands clicks and page views to the host's analytics. */
export const dispatchTrack: Dispatch = (event) => {
  try {
    if (event.type === EventType.CLICK) trackClick(event);
    if (event.type === EventType.PAGE) trackPage(event);
  } catch (error) {
    warn(trackerTag, error);
  }
};

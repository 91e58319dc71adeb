export { EventFunc, TrackEvent } from './clickTrackers';
export { dispatchTrack } from './dispatchTrack';
export { EventCollector } from './EventCollector';
export { Event, PageProps } from './methodTrackers';
export { dispatchTrackingEvent, Page, PageAnalytics, type PageTrackerProps, trackDispatch } from './Page';
export { TrackingApi } from './TrackingApi';
export {
  type Attributes,
  buildEvent,
  type Dispatch,
  EventType,
  TrackDispatchMode,
  type TrackingEvent,
} from './TrackingEvent';
export { tracking } from './tracking';

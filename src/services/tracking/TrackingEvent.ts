export enum EventType {
  PAGE = 0,
  CLICK = 1,
  CRASH = 2,
}

/** A hint where an event should go. */
export enum TrackDispatchMode {
  ALL = 0,
  DOVRAKIT = 1,
  SENSORSDATA = 2,
}

export type Attributes = Record<string, unknown>;

export interface TrackingEvent {
  id?: string;
  name?: string;
  /** A decorated method gives its arguments. */
  attributes?: Attributes | unknown[];
  /** ms */
  duration?: number;
  type: EventType;
  /** ms since the epoch, for the start of a page view. */
  timestamp?: number;
  payload?: unknown;
  /** The page event that the same dispatcher handled before. */
  previous?: string;
}

export type Dispatch = (event: TrackingEvent, mode?: TrackDispatchMode) => unknown;

export const buildEvent =
  (
    id: string | undefined,
    name: string | undefined,
    attributes: TrackingEvent['attributes'],
    duration: number,
    type: EventType,
    timestamp?: number,
  ) =>
  (payload: unknown): TrackingEvent => ({ id, name, attributes, duration, type, timestamp, payload });

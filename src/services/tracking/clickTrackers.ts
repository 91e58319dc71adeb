import { log, warn } from 'pre_box';
import { dispatchTrack, trackerTag } from './dispatchTrack';
import { firstDispatch } from './firstDispatch';
import { type Dispatch, EventType, TrackDispatchMode } from './TrackingEvent';

export interface ClickConfig {
  name?: string;
  id?: string;
  dispatch?: Dispatch;
}

export const chooseDispatch = firstDispatch();

/** Acts on a value at once, or when its promise resolves. A tracking failure must not break the tracked action. */
export async function whenKnown<T>(value: T, act: (known: Awaited<T>) => unknown): Promise<void> {
  try {
    await act((value instanceof Promise ? await value : value) as Awaited<T>);
  } catch (error) {
    warn(trackerTag, error);
  }
}

/** Counts a click and returns the payload, so that it can wrap an expression. */
export const EventFunc =
  ({ name = '', id, dispatch }: ClickConfig) =>
  <Payload = object>(payload: Payload = {} as Payload): Payload => {
    const chosen = chooseDispatch(dispatch);
    whenKnown(payload, (known) => chosen({ type: EventType.CLICK, name, id, duration: 0, payload: known }));
    return payload;
  };

export function TrackEvent(config: Omit<ClickConfig, 'dispatch'>): void {
  log(trackerTag, config);
  const { name = '', id } = config;
  dispatchTrack({ type: EventType.CLICK, name, id, duration: 0 }, TrackDispatchMode.ALL);
}

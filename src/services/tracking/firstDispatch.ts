import { dispatchTrack } from './dispatchTrack';
import type { Dispatch } from './TrackingEvent';

/** The first tracker of a kind that a bundle uses decides where all events of that kind go. */
export function firstDispatch() {
  let kept: Dispatch | undefined;
  return (own?: Dispatch): Dispatch => {
    kept ??= own ?? dispatchTrack;
    return kept;
  };
}

import { events, phoneOS } from '@kelvra/platform';
import { PreStrings } from 'pre_box';
import { FunNativeUtils } from '@/services';
import { closeSound, mediaInfo, setPlaying, VideoAction } from './VideoAction';

let isFollowing = false;

/** The phone's own player controls steer whatever plays. Android keeps one callback of each kind for the whole bundle. */
export function followHostControls(): void {
  if (isFollowing) return;
  isFollowing = true;
  const steer = (act: () => void) => PreStrings.videoSource && act();
  if (phoneOS() === 'ios') {
    events.addListener('remoteControlPlay', () => steer(() => setPlaying(true, mediaInfo)));
    events.addListener('remoteControlPause', () => steer(() => setPlaying(false, mediaInfo)));
  }
  // Each callback is called once.
  const keep = (register: (callback: () => void) => void, act: () => void) =>
    register(() => {
      steer(act);
      keep(register, act);
    });
  keep(FunNativeUtils.startVideoCallback, () => VideoAction.play(mediaInfo));
  keep(FunNativeUtils.pauseVideoCallback, VideoAction.stop);
  keep(FunNativeUtils.stopVideoCallback, closeSound);
}

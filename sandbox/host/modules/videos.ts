/*
 * Mirrors a bundle's video state on the host and stores the callbacks that can steer the video.
 * The bundle reports through `changeVideoState`; the other direction goes through `hooks`, where
 * each callback lies under its own method's name.
 */
import type { NativeUtilModule } from '@kelvra/platform';
import type { Host, RunningBundle } from '../Host';

/** The phone's own player controls, which follow a video of a bundle and steer it. */
export function videos(host: Host, { hooks }: RunningBundle) {
  const keep = (hook: string) => (callback: () => void) => {
    hooks.set(hook, callback);
  };
  return {
    changeVideoState: (state, _cover, title) => {
      // 'stop' removes the video; any state but 'play' and 'stop' leaves it in place as not
      // playing.
      host.video = state === 'stop' ? undefined : { title, isPlaying: state === 'play' };
      host.screen.refresh?.();
    },
    startVideoCallback: keep('startVideoCallback'),
    pauseVideoCallback: keep('pauseVideoCallback'),
    stopVideoCallback: keep('stopVideoCallback'),
    stopDetailVideoCallback: keep('stopDetailVideoCallback'),
    showScreenUserGuide: () => host.screen.openPage?.({ kind: 'guide' }),
    saveScreenGuideFlag: () => host.screen.openPage?.({ kind: 'guide' }),
  } satisfies Partial<NativeUtilModule>;
}

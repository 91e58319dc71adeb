import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { flushSync } from 'react-dom';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  fullscreen?: boolean;
  onEnd?(): void;
  onFullscreenPlayerDidDismiss?(): void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoRef>;
}

export interface VideoRef {
  seek(seconds: number): void;
}

/** What happens on the phone. */
export const phone = {
  endVideo: () => {},
  /** Full-screen players; each covers the app in a window of its own. */
  players: () => document.querySelectorAll('[data-full-screen-player]').length,
};

/** Like the library's view, it closes its full-screen player when it is told to, but not when it is removed. */
export default function Video({ fullscreen, style, ref, ...on }: Props) {
  const player = useRef<HTMLElement>(undefined);
  useImperativeHandle(ref, () => ({ seek() {} }));
  useEffect(() => {
    phone.endVideo = () => flushSync(() => on.onEnd?.());
  });
  useEffect(() => {
    if (fullscreen) {
      player.current = document.body.appendChild(document.createElement('div'));
      player.current.dataset.fullScreenPlayer = '';
    } else if (player.current) {
      player.current.remove();
      player.current = undefined;
      on.onFullscreenPlayerDidDismiss?.();
    }
  }, [fullscreen]);
  return <View style={style} />;
}

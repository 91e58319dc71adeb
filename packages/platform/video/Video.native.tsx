import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import NativeVideo, { type ReactVideoEvents, type VideoRef } from 'react-native-video';
import type { VideoProps } from './Video.types';

/** An iPhone pauses the player by itself; Android goes on, and also reports each wait for data as a pause. */
const interruptions = (onInterrupt: () => void): ReactVideoEvents =>
  Platform.OS === 'ios'
    ? { onPlaybackStateChanged: ({ isPlaying, isSeeking }) => !isPlaying && !isSeeking && onInterrupt() }
    : {
        onAudioFocusChanged: ({ hasAudioFocus }) => !hasAudioFocus && onInterrupt(),
        onAudioBecomingNoisy: onInterrupt,
      };

export function Video({ ref, resizeMode = 'contain', onInterrupt, ...props }: VideoProps) {
  const video = useRef<VideoRef>(null);
  useImperativeHandle(ref, () => ({ seek: (seconds) => video.current?.seek(seconds) }), []);
  return (
    <NativeVideo
      {...props}
      {...(onInterrupt && interruptions(onInterrupt))}
      ref={video}
      resizeMode={resizeMode}
    />
  );
}

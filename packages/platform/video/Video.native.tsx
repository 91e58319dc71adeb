import { useImperativeHandle, useRef, useState } from 'react';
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

export function Video({ ref, source, resizeMode = 'contain', onInterrupt, ...props }: VideoProps) {
  const video = useRef<VideoRef>(null);
  const hasEnded = useRef(false);
  const [player, setPlayer] = useState<{ key: number; startPosition?: number }>({ key: 0 });
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      // Android no longer tells a player of calls once it has ended, so a new one plays on.
      if (hasEnded.current && Platform.OS !== 'ios')
        setPlayer({ key: player.key + 1, startPosition: seconds * 1000 });
      else video.current?.seek(seconds);
      hasEnded.current = false;
    },
  }));
  return (
    <NativeVideo
      {...props}
      {...(onInterrupt && interruptions(onInterrupt))}
      key={player.key}
      ref={video}
      source={{ ...source, startPosition: player.startPosition }}
      resizeMode={resizeMode}
      onEnd={() => {
        hasEnded.current = !props.repeat;
        props.onEnd?.();
      }}
    />
  );
}

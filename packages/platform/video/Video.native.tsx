import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import NativeVideo, { type ReactVideoEvents, type VideoRef } from 'react-native-video';
import { usePlayer } from './usePlayer';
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
  const { player, currentTime, hasFailed, renew } = usePlayer(props.paused);
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      currentTime.current = seconds;
      // Android no longer tells a player of calls once it has ended, so a new one plays on.
      if (hasFailed.current || (hasEnded.current && Platform.OS !== 'ios')) renew();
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
      source={{ ...source, startPosition: player.startTime * 1000 || undefined }}
      resizeMode={resizeMode}
      onProgress={(data) => {
        currentTime.current = data.currentTime;
        props.onProgress?.(data);
      }}
      onError={(error) => {
        hasFailed.current = true;
        props.onError?.(error);
      }}
      onEnd={() => {
        hasEnded.current = !props.repeat;
        props.onEnd?.();
      }}
    />
  );
}

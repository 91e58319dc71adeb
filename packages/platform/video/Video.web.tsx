import { useEffect, useImperativeHandle, useRef, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { usePlayer } from './usePlayer';
import type { VideoProps } from './Video.types';

const objectFits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** A browser may refuse to play before the user has touched the page; the next touch then starts it. */
function play(video: HTMLVideoElement, signal: AbortSignal) {
  video.play().catch(({ name }: Error) => {
    if (name !== 'NotAllowedError') return;
    document.addEventListener('pointerup', () => play(video, signal), { once: true, signal });
  });
}

function followVisibility(onChange: () => void) {
  document.addEventListener('visibilitychange', onChange);
  return () => document.removeEventListener('visibilitychange', onChange);
}
const isPageHidden = () => document.visibilityState === 'hidden';

export function Video({ ref, source: { uri }, style, ...props }: VideoProps) {
  const { volume = 1, rate = 1, resizeMode = 'contain' } = props;
  // A phone's player pauses in the background too.
  const isHidden = useSyncExternalStore(followVisibility, isPageHidden);
  const paused = props.paused || isHidden;
  const element = useRef<HTMLVideoElement>(null);
  const { player, currentTime, hasFailed, renew } = usePlayer(paused);

  useEffect(() => {
    const video = element.current!;
    video.src = uri;
    video.currentTime = player.startTime;
    return () => {
      // A removed element would keep its download and its decoder until it is collected.
      video.removeAttribute('src');
      video.load();
    };
  }, [uri, player]);

  // Also for a new source, which starts paused.
  useEffect(() => {
    if (paused) return element.current!.pause();
    const attempt = new AbortController();
    play(element.current!, attempt.signal);
    return () => attempt.abort();
  }, [paused, uri, player]);

  useEffect(() => {
    Object.assign(element.current!, { volume, playbackRate: rate, defaultPlaybackRate: rate });
  }, [volume, rate]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      const video = element.current;
      if (!video || !Number.isFinite(seconds)) return;
      currentTime.current = seconds;
      if (hasFailed.current) return renew();
      const hadEnded = video.ended;
      video.currentTime = seconds;
      // The element pauses itself at the end, where a phone's player goes on after a seek.
      if (hadEnded && !paused && seconds < video.duration) video.play().catch(() => {});
    },
  }));

  return (
    <View style={style}>
      <video
        ref={element}
        playsInline
        muted={props.muted}
        loop={props.repeat}
        controls={props.controls}
        onLoadStart={() => props.onLoadStart?.()}
        onLoadedMetadata={({ currentTarget: { duration } }) =>
          props.onLoad?.({ duration: Number.isFinite(duration) ? duration : 0 })
        }
        onTimeUpdate={({ currentTarget }) => {
          currentTime.current = currentTarget.currentTime;
          props.onProgress?.({ currentTime: currentTarget.currentTime });
        }}
        onWaiting={() => props.onBuffer?.({ isBuffering: true })}
        onCanPlay={() => props.onBuffer?.({ isBuffering: false })}
        onEnded={() => props.onEnd?.()}
        onError={({ currentTarget: { error } }) => {
          hasFailed.current = true;
          props.onError?.(error);
        }}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: objectFits[resizeMode] }}
      />
    </View>
  );
}

/*
 * Wraps VideoPlayer, which only asks for changes, and keeps the state that it asks about: paused,
 * muted, full screen and resize mode. Requests from the buttons and calls through the ref run
 * through the same functions, which change the state and then tell the owner. Whether the video
 * has ended is kept in a ref, since nothing drawn depends on it.
 */
import type { VideoHandle } from '@kelvra/platform/video';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { VideoPlayer, type VideoPlayerProps } from './VideoPlayer';

export interface StandaloneVideoPlayerHandle {
  /** Plays on from there if the video had ended. */
  seekTo(seconds: number): void;
  togglePlayPause(): void;
  toggleFullscreen(): void;
}

interface StandaloneVideoPlayerProps extends Omit<VideoPlayerProps, 'ref' | 'fullscreen' | 'onMuted'> {
  isFullScreen?: boolean;
  toggleResizeModeOnFullscreen?: boolean;
  /** Replaces the player's own mute switch. */
  onMute?(): void;
  ref?: Ref<StandaloneVideoPlayerHandle>;
}

/** State that starts as a prop and follows that prop's changes. */
function useFollowingState<Value>(prop: Value) {
  // With `paused` false, a tap on pause stores true, and further renders with false leave it so.
  // Only a changed prop overrides the user's choice.
  const [state, setState] = useState({ prop, value: prop });
  // Setting state while rendering makes React render again at once, before children see the
  // outdated value.
  if (state.prop !== prop) setState({ prop, value: prop });
  return [state.value, (value: Value) => setState({ prop, value })] as const;
}

/** A video player that pauses, mutes and goes full screen by itself, and tells its owner. */
export function StandaloneVideoPlayer({ ref, onMute, ...props }: StandaloneVideoPlayerProps) {
  const player = useRef<VideoHandle>(null);
  const [paused, setPaused] = useFollowingState(props.paused ?? false);
  const [muted, setMuted] = useFollowingState(props.muted ?? false);
  // The comparison binds tighter than `??`: the resize mode decides only if `isFullScreen` is
  // missing.
  const [fullscreen, setFullscreen] = useFollowingState(props.isFullScreen ?? props.resizeMode === 'cover');
  const [resizeMode, setResizeMode] = useFollowingState(props.resizeMode);
  const hasEnded = useRef(false);

  const seekTo = (seconds: number) => {
    player.current?.seek(seconds);
    if (hasEnded.current) setPaused(false);
    hasEnded.current = false;
  };
  const togglePlayPause = () => {
    // At the end, play means from the start. Both this seek and the next line set paused to false,
    // so they agree.
    if (paused && hasEnded.current) seekTo(0);
    setPaused(!paused);
    (paused ? props.onPlay : props.onPause)?.();
  };
  const toggleFullscreen = () => {
    setFullscreen(!fullscreen);
    // `fullscreen` is still the value before the toggle, so true means leaving.
    if (props.toggleResizeModeOnFullscreen) setResizeMode(fullscreen ? 'contain' : 'cover');
    (fullscreen ? props.onExitFullscreen : props.onEnterFullscreen)?.();
  };
  // Made anew after each render; otherwise the owner's calls would toggle from old values.
  useImperativeHandle(ref, () => ({ seekTo, togglePlayPause, toggleFullscreen }));

  return (
    <VideoPlayer
      {...props}
      {...{ paused, muted, fullscreen, resizeMode }}
      ref={player}
      onPlay={togglePlayPause}
      onPause={togglePlayPause}
      onMuted={onMute ?? (() => setMuted(!muted))}
      onEnterFullscreen={toggleFullscreen}
      onExitFullscreen={toggleFullscreen}
      onSeek={() => {
        // A moved bar clears the mark but leaves the video paused, unlike `seekTo`. The next play
        // then goes on from the chosen place instead of the start.
        hasEnded.current = false;
      }}
      onEnd={() => {
        // A repeating video never counts as ended, and its owner isn't told.
        if (props.repeat) return;
        hasEnded.current = true;
        setPaused(true);
        props.onEnd?.();
      }}
    />
  );
}

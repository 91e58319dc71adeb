/*
 * Draws a video under a tappable area and two bars of controls. Events of the video feed the local
 * status, duration and time, which the timer and seek bar show. Play, mute and full screen go the
 * other way: a button only calls the owner, and the picture changes once new props arrive. Each
 * button press and each release of the seek bar also restarts the countdown that hides the
 * controls.
 */
import { Video, type VideoHandle, type VideoProps } from '@kelvra/platform/video';
import { Press, Spinner } from 'dovra-design/core';
import { useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useMessage } from '@/services/bus/useMessage';
import { useLandscape } from '../page/useLandscape';
import { Slider } from '../slider/Slider';
import { ControlBar, ControlButton } from './ControlBar';
import { formatPlayTime } from './formatPlayTime';
import back from './images/back.png';
import expand from './images/expand.png';
import pause from './images/pause.png';
import play from './images/play.png';
import shrink from './images/shrink.png';
import volume from './images/volume.png';
import volumeMuted from './images/volume_muted.png';
import { useControlsShown } from './useControlsShown';
import { VideoFailure } from './VideoFailure';

/**
 * Inherits the video's own props, so callbacks such as `onLoad`, `onError` and `onProgress` still
 * reach the owner; the player calls them after its own bookkeeping.
 */
export interface VideoPlayerProps extends VideoProps {
  /** The owner's layout enlarges the player; this only turns the phone, if the orientation says so. */
  fullscreen?: boolean;
  fullscreenOrientation?: 'landscape' | 'portrait';
  showOnStart?: boolean;
  /** Milliseconds without interaction after which the controls hide. */
  controlTimeout?: number;
  seekColor?: string;
  videoStyle?: StyleProp<ViewStyle>;
  /** Keeps the bars clear of the phone's own, for a player that fills the screen. */
  insets?: { top?: number; bottom?: number };
  disableMute?: boolean;
  disableFullscreen?: boolean;
  disablePlayPause?: boolean;
  disableTimer?: boolean;
  disableSeekbar?: boolean;
  onPause?(): void;
  onPlay?(): void;
  onMuted?(): void;
  /** The user has moved the seek bar. */
  onSeek?(): void;
  onEnterFullscreen?(): void;
  onExitFullscreen?(): void;
  /** With it the top bar holds a back button alone, and the other two move to the bottom bar. */
  onBack?(): void;
}

/**
 * A component only so that the hook can be switched: hooks can't be called conditionally, but this
 * can be mounted conditionally.
 */
function Sideways() {
  useLandscape({ hidesStatusBar: true });
  return null;
}

/** A video with controls. Its owner keeps `paused`, `muted` and `fullscreen`, and changes them on request. */
export function VideoPlayer({ ref, style, videoStyle, insets, ...props }: VideoPlayerProps) {
  // The phone's own full-screen player would stay on the screen when its page closes.
  const { fullscreen, fullscreenOrientation, onSeek, onBack, seekColor = '#FFF', ...videoProps } = props;
  // Read here but not taken out of `videoProps`, so the video itself obeys them too. The same goes
  // for `onEnd`, which it receives directly.
  const { paused, muted } = props;
  // Without an orientation, full screen turns nothing.
  const isSideways = fullscreen && fullscreenOrientation === 'landscape';
  const video = useRef<VideoHandle>(null);
  const controls = useControlsShown(props.showOnStart ?? false, props.controlTimeout ?? 15_000);
  // Starts at loading and returns there at each load start, so a new source clears an earlier
  // failure.
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  // Stays 0 until the video has loaded, which the end check in `releaseSeekBar` relies on.
  const [duration, setDuration] = useState(0);
  const [currentTime, setCurrentTime] = useState(0);
  // At 13 of 200 seconds the timer reads "-03:07", and after a tap on it "00:13".
  const [showTimeRemaining, setShowTimeRemaining] = useState(true);

  // Seeks pass through here as well, so the owner's `onProgress` hears of a jump without waiting
  // for the video's next report.
  const reportTime = (data: { currentTime: number }) => {
    setCurrentTime(data.currentTime);
    props.onProgress?.(data);
  };
  const seek = (seconds: number) => {
    video.current?.seek(seconds);
    // Moves the thumb to the new place at once, even while the video is paused.
    reportTime({ currentTime: seconds });
  };
  // Offers the owner `seek` alone. It doesn't call `onSeek`, which is kept for the user's own
  // moves.
  useImperativeHandle(ref, () => ({ seek }));

  const releaseSeekBar = (seconds: number) => {
    controls.restartTimer();
    // Dragging to the end counts as having watched it: at 10 of 10 seconds the owner gets `onEnd`,
    // with neither a seek nor `onSeek`. Before loading, 0 of 0 would pass the comparison too,
    // hence the check of the duration.
    if (duration > 0 && seconds >= duration && status === 'ready') return props.onEnd?.();
    seek(seconds);
    onSeek?.();
  };
  // The check matters because an owner may answer `onPause` with a toggle, as
  // StandaloneVideoPlayer does: asking while paused would start the video.
  const pauseIfPlaying = () => paused || props.onPause?.();
  // The owner may still have `paused` false after a failure. The play button then seeks to the
  // current time instead of calling `onPlay`, which a toggling owner would take as a pause.
  const hasFailed = status === 'failed';
  // The same message that `pauseSounds` sends; interruptions reported by the video take the same
  // way.
  useMessage('message.sound.pause', pauseIfPlaying);

  const button = (label: string, picture: number, onPress?: () => void) => (
    <ControlButton
      label={label}
      picture={picture}
      onPress={() => {
        // Restarting also ends a hold and keeps the controls shown, so a user who presses several
        // buttons in a row doesn't lose them.
        controls.restartTimer();
        onPress?.();
      }}
    />
  );
  // Built once and placed in just one bar: the top one, or the bottom one if `onBack` fills the
  // top. An undefined `muted` counts as sound on.
  const switches = (
    <>
      {!props.disableMute &&
        (muted === true
          ? button('取消静音', volumeMuted, props.onMuted)
          : button('静音', volume, props.onMuted))}
      {!props.disableFullscreen &&
        (fullscreen
          ? button('退出全屏', shrink, props.onExitFullscreen)
          : button('全屏', expand, props.onEnterFullscreen))}
    </>
  );

  return (
    <View style={[styles.player, style]}>
      {isSideways && <Sideways />}
      <Video
        {...videoProps}
        ref={video}
        style={[StyleSheet.absoluteFill, videoStyle]}
        onLoadStart={() => {
          setStatus('loading');
          props.onLoadStart?.();
        }}
        onLoad={(data) => {
          setStatus('ready');
          // Gives the seek bar its range and the timer its remaining time.
          setDuration(data.duration);
          props.onLoad?.(data);
        }}
        onProgress={reportTime}
        onError={(error) => {
          // Brings up the built-in failure text only if the owner has no `onError`; with one,
          // showing the failure is left to the owner.
          setStatus('failed');
          props.onError?.(error);
        }}
        onInterrupt={pauseIfPlaying}
      />
      <Press aria-label="视频" onPress={controls.toggle} style={styles.center}>
        {status === 'loading' && <Spinner size={32} />}
        {hasFailed && !props.onError && <VideoFailure text="视频无法播放" />}
      </Press>
      <ControlBar edge="top" isShown={controls.isShown} isSideways={isSideways} inset={insets?.top}>
        {onBack && button('返回', back, onBack)}
        <View style={styles.spacer} />
        {!onBack && switches}
      </ControlBar>
      <ControlBar edge="bottom" isShown={controls.isShown} isSideways={isSideways} inset={insets?.bottom}>
        {!props.disablePlayPause &&
          (paused || hasFailed
            ? // For its owner, a video that has failed still plays.
              button('播放', play, paused ? props.onPlay : () => seek(currentTime))
            : button('暂停', pause, props.onPause))}
        {!props.disableTimer && (
          <Press onPress={() => setShowTimeRemaining(!showTimeRemaining)} style={styles.timer}>
            <Text style={styles.text}>
              {showTimeRemaining ? `-${formatPlayTime(duration - currentTime)}` : formatPlayTime(currentTime)}
            </Text>
          </Press>
        )}
        <View style={styles.seekBar}>
          {!props.disableSeekbar && (
            <Slider
              label="播放进度"
              value={currentTime}
              max={duration}
              color={seekColor}
              onGrab={controls.hold}
              onRelease={releaseSeekBar}
            />
          )}
        </View>
        {onBack && switches}
      </ControlBar>
    </View>
  );
}

/**
 * The video fills the player absolutely, and `center` lies over it to catch taps. The player clips
 * its content, as hidden bars are moved 100 beyond its edges.
 */
const styles = StyleSheet.create({
  // A browser would colour what a double click selects.
  player: { flexGrow: 1, overflow: 'hidden', backgroundColor: '#000', userSelect: 'none' },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: '#FFF', fontSize: 12, fontVariant: ['tabular-nums'] },
  spacer: { flex: 1 },
  timer: { minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  seekBar: { flex: 1, marginHorizontal: 16 },
});

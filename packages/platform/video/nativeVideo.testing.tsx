import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { flushSync } from 'react-dom';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  source?: { uri: string; startPosition?: number };
  paused?: boolean;
  fullscreen?: boolean;
  disableAudioSessionManagement?: boolean;
  onLoad?(data: { duration: number }): void;
  onProgress?(data: { currentTime: number }): void;
  onEnd?(): void;
  onError?(error: unknown): void;
  onAudioFocusChanged?(event: { hasAudioFocus: boolean }): void;
  onFullscreenPlayerDidDismiss?(): void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoRef>;
}

export interface VideoRef {
  seek(seconds: number): void;
}

interface Player {
  props: Props;
  hasEnded: boolean;
  /** Nothing but a new player plays again then. */
  hasFailed: boolean;
  /** Android tells a player of a call only while it has the focus. */
  hasFocus: boolean;
  /** It doesn't notice that it gives the focus back at its end, and so never asks for it again. */
  hasAsked: boolean;
}

const DURATION = 60;

const players = new Set<Player>();
const isPlaying = ({ props, hasEnded, hasFailed }: Player) =>
  Boolean(props.source) && !props.paused && !hasEnded && !hasFailed;

function end(player: Player): void {
  player.hasEnded = true;
  player.hasFocus = false;
  player.props.onProgress?.({ currentTime: DURATION });
  player.props.onEnd?.();
}

/** What happens on the phone. */
export const phone = {
  endVideo() {
    for (const player of players) if (isPlaying(player)) flushSync(() => end(player));
  },
  /** Without a network a video plays what it has loaded, up to that time. */
  failVideo(currentTime: number) {
    for (const player of [...players].filter(isPlaying)) {
      player.hasFailed = true;
      flushSync(() => {
        player.props.onProgress?.({ currentTime });
        player.props.onError?.(new Error('No network'));
      });
    }
  },
  ring() {
    for (const { hasFocus, props } of players)
      if (hasFocus) flushSync(() => props.onAudioFocusChanged?.({ hasAudioFocus: false }));
  },
  isPlaying: () => [...players].some(isPlaying),
  /** Full-screen players; each covers the app in a window of its own. */
  players: () => document.querySelectorAll('[data-full-screen-player]').length,
};

/** An iPhone's apps record only in the category that allows it. */
export const audioSession = { category: 'playback' };

/** On an iPhone each view sets the category at each change, unless one of them all forbids it. */
export function manageAudioSession(): void {
  const isForbidden = [...players].some(({ props }) => props.disableAudioSessionManagement);
  if (players.size && !isForbidden) audioSession.category = 'playback';
}

/** Like the library's view, it closes its full-screen player when it is told to, but not when it is removed. */
export default function Video({ ref, ...props }: Props) {
  const { fullscreen, paused } = props;
  const window = useRef<HTMLElement>(undefined);
  const isNew = { hasEnded: false, hasFailed: false, hasFocus: false, hasAsked: false };
  const player = useRef<Player>({ props, ...isNew }).current;
  player.props = props;
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (player.hasFailed) return;
      player.hasEnded = false;
      player.props.onProgress?.({ currentTime: seconds });
      if (seconds >= DURATION) end(player);
    },
  }));
  useEffect(() => {
    players.add(player);
    manageAudioSession();
    const { source, onLoad, onProgress } = player.props;
    onLoad?.({ duration: DURATION });
    onProgress?.({ currentTime: (source?.startPosition ?? 0) / 1000 });
    return () => void players.delete(player);
  }, [player]);
  useEffect(() => {
    manageAudioSession();
    if (paused || player.hasAsked) return;
    player.hasAsked = true;
    player.hasFocus = true;
  }, [paused, player]);
  useEffect(() => {
    if (fullscreen) {
      window.current = document.body.appendChild(document.createElement('div'));
      window.current.dataset.fullScreenPlayer = '';
    } else if (window.current) {
      window.current.remove();
      window.current = undefined;
      player.props.onFullscreenPlayerDidDismiss?.();
    }
  }, [fullscreen, player]);
  return <View style={props.style} />;
}

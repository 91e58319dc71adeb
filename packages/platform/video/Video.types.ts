import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  seek(seconds: number): void;
}

/** Times are in seconds. The view has no size of its own: `style` gives it one, or none for sound alone. */
export interface VideoProps {
  source: { uri: string };
  paused?: boolean;
  muted?: boolean;
  volume?: number;
  rate?: number;
  repeat?: boolean;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** Shows the platform's own controls. */
  controls?: boolean;
  /** These four concern phones only. A browser reports progress about every 250 ms. */
  playInBackground?: boolean;
  playWhenInactive?: boolean;
  ignoreSilentSwitch?: 'ignore' | 'obey';
  progressUpdateInterval?: number;
  onLoadStart?(): void;
  onLoad?(data: { duration: number }): void;
  onProgress?(data: { currentTime: number }): void;
  onBuffer?(data: { isBuffering: boolean }): void;
  onEnd?(): void;
  onError?(error: unknown): void;
  /** On phones: a call or another app takes the sound, or the earphones are pulled. The owner pauses. */
  onInterrupt?(): void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
}

export interface Sound {
  isPlaying(): boolean;
  /** Plays on from where it paused. `onEnd` runs at the end or on a failure, not on `pause` or `stop`. */
  play(onEnd?: (isSuccess: boolean) => void): void;
  pause(): void;
  /** The next `play` starts from the beginning. */
  stop(): void;
  release(): void;
}

/** A browser rejects a sound that it can't load; a phone finds that out in `play`. */
export type LoadSound = (uri: string) => Promise<Sound>;

export interface Recording {
  /** The local file (AAC on a phone, the browser's own format in a browser) and its length in milliseconds. */
  stop(): Promise<{ uri: string; duration: number }>;
  cancel(): void;
}

/** Rejects when the microphone is refused. */
export type StartRecording = () => Promise<Recording>;

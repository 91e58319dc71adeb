/*
 * Plays one sound on a phone. `state` changes at once, so `isPlaying` answers without waiting,
 * while the player's own commands run one after another through `queue`. A failed command and the
 * player's end both arrive at `end`, which tells the caller.
 */
import type { LoadSound } from './sound.types';

export const loadSound: LoadSound = async (uri) => {
  const player = (await import('react-native-nitro-sound')).createSound();
  let state: 'stopped' | 'playing' | 'paused' = 'stopped';
  let onEnd: ((isSuccess: boolean) => void) | undefined;

  // `state` is reset before the callback runs, so the callback may call `play` again. After a
  // pause or a stop nobody is told.
  const end = (isSuccess: boolean) => {
    const wasPlaying = state === 'playing';
    state = 'stopped';
    if (wasPlaying) onEnd?.(isSuccess);
  };
  // Starting downloads the sound; a pause must wait for that, or it would be lost.
  let queue: Promise<unknown> = Promise.resolve();
  const enqueue = (command: () => Promise<unknown>) => {
    // The catch keeps the chain usable: commands behind a failed one still run.
    queue = queue.then(command).catch(() => end(false));
  };
  return {
    isPlaying: () => state === 'playing',
    play(callback) {
      onEnd = callback;
      if (state === 'paused') enqueue(() => player.resumePlayer());
      if (state === 'stopped') {
        enqueue(() => {
          player.addPlaybackEndListener(() => end(true));
          return player.startPlayer(uri);
        });
      }
      state = 'playing';
    },
    pause() {
      if (state !== 'playing') return;
      state = 'paused';
      enqueue(() => player.pausePlayer());
    },
    stop() {
      if (state !== 'stopped') enqueue(() => player.stopPlayer());
      state = 'stopped';
    },
    release() {
      state = 'stopped';
      enqueue(async () => player.removePlaybackEndListener());
      // Also after the end: only this frees the phone's player.
      enqueue(() => player.stopPlayer());
    },
  };
};

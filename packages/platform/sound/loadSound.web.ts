/*
 * Loads a sound into an audio element and resolves once its metadata is there. Until then an error
 * rejects; later errors and the end go through `end` to the callback of the latest `play`.
 */
import type { LoadSound } from './sound.types';

export const loadSound: LoadSound = async (uri) => {
  const audio = new Audio(uri);
  await new Promise((resolve, reject) => {
    audio.onloadedmetadata = resolve;
    audio.onerror = () => reject(new Error(`The sound can't be loaded: ${audio.error?.message}`));
  });

  let onEnd: ((isSuccess: boolean) => void) | undefined;
  const end = (isSuccess: boolean) => {
    // Taken first, because `pause` clears `onEnd`.
    const callback = onEnd;
    pause();
    callback?.(isSuccess);
  };
  const pause = () => {
    onEnd = undefined;
    audio.pause();
  };
  audio.onended = () => end(true);
  audio.onerror = () => end(false);

  return {
    isPlaying: () => !audio.paused,
    play(callback) {
      onEnd = callback;
      // A pause before the first sample aborts the attempt, which is no failure.
      audio.play().catch(({ name }: Error) => name !== 'AbortError' && end(false));
    },
    pause,
    stop() {
      pause();
      // A pause keeps the position, so this is what rewinds.
      audio.currentTime = 0;
    },
    release() {
      pause();
      audio.removeAttribute('src');
      audio.load();
    },
  };
};

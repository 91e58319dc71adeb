import { phoneOS } from '@kelvra/platform';

/**
 * Android scrolls by the finger's place within the list, so a list that moves under a finger shakes. What would move
 * it waits here until the finger has left; of several movements the last one counts.
 */
export function afterFinger() {
  let isHeld = false;
  let waiting: (() => void) | undefined;
  return {
    hold(): void {
      isHeld = phoneOS() === 'android';
    },
    release(): void {
      isHeld = false;
      waiting?.();
      waiting = undefined;
    },
    run(move: () => void): void {
      if (isHeld) waiting = move;
      else move();
    },
  };
}

import { phoneOS } from '@kelvra/platform';

/** Milliseconds without a movement after which the refresh control has probably taken the finger. */
const stillness = 1000;

/**
 * Android scrolls by the finger's place within the list, so a list that moves under a finger shakes. What would move
 * it waits here until the finger has left; of several movements the last one counts. A finger that goes on from the
 * list's top to pull the refresh control is never reported to have left.
 */
export function afterFinger() {
  let isHeld = false;
  let waiting: (() => void) | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  function catchUp(): void {
    clearTimeout(timer);
    waiting?.();
    waiting = undefined;
  }
  return {
    hold(): void {
      isHeld = phoneOS() === 'android';
    },
    release(): void {
      isHeld = false;
      catchUp();
    },
    run(move: () => void, isAtTop = false): void {
      clearTimeout(timer);
      waiting = move;
      if (!isHeld) catchUp();
      else if (isAtTop) timer = setTimeout(catchUp, stillness);
    },
  };
}

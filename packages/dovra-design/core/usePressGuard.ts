import { useEffect, useRef, useState } from 'react';

/**
 * Drops presses that follow an accepted one within `ms`; without `ms` every press counts. The guard
 * starts when the handler has returned, and not at all without a handler. With `disables` it also
 * tells, through `isWaiting`, to draw the control as disabled meanwhile.
 */
export function usePressGuard(ms?: number, { disables = false } = {}) {
  const [isWaiting, setIsWaiting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const press = (handler?: () => void) => {
    if (!handler || timer.current !== undefined) return;
    handler();
    if (ms === undefined) return;
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setIsWaiting(false);
    }, ms);
    if (disables) setIsWaiting(true);
  };
  return { isWaiting, press };
}

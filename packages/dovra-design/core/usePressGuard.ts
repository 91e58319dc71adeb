import { useEffect, useRef, useState } from 'react';

/**
 * Ignores presses within `ms` of an accepted one; without `ms` every press counts. The guard starts when the
 * handler has returned, and not at all without a handler. With `disables`, `isWaiting` is true meanwhile, so that
 * the control can render as disabled.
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

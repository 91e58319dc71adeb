import { useEffect, useReducer, useRef } from 'react';

/**
 * The seconds left until `endsAt` (milliseconds since 1970), rounded up; 0 without one. It reads the clock, so
 * it stays right when timers were suspended. The caller re-renders every second: keep it small, or use `Countdown`.
 *
 * `onEnd` runs once for each `endsAt`; for one in the past a second later, so that an owner who reloads on it
 * can't spin.
 */
export function useCountdown(endsAt: number | undefined, onEnd?: () => void): number {
  const [, tick] = useReducer((count: number) => count + 1, 0);
  const latestOnEnd = useRef(onEnd);
  latestOnEnd.current = onEnd;
  const end = Number.isFinite(endsAt) ? endsAt : undefined;

  useEffect(() => {
    if (end === undefined) return;
    let timer: ReturnType<typeof setTimeout>;
    const schedule = () => {
      const left = end - Date.now();
      timer = setTimeout(onTimer, (left > 0 && left % 1000) || 1000);
    };
    const onTimer = () => {
      tick();
      if (Date.now() < end) schedule();
      else latestOnEnd.current?.();
    };
    schedule();
    return () => clearTimeout(timer);
  }, [end]);

  return end === undefined ? 0 : Math.max(0, Math.ceil((end - Date.now()) / 1000));
}

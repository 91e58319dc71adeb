import { useEffect, useRef } from 'react';

const failed = new Set<() => void>();

/** While the component is mounted, `askAgain` repeats what has failed there. */
export function useAskAgain(retry?: () => void): void {
  const newest = useRef(retry);
  newest.current = retry;
  useEffect(() => {
    const repeat = () => newest.current?.();
    failed.add(repeat);
    return () => void failed.delete(repeat);
  }, []);
}

/** Loads again what the open pages could not load, without a tap. */
export function askAgain(): void {
  for (const retry of [...failed]) retry();
}

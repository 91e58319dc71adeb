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

let findCause = (): string | undefined => undefined;

/** `find` names the cause of all present failures, if there is one, such as an ended session. */
export function explainFailures(find: () => string | undefined): void {
  findCause = find;
}

export const sharedCause = () => findCause();

/** Loads again what the open pages could not load, without a tap. */
export function askAgain(): void {
  for (const retry of [...failed]) retry();
}

import { useContext, useEffect, useState } from 'react';
import { PageInFront } from '../core/PageInFront';

const failed = new Set<() => void>();

/** `askAgain` repeats what has failed in the component: at once, or when its page is next in front. */
export function useAskAgain(retry?: () => void): void {
  const isInFront = useContext(PageInFront);
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const ask = () => setIsDue(true);
    failed.add(ask);
    return () => void failed.delete(ask);
  }, []);
  useEffect(() => {
    if (!isDue || !isInFront) return;
    setIsDue(false);
    // With an ended session, going back to the page would open the log-in.
    if (!sharedCause()) retry?.();
  });
}

let findCause = (): string | undefined => undefined;

/** `find` names the cause of all present failures, if there is one, such as an ended session. */
export function explainFailures(find: () => string | undefined): void {
  findCause = find;
}

export const sharedCause = () => findCause();

/** Loads again what the pages could not load, without a tap. */
export function askAgain(): void {
  for (const ask of [...failed]) ask();
}

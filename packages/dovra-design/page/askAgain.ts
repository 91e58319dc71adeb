import { useContext, useEffect, useRef } from 'react';
import { PageInFront } from '../core/PageInFront';

const failed = new Set<() => void>();

/** While the component's page is in front, `askAgain` repeats what has failed there. */
export function useAskAgain(retry?: () => void): void {
  const isInFront = useContext(PageInFront);
  const newest = useRef(retry);
  newest.current = isInFront ? retry : undefined;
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

/** Loads again what the page in front could not load, without a tap. */
export function askAgain(): void {
  for (const retry of [...failed]) retry();
}

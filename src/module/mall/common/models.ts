import { type DependencyList, useLayoutEffect } from 'react';

/** The reducer that merges fields into a model's state. */
export const mergeInto =
  <State>() =>
  (state: State, changes: Partial<State>): State => ({ ...state, ...changes });

/**
 * A hook for the page that fills a model: the model is reset when the page opens and when it closes. The host may
 * start a page anew before the old one has unmounted, so only the newest page resets it.
 */
export function visitsOf(reset: () => void) {
  let newest: object | undefined;
  return function useVisit(start?: () => unknown, deps: DependencyList = []): void {
    useLayoutEffect(() => {
      const visit = {};
      newest = visit;
      reset();
      start?.();
      return () => {
        if (newest === visit) reset();
      };
      // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
    }, deps);
  };
}

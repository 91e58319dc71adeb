import { type DependencyList, useLayoutEffect } from 'react';

/** The reducer that merges fields into a model's state. */
export const mergeInto =
  <State>() =>
  (state: State, changes: Partial<State>): State => ({ ...state, ...changes });

const newestVisits = new Map<() => void, object>();

/**
 * For the page that fills a model: the model is reset when the page opens and when it closes. The host may
 * start a page anew before the old one has unmounted, so only the newest page resets it.
 */
export function useVisit(reset: () => void, start?: () => unknown, deps: DependencyList = []): void {
  useLayoutEffect(() => {
    const visit = {};
    newestVisits.set(reset, visit);
    reset();
    start?.();
    return () => {
      if (newestVisits.get(reset) === visit) reset();
    };
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  }, deps);
}

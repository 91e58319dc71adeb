import { type DependencyList, useCallback, useEffect, useRef } from 'react';
import { usePageScope } from '../page/usePageScope';

/**
 * For a page whose records live in a model: runs `load` on mount, whenever `deps` change, and after each write of the
 * bundle. Returns it for a retry.
 */
export function useRefreshed(load: () => Promise<unknown>, deps: DependencyList = []): () => void {
  const scope = usePageScope();
  const newest = useRef(load);
  newest.current = load;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller lists what its load depends on
  useEffect(() => void newest.current(), deps);
  useEffect(() => scope.keepFresh(() => newest.current()), [scope]);
  return useCallback(() => void newest.current(), []);
}

import { type DependencyList, useEffect, useRef, useState } from 'react';
import { pagePart } from '../page/pagePart';
import { usePageScope } from '../page/usePageScope';

/**
 * For a page whose records live in a model: runs `load` on mount, whenever `deps` change, and after each write of the
 * bundle, unless `renews` is false. When it resolves with false, the page's next tap or return runs it too. Returns it
 * for a retry.
 */
export function useRefreshed(
  load: () => Promise<unknown>,
  deps: DependencyList = [],
  { renews = true } = {},
): () => Promise<unknown> {
  const scope = usePageScope();
  const newest = useRef(load);
  newest.current = load;
  const [part] = useState(() => pagePart(() => newest.current()));
  useEffect(() => void part.load(), [part, ...deps]);
  useEffect(
    () => (renews ? scope.keepFresh(part.load, part.failure) : scope.keepWhole(part)),
    [scope, part, renews],
  );
  return part.load;
}

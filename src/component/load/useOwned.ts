import { type DependencyList, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { usePageScope } from '../page/usePageScope';
import type { Failure, Owner } from './loadState';

interface Owned<State> {
  readonly state: State;
  load(): unknown;
  renew(): Promise<boolean>;
  failure(): Failure | undefined;
}

/**
 * Lets a component own a loader or a list. It is replaced by a new one, and loads, whenever `deps` change; a write of
 * the bundle renews it, and after a failure so does the page's next tap or return.
 */
export function useOwned<State, Source extends Owned<State>>(
  create: (owner: Owner<State>) => Source,
  deps: DependencyList,
): Source {
  const [, setState] = useState<State>();
  const page = usePageScope();
  const { source, scope } = useMemo(() => {
    const scope = {
      isCurrent: true,
      get isOpen() {
        return this.isCurrent && page.isOpen;
      },
    };
    return { scope, source: create({ scope, onChange: setState }) };
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller lists what its request depends on
  }, deps);
  // Ends with the commit, or a response for the old deps could still reach the new callbacks.
  useLayoutEffect(() => {
    scope.isCurrent = true;
    return () => {
      scope.isCurrent = false;
    };
  }, [scope]);
  useEffect(() => {
    void source.load();
    return page.keepFresh(source.renew, source.failure);
  }, [source, page]);
  return source;
}

import { type DependencyList, useEffect, useMemo, useState } from 'react';
import type { Owner } from './loadState';

/** Lets a component own a loader or a list. It is replaced by a new one, and loads, whenever `deps` change. */
export function useOwned<State, Source extends { readonly state: State; load(): unknown }>(
  create: (owner: Owner<State>) => Source,
  deps: DependencyList,
): Source {
  const [, setState] = useState<State>();
  const { source, scope } = useMemo(() => {
    const scope = { isOpen: true };
    return { scope, source: create({ scope, onChange: setState }) };
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller lists what its request depends on
  }, deps);
  useEffect(() => {
    scope.isOpen = true;
    source.load();
    return () => {
      scope.isOpen = false;
    };
  }, [source, scope]);
  return source;
}

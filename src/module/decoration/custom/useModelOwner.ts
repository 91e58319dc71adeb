import { useEffect, useState } from 'react';

const owners = new Map<() => void, symbol>();

/**
 * Loads a page's model on mount and cleans it on unmount. A page that is opened again may mount before the old
 * one has gone, which then leaves the model alone.
 */
export function useModelOwner(load: () => void, clean: () => void): void {
  const [firstLoad] = useState(() => load);
  useEffect(() => {
    const owner = Symbol();
    owners.set(clean, owner);
    clean();
    firstLoad();
    return () => {
      if (owners.get(clean) === owner) clean();
    };
  }, [firstLoad, clean]);
}

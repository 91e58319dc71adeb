import { useEffect, useState } from 'react';

const retries = new Set<() => void>();

/** Lets the open pages ask again for each picture that could not be loaded. */
export function retryPictures(): void {
  for (const retry of [...retries]) retry();
}

/** A state for what could not be loaded. `retryPictures` forgets it. */
export function useLost<Lost>(): [lost: Lost | undefined, setLost: (lost: Lost) => void] {
  const [lost, setLost] = useState<Lost>();
  useEffect(() => {
    if (lost === undefined) return;
    const retry = () => setLost(undefined);
    retries.add(retry);
    return () => void retries.delete(retry);
  }, [lost]);
  return [lost, setLost];
}

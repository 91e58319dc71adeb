import { useCallback, useLayoutEffect, useRef } from 'react';

/** A stable function that calls the handler of the last render. */
export function useNewest<Args extends unknown[], Result>(
  handler: (...args: Args) => Result,
): (...args: Args) => Result {
  const newest = useRef(handler);
  useLayoutEffect(() => {
    newest.current = handler;
  });
  return useCallback((...args) => newest.current(...args), []);
}

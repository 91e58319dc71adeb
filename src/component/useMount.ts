import { useEffect, useRef } from 'react';

/** Runs once, after the first render. */
export function useMount(callback: () => unknown): void {
  const first = useRef(callback);
  useEffect(() => void first.current(), []);
}

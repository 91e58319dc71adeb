import { useSyncExternalStore } from 'react';

let count = 0;
const listeners = new Set<() => void>();

function change(step: number): void {
  count += step;
  for (const listener of listeners) listener();
}

/** Notes an open dialog; returns how to take that back. */
export function noteDialog(): () => void {
  change(1);
  return () => change(-1);
}

const watch = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether a dialog is open, for what floats above the pages and would cover it. */
export const useHasDialog = (): boolean => useSyncExternalStore(watch, () => count > 0);

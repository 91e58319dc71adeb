import type { ReactNode } from 'react';

interface OverlayEntry {
  key: number;
  view: ReactNode;
}

let entries: readonly OverlayEntry[] = [];
let lastKey = 0;
const listeners = new Set<() => void>();

function change(next: readonly OverlayEntry[]) {
  entries = next;
  for (const listener of listeners) listener();
}

/** The bundle's layer above all pages and dialogs, for code outside of components. */
export const overlay = {
  /** Adds a view on top, or replaces the one shown under `key`. Returns its key. */
  show(view: ReactNode, key?: number): number {
    if (entries.some((entry) => entry.key === key)) {
      change(entries.map((entry) => (entry.key === key ? { ...entry, view } : entry)));
      return key!;
    }
    lastKey += 1;
    change([...entries, { key: lastKey, view }]);
    return lastKey;
  },
  hide(key?: number): void {
    change(entries.filter((entry) => entry.key !== key));
  },
  clear: () => change([]),
};

export const overlayEntries = () => entries;

export function watchOverlay(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

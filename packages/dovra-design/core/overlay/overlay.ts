import type { ReactNode } from 'react';

interface OverlayEntry {
  key: number;
  view: ReactNode;
  /** The only root that shows it. By default the newest does, which lies above the others. */
  root?: object;
}

let entries: readonly OverlayEntry[] = [];
let roots: readonly object[] = [];
let lastKey = 0;
const listeners = new Set<() => void>();

function change(next: readonly OverlayEntry[]) {
  entries = next;
  for (const listener of listeners) listener();
}

/** The bundle's layer above all pages and dialogs, for code outside of components. */
export const overlay = {
  /** Adds a view on top, or replaces the one shown under `key`. Returns its key. */
  show(view: ReactNode, key?: number, root?: object): number {
    if (entries.some((entry) => entry.key === key)) {
      change(entries.map((entry) => (entry.key === key ? { key, view, root } : entry)));
      return key!;
    }
    lastKey += 1;
    change([...entries, { key: lastKey, view, root }]);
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

export const newestRoot = (): object | undefined => roots.at(-1);

/** Lets a root show entries until it calls the cleanup. */
export function joinOverlay(root: object): () => void {
  roots = [...roots, root];
  change([...entries]);
  return () => {
    roots = roots.filter((other) => other !== root);
    change(entries.filter((entry) => entry.root !== root));
  };
}

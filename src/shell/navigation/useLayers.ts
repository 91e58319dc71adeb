import { useCallback, useState } from 'react';
import type { StackRoute } from './reduceStack';

interface Shown {
  open: StackRoute[];
  /** Key of the page that slides in or out. */
  moving?: string;
  /** Has left the stack and is still seen: while it slides out, or until its successor has covered it. */
  closed?: StackRoute;
}

const holds = (routes: StackRoute[], { key }: StackRoute) => routes.some((route) => route.key === key);

function change(shown: Shown, open: StackRoute[]): Shown {
  const [before, top] = [shown.open.at(-1)!, open.at(-1)!];
  if (top.key === before.key) return { ...shown, open };
  return {
    open,
    moving: holds(shown.open, top) ? before.key : top.key,
    closed: holds(open, before) ? undefined : before,
  };
}

/** The pages to render, lowest first, with the one that moves on top. */
export function useLayers(open: StackRoute[]) {
  const [shown, setShown] = useState<Shown>({ open });
  if (open !== shown.open) setShown(change(shown, open));
  const endMove = useCallback(
    (key: string) => setShown((shown) => (shown.moving === key ? { open: shown.open } : shown)),
    [],
  );

  const { moving, closed } = shown;
  const top = open.at(-1)!;
  const below = open.slice(0, -1);
  const isBack = closed?.key === moving;
  const layers = !closed ? open : isBack ? [...open, closed] : [...below, closed, top];
  return { layers, moving, endMove };
}

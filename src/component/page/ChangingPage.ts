import { type Component, useEffect, useState } from 'react';
import type { PageScope } from './PageScope';
import { usePageScope } from './usePageScope';

/**
 * The calling page of an action class; each action extends it with the few members it needs. Every `BasePage`
 * is one. `state` may lag behind `setState`: pass values on, or use the updater form or the callback.
 */
export interface ChangingPage<State> extends Pick<Component<unknown, State>, 'state' | 'setState'> {
  readonly scope: PageScope;
}

/** Makes a function screen a calling page. The returned object is stable, and its `state` is the newest. */
export function useChangingPage<State extends object>(initial: State): ChangingPage<State> {
  const scope = usePageScope();
  const [, setRendered] = useState(initial);
  const [{ page, callbacks }] = useState(() => {
    const callbacks: (() => void)[] = [];
    const page: ChangingPage<State> & { state: State } = {
      scope,
      state: initial,
      setState(change, callback) {
        page.state = { ...page.state, ...(typeof change === 'function' ? change(page.state, {}) : change) };
        if (callback) callbacks.push(callback);
        setRendered(page.state);
      },
    };
    return { page, callbacks };
  });
  useEffect(() => {
    for (const callback of callbacks.splice(0)) callback();
  });
  return page;
}

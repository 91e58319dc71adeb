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

/** Stands in for a calling page that has not mounted yet, so that its loads can begin. */
export class WaitingPage<State extends object> {
  /** The page that has taken over. */
  page?: ChangingPage<State>;
  constructor(public state: State) {}

  setState(values: Partial<State>): void {
    this.state = { ...this.state, ...values };
    this.page?.setState(values as State);
  }
}

/**
 * Makes a function screen a calling page. The returned object is stable, and its `state` is the newest. The page
 * starts with what `waiting` has received.
 */
export function useChangingPage<State extends object>(
  empty: State,
  waiting?: WaitingPage<State>,
): ChangingPage<State> {
  const scope = usePageScope();
  const [initial] = useState(waiting?.state ?? empty);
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
    if (!waiting || waiting.page) return;
    if (waiting.state !== initial) page.setState(waiting.state);
    waiting.page = page;
  }, [waiting, initial, page]);
  useEffect(() => {
    for (const callback of callbacks.splice(0)) callback();
  });
  return page;
}

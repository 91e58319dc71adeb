import { holdStartUp, reportCrash } from '@kelvra/platform';
import { useEffect, useState } from 'react';
import { type RouteEntry, unsupportedRoute } from '../routeTable';

type Screen = Awaited<ReturnType<RouteEntry['screen']>>['default'];

export const unsupportedPage = unsupportedRoute.NoRouterEmptyPage;

const loaded = new WeakMap<RouteEntry, Screen>();

/** Preloads the route's screen, so that its page renders at once. */
export async function loadScreen(entry: RouteEntry): Promise<Screen> {
  const screen = loaded.get(entry) ?? (await holdStartUp(entry.screen())).default;
  loaded.set(entry, screen);
  return screen;
}

/** The route's screen once it is there, or the page for unknown routes when it can't be loaded. */
export function useScreen(entry: RouteEntry): Screen | undefined {
  const [{ screen }, setState] = useState(() => ({ screen: loaded.get(entry) }));
  useEffect(() => {
    if (screen) return;
    let isOpen = true;
    loadScreen(entry)
      .catch((error) => {
        reportCrash(error);
        return loadScreen(unsupportedPage);
      })
      .then((screen) => isOpen && setState({ screen }), reportCrash);
    return () => {
      isOpen = false;
    };
  }, [entry, screen]);
  return screen;
}

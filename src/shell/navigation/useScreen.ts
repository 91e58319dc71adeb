import { holdStartUp, reportCrash } from '@kelvra/platform';
import { useEffect, useState } from 'react';
import { type RouteEntry, type ScreenModule, unsupportedRoute } from '../routeTable';

export const unsupportedPage = unsupportedRoute.NoRouterEmptyPage;

const loaded = new WeakMap<RouteEntry, ScreenModule>();

export const isLoaded = (entry: RouteEntry): boolean => loaded.has(entry);

/** Preloads the route's screen, so that its page renders at once. */
export async function loadScreen(entry: RouteEntry): Promise<ScreenModule> {
  const screen = loaded.get(entry) ?? (await holdStartUp(entry.screen()));
  loaded.set(entry, screen);
  return screen;
}

/**
 * The route's screen once it is there, or the page for unknown routes when it can't be loaded. A page that
 * has closed by then gets none: its models are gone while it slides out.
 */
export function useScreen(
  entry: RouteEntry,
  page?: { isClosed(): boolean },
): ScreenModule['default'] | undefined {
  const [{ screen }, setState] = useState(() => ({ screen: loaded.get(entry) }));
  useEffect(() => {
    if (screen) return;
    let isMounted = true;
    loadScreen(entry)
      .catch((error) => {
        reportCrash(error);
        return loadScreen(unsupportedPage);
      })
      .then((screen) => isMounted && !page?.isClosed() && setState({ screen }), reportCrash);
    return () => {
      isMounted = false;
    };
  }, [entry, screen, page]);
  return screen?.default;
}

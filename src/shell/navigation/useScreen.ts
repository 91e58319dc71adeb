import { holdStartUp } from '@kelvra/platform';
import { useEffect, useState } from 'react';
import type { RouteEntry, ScreenModule } from '../routeTable';

const loaded = new WeakMap<RouteEntry, ScreenModule>();

export const isLoaded = (entry: RouteEntry): boolean => loaded.has(entry);

/** Preloads the route's screen, so that its page renders at once. */
export async function loadScreen(entry: RouteEntry): Promise<ScreenModule> {
  const screen = loaded.get(entry) ?? (await holdStartUp(entry.screen()));
  loaded.set(entry, screen);
  return screen;
}

/**
 * The route's screen once it is there. One that can't be loaded throws when it renders, so that `PageGuard` treats both
 * alike. A page that has closed by then gets none: its models are gone while it slides out.
 */
export function useScreen(
  entry: RouteEntry,
  page: { isClosed(): boolean },
): ScreenModule['default'] | undefined {
  const [{ screen }, setState] = useState(() => ({ screen: loaded.get(entry) }));
  useEffect(() => {
    if (screen) return;
    let isMounted = true;
    const broken = (error: unknown): ScreenModule => ({
      default: () => {
        throw error;
      },
    });
    loadScreen(entry)
      .catch(broken)
      .then((screen) => isMounted && !page.isClosed() && setState({ screen }));
    return () => {
      isMounted = false;
    };
  }, [entry, screen, page]);
  return screen?.default;
}

/*
 * Reads dark mode from the host, again at each `appearanceChanged`; without a host it is light.
 */
import { useSyncExternalStore } from 'react';
import { events } from '../../host/events';

/**
 * Kept outside the hook, as a new function at each render would subscribe again.
 */
function subscribe(onChange: () => void): () => void {
  const subscription = events.addListener('appearanceChanged', onChange);
  return () => subscription.remove();
}

export const useIsDark = (): boolean =>
  useSyncExternalStore(subscribe, () => window.kelvraHost?.isDarkMode() ?? false);

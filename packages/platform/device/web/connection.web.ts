import { events } from '../../host/events';

export const isConnected = async (): Promise<boolean> => window.kelvraHost?.isOnline() ?? navigator.onLine;

/** Calls `listener` each time the phone has a network again, as long as the bundle runs. */
export function onReconnect(listener: () => void): void {
  window.addEventListener('online', listener);
  events.addListener('reconnected', listener);
}

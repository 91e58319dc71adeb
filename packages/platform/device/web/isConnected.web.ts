/**
 * Asks the host first, and the browser where there is no host.
 */
export const isConnected = async (): Promise<boolean> => window.kelvraHost?.isOnline() ?? navigator.onLine;

/** Whether the phone has a network. */
export const isConnected = async (): Promise<boolean> => window.kelvraHost?.isOnline() ?? navigator.onLine;

/** What the host's phone says of its notch; a browser knows of none. */
export const topInset = (): number => window.kelvraHost?.statusBarHeight ?? 0;

/**
 * Display times in milliseconds before a toast starts to fade; `PreToast` defaults to the short
 * one.
 */
export const DURATION = { LENGTH_LONG: 2000, LENGTH_SHORT: 1000 } as const;

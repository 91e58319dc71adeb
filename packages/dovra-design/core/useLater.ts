import { useDeferredValue } from 'react';

/** False in the first render only. What is out of sight waits for the second, so that the rest shows sooner. */
export const useLater = (): boolean => useDeferredValue(true, false);

import { vi } from 'vitest';

/** Waits until the check holds. Generous, since all test files share the machine. */
export const eventually = <T>(check: () => T | Promise<T>): Promise<T> => vi.waitFor(check, 5000);

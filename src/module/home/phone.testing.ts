import { startHost, type TestHostOptions } from '@sandbox/testing';
import { onTestFinished, vi } from 'vitest';

/** `startHost` for the home bundle; restores the test's spies afterwards. */
export function openPhone(options: TestHostOptions = {}) {
  onTestFinished(() => void vi.restoreAllMocks());
  return startHost({ bundle: 'home', ...options });
}

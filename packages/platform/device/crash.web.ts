import { afterStartUp } from '../afterStartUp';
import { setting } from '../settings';
import type { CrashOptions } from './crash.types';
import { filters, recorded } from './crashContents';

let capture: ((error: unknown) => void) | undefined;

/** Reports crashes of this bundle from now on; does nothing without the endpoint's setting. */
export async function startCrashReports(options: CrashOptions): Promise<void> {
  const dsn = setting('crashDsn');
  if (!dsn) return;
  // The library waits for the first page; what goes wrong until then is kept for it.
  const early: unknown[] = [];
  const listening = new AbortController();
  capture = (error) => early.push(error);
  window.addEventListener('error', ({ error, message }) => early.push(error ?? message), listening);
  window.addEventListener('unhandledrejection', ({ reason }) => early.push(reason), listening);
  await afterStartUp();
  // Destructured so that the rest of the library is tree-shaken.
  const { breadcrumbsIntegration, captureException, init } = await import('@sentry/browser');
  listening.abort();
  init({
    ...options,
    dsn,
    debug: false,
    enabled: true,
    integrations: [breadcrumbsIntegration(recorded)],
    ...filters,
  });
  capture = captureException;
  for (const error of early) captureException(error);
}

/** For a failure that was caught, so that the crash reporter doesn't see it by itself. */
export function reportCrash(error: unknown): void {
  console.error(error);
  capture?.(error);
}

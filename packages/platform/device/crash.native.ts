import { setting } from '../settings';
import type { CrashOptions } from './crash.types';
import { filters, recorded } from './crashContents';
import { breadcrumbsIntegration, captureException, init } from './crashReporter';

/** Reports crashes of this bundle from now on; does nothing without the endpoint's setting. */
export async function startCrashReports(options: CrashOptions): Promise<void> {
  const dsn = setting('crashDsn');
  if (!dsn) return;
  init({
    ...options,
    dsn,
    debug: false,
    enabled: true,
    enableNative: true,
    // iOS would record each request a second time, with its query.
    enableNetworkBreadcrumbs: false,
    integrations: [breadcrumbsIntegration(recorded)],
    ...filters,
  });
}

/** For a failure that was caught, so that the crash reporter doesn't see it by itself. */
export function reportCrash(error: unknown): void {
  console.error(error);
  captureException(error);
}

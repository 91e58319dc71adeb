import { captureException, init } from '@sentry/react-native';
import { setting } from '../settings';
import type { CrashOptions } from './crash.types';
import { withoutQueries } from './withoutQueries';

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
    beforeSend: withoutQueries,
    beforeBreadcrumb: withoutQueries,
  });
}

/** For a failure that was caught, so that the crash reporter doesn't see it by itself. */
export function reportCrash(error: unknown): void {
  console.error(error);
  captureException(error);
}

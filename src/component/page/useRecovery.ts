import { useEffect } from 'react';
import { useNewest } from '@/services/bus/useNewest';
import { usePageScope } from './usePageScope';

/**
 * For what a page loads without `useLoad` or `useRefreshed`: lets the person's next tap or return run `load` when
 * that has failed. `findFailure` gives another object for each failure.
 */
export function useRecovery(load: () => unknown, findFailure: () => object | undefined): void {
  const scope = usePageScope();
  const newestLoad = useNewest(async () => load());
  const failure = useNewest(findFailure);
  useEffect(() => scope.keepWhole({ load: newestLoad, failure }), [scope, newestLoad, failure]);
}

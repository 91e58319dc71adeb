import type { LeavingNavigation } from '@/component/leavePage';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';

/** The page's one way out. `leave(report)` reports a result to the opener first; neither happens twice. */
export function useLeave(navigation: LeavingNavigation) {
  const scope = usePageScope();
  const leave = (report?: () => void) =>
    scope.leave(() => {
      report?.();
      leavePage(navigation);
    });
  return { scope, leave, back: () => leave() };
}

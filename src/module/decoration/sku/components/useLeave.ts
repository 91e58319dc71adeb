import { BackController, type BackNavigation } from '@/component/BackController';
import { usePageScope } from '@/component/page';

/** The page's one way out. `leave(report)` reports a result to the opener first; neither happens twice. */
export function useLeave(navigation: BackNavigation) {
  const scope = usePageScope();
  const leave = (report?: () => void) =>
    scope.leave(() => {
      report?.();
      BackController.back(navigation);
    });
  return { scope, leave, back: () => leave() };
}

import type { Navigation, Params } from 'pre_box';
import { type LeaveRule, type LeavingNavigation, leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { useBackPressed } from '@/component/useBackPressed';
import { useBackSwiped } from '@/component/useBackSwiped';

/** The decoration home hides the host's tab bar for the pages that it opens. */
export const backToOpener = (localFrom?: string): LeaveRule =>
  localFrom === 'HomePage' ? { tabBar: 'before' } : {};

interface BackProps {
  navigation: LeavingNavigation & Pick<Navigation, 'setParams'>;
  screenProps?: Params;
}

/** One way out for the title's arrow and the back key. The iPhone's swipe never leads further than one page back. */
export function useBack({ navigation, screenProps }: BackProps, rule?: LeaveRule): () => void {
  const scope = usePageScope();
  const leave = (to?: LeaveRule['to']) => () =>
    scope.leave(() => leavePage(navigation, { ...rule, to }, screenProps));
  const back = leave(rule?.to);
  useBackPressed(navigation, back);
  useBackSwiped(leave(rule?.to === 'pop' ? 'pop' : 'back'));
  return back;
}

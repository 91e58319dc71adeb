import type { Navigation, Params } from 'pre_box';
import { type LeaveRule, type LeavingNavigation, leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { useBackPressed } from '@/component/useBackPressed';

/** The decoration home hides the host's tab bar for the pages that it opens. */
export const backToOpener = (localFrom?: string): LeaveRule =>
  localFrom === 'HomePage' ? { tabBar: 'before' } : {};

interface BackProps {
  navigation: LeavingNavigation & Pick<Navigation, 'setParams'>;
  screenProps?: Params;
}

/** One way out for the title's arrow and the back key. */
export function useBack({ navigation, screenProps }: BackProps, rule?: LeaveRule): () => void {
  const scope = usePageScope();
  const back = () => scope.leave(() => leavePage(navigation, rule, screenProps));
  useBackPressed(navigation, back);
  return back;
}

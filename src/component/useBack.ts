import type { ScreenProps } from 'pre_box';
import { type LeaveRule, leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { useBackPressed } from '@/component/useBackPressed';

/** The decoration home hides the host's tab bar for the pages that it opens. */
export const backToOpener = (localFrom?: string): LeaveRule =>
  localFrom === 'HomePage' ? { tabBar: 'before' } : {};

/** One way out for the title's arrow and the back key. */
export function useBack<Params>(
  { navigation, screenProps }: ScreenProps<Params>,
  rule?: LeaveRule,
): () => void {
  const scope = usePageScope();
  const back = () => scope.leave(() => leavePage(navigation, rule, screenProps));
  useBackPressed(navigation, back);
  return back;
}

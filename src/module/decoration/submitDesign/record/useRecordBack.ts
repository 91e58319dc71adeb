import type { Navigation } from 'pre_box';
import type { LeavingNavigation } from '@/component/leavePage';
import { useBack } from '@/component/useBack';
import { useBackSwiped } from '@/component/useBackSwiped';

interface Opening {
  /** Opened after a submission: back leaves the bundle. */
  isBackToTop?: boolean;
  localFrom?: string;
}

/** The way back from a record, for the title's arrow and the phone's back key. */
export function useRecordBack(
  navigation: LeavingNavigation & Pick<Navigation, 'setParams'>,
  { isBackToTop, localFrom }: Opening,
): () => void {
  const back = useBack(
    { navigation },
    isBackToTop ? { to: 'host' } : { to: 'pop', tabBar: localFrom === 'HomePage' ? 'before' : undefined },
  );
  // After a submission its form lies below, and one page back would lead into it.
  useBackSwiped(back);
  return back;
}

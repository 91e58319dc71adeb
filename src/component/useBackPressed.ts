import type { Navigation } from 'pre_box';
import { useEffect, useRef } from 'react';

/** What the phone's back button does while the page is on top, in the bundles whose back rule asks the page. */
export function useBackPressed(navigation: Pick<Navigation, 'setParams'>, onBack: () => void): void {
  const newest = useRef(onBack);
  newest.current = onBack;
  const { setParams } = navigation;
  useEffect(() => setParams({ backPressed: () => newest.current() }), [setParams]);
}

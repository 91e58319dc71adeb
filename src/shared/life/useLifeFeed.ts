/*
 * Loads the home sections, then the posts, and offers one refresh for both.
 */
import { useRef, useState } from 'react';
import { useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { ask, orNone } from '@/services';
import { LifeService } from './LifeService';

const longestRefresh = 10_000;

/** The sections come first, and don't wait for the posts. */
export function useLifeFeed(querySource?: string) {
  const scope = usePageScope();
  const home = useLoad(() => ask(LifeService.queryLifeHomePage, null));
  const hasHome = Boolean(home.data);
  const posts = useLoad(async () => {
    // Skips the request until there are sections; the changed `hasHome` then runs this again.
    if (!hasHome) return [];
    const query = { page: 1, limit: 10, querySource };
    return orNone(ask(LifeService.queryShareHomeList, query), []);
  }, [hasHome]);

  const [isRefreshing, setIsRefreshing] = useState(false);
  const cancelTimer = useRef<() => void>(undefined);
  async function refresh() {
    setIsRefreshing(true);
    // A timer left from an earlier refresh would end this one's spinner too soon.
    cancelTimer.current?.();
    cancelTimer.current = scope.after(longestRefresh, () => setIsRefreshing(false));
    await home.refresh();
    setIsRefreshing(false);
    // Not awaited, so the spinner stops once the sections are in.
    void posts.refresh();
  }

  return {
    home: home.data ?? {},
    posts: posts.data ?? [],
    /** Succeeds once both requests have. */
    firstLoad: hasHome ? posts : home,
    isRefreshing,
    refresh,
  };
}

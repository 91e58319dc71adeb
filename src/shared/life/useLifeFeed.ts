import { useRef, useState } from 'react';
import { useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { ask } from '@/services';
import { LifeService } from './LifeService';
import type { ShareOrderPost } from './records';

const longestRefresh = 10_000;

export function useLifeFeed(querySource?: string) {
  const scope = usePageScope();
  const feed = useLoad(async () => {
    const home = await ask(LifeService.queryLifeHomePage, null);
    return {
      home,
      posts: await ask(LifeService.queryShareHomeList, { page: 1, limit: 10, querySource }).catch(
        () => undefined,
      ),
    };
  });
  const lastPosts = useRef<ShareOrderPost[]>([]);
  lastPosts.current = feed.data?.posts ?? lastPosts.current;
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = () => {
    setIsRefreshing(true);
    const cancel = scope.after(longestRefresh, () => setIsRefreshing(false));
    void feed.refresh().then(() => {
      cancel();
      setIsRefreshing(false);
    });
  };
  return { feed, posts: lastPosts.current, isRefreshing, refresh };
}

import { useEffect, useState } from 'react';
import type { Preloaded } from '@/component/load/preloaded';

/** Loads on mount, unless it was `preloaded`, and on every pull. A failure leaves the page as it is. */
export function useRefresh(load: () => Promise<void>, preloaded?: Preloaded<void>) {
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => void (preloaded?.take()?.response ?? load()).catch(() => {}), [load, preloaded]);
  async function onRefresh() {
    setRefreshing(true);
    await load().catch(() => {});
    setRefreshing(false);
  }
  return { refreshing, onRefresh };
}

import { useState } from 'react';
import { useRefreshed } from '@/component/load';

/** Loads on mount and on every pull. A failure leaves the page as it is. */
export function useRefresh(load: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);
  const reload = useRefreshed(load, [load]);
  async function onRefresh() {
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  }
  return { refreshing, onRefresh };
}

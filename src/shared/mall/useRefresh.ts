import { useEffect, useState } from 'react';

/** Loads on mount and on every pull. A failure leaves the page as it is. */
export function useRefresh(load: () => Promise<void>) {
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => void load().catch(() => {}), [load]);
  async function onRefresh() {
    setRefreshing(true);
    await load().catch(() => {});
    setRefreshing(false);
  }
  return { refreshing, onRefresh };
}

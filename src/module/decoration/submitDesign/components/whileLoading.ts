import { loadingToast } from '@/component/page';

/** Covers the page with the loading toast until the load ends. Returns the cleanup for the page's unmount. */
export function whileLoading(load: () => Promise<unknown>): () => void {
  let isShown = true;
  const stop = () => {
    if (isShown) loadingToast(false);
    isShown = false;
  };
  loadingToast(true);
  load().finally(stop);
  return stop;
}

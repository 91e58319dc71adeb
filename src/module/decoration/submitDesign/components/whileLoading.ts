import { Toast } from 'dovra-design';

/** Shows the loading toast until the load ends. Returns the cleanup for the page's unmount. */
export function whileLoading(load: () => Promise<unknown>): () => void {
  let isShown = true;
  const stop = () => {
    if (isShown) Toast.stop();
    isShown = false;
  };
  Toast.loading();
  load().finally(stop);
  return stop;
}

import type { HomeView } from '../HomeView';

/** Shows the loading overlay, which prevents a double submit. */
export function updateLoadingStatus(page: HomeView, preLoadingVisible: boolean): void {
  if (preLoadingVisible) page.refs.preloading?.startAnimation();
  else page.refs.preloading?.stopAnimation();
  page.update({ preLoadingVisible });
}

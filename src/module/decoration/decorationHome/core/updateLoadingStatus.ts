import type { HomeView } from '../HomeView';

/** Covers the page while something is being done that must not be done twice. */
export function updateLoadingStatus(page: HomeView, preLoadingVisible: boolean): void {
  if (preLoadingVisible) page.refs.preloading?.startAnimation();
  else page.refs.preloading?.stopAnimation();
  page.update({ preLoadingVisible });
}

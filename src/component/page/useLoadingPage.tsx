import { useEffect, useRef } from 'react';
import { type ChangingPage, useChangingPage } from './ChangingPage';
import { PageLoading } from './views/PageLoading';

export interface LoadingPage<State> extends ChangingPage<State> {
  /** Set while the loading view is mounted. */
  loading?: Pick<PageLoading, 'processWrongCode'> | null;
}

/** A calling page whose action runs on mount, and again from the loading view's retry. */
export function useLoadingPage<State extends object>(
  initial: State,
  load: (page: LoadingPage<State>) => void,
) {
  const page: LoadingPage<State> = useChangingPage(initial);
  const newest = useRef(load);
  newest.current = load;
  useEffect(() => void newest.current(page), [page]);
  const keep = (view: PageLoading | null) => {
    page.loading = view;
  };
  return { page, loadingView: <PageLoading ref={keep} refreshListener={() => load(page)} /> };
}

import type { ChangingPage, PageViews } from '@/component/page';

/** A calling page that may show a `PageLoading` while it waits. */
export type LoadingPage<State> = ChangingPage<State> & { refs?: Pick<PageViews, 'loading'> };

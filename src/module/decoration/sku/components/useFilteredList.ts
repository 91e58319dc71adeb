import { Toast } from 'dovra-design';
import { useEffect, useState } from 'react';
import {
  initialList,
  type ListPage,
  type PagedState,
  type Pager,
  pagedList,
} from '@/component/list/pagedList';
import { usePageScope } from '@/component/page';
import { failText } from '@/services';

export const pageSize = 10;

interface Answer<Row, Query> {
  query: Query;
  pager: Pager<Row>;
  state: PagedState<Row>;
}

/**
 * A paged list under sort and filter menus. A new query empties the list at once, and a failure brings its rows
 * back together with their query. `fetchPage` is read once.
 */
export function useFilteredList<Row, Query>(
  fetchPage: (pageNo: number, query: Query) => Promise<ListPage<Row>>,
  firstQuery: Query,
) {
  const scope = usePageScope();
  const [{ ask, toast }] = useState(() => {
    let isToastShown = false;
    const toast = (shouldShow: boolean) => {
      if (shouldShow) Toast.loading();
      else if (isToastShown) Toast.stop();
      isToastShown = shouldShow;
    };

    let newest: Pager<Row>;
    let arrived: Answer<Row, Query> | undefined;
    function show(answer: Answer<Row, Query>): void {
      newest = answer.pager;
      if (!answer.state.isRefreshing) toast(false);
      setAnswer(answer);
    }

    function ask(query: Query): Answer<Row, Query> {
      let isNewest = true;
      const pager = pagedList<Row>((pageNo) => fetchPage(pageNo, query), {
        endsBy: { pageSize },
        scope,
        onChange(state) {
          isNewest = newest === pager;
          if (!isNewest) return;
          const answer = { query, pager, state };
          if (state.pagesLoaded) arrived = answer;
          if (state.status === 'loading')
            setAnswer(arrived ? { ...answer, state: { ...arrived.state, isRefreshing: true } } : answer);
          else show(arrived ? { ...arrived, state: arrived.pager.state } : answer);
        },
        onError: (error) => isNewest && Toast.info(failText(error)),
      });
      newest = pager;
      return { query, pager, state: initialList };
    }
    return { ask, toast };
  });
  const [{ query, pager, state }, setAnswer] = useState(() => ask(firstQuery));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a later query loads when it is asked
  useEffect(() => void pager.load(), []);
  useEffect(() => () => toast(false), [toast]);

  const apply = (change: Partial<Query>) => void ask({ ...query, ...change }).pager.load();
  const { retry, refresh, loadMore } = pager;
  return {
    list: { ...state, data: state.isRefreshing ? initialList.data : state.data, retry, refresh, loadMore },
    query,
    apply,
    /** With the loading toast until the list has arrived or failed. */
    applyFilter(change: Partial<Query>) {
      toast(true);
      apply(change);
    },
  };
}

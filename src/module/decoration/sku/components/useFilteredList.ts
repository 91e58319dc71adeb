import { Toast } from 'dovra-design';
import { useEffect, useState } from 'react';
import { initialList, type ListPage, type PagedState, pagedList } from '@/component/list/pagedList';
import { usePageScope } from '@/component/page';
import { failText } from '@/services';

export const pageSize = 10;

/**
 * A paged list under sort and filter menus. A new query empties the list at once, and a failure brings
 * its rows back. `fetchPage` is read once.
 */
export function useFilteredList<Row, Query>(
  fetchPage: (pageNo: number, query: Query) => Promise<ListPage<Row>>,
  firstQuery: Query,
) {
  const scope = usePageScope();
  const [state, setState] = useState<PagedState<Row>>(initialList);
  const [query, setQuery] = useState(firstQuery);
  const [{ pager, toast }] = useState(() => {
    let isShown = false;
    const toast = (shouldShow: boolean) => {
      if (shouldShow) Toast.loading();
      else if (isShown) Toast.stop();
      isShown = shouldShow;
    };
    const pager = pagedList(fetchPage, {
      endsBy: { pageSize },
      scope,
      onChange(next) {
        if (!next.isRefreshing) toast(false);
        setState(next);
      },
      onError: (error) => Toast.info(failText(error)),
    });
    return { pager, toast };
  });
  useEffect(() => void pager.replace(query), [pager, query]);
  useEffect(() => () => toast(false), [toast]);

  const apply = (change: Partial<Query>) => setQuery((old) => ({ ...old, ...change }));
  const { retry, refresh, loadMore } = pager;
  return {
    list: { ...state, data: state.isRefreshing ? initialList.data : state.data, retry, refresh, loadMore },
    query,
    apply,
    /** Covers the screen until the list has arrived or failed. */
    applyFilter(change: Partial<Query>) {
      toast(true);
      apply(change);
    },
  };
}

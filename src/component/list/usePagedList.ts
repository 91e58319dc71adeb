import { type DependencyList, useRef } from 'react';
import { useOwned } from '../load/useOwned';
import { type ListPage, type PagedState, type Pager, type PagingOptions, pagedList } from './pagedList';

export type PagedRows<Row> = PagedState<Row> & Pick<Pager<Row>, 'retry' | 'refresh' | 'loadMore' | 'setData'>;

/**
 * Loads the first page on mount, and starts over whenever `deps` change.
 *
 *     const cases = usePagedList((pageNo) => fetchCases(pageNo, style), [style], { endsBy: 'totalPage' });
 *     <LoadView {...cases}>{() => <RefreshListView {...listProps(cases)} renderItem={renderCase} />}</LoadView>
 */
export function usePagedList<Row>(
  fetchPage: (pageNo: number) => Promise<ListPage<Row>>,
  deps: DependencyList,
  options: PagingOptions<Row>,
): PagedRows<Row> {
  const latest = useRef({ fetchPage, options });
  latest.current = { fetchPage, options };
  const { state, retry, refresh, loadMore, setData } = useOwned<PagedState<Row>, Pager<Row>>(
    (owner) =>
      pagedList((pageNo) => latest.current.fetchPage(pageNo), {
        ...options,
        ...owner,
        onError: (error) => latest.current.options.onError?.(error),
      }),
    deps,
  );
  return { ...state, retry, refresh, loadMore, setData };
}

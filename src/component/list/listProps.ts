import type { PagedState } from './pagedList';
import type { LoadState } from './RefreshFlatList';

/** What `usePagedList` returns. A class screen or a model's screen passes `{ ...state, refresh, loadMore }`. */
type Paged<Row> = PagedState<Row> & { refresh(): void; loadMore(): void };

/** For `PreListView`. */
export const plainListProps = <Row>({ data, refresh, loadMore }: Paged<Row>) => ({
  data,
  onRefresh: () => refresh(),
  onEndReached: () => loadMore(),
});

/** For `RefreshListView`, the usual view of a paged list. */
export const listProps = <Row>(list: Paged<Row>) => ({
  ...plainListProps(list),
  refreshing: list.isRefreshing,
  hasMore: list.hasMore,
  loadMore: list.isLoadingMore,
});

/** For the UI kit's `FlatList`. */
export const flatListProps = <Row>(list: Paged<Row>) => ({
  ...plainListProps(list),
  noRefresh: !list.isRefreshing,
});

/** For `KVListView`. */
export const kvListProps = <Row>({ data, refresh, loadMore }: Paged<Row>) => ({
  dataSource: data,
  refresh: () => refresh(),
  loadMore: () => loadMore(),
});

function loadStateOf({ status, hasMore, didLoadMoreFail, isRefreshing }: PagedState<unknown>): LoadState {
  if (status === 'success') {
    if (didLoadMoreFail) return 'moreError';
    return hasMore ? 'hasData' : 'noMore';
  }
  if (status === 'loading' || isRefreshing) return 'loading';
  return status === 'no_data' ? 'empty' : 'error';
}

/** For `RefreshFlatList`, which has its own loading, empty and error views and so needs no `LoadView`. */
export const refreshFlatListProps = <Row>(list: Paged<Row>) => ({
  content: { state: loadStateOf(list), rows: list.data },
  onPullRelease: () => list.refresh(),
  onEndReached: () => list.loadMore(),
});

import type { PagedState } from './pagedList';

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

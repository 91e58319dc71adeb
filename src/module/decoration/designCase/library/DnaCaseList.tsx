/*
 * Renders design cases as a paged list that can be refreshed and loads further pages up to the
 * total the server reports. Its paging state lives in the list hook, and its rows get the collect
 * handler and the ids they need. Collection changes arrive over the event bus and are written into
 * the loaded rows, so they show without a new request.
 */
import { Dimens, PageContainer, RefreshListView, type RefreshListViewProps } from 'dovra-design';
import { useCallback } from 'react';
import { View } from 'react-native';
import { listProps } from '@/component/list/listProps';
import { usePagedList } from '@/component/list/usePagedList';
import { usePageScope } from '@/component/page';
import { type Id, sameId } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import type { BoardQuery } from '../../submitDesign/api/DemandApi';
import type { DnaCaseItem } from '../DnaCaseItem';
import { DnaCaseLibraryAction } from './DnaCaseLibraryAction';
import { DnaCaseRow } from './DnaCaseRow';

/**
 * The parts of the scroll view that the hosting page may set, passed on untouched.
 */
type ScrollProps = Pick<
  RefreshListViewProps<DnaCaseItem>,
  'ListHeaderComponent' | 'onScroll' | 'onScrollBeginDrag'
>;

interface DnaCaseListProps extends ScrollProps {
  query: BoardQuery;
  orderId?: Id;
  storeId?: Id;
  /** Asks again for what the page itself lacks. */
  onRetry?(): void;
}

/** The paged cases of the library and of a store. Another query starts the list over. */
export function DnaCaseList({ query, orderId, storeId, onRetry, ...scroll }: DnaCaseListProps) {
  const { tenantId } = query;
  const scope = usePageScope();
  // The query is compared by its JSON text, because the library page builds a new query object on
  // each render; comparing by identity would start the list over each time.
  const list = usePagedList(
    (pageNo) => DnaCaseLibraryAction.getProductBoard(pageNo, query),
    [JSON.stringify(query)],
    {
      endsBy: 'totalPage',
      ignoresEmptyRefresh: true,
    },
  );
  // The matching row is replaced by a copy with the new state, and the other rows keep their
  // identity. An id that is not loaded changes nothing.
  useEvent('dnaCollectChanged', ({ dnaId, userCollect }) =>
    list.setData((rows) => rows.map((row) => (sameId(row.productId, dnaId) ? { ...row, userCollect } : row))),
  );

  const collect = useCallback(
    (item: DnaCaseItem) => DnaCaseLibraryAction.setCollectionState(scope, item),
    [scope],
  );
  // Stays the same function until one of these values changes; collect is memoized for that
  // reason.
  const renderItem = useCallback(
    ({ item, index }: { item: DnaCaseItem; index: number }) => (
      <DnaCaseRow data={item} clickCollectionPress={collect} {...{ index, orderId, storeId, tenantId }} />
    ),
    [collect, orderId, storeId, tenantId],
  );

  // The page's own data is asked for first, if it gave a handler, and then the list, without
  // waiting for either.
  const retry = () => {
    onRetry?.();
    void list.retry();
  };
  // A pull to refresh is ignored while a page or another refresh is loading. Rows are keyed by
  // position and not by case id.
  return (
    <RefreshListView
      {...listProps(list)}
      {...scroll}
      onRefresh={() => list.isLoadingMore || list.isRefreshing || list.refresh()}
      scrollEventThrottle={1}
      keyExtractor={(_, index) => String(index)}
      renderItem={renderItem}
      ListEmptyComponent={
        <View style={{ height: Dimens.p900 }}>
          <PageContainer indicator={list} onIndicatorPress={retry} />
        </View>
      }
    />
  );
}

/*
 * Joins a list, a refresh header and a paging footer into one component whose loading states
 * belong to the caller. Rows pass through an adapter to the underlying list, and the header exists
 * only when `onRefresh` is given. The footer puts the caller's own part first and the paging line
 * below it, whose text follows from `hasMore` and `loadMore`.
 */
import { type ReactNode, type RefObject, useCallback } from 'react';
import { type FlatList as PlatformList, StyleSheet, Text, View } from 'react-native';
import { LoadingPicture } from '../picture/LoadingPicture';
import { Dimens } from '../resources/Dimens';
import { drawPart, List, type ListProps } from './List';
import { RefreshLayout } from './RefreshLayout';

/**
 * The omitted props return below in another shape: `renderItem` takes one object instead of two
 * arguments, and `flatListRef` stands in for `ref`.
 */
export interface RefreshListViewProps<T> extends Omit<ListProps<T>, 'renderRow' | 'onRefresh' | 'ref'> {
  renderItem?: (row: { item: T; index: number }) => ReactNode;
  /**
   * Defaults to false, not undefined, so the header is always controlled: a pull keeps it open
   * only if the caller then sets this to true.
   */
  refreshing?: boolean;
  onRefresh?: () => void;
  /** More pages exist. Absent in a list without pages, which has no footer of its own. */
  hasMore?: boolean;
  /** A page is being loaded. */
  loadMore?: boolean;
  flatListRef?: RefObject<PlatformList<T> | null>;
}

/** A paged list with pull to refresh and a load-more footer. */
export function RefreshListView<T>({
  renderItem,
  refreshing = false,
  onRefresh,
  hasMore,
  loadMore,
  ListFooterComponent,
  flatListRef,
  ...props
}: RefreshListViewProps<T>) {
  // An empty or missing list shows no paging line, even when `hasMore` is given.
  const hasRows = Boolean(props.data?.length);
  // Keeps its identity as long as `renderItem` does; an inline `renderItem` gives the list a new
  // row builder on each render.
  const renderRow = useCallback((item: T, index: number) => renderItem?.({ item, index }), [renderItem]);
  return (
    <List
      {...props}
      ref={flatListRef}
      renderRow={renderRow}
      refreshControl={
        onRefresh ? (
          <RefreshLayout
            headerStyle={RefreshLayout.HeaderStyles.GIF}
            refreshing={refreshing}
            onRefresh={onRefresh}
          />
        ) : undefined
      }
      ListFooterComponent={
        <>
          {drawPart(ListFooterComponent)}
          {hasRows && hasMore !== undefined ? (
            <PageFooter isBusy={hasMore && loadMore} hasMore={hasMore} />
          ) : null}
        </>
      }
    />
  );
}

function PageFooter({ isBusy, hasMore }: { isBusy?: boolean; hasMore: boolean }) {
  // Used only while more pages exist; with `hasMore` false the closing text wins, and `isBusy` is
  // false as well.
  const more = isBusy ? '正在加载…' : '上拉加载更多';
  return (
    <View style={styles.footer}>
      {isBusy ? <LoadingPicture size={Dimens.p48} /> : null}
      <Text style={styles.text}>{hasMore ? more : '没有更多了'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: Dimens.p100 },
  text: { marginHorizontal: Dimens.p12, fontSize: Dimens.p24, color: '#8D8B8A' },
});

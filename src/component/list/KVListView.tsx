import { RefreshLayout } from 'dovra-design';
import { List, StaticRow } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { RefreshFlatList, type RefreshFlatListProps } from './RefreshFlatList';

interface SharedProps {
  /** The user has pulled the list down. */
  refresh?: () => void;
  /** The end of the list comes near. */
  loadMore?: () => void;
  ref?: Ref<KVListView>;
}

interface RowListProps<T>
  extends SharedProps,
    Pick<FlatListProps<T>, 'style' | 'contentContainerStyle' | 'onLayout' | 'onTouchStart'> {
  type?: 'list';
  dataSource?: readonly T[] | null;
  renderRow: (row: T, sectionId: string, rowId: string, highlight: () => void) => ReactNode;
  renderHeader?: () => ReactNode;
  renderFooter?: () => ReactNode;
  /** Replaces the line under each row. */
  renderItemSeprator?: (sectionId: string, rowId: number) => ReactNode;
  itemSeprator?: boolean | 0;
  isHideRefresh?: boolean;
  /** How many rows are rendered at first. */
  initialListSize?: number;
  /** Accepted for screens that pass it; the ref reaches the inner list without it. */
  modalRef?: string;
}

/** The rows come through `_listRef`. */
interface PagedListProps<T> extends SharedProps {
  type: 'flat_list';
  renderRow: RefreshFlatListProps<T>['renderItem'];
}

type KVListViewProps<T> = RowListProps<T> | PagedListProps<T>;

export interface KVListView {
  scrollTo(options: { x?: number; y?: number; animated?: boolean }): void;
  // biome-ignore lint/suspicious/noExplicitAny: a handle cannot know the rows of the list that it belongs to
  _listRef: RefreshFlatList<any> | null;
}

const SECTION = 's1';
/** Lines don't change their look beside a highlighted row. */
const highlight = () => {};

const emptyStrip = <View style={PreStyles.paddingTop} />;

/** The list of most older pages. A row re-renders only when its object changes identity. */
export function KVListView<T>({ ref, ...props }: KVListViewProps<T>) {
  const list = useRef<FlatList<T>>(null);
  const pagedList = useRef<RefreshFlatList<T>>(null);
  useImperativeHandle(ref, () => ({
    scrollTo: ({ y = 0, animated }) => list.current?.scrollToOffset({ offset: y, animated }),
    get _listRef() {
      return pagedList.current;
    },
  }));

  if (props.type === 'flat_list') {
    const { renderRow, loadMore, refresh } = props;
    return (
      <RefreshFlatList
        ref={pagedList}
        ItemHeight={120}
        renderItem={renderRow}
        onEndReached={loadMore}
        onPullRelease={refresh}
      />
    );
  }

  const { dataSource, renderRow, renderItemSeprator, itemSeprator = true, loadMore } = props;
  const separator = (index: number) => {
    if (renderItemSeprator) return renderItemSeprator(SECTION, index);
    if (!itemSeprator) return null;
    const isLast = index === (dataSource?.length ?? 0) - 1;
    return (
      <View style={styles.separator}>
        <View style={[styles.line, !isLast && styles.indented]} />
      </View>
    );
  };
  return (
    <List
      ref={list}
      data={dataSource}
      renderRow={(row, index) => (
        <>
          <StaticRow row={row} draw={(own: T) => renderRow(own, SECTION, String(index), highlight)} />
          {separator(index)}
        </>
      )}
      ListHeaderComponent={props.renderHeader ?? emptyStrip}
      ListFooterComponent={props.renderFooter}
      initialNumToRender={props.initialListSize}
      onEndReached={() => loadMore?.()}
      refreshControl={
        props.isHideRefresh ? undefined : <RefreshLayout refreshing={false} onRefresh={props.refresh} />
      }
      style={props.style}
      contentContainerStyle={props.contentContainerStyle}
      onLayout={props.onLayout}
      onTouchStart={props.onTouchStart}
    />
  );
}

const styles = StyleSheet.create({
  separator: { backgroundColor: PreColors.white },
  // A border, because browsers skip every other background that is half a pixel high.
  line: { borderBottomWidth: PreDimens.p1, borderBottomColor: PreColors.gray_dark_bg },
  indented: { marginLeft: PreDimens.p30 },
});

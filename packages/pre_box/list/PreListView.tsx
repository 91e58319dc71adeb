import { RefreshLayout } from 'dovra-design';
import { List, type ListPart } from 'dovra-design/core';
import { type ComponentType, type ReactNode, type Ref, useCallback } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

type Handlers = Pick<
  FlatListProps<never>,
  'onScroll' | 'onLayout' | 'onTouchStart' | 'onTouchMove' | 'style'
>;

export interface PreListViewProps<T, Extra> extends Handlers {
  data?: readonly T[] | null;
  renderRow?: (row: T, index: number, extraData: Extra) => ReactNode;
  /** The field of a row that holds its key. */
  keyProps?: string;
  /** A new value re-renders the rows. */
  extraData?: Extra;
  numColumns?: number;
  horizontal?: boolean;
  ListHeaderComponent?: ListPart;
  ListFooterComponent?: ListPart;
  ListEmptyComponent?: ListPart;
  ItemSeparatorComponent?: ComponentType | null;
  onEndReached?: () => void;
  onRefresh?: () => void;
  /** The list cannot be pulled, even with `onRefresh`. */
  noRefresh?: boolean;
  ref?: Ref<FlatList<T>>;
}

/** A list without paging or status texts. */
export function PreListView<T, Extra = object>({
  renderRow,
  keyProps = 'id',
  extraData,
  numColumns = 1,
  onEndReached,
  onRefresh,
  noRefresh = false,
  ...props
}: PreListViewProps<T, Extra>) {
  const draw = useCallback(
    (row: T, index: number) => renderRow?.(row, index, extraData ?? ({} as Extra)),
    [renderRow, extraData],
  );
  const keyOf = (row: T, index: number) => {
    const key = (row as Record<string, unknown> | null)?.[keyProps];
    return key == null ? `#${index}` : String(key);
  };
  return (
    <List
      {...props}
      // FlatList can't change `numColumns` without remounting.
      key={numColumns}
      numColumns={numColumns}
      extraData={extraData}
      renderRow={draw}
      keyExtractor={keyOf}
      initialNumToRender={5}
      // Else the first tap on a row below a search field only hides the keyboard.
      keyboardShouldPersistTaps="handled"
      onEndReached={() => onEndReached?.()}
      onEndReachedThreshold={0.3}
      showsHorizontalScrollIndicator={false}
      refreshControl={
        onRefresh && !noRefresh ? <RefreshLayout refreshing={false} onRefresh={onRefresh} /> : undefined
      }
    />
  );
}

/*
 * Holds the rows and the paging state of a list and draws the view that belongs to the state.
 * Pages are requested through `onEndReached` and `onPullRelease`; the parent answers through the
 * ref, and `show` stores the answer and redraws. The list starts in 'loading' without requesting
 * anything, so the parent has to deliver the first page unasked.
 */
import { List, type ListProps, Press } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
  useImperativeHandle,
  useReducer,
  useRef,
} from 'react';
import { ActivityIndicator, type FlatList, StyleSheet, Text, View } from 'react-native';

/**
 * 'loading', 'empty' and 'error' take the place of the list; the other states only choose its
 * footer. 'hasData' follows a first page and 'loadingMore' a further one, and both show the busy
 * footer.
 */
type LoadState = 'loading' | 'empty' | 'error' | 'hasData' | 'loadingMore' | 'noMore' | 'moreError';

export interface RefreshFlatListProps<T>
  extends Omit<ListProps<T>, 'renderRow' | 'renderItem' | 'onEndReached' | 'ref'> {
  /** Every row is as high as this. */
  ItemHeight: number;
  /**
   * Should keep its identity between renders, since the memoized row renderer changes with it.
   */
  renderItem: (record: { item: T; index: number }) => ReactNode;
  /** Requests the next page: respond with `addData` or `setError`. */
  onEndReached?: () => void;
  /** Requests the first page again: respond with `setData` or `setError`. */
  onPullRelease?: () => void;
  renderLoading?: ReactElement;
  /**
   * Replaces the built-in text together with its press, so a custom view offers a retry only by
   * calling `reloadData` through the ref. The same holds for `renderError`, and for
   * `renderMoreError` with `resumeMoreDataFromError`.
   */
  renderEmpty?: ReactElement;
  renderError?: ReactElement;
  renderMore?: ReactElement;
  renderNoMore?: ReactElement;
  renderMoreError?: ReactElement;
  ref?: Ref<RefreshFlatList<T>>;
}

export interface RefreshFlatList<T> extends Pick<FlatList<T>, 'scrollToOffset' | 'scrollToEnd'> {
  /**
   * Replaces all rows; an empty array shows the empty view.
   */
  setData(rows: readonly T[]): void;
  /** One more page; an empty one ends the list. */
  addData(rows: readonly T[]): void;
  /**
   * With rows held, they stay and the footer reports the failure; without any, the error view
   * fills the area.
   */
  setError(): void;
  /**
   * Shows the loading view and requests the first page. The old rows stay held until `setData`, so
   * a `setError` in answer brings them back with the failure footer.
   */
  reloadData(): void;
  resumeMoreDataFromError(): void;
}

/** A list that shows its paging state; the parent loads the pages and reports the results through the ref. */
export function RefreshFlatList<T>({
  ItemHeight,
  renderItem,
  onEndReached,
  onPullRelease,
  renderLoading,
  renderEmpty,
  renderError,
  renderMore,
  renderNoMore,
  renderMoreError,
  ref,
  ...rest
}: RefreshFlatListProps<T>) {
  // Null while a full view stands in for the list; scrolling through the ref then does nothing.
  const list = useRef<FlatList<T>>(null);
  // A ref instead of state, because a retry leaves the footer unchanged until the parent reports a result.
  const held = useRef<{ state: LoadState; rows: readonly T[] }>({ state: 'loading', rows: [] }).current;
  // Changing `held` renders nothing by itself; counting up does.
  const [, redraw] = useReducer((drawings: number) => drawings + 1, 0);

  const renderRow = useCallback((item: T, index: number) => renderItem({ item, index }), [renderItem]);

  // Without `rows` the held ones are kept, which `setError` relies on.
  const show = (state: LoadState, rows = held.rows) => {
    Object.assign(held, { state, rows });
    redraw();
  };
  const reloadData = () => {
    // Set before the request, because the parent may answer within the callback and its state must
    // not be overwritten by 'loading'.
    held.state = 'loading';
    onPullRelease?.();
    redraw();
  };
  const resumeMoreDataFromError = () => {
    // Comes first for the same reason as in `reloadData`.
    held.state = 'loadingMore';
    onEndReached?.();
  };
  // Without a dependency list the handle is renewed on each render, so its methods call the
  // parent's latest callbacks.
  useImperativeHandle(ref, () => ({
    setData: (rows) => show(rows.length ? 'hasData' : 'empty', rows),
    // 20 held rows and a page of 10 give 30 and 'loadingMore'; an empty page keeps the 20 and
    // gives 'noMore'. The new array lets the list notice the change.
    addData: (rows) => show(rows.length ? 'loadingMore' : 'noMore', [...held.rows, ...rows]),
    setError: () => show(held.rows.length ? 'moreError' : 'error'),
    reloadData,
    resumeMoreDataFromError,
    scrollToOffset: (place) => list.current?.scrollToOffset(place),
    scrollToEnd: (params) => list.current?.scrollToEnd(params),
  }));

  const reload = (text: string) => (
    <Press onPress={reloadData} pressedStyle={styles.pressed}>
      <Text style={PreStyles.tvNormalGray}>{text}</Text>
    </Press>
  );
  const busyFoot = renderMore ?? <View style={[styles.foot, styles.busy]}>{spinner}</View>;
  // The Record type demands a view for each state, so a state added to `LoadState` doesn't compile
  // without one.
  const views: Record<LoadState, ReactElement> = {
    loading: renderLoading ?? spinner,
    empty: renderEmpty ?? reload('数据为空, 点击重新加载'),
    error: renderError ?? reload(failure),
    hasData: busyFoot,
    loadingMore: busyFoot,
    noMore: renderNoMore ?? (
      <View style={[styles.foot, styles.end]}>
        <Text style={PreStyles.tvNormalGray}>没有更多了</Text>
      </View>
    ),
    moreError: renderMoreError ?? (
      <Press
        onPress={resumeMoreDataFromError}
        pressedStyle={styles.pressed}
        style={[styles.foot, styles.end]}
      >
        <Text style={PreStyles.tvNormalGray}>{failure}</Text>
      </Press>
    ),
  };
  const { state, rows } = held;
  const view = views[state];
  if (state === 'loading' || state === 'empty' || state === 'error') {
    return <View style={styles.full}>{view}</View>;
  }
  // Fixed heights spare the list measuring: at an `ItemHeight` of 120, row 10 starts at 1200.
  // Props in `rest` can override those before them, but not `ref` and `renderRow`, which come
  // after.
  return (
    <List
      data={rows}
      getItemLayout={(_, index) => ({ length: ItemHeight, offset: ItemHeight * index, index })}
      ListFooterComponent={view}
      onEndReached={() => onEndReached?.()}
      {...rest}
      ref={list}
      renderRow={renderRow}
    />
  );
}

const spinner = <ActivityIndicator size="large" color={PreColors.light_orange} />;
/**
 * Serves both failures, though the press differs: a failed first page reloads, a failed further
 * page is requested again.
 */
const failure = '网络错误, 点击重新加载';

const styles = StyleSheet.create({
  full: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: PreColors.white },
  pressed: { backgroundColor: 'rgba(34, 26, 38, 0.1)' },
  foot: { alignItems: 'center', justifyContent: 'center', borderTopWidth: 1, borderTopColor: '#CED0CE' },
  busy: { paddingVertical: 10 },
  end: { height: 50 },
});

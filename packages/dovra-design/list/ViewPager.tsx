/*
 * Adapts a list of items to the pager, which knows only a count and indexes. Each index is turned
 * back into its item for `renderItem`, and the callbacks are passed on under the pager's names.
 * Looping, locking and the first page go through unchanged.
 */
import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pager } from './Pager';

export interface ViewPagerProps<T> {
  /**
   * Null or undefined gives a pager with no pages.
   */
  dataSource?: readonly T[] | null;
  renderItem?: (page: { item: T; index: number }) => ReactNode;
  initialPage?: number;
  /** ms between automatic page turns, 0 for none. */
  autoScroll?: number;
  loop?: boolean;
  /** Only `setPage` turns the pages. */
  locked?: boolean;
  onPageSelected?: (index: number) => void;
  onPageClick?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ViewPager>;
}

/**
 * Shares its name with the component below, so one import serves both as the element and as the
 * type of its ref.
 */
export type ViewPager = Pager;

/** A carousel over a list of pages. */
export function ViewPager<T>({
  dataSource,
  renderItem,
  autoScroll,
  onPageSelected,
  onPageClick,
  ...props
}: ViewPagerProps<T>) {
  const pages = dataSource ?? [];
  return (
    <Pager
      {...props}
      count={pages.length}
      autoTurn={autoScroll}
      renderPage={(index) => renderItem?.({ item: pages[index]!, index })}
      onPage={onPageSelected}
      onPagePress={onPageClick}
    />
  );
}

import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import type { FlatList as PlatformList } from 'react-native';
import { List, type ListProps } from './List';
import { RefreshLayout } from './RefreshLayout';

export interface FlatListProps<T> extends Omit<ListProps<T>, 'onRefresh' | 'refreshing' | 'onEndReached'> {
  data?: readonly T[] | null;
  /** Renders a row from the element itself and its position. */
  renderRow?: (item: T, index: number) => ReactNode;
  /** Enables pull to refresh. */
  onRefresh?: () => void;
  /** False from the pull until the new data are there. */
  noRefresh?: boolean;
  onEndReached?: () => void;
  ref?: Ref<PlatformList<T>>;
}

/** A failed reload never notifies the list; after this time it can be pulled again. */
const longestRefresh = 10_000;

/** Many pages build a new array on each render, so compare the rows and not the array. */
const hasSameRows = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((row, index) => row === b[index]);

export function FlatList<T>({ onRefresh, noRefresh, onEndReached, ...props }: FlatListProps<T>) {
  const { data } = props;
  const [isBusy, setIsBusy] = useState(false);

  const before = useRef({ data, noRefresh });
  useEffect(() => {
    const { data: oldData, noRefresh: wasDone } = before.current;
    before.current = { data, noRefresh };
    if (!hasSameRows(data ?? [], oldData ?? []) || (noRefresh && !wasDone)) setIsBusy(false);
  }, [data, noRefresh]);
  useEffect(() => {
    if (!isBusy) return;
    const timer = setTimeout(() => setIsBusy(false), longestRefresh);
    return () => clearTimeout(timer);
  }, [isBusy]);

  const pull = () => {
    setIsBusy(true);
    onRefresh?.();
  };
  return (
    <List
      {...props}
      onEndReached={() => onEndReached?.()}
      refreshControl={onRefresh ? <RefreshLayout refreshing={isBusy} onRefresh={pull} /> : undefined}
    />
  );
}

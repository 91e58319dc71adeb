import { StaticRow } from 'dovra-design/core';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface PreWebListViewProps<T> {
  dataSource?: readonly T[] | null;
  renderRow?: (row: T) => ReactNode;
  renderHeader?: () => ReactNode;
  renderFooter?: () => ReactNode;
  horizontal?: boolean;
  /** The rows wrap as a grid. */
  girdViewStyle?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Accepted for screens that pass it; the ref reaches the inner list without it. */
  lvRef?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PreWebListView>;
}

export interface PreWebListView {
  scrollTo(options: { x?: number; y?: number; animated?: boolean }): void;
}

/** A short list. A row re-renders only when its object changes identity. */
export function PreWebListView<T>({
  dataSource,
  renderRow,
  renderHeader,
  renderFooter,
  horizontal = false,
  girdViewStyle = false,
  contentContainerStyle,
  style,
  ref,
}: PreWebListViewProps<T>) {
  const list = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollTo: (options) => list.current?.scrollTo(options) }), []);
  return (
    <ScrollView
      ref={list}
      horizontal={horizontal}
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={girdViewStyle ? styles.grid : contentContainerStyle}
    >
      {renderHeader?.()}
      {(dataSource ?? []).map((row, index) => (
        <StaticRow key={index} row={row} draw={renderRow} />
      ))}
      {renderFooter?.()}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
});

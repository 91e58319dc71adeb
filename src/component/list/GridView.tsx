/*
 * Turns the items into one flat array of draw functions, one for each section header and row,
 * which `List` calls to render its lines. Sections thus scroll as a single list. A plain array
 * counts as one section 's1' without a header; a record gives a section for each key.
 */
import { List } from 'dovra-design/core';
import { PreStyles } from 'pre_box';
import { Children, type ReactNode } from 'react';
import { type FlatListProps, StyleSheet, View } from 'react-native';

/**
 * Null is a filler cell behind the last item.
 */
type Row<T> = (T | null)[];

/**
 * The union ties the two props together: only with `fillIncompleteRow: true` must `renderItem`
 * accept null.
 */
type CellProps<T> =
  | { fillIncompleteRow?: false; renderItem: (item: T) => ReactNode }
  /** The last row is filled up with empty cells, rendered from null. */
  | { fillIncompleteRow: true; renderItem: (item: T | null) => ReactNode };

type GridViewProps<T> = CellProps<T> &
  Pick<FlatListProps<T>, 'style' | 'scrollEnabled' | 'automaticallyAdjustContentInsets'> & {
    /** The cells, or a record of sections with the cells of each. */
    items?: readonly T[] | Record<string, readonly T[]> | null;
    /**
     * Has to be at least 1, because the number of rows is a division by it.
     */
    itemsPerRow?: number;
    /**
     * Called only for a record, with the rows already cut and filled. A section without items
     * still gets its header.
     */
    renderSectionHeader?: (rows: Row<T>[], sectionId: string) => ReactNode;
    /**
     * Drawn below every row, the last included. `rowId` counts from '0' again in each section.
     */
    renderSeparator?: (sectionId: string, rowId: string) => ReactNode;
    renderFooter?: () => ReactNode;
    onEndReached?: () => void;
  };

/**
 * Seven items at three per row give ceil(7 / 3) = 3 rows of 3, 3 and 1 cells; filling adds two
 * nulls to the last.
 */
function toRows<T>(items: readonly T[], perRow: number, isFilled: boolean): Row<T>[] {
  const rows = Array.from(
    { length: Math.ceil(items.length / perRow) },
    (_, row): Row<T> => items.slice(row * perRow, (row + 1) * perRow),
  );
  const last = rows.at(-1);
  // `slice` has made a new array, so pushing leaves the caller's items untouched. Without items
  // there is no last row to fill.
  while (isFilled && last && last.length < perRow) last.push(null);
  return rows;
}

/** Lays its items out several to a row; the cells bring their own size. */
export function GridView<T>({
  items,
  itemsPerRow = 1,
  fillIncompleteRow,
  renderItem,
  renderSectionHeader,
  renderSeparator,
  renderFooter,
  onEndReached,
  automaticallyAdjustContentInsets = false,
  ...rest
}: GridViewProps<T>) {
  const drawCell = renderItem as (item: T | null) => ReactNode;
  // `Children.toArray` gives the cells keys, so the caller needn't. It also drops null results: a
  // filler drawn as null takes up no space.
  const drawRow = (row: Row<T>, sectionId: string, rowId: string) => (
    <>
      <View style={styles.row}>{Children.toArray(row.map((item) => drawCell(item)))}</View>
      {renderSeparator?.(sectionId, rowId)}
    </>
  );

  // Null or missing items give no sections and so an empty list.
  const sections: [id: string, items: readonly T[]][] = Array.isArray(items)
    ? [['s1', items]]
    : Object.entries(items ?? {});
  const lines = sections.flatMap(([id, cells]) => {
    const rows = toRows(cells, itemsPerRow, fillIncompleteRow === true);
    const head = Array.isArray(items) ? [] : [() => renderSectionHeader?.(rows, id)];
    return [...head, ...rows.map((row, index) => () => drawRow(row, id, String(index)))];
  });
  return (
    <List
      {...rest}
      data={lines}
      renderRow={drawLine}
      ListFooterComponent={renderFooter}
      onEndReached={() => onEndReached?.()}
      automaticallyAdjustContentInsets={automaticallyAdjustContentInsets}
    />
  );
}

/**
 * Kept outside the component so that its identity stays the same between renders.
 */
const drawLine = (draw: () => ReactNode) => draw();

const styles = StyleSheet.create({ row: { ...PreStyles.row, alignItems: 'flex-start' } });

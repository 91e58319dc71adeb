import { List, type ListProps } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface CardGridProps<Item> extends Omit<ListProps<Item>, 'renderRow'> {
  renderCard(item: Item, index: number): ReactNode;
}

/** Cards in rows of two, each towards its outer edge. */
export function CardGrid<Item>({ renderCard, numColumns = 2, ...list }: CardGridProps<Item>) {
  const renderRow = (item: Item, index: number) => (
    <View style={[styles.cell, numColumns > 1 && (index % 2 ? styles.right : styles.left)]}>
      <View>{renderCard(item, index)}</View>
    </View>
  );
  return (
    <List
      key={numColumns}
      numColumns={numColumns}
      renderRow={renderRow}
      showsVerticalScrollIndicator={false}
      {...list}
    />
  );
}

const half = { width: PreDimens.fill_width / 2 };

const styles = StyleSheet.create({
  cell: { paddingTop: PreDimens.p32 },
  left: { ...half, alignItems: 'flex-start', paddingLeft: PreDimens.p30 },
  right: { ...half, alignItems: 'flex-end', paddingRight: PreDimens.p30 },
});

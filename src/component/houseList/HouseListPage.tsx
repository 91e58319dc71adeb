import { PreColors, PreDimens, PreListView } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type Load, LoadView } from '../load';
import { Title } from '../title/Title';
import { HouseCardComponent, type ListedHouse } from './HouseCardComponent';

interface HouseListConfig<House> {
  title: string;
  /** From `useLoad`, whose options decide what counts as empty and what a failure shows. */
  list: Load<House[]>;
  /** The header's text after the count. Every second piece is highlighted: ['套房产，请选择要查看', '合同', '的房产']. */
  words: readonly string[];
  isRepair?: boolean;
  canPull?: boolean;
  /** The text of the standard empty view. */
  emptyText?: string;
  /** While given, it replaces the whole body: an empty or failure view of the page's own. */
  placeholder?: ReactNode;
  onOpen(house: House): void;
  onBack(): void;
}

/** Lets an owner of several houses choose the one that the next page is about. */
export function HouseListPage<House extends ListedHouse>(config: HouseListConfig<House>) {
  const { title, list, words, isRepair, canPull, emptyText, placeholder, onOpen, onBack } = config;
  return (
    <View style={styles.page}>
      <Title title={title} onLeftClick={onBack} />
      {placeholder || (
        <LoadView {...list} emptyText={emptyText}>
          {(houses) => (
            <PreListView
              data={houses}
              onRefresh={canPull ? list.refresh : undefined}
              ListHeaderComponent={<CountLine pieces={['你名下有', String(houses.length), ...words]} />}
              renderRow={(house) => <HouseCardComponent data={house} isRepair={isRepair} onPress={onOpen} />}
              style={styles.list}
            />
          )}
        </LoadView>
      )}
    </View>
  );
}

const CountLine = ({ pieces }: { pieces: string[] }) => (
  <View style={styles.header}>
    <Text style={styles.words}>
      {pieces.map((piece, index) => (
        <Text key={piece} style={index % 2 === 1 && styles.highlight}>
          {piece}
        </Text>
      ))}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  list: { backgroundColor: PreColors.gray_five },
  header: {
    minHeight: PreDimens.p70,
    paddingHorizontal: PreDimens.p30,
    justifyContent: 'center',
    backgroundColor: PreColors.Orange.orange_12,
  },
  words: { fontSize: PreDimens.p26, color: PreColors.gray_two },
  highlight: { color: PreColors.Orange.orange_4 },
});

/*
 * Lays a single-choice list of filter options over the page, with a dimmed area below it. Pressing
 * an option reports it but doesn't close the sheet here; the parent decides that. The dimmed area
 * and the back key both go to onClose.
 */
import { Colors, Dimens, Icon } from 'dovra-design';
import { Press, useBackKey } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { FilterOption } from './filters';

interface DnaFilterOptionSheetProps {
  options: FilterOption[];
  /**
   * A position in options, not a filterId; handleFilterItem reports the same kind of number. A
   * position outside the list leaves each option unmarked.
   */
  itemIndex: number;
  handleFilterItem(index: number): void;
  onClose(): void;
}

export const DnaFilterOptionSheet = ({
  options,
  itemIndex,
  handleFilterItem,
  onClose,
}: DnaFilterOptionSheetProps) => {
  useBackKey(true, onClose);
  return (
    <View style={styles.layer}>
      <ScrollView style={styles.panel}>
        {options.map(({ filterId, filterName }, index) => (
          <Press
            key={`${filterId}/${filterName}`}
            role="radio"
            aria-label={filterName}
            aria-checked={index === itemIndex}
            onPress={() => handleFilterItem(index)}
            style={[PreStyles.rowCenter, styles.row]}
          >
            <Text style={[styles.name, index === itemIndex && styles.chosen]}>{filterName}</Text>
            {index === itemIndex && <Icon name="check" size={12} color={Colors.Gold} />}
          </Press>
        ))}
      </ScrollView>
      <Press aria-label="关闭筛选" onPress={onClose} style={styles.rest} />
    </View>
  );
};

/**
 * The layer starts at p100, the filter bar's full height, so the bar stays uncovered. The panel
 * doesn't grow, which leaves the remaining height to the closing area.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: Dimens.p100,
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  panel: { flexGrow: 0, backgroundColor: Colors.White },
  row: {
    height: Dimens.p80,
    paddingHorizontal: Dimens.p40,
    borderBottomWidth: Dimens.PIXEL,
    borderBottomColor: PreColors.line,
  },
  name: { flex: 1, fontSize: Dimens.p28, color: Colors.Dark },
  chosen: { color: Colors.Gold },
  rest: { flex: 1 },
});

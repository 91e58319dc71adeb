/*
 * Draws one tab with a bar under its label. The parent holds the selection and passes it in, so a
 * press changes nothing here by itself.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';

interface UnderlinedTabProps {
  /**
   * Without a label the tab still takes up its padding and can be pressed.
   */
  label?: string;
  isSelected: boolean;
  onPress(): void;
}

/**
 * The bar is laid out for unselected tabs too and merely gets its colour on selection, so labels
 * don't jump.
 */
export const UnderlinedTab = ({ label, isSelected, onPress }: UnderlinedTabProps) => (
  <Press role="tab" aria-selected={isSelected} onPress={onPress} style={styles.tab}>
    <Text style={[styles.label, isSelected && styles.selected]}>{label}</Text>
    <View style={[styles.bar, isSelected && styles.shownBar]} />
  </Press>
);

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    height: PreDimens.p90,
    paddingHorizontal: PreDimens.p30,
  },
  label: { fontSize: PreDimens.p30, color: PreColors.warmGrey },
  selected: { fontWeight: 'bold', color: PreColors.tvBlack4 },
  bar: { width: PreDimens.p36, height: PreDimens.p6, marginTop: PreDimens.p8, borderRadius: PreDimens.p4 },
  shownBar: { backgroundColor: PreColors.Orange.orange_2 },
});

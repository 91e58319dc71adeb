/*
 * Draws one underlined row of an order's sums, the label in grey and the figure beside it.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { looks } from './looks';

export const AmountLine = ({ label, figure }: { label: string; figure?: string }) => (
  <View style={[looks.spread, styles.line]}>
    <Text style={[looks.text, looks.grey]}>{label}</Text>
    <Text style={[looks.text, styles.figure]}>{figure}</Text>
  </View>
);

/**
 * The figure takes the width that the label leaves, which puts its text at the right edge.
 */
const styles = StyleSheet.create({
  line: { paddingVertical: PreDimens.p20, borderBottomWidth: PreDimens.PIXEL, borderColor: PreColors.line },
  figure: { flex: 1, textAlign: 'right' },
});

/*
 * Holds the text, layout and icon styles that the life components share.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

/**
 * Used directly in style arrays and also spread into other sheets, as in `...lifeStyles.line`. A
 * property added here therefore reaches those sheets too, unless they set it again after the
 * spread.
 */
export const lifeStyles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: PreColors.white },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p16 },
  centered: { alignItems: 'center', justifyContent: 'center' },
  heading: { fontSize: 14, fontWeight: 'bold', color: PreColors.tvBlack4 },
  body: { fontSize: PreDimens.p28, lineHeight: PreDimens.p40, color: PreColors.tvBlack4 },
  note: { fontSize: PreDimens.p24, color: PreColors.warmGrey },
  action: { fontSize: PreDimens.p26, color: PreColors.Orange.orange_4 },
  icon: { width: 20, height: 20 },
  smallIcon: { width: 14, height: 14 },
});

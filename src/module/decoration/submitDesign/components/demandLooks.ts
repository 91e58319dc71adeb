/*
 * Holds the accent colour, bar heights and the text and layout styles that the demand's pages and
 * sheets share.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

export const amber = PreColors.Orange.orange_2;

export const STEP_HEADER_HEIGHT = PreDimens.p196;
export const BOTTOM_BAR_HEIGHT = PreDimens.p144;
export const CHOSEN_BAR_HEIGHT = PreDimens.p128;

/**
 * Entries are combined in style arrays, where a later one overrides an earlier: `[looks.heading,
 * looks.white]` gives bold white text, while the reverse order would give it the heading's grey.
 */
export const looks = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  wrap: { flexDirection: 'row', flexWrap: 'wrap' },
  centered: { alignItems: 'center', justifyContent: 'center' },
  heading: { fontSize: PreDimens.p32, fontWeight: 'bold', color: PreColors.gray_one },
  text: { fontSize: PreDimens.p28, color: PreColors.gray_one },
  note: { fontSize: PreDimens.p24, color: PreColors.gray_three },
  amber: { color: amber },
  white: { color: PreColors.white },
  tallSheet: {
    flex: 1,
    marginTop: PreDimens.p120,
    borderTopLeftRadius: PreDimens.p24,
    borderTopRightRadius: PreDimens.p24,
  },
});

/*
 * Builds a small palette and a style sheet that takes its text and ground colours from it. The
 * text styles set size and colour together, while `amber` and `grey` set only a colour. Those two
 * therefore go after a text style in a style array, as in `[looks.text, looks.grey]`; placed
 * first, their colour would be overwritten.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

/**
 * A change here reaches the styles below that name the colour and any importer that reads the
 * value directly.
 */
export const colors = {
  amber: PreColors.Orange.orange_2,
  black: '#404040',
  grey: '#919191',
  link: '#84ADFF',
  ground: PreColors.Grey.grey_10,
};

/** What the pages of goods orders have in common. */
export const looks = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  whitePage: { flex: 1, backgroundColor: PreColors.white },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: PreDimens.p20 },
  block: { paddingHorizontal: PreDimens.p30, backgroundColor: PreColors.white },
  card: {
    marginHorizontal: PreDimens.p24,
    marginTop: PreDimens.p20,
    paddingHorizontal: PreDimens.p24,
    borderRadius: PreDimens.p16,
    backgroundColor: PreColors.white,
  },
  listEnd: { paddingBottom: PreDimens.p60 },
  hairline: { height: PreDimens.PIXEL, backgroundColor: PreColors.line },
  title: { fontSize: PreDimens.p28, lineHeight: PreDimens.p40, fontWeight: 'bold', color: colors.black },
  text: { fontSize: PreDimens.p26, lineHeight: PreDimens.p40, color: colors.black },
  note: { fontSize: PreDimens.p24, lineHeight: PreDimens.p36, color: colors.grey },
  amber: { color: colors.amber },
  grey: { color: colors.grey },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
});

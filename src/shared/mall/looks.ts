/*
 * Colours and styles that the mall's components share, so that headings, tiles and cards look
 * alike.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

/**
 * Stands before `looks`, which reads it while the style sheet is created. `ground` also lies
 * behind the pictures of cards and category tiles, so a change shows there too.
 */
export const colors = {
  active: PreColors.Orange.orange_4,
  grey: PreColors.Grey.grey_9,
  ground: PreColors.Grey.grey_20,
  price: PreColors.Red.red_1,
};

/**
 * A larger `name` or `price` can push a card's caption beyond the height that `cardHeight`
 * foretells.
 */
export const looks = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p10 },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  center: { alignItems: 'center', justifyContent: 'center' },
  hairline: { borderBottomWidth: PreDimens.PIXEL, borderColor: PreColors.line },
  band: { height: PreDimens.p20, backgroundColor: colors.ground },
  heading: { fontSize: PreDimens.p32, fontWeight: 'bold', color: PreColors.zepBlack },
  name: { fontSize: PreDimens.p28, lineHeight: PreDimens.p40, fontWeight: 'bold', color: PreColors.zepBlack },
  text: { fontSize: PreDimens.p28, color: PreColors.zepBlack },
  note: { fontSize: PreDimens.p24, color: colors.grey },
  price: { fontSize: PreDimens.p28, color: colors.price },
  icon: { width: PreDimens.p28, height: PreDimens.p28 },
});

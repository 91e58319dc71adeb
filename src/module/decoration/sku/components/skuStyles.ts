import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

const { p8, p24, p28, p30, p32, p36, p40 } = PreDimens;

/** What the pages that choose or show a product have in common. */
export const skuStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: p28, lineHeight: p40, color: PreColors.tvBlack4 },
  note: { marginTop: p8, fontSize: p24, lineHeight: p32, color: PreColors.warmGrey },
  paragraph: { marginHorizontal: p30, fontSize: p28, lineHeight: PreDimens.p46, color: PreColors.tvBlack4 },
  heading: { fontSize: p32, fontWeight: 'bold', color: PreColors.tvBlack4 },
  bold: { fontWeight: 'bold' },
  accent: { color: PreColors.Orange.orange_4 },
  white: { color: PreColors.white },
  price: { fontSize: p30, lineHeight: p36, fontWeight: 'bold', color: PreColors.Orange.orange_4 },
  arrow: { width: p24, height: p24, marginLeft: p8 },
  end: { height: PreDimens.p80 },
});

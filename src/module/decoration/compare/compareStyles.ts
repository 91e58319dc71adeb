/*
 * Holds the shared styles of the comparison screens as small pieces to combine. grey and gold set
 * nothing but the color, so they must come after text or heading in a style array to take effect.
 */
import { Colors } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

export const compareStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  titleBar: { backgroundColor: Colors.LightGrey },
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
  centered: { alignItems: 'center', justifyContent: 'center' },
  underlined: { borderBottomWidth: PreDimens.PIXEL, borderColor: Colors.Thin },
  text: { fontSize: PreDimens.p24, lineHeight: PreDimens.p32, color: Colors.Dark },
  grey: { color: Colors.LightDark },
  gold: { color: Colors.Gold },
  bold: { fontWeight: 'bold' },
  heading: { fontSize: PreDimens.p28, fontWeight: 'bold', color: Colors.Dark },
});

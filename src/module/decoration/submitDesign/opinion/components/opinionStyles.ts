/*
 * Holds the text and spacing styles that the opinion pages and components share.
 */
import { Colors, Dimens } from 'dovra-design';
import { PreColors } from 'pre_box';
import { StyleSheet } from 'react-native';

/**
 * The styles dark, bold and orange set no font size, so they go after a base such as grey in a
 * style array, or on a Text nested in one.
 */
export const opinionStyles = StyleSheet.create({
  scrolled: { flexGrow: 1 },
  intro: { padding: Dimens.p30, gap: Dimens.p16 },
  heading: { fontSize: Dimens.p44, fontWeight: 'bold', color: Colors.Dark },
  name: { fontSize: Dimens.p30, fontWeight: 'bold', color: Colors.Dark },
  grey: { fontSize: Dimens.p26, lineHeight: Dimens.p40, color: Colors.LightDark },
  dark: { color: Colors.Dark },
  bold: { color: Colors.Dark, fontWeight: 'bold' },
  orange: { color: Colors.Orange },
  separator: { height: Dimens.p20, backgroundColor: PreColors.gray_five },
});

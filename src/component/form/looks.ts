/*
 * Holds the accent colour, the text styles and the bottom line that the form components share.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

/**
 * Also colours `texts.link` and `texts.accent`, so links, outlined buttons and filled buttons
 * change together.
 */
export const accent = PreColors.Orange.orange_4;
const { p24, p28, p30, p38, p42 } = PreDimens;

/** The text styles of the payment, card and loan pages. */
export const texts = StyleSheet.create({
  heading: { fontSize: p30, fontWeight: 'bold', color: PreColors.tvBlack },
  body: { fontSize: p28, lineHeight: p42, color: PreColors.tvBlack },
  label: { fontSize: p28, lineHeight: p42, color: PreColors.warmGrey },
  note: { fontSize: p24, lineHeight: p38, color: PreColors.warmGrey },
  link: { fontSize: p24, lineHeight: p38, color: accent },
  accent: { color: accent },
  bold: { fontWeight: 'bold' },
});

/**
 * Meant to be spread into a row's style. `borderColor` names all four sides, but only the bottom
 * one is given a width.
 */
export const hairline = { borderBottomWidth: PreDimens.PIXEL, borderColor: PreColors.line };

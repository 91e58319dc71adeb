import { phoneOS } from '@kelvra/platform';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, type TextStyle } from 'react-native';

const gray = PreColors.warmGrey;
const black = PreColors.greyishBrown;
const { white } = PreColors;
const orange = PreColors.Orange.orange_4;
const brown = PreColors.Brown.brown_1;

const plain = (color: string, size: number): TextStyle => ({ color, fontSize: PreDimens[`p${size * 2}`] });
const bold = (color: string, size: number): TextStyle => ({
  ...plain(color, size),
  fontWeight: 'bold',
  fontFamily: phoneOS() === 'android' ? 'Roboto' : 'PingFangSC-Regular',
});

/** The text and row styles that the selection pages share. */
export const DecorateTextStyles = StyleSheet.create({
  txtColorGray1Size12: plain(gray, 12),
  txtColorGray1Size14: plain(gray, 14),
  txtColorGray1Size14Bold: { ...plain(gray, 14), fontWeight: 'bold' },
  txtColorGray1Size16: plain(gray, 16),
  txtColorGray1Size17: plain(gray, 17),
  txtColorGray1Size20Bold: bold(gray, 20),
  txtColorGray2Size12: plain(gray, 12),
  /** Grey, in spite of its name. */
  txtColorOrangeSize12: plain(gray, 12),
  txtColorBlack1Size12: plain(black, 12),
  txtColorBlack1Size14: plain(black, 14),
  txtColorBlack1Size14Bold: { ...plain(black, 14), fontWeight: 'bold' },
  txtColorBlack1Size16Bold: { ...bold(black, 16), fontWeight: '900' },
  txtColorBlack1Size17: plain(black, 17),
  txtColorBlack1Size17Bold: bold(black, 17),
  txtColorBlack1Size20: plain(black, 20),
  txtColorBlack1Size20Bold: bold(black, 20),
  txtColorWhite1Size10Bold: bold(white, 10),
  txtColorWhite1Size12: plain(white, 12),
  txtColorWhite1Size12Bold: bold(white, 12),
  txtColorWhite1Size14: plain(white, 14),
  txtColorWhite1Size14Bold: bold(white, 14),
  txtColorWhite1Size18Bold: bold(white, 18),
  txtColorWhite1Size20Bold: bold(white, 20),
  txtColorWhite2Size12: plain('#ffdbba', 12),
  txtColorOrange1Size12: plain(orange, 12),
  txtColorOrange1Size12Bold: bold(orange, 12),
  txtColorOrange1Size14: plain(orange, 14),
  txtColorOrange1Size14Bold: bold(orange, 14),
  txtColorOrange1Size16: plain(orange, 16),
  txtColorOrange1Size16Bold: bold(orange, 16),
  txtColorBrown1Size14: plain(brown, 14),
  txtColorBrown1Size14Bold: bold(brown, 14),
  txtColorBrown1Size16Bold: bold(brown, 16),
  txtColorBrown1Size20Bold: bold(brown, 20),
  row: { flexDirection: 'row' },
  rowSpaceBetween: { flexDirection: 'row', justifyContent: 'space-between' },
  alignSelfCenter: { alignSelf: 'center' },
  rowCenter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

import { Dimens } from 'dovra-design';
import type { TextStyle, ViewStyle } from 'react-native';
import { PreColors } from './PreColors';

const { PIXEL, fill_height, fill_width } = Dimens;

const views = {
  container: { flex: 1, backgroundColor: PreColors.white },
  padding: { padding: Dimens.p30, backgroundColor: PreColors.white },
  row: { flexDirection: 'row' },
  grid: { flexDirection: 'row' },
  rowCenter: { flexDirection: 'row', alignItems: 'center' },
  space_between: { flexDirection: 'row', justifyContent: 'space-between' },
  center: { justifyContent: 'center', alignItems: 'center' },
  centerRow: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  center_horizontal: { alignItems: 'center' },
  center_vertical: { justifyContent: 'center' },
  bottom: { position: 'absolute', bottom: 0 },
  bottomPadding: { height: Dimens.p100 },
  paddingTop: { height: Dimens.p30 },
  line: { height: PIXEL, backgroundColor: PreColors.line },
  lineVertical: { width: Dimens.p2, backgroundColor: PreColors.line },
  dashItem: { height: 1, width: 4, marginRight: 2, flex: 1, backgroundColor: '#ddd' },
  ring: { width: Dimens.p16, height: Dimens.p16, borderRadius: 8, backgroundColor: PreColors.bgLighOrange6 },
  itemSeprator: { height: Dimens.p20, backgroundColor: PreColors.bg },
  listTouch: {
    height: Dimens.p106,
    paddingHorizontal: Dimens.p30,
    justifyContent: 'center',
    backgroundColor: PreColors.white,
  },
  buttonView: {
    width: fill_width,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Dimens.p30,
    backgroundColor: PreColors.white,
  },
  bottomButton: {
    position: 'absolute',
    bottom: 0,
    width: fill_width,
    height: Dimens.p100,
    borderTopWidth: Dimens.p1,
    borderTopColor: PreColors.line,
    backgroundColor: PreColors.red,
  },
} as const satisfies Record<string, ViewStyle>;

const text = <Color extends string>(fontSize: number, color: Color) => ({ fontSize, color });

const texts = {
  lineHeightSmall: { lineHeight: 18 },
  lineHeight: { lineHeight: 20 },
  tvH1: { fontSize: 16 },
  tvBig: { fontSize: 17 },
  tvH5: { fontSize: 11 },
  tvH2: { fontSize: Dimens.p30 },
  tvH3: { fontSize: Dimens.p28 },
  tvH4: { fontSize: Dimens.p24 },
  tvLarge: { fontSize: Dimens.p28 },
  tvMiddle: { fontSize: Dimens.a26 },
  tvH4Gray: text(Dimens.p24, PreColors.gray_two),

  tv_normal: text(13, PreColors.light_orange),
  tv_center_gray: text(13, '#999999'),
  tv_small_orange: text(13, '#ff7800'),
  tvGrayLight13: text(13, '#999999'),
  tvGrayDark13: text(13, '#666666'),
  tvLight13: text(13, PreColors.tv_light_orange),
  tvOrangeLight15: text(15, PreColors.tv_light_orange),

  tv_middle_black: text(14, '#333333'),
  tv_middle_gray: text(14, '#666666'),
  tvNormalBlack: text(14, PreColors.tv_black),
  tvNormalWhite: text(14, PreColors.white),
  tvNormalGray: text(14, PreColors.tvGray),
  tvNormalOrange: text(14, PreColors.tvOrange4),
  tvNormalGrayLight: text(14, PreColors.tvGary2),

  tv_big_white: text(Dimens.p30, 'white'),
  tvHouseTitle: { ...text(17, PreColors.tvOrange4), fontWeight: 'bold' },

  tvSmallNormalGray: { ...text(Dimens.p24, PreColors.tvGray), lineHeight: 17 },
  tvSmallGrayBlack: text(Dimens.p24, PreColors.tvBlack),
  tvSmallGrayLight: text(Dimens.p24, PreColors.tvGary2),
  tvSmallLightOrange: text(Dimens.p24, PreColors.tv_light_orange),
  tvGray24: text(Dimens.p24, PreColors.tvGray),
  tvLightOrange24: text(Dimens.p24, PreColors.tv_light_orange),

  // The two names with 36 have always been rendered at 32.
  tvOrange36: text(Dimens.p32, PreColors.tvOrange6),
  tvGray36: text(Dimens.p32, PreColors.tvGray),
  tvBlack32: text(Dimens.p32, PreColors.tvBlack),
  tvBlack32Bold: { ...text(Dimens.p32, PreColors.tvBlack), fontWeight: 'bold' },
  tvOrange30: text(Dimens.a30, PreColors.tvOrange6),

  tvBlack28: text(Dimens.p28, PreColors.tvBlack),
  tvOrange28: text(Dimens.p28, PreColors.tvOrange6),
  tvGray28: text(Dimens.p28, PreColors.tvGray),

  tvGrayLight20: text(Dimens.p20, PreColors.tvGary2),
  tvOrange20: text(Dimens.p20, PreColors.tvOrange6),
  tvBlueLight20: text(Dimens.p20, PreColors.tv_blue1),
  tvCyan20: text(Dimens.p20, PreColors.cyan),
} as const satisfies Record<string, TextStyle>;

/** Plain style objects and the window's size, for screens to combine with styles of their own. */
export const PreStyles = { ...views, ...texts, fill_width, fill_height };

import { bottomInset } from '@kelvra/platform';
import { PlatformUtils, PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet } from 'react-native';

const ink = { color: PreColors.tvBlack4 };
const atBottom = { position: 'absolute', right: 0, left: 0, alignItems: 'center' } as const;

/** Shared by the campaign's pages in the app and on the web. */
export const CardStyles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden', backgroundColor: PreColors.Grey.grey_25 },
  img_card_bg: { position: 'absolute', width: PreDimens.fill_width, height: PreDimens.fill_height },
  viewHeader: { position: 'absolute', top: PreDimens.p60, right: PreDimens.p20, left: PreDimens.p60 },
  tv_title_main: { ...ink, fontSize: PreDimens.p50, fontWeight: '100' },
  tv_title_main_secondary: { fontWeight: '200' },
  tv_title_tip: { ...ink, marginTop: PreDimens.p10, fontSize: PreDimens.p40, fontWeight: '200' },
  tv_title_tip_secondary: { fontWeight: '300' },
  lv: { marginTop: PreDimens.p260 },
  view_bottom_swiper: { ...atBottom, bottom: -PreDimens.p178, pointerEvents: 'none' },
  img_card: { width: PreDimens.p276, height: PreDimens.p524 },
  big_img_card: { width: PreDimens.p326, height: PreDimens.p650 },
  img_frame: { position: 'absolute', bottom: 0, width: '100%', height: PreDimens.p340 },
  view_card_info_bottom: { ...atBottom, bottom: PreDimens.p84, paddingHorizontal: PreDimens.p12 },
  tvGrayMiddle: { ...ink, fontSize: PreDimens.p30, fontWeight: '100' },
  tvGray: { fontSize: PreDimens.p28, textAlign: 'center', color: PreColors.tvGray },
  touch_edit: { width: PreDimens.p180, height: PreDimens.p180 },
  web_view_item_card: { marginRight: PreDimens.p30, marginBottom: PreDimens.p110, marginLeft: PreDimens.p40 },
  view_rules: { width: PreDimens.p480, marginHorizontal: PreDimens.p60, marginTop: PreDimens.p60 },
  tv_title: { ...ink, fontSize: PreDimens.p60, fontWeight: '100' },
  tv_line2: { ...ink, marginTop: PreDimens.p40, fontSize: PreDimens.p28 },
  tv_line3: { ...ink, marginTop: PreDimens.p20, fontSize: PreDimens.p28, lineHeight: 20 },
  tv_secondary: { fontWeight: 'bold' },
  input: {
    paddingTop: PreDimens.p20,
    paddingLeft: PreDimens.p40,
    width: PreDimens.fill_width,
    fontSize: PreDimens.p32,
  },
  view_input: { overflow: 'hidden', opacity: 0.9, backgroundColor: PreColors.white },
  tv_from: {
    marginTop: PlatformUtils.isWeb() ? PreDimens.p40 : PreDimens.p20,
    marginRight: PreDimens.p10,
    marginLeft: PreDimens.p40,
    fontSize: PreDimens.p32,
    color: PreColors.warmGrey,
  },
  touch_done: { position: 'absolute', top: -PreDimens.p90, right: PreDimens.p10 },
  img_done_ok: { width: PreDimens.p144, height: PreDimens.p144 },
  tv_small_gray: {
    marginHorizontal: PreDimens.p40,
    fontSize: PreDimens.p24,
    lineHeight: PreDimens.p40,
    color: PreColors.warmGrey,
  },
  touch_download: { ...atBottom, bottom: bottomInset(), paddingVertical: PreDimens.p40 },
  view_bottom_panel: {
    ...atBottom,
    ...PreStyles.space_between,
    bottom: PreDimens.p50,
    paddingHorizontal: PreDimens.p140,
  },
  icon_secondary: { width: PreDimens.p100, height: PreDimens.p100 },
});

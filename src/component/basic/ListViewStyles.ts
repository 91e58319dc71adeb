/*
 * Collects the styles of list screens as plain objects, without `StyleSheet.create`. Bare numbers
 * are screen units, while those in `p()` are design units and scale with the screen. The heights
 * of the empty views are subtracted from the window height known at load time, so they don't
 * follow a later change of the window. `satisfies` checks each entry yet keeps its literal types.
 */
import { p } from 'dovra-design/core';
import { PlatformUtils, PreColors } from 'pre_box';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { DEVICE_HEIGHT_DP, DEVICE_WIDTH_DP, PIXEL } from './ScreenUtil';

/**
 * Only `noOrder` uses this: with a window 800 high it is 736 on iOS and 756 elsewhere.
 * `defaultViewTitle` asks for Android instead.
 */
const isIOS = PlatformUtils.isIOS();

/** List screens with an empty state and a footer. @public */
export const ListViewStyles = {
  separator: { height: PIXEL, backgroundColor: PreColors.line },
  row: { padding: 10, backgroundColor: PreColors.white },
  header: { height: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: PreColors.white },
  headerTitle: { fontSize: 17, color: PreColors.greyishBrown },

  refreshableView: { height: 50, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 20, height: 20 },
  actionsLabel: { fontSize: 14, color: PreColors.warmGrey },
  paginationView: { width: DEVICE_WIDTH_DP, height: 44, alignItems: 'center', justifyContent: 'center' },
  footer_style: {
    width: DEVICE_WIDTH_DP,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingTop: p(80),
    paddingBottom: p(100),
  },

  defaultView: { height: DEVICE_HEIGHT_DP - 150, alignItems: 'center', justifyContent: 'center' },
  defaultViewTitle: {
    fontSize: 16,
    fontWeight: 'bold',
    fontFamily: PlatformUtils.isAndroid() ? 'Roboto' : 'PingFangSC-Regular',
    color: PreColors.greyishBrown,
  },
  defaultIcon: { width: p(300), height: p(300) },
  defaultIcon2: { width: p(200), height: p(200) },
  noOrder: {
    height: DEVICE_HEIGHT_DP - (isIOS ? 64 : 44),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PreColors.gray_five,
  },
  noOrder_new: { flex: 1, alignItems: 'center', backgroundColor: PreColors.white },
  empty_image: { width: p(300), height: p(300) },
} as const satisfies Record<string, ViewStyle | TextStyle | ImageStyle>;

import { Dimens } from 'dovra-design';
import { p } from 'dovra-design/core';
import { Dimensions } from 'react-native';

export const { fill_width: DEVICE_WIDTH_DP, fill_height: DEVICE_HEIGHT_DP, PIXEL } = Dimens;
export const DEVICE_SCALE = Dimensions.get('window').scale;

/** The window as it was when the bundle loaded, and its units: design, screen ("dp") and physical ("px"). */
export const ScreenUtil = {
  DEVICE_WIDTH_DP,
  DEVICE_HEIGHT_DP,
  DEVICE_SCALE,
  /** Width of one physical pixel, for hairlines. */
  PIXEL,
  getScreenHeight: (): number => DEVICE_HEIGHT_DP,
  px2dp: p,
  dp2px: (dp: number): number => dp * DEVICE_SCALE,
};

export { p as pxToDp };

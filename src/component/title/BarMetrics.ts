import { bottomInset, statusBarHeight } from '@kelvra/platform';
import { p } from 'dovra-design/core';
import { PlatformUtils } from 'pre_box';

const phoneBar = statusBarHeight();
const isAndroid = PlatformUtils.isAndroid();
/** Heights of pictures that run under the phone's status bar. */
const [low, high] = [p(300), p(400)];

/** Heights of bars, taken once when the bundle loads. */
export const BarMetrics = {
  statusBarHeight: phoneBar,
  /** A title row with its status bar. */
  titleBarHeight: p(88) + phoneBar,
  userTitleHeight: isAndroid ? p(150) : p(62) + phoneBar,
  swipperHeight: isAndroid ? low + phoneBar : bottomInset() ? high : low,
} as const;

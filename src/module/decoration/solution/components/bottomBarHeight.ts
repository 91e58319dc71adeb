import { PlatformUtils, PreDimens } from 'pre_box';

/** The part of a bottom bar that stays clear of the home indicator. */
export const bottomBarInset = (): number => (PlatformUtils.isIphoneX() ? PreDimens.p20 : 0);

export const bottomBarHeight = (): number => PreDimens.p120 + bottomBarInset();

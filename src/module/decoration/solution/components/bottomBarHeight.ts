/*
 * Adds the device's bottom inset to the bar's own height.
 */
import { bottomInset } from '@kelvra/platform';
import { PreDimens } from 'pre_box';

export const bottomBarHeight = (): number => PreDimens.p120 + bottomInset();

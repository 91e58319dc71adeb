import { phoneOS } from '@kelvra/platform';
import { PlatformUtils } from 'pre_box';

export const isNotched = (): boolean => phoneOS() === 'ios' && PlatformUtils.isIphoneX();

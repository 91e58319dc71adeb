export { clipboard as Clipboard } from '@kelvra/platform';
export { Colors } from './Colors';
export { Config } from './Config';
export { Dimens } from './Dimens';
export { Icon, type IconName, type IconProps } from './Icon';
export { Platform } from './Platform';

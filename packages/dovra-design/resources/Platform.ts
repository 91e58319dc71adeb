import { phoneOS } from '@kelvra/platform';

export const Platform = {
  isAndroid: () => phoneOS() === 'android',
  /** True only when the bundle runs without a host application. */
  isWeb: () => phoneOS() === 'web',
};

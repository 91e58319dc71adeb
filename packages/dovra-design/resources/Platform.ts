import { phoneOS } from '@kelvra/platform';

export const Platform = {
  isAndroid: () => phoneOS() === 'android',
  /** True only where no host application carries the program. */
  isWeb: () => phoneOS() === 'web',
};

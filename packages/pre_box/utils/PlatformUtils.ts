/*
 * Answers what the app runs on and wraps the phone's back key and dialler. The platform checks ask
 * `phoneOS` at each call, whereas the window size is read once, when the module loads.
 */
import { phoneOS } from '@kelvra/platform';
import { BackHandler, Dimensions, Linking } from 'react-native';

type BackPressHandler = () => boolean | null | undefined;

const { width, height } = Dimensions.get('window');
/**
 * Keyed by the function itself, so cancelling needs the very handler that was registered.
 */
const backSubscriptions = new Map<BackPressHandler, { remove(): void }>();

export type Terminal = 'wechat' | 'ios' | 'android' | 'web';

export class PlatformUtils {
  static isWeb = (): boolean => phoneOS() === 'web';
  static isAndroid = (): boolean => phoneOS() === 'android';
  static isIOS = (): boolean => phoneOS() === 'ios';

  /** Only a window of 375 × 812 has this ratio; larger phones with a notch do not. */
  static isIphoneX(): boolean {
    // Longer side by shorter, so rotation doesn't matter: 812 / 375 is about 2.1653 and fits, 896
    // / 414 is about 2.1643 and doesn't.
    const ratio = Math.max(width, height) / Math.min(width, height);
    return PlatformUtils.isIOS() && ratio > 2.165 && ratio < 2.166;
  }

  static listenAndroidBack(handler: BackPressHandler): void {
    // Without this, registering a handler twice would overwrite the first subscription, and
    // nothing could remove it any more.
    backSubscriptions.get(handler)?.remove();
    backSubscriptions.set(handler, BackHandler.addEventListener('hardwareBackPress', handler));
  }

  static cancelListenAndroidBack(handler: BackPressHandler): void {
    backSubscriptions.get(handler)?.remove();
    backSubscriptions.delete(handler);
  }

  static callTel(number: string | number): void {
    // A phone that can't open the dialler rejects the promise; the call then ends silently.
    Linking.openURL(`tel:${number}`).catch(() => {});
  }

  static getTerminal(userAgent: string): Terminal {
    // Comes first because WeChat's user agent also names the phone, such as "iPhone".
    if (userAgent.includes('MicroMessenger')) return 'wechat';
    if (userAgent.includes('iPhone')) return 'ios';
    return userAgent.includes('Android') ? 'android' : 'web';
  }
}

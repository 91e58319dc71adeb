import { phoneOS } from '@kelvra/platform';
import { Router, Toast } from 'dovra-design';
import { FunNativeUtils } from '@/services';

/** Opens a link through the host. Only the iOS host has to be told to hide its tab bar. */
export function startPage(url: string | null | undefined, hideTabBar: boolean): void {
  if (!url) return;
  const isIOS = phoneOS() === 'ios';
  const isRoute = isIOS && url.startsWith('rn://');
  try {
    if (isRoute) FunNativeUtils.skipToBannerDetail(url);
    if (isIOS && hideTabBar) FunNativeUtils.hideTabBar(true);
    if (!isRoute) Router.push(url);
  } catch {
    Toast.info('网络异常,稍后再试');
  }
}

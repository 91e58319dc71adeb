import { host, phoneOS } from '@kelvra/platform';
import { type ShareContent, ShareUtils } from '@/component/common/utils/ShareUtils';
import { FunNativeUtils, phoneNumberOf, readBaseRequest, type UserInfo, UserSession } from '@/services';

export const ImNativeUtils = {
  getToken: UserSession.getToken,
  redirectWebPage: FunNativeUtils.redirectWebPage,

  async fetchUserInfo(): Promise<UserInfo & { mobileNumber?: string }> {
    const user = await UserSession.getUserInfo();
    return user.isLogin ? { ...user, mobileNumber: phoneNumberOf(user) } : user;
  },

  isNavigationBarExist: async () =>
    (phoneOS() === 'android' && host.NativeUtil?.isNavigationBarExist?.()) || { value: false },

  redirectLargeImage: FunNativeUtils.redirectLookBigImg,

  /** The values stay encoded. */
  getParamsToJson(url: string): Record<string, string> {
    const start = url.indexOf('?');
    const pairs = start > 0 ? url.slice(start + 1).split('&') : [];
    return Object.fromEntries(pairs.filter(Boolean).map((pair) => pair.split('=')));
  },

  shareFile: (type: number, url: string, content: ShareContent, callback: (isShared: boolean) => void) =>
    ShareUtils.share(type, url, content, callback),

  /** Version 6.3.0 gives 630. */
  async getAppVersion(): Promise<{ appVersion: number }> {
    const request = await readBaseRequest();
    if (!request) throw new Error('no data');
    return { appVersion: Number.parseInt(String(request.appVersion).replaceAll('.', ''), 10) };
  },
};

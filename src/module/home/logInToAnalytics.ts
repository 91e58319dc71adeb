import { afterStartUp } from '@kelvra/platform';
import { maskPhone } from '@/component/common/utils/phoneNumber';
import { phoneNumberOf, UserSession } from '@/services/session/UserSession';
import { TrackingApi } from '@/services/tracking/TrackingApi';

/** Tells the host's analytics which device this is and who uses it. */
export async function logInToAnalytics(): Promise<void> {
  try {
    const base = await UserSession.getBaseRequest();
    if (base?.deviceToken) TrackingApi.login(base.deviceToken);
    await afterStartUp();
    const user = await UserSession.getUserInfo();
    if (!user.isLogin) return;
    const phone = phoneNumberOf(user);
    const { encrypt } = await import('@/component/common/utils/DesUtil');
    TrackingApi.profileSet({
      gender: user.sex || '',
      mobile: maskPhone(phone),
      encrypt: encrypt(phone),
      isLogin: true,
    });
  } catch {
    // Analytics are optional.
  }
}

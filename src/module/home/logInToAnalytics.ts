import { phoneOS } from '@kelvra/platform';
import { TrackingApi } from '@/services/tracking/TrackingApi';
import { UserSession } from '@/services/UserSession';

/** 138****5678; a shorter number hides less, one of up to 5 characters nothing. */
export function maskPhone(phone: string): string {
  if (phone.length > 9) return `${phone.slice(0, 3)}****${phone.slice(7)}`;
  return phone.length > 5 ? `${phone.slice(0, 3)}**${phone.slice(5)}` : phone;
}

/** Tells the host's analytics which device this is and who uses it. */
export async function logInToAnalytics(): Promise<void> {
  try {
    const base = await UserSession.getBaseRequest();
    if (base?.deviceToken) TrackingApi.login(base.deviceToken);
    const user = await UserSession.getUserInfo();
    if (!user.isLogin) return;
    const phone = (phoneOS() === 'ios' ? user.bookPhoneNumber : user.moblieNumber) ?? '';
    const { encrypt } = await import('@/component/common/DesUtil');
    TrackingApi.profileSet({
      gender: user.sex || '',
      mobile: maskPhone(phone),
      encrypt: encrypt(phone),
      isLogin: true,
    });
  } catch {
    // The bundle runs as well without analytics.
  }
}

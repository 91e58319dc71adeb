import { phoneOS } from '@kelvra/platform';
import { URLConst } from '../address/URLConst';
import { FunNativeUtils } from '../host/FunNativeUtils';
import { PayloadHttpUtil } from '../request/PayloadHttpUtil';
import { readBaseRequest } from './baseRequest';

export interface UserInfo {
  isLogin: boolean;
  accessToken?: string;
  nickName?: string;
  /** Address of the user's picture. */
  avatar?: string;
  sex?: string;
  /** Android's name of the phone number, spelled so. */
  moblieNumber?: string;
  /** iOS's name of the phone number. */
  bookPhoneNumber?: string;
}

/** The two phone kinds keep the number under names of their own. */
export const phoneNumberOf = ({ bookPhoneNumber, moblieNumber }: Partial<UserInfo>): string =>
  (phoneOS() === 'ios' ? bookPhoneNumber : moblieNumber) ?? '';

async function postLoggedIn<Payload>(url: string, params?: object): Promise<Payload> {
  if (!(await UserSession.getToken())) throw new Error('token 不存在');
  return PayloadHttpUtil.post<Payload>(url, params);
}

/** Who the user is, and what the personal centre holds for them. Each call asks anew. */
export class UserSession {
  /** Empty while nobody is logged in. */
  static getToken(): Promise<string> {
    return new Promise((resolve) => FunNativeUtils.fetchToken(resolve));
  }

  static async getUserInfo(): Promise<UserInfo> {
    if (!(await UserSession.getToken())) return { isLogin: false };
    const json = await new Promise<string>((resolve) => FunNativeUtils.queryUserInfo('true', resolve));
    return { isLogin: true, ...JSON.parse(json) };
  }

  static getBaseRequest = readBaseRequest;

  static getPersonalCenter<Payload = unknown>(params?: object): Promise<Payload> {
    return PayloadHttpUtil.post(URLConst.USER_CENTER_URL, params);
  }

  static queryUserMemberInfo<Payload = unknown>(): Promise<Payload> {
    return PayloadHttpUtil.post(URLConst.QUERY_USER_MEMBER_INFO);
  }

  /** The user's id at the outside mall. */
  static queryYouZanUserId(): Promise<{ userId: string }> {
    return PayloadHttpUtil.post(URLConst.GET_YOU_ZAN_USER_ID);
  }

  static getHouseList(): Promise<{ orderId: number }[]> {
    return postLoggedIn(URLConst.USER_HOUSE_LIST_URL);
  }

  static getOrderDeliver<Payload = unknown>(params?: object): Promise<Payload> {
    return postLoggedIn(URLConst.USER_ORDER_DELIVER_URL, params);
  }

  static getPersonalCenterCornerMark<Payload = unknown>(params?: object): Promise<Payload> {
    return postLoggedIn(URLConst.USER_ORDER_MARK, params);
  }

  static getUserMaintainInfo<Payload = unknown>(): Promise<Payload> {
    return postLoggedIn(URLConst.USER_MAINTAIN_INFO);
  }
}

import { phoneOS } from '@kelvra/platform';
import { URLConst } from '../address/URLConst';
import { FunNativeUtils } from '../host/FunNativeUtils';
import type { Id } from '../request/Id';
import { PayloadHttpUtil } from '../request/PayloadHttpUtil';
import { readBaseRequest } from './baseRequest';
import type { MaintainInfo, MarkData, MemberInfo, PersonalCenter } from './PersonalCenter';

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

const { paths } = URLConst;

const calls = {
  personalCenter: PayloadHttpUtil.operation(paths.USER_CENTER_URL)<
    { version: number } | null,
    PersonalCenter
  >(),
  memberInfo: PayloadHttpUtil.operation(paths.QUERY_USER_MEMBER_INFO)<null, MemberInfo>(),
  youZanUserId: PayloadHttpUtil.operation(paths.GET_YOU_ZAN_USER_ID)<null, { userId: string }>(),
  houseList: PayloadHttpUtil.operation(paths.USER_HOUSE_LIST_URL)<null, { orderId: number }[]>(),
  orderDeliver: PayloadHttpUtil.operation(paths.USER_ORDER_DELIVER_URL)<
    { orderId: Id },
    { startWork?: boolean; orderSaleType?: number }
  >(),
  cornerMark: PayloadHttpUtil.operation(paths.USER_ORDER_MARK)<{ version: number } | null, MarkData>(),
  maintainInfo: PayloadHttpUtil.operation(paths.USER_MAINTAIN_INFO)<null, MaintainInfo>(),
};

const whileLoggedIn =
  <Args extends unknown[], Payload>(call: (...args: Args) => Promise<Payload>) =>
  async (...args: Args): Promise<Payload> => {
    if (!(await UserSession.getToken())) throw new Error('token 不存在');
    return call(...args);
  };

/** Who the user is, and what the personal centre holds for them. Each call asks again. */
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

  static getPersonalCenter = calls.personalCenter;
  static queryUserMemberInfo = calls.memberInfo;
  /** The user's id at the outside mall. */
  static queryYouZanUserId = calls.youZanUserId;

  static getHouseList = whileLoggedIn(calls.houseList);
  static getOrderDeliver = whileLoggedIn(calls.orderDeliver);
  static getPersonalCenterCornerMark = whileLoggedIn(calls.cornerMark);
  static getUserMaintainInfo = whileLoggedIn(calls.maintainInfo);
}

declare global {
  interface ServiceCalls {
    UserSession: typeof calls;
  }
}

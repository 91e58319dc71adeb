import { setting, type WeChatBridgeResult, webPage } from '@kelvra/platform';
import { log, readQuery } from 'pre_box';
import { authorizeAddress, withoutCode } from './signInAddress';
import { addressToSign, WeChatJsSdk } from './WeChatJsSdk';
import { type WeChatUser, WeChatWebService } from './WeChatWebService';

/** The service makes them for one payment. */
interface WeChatPayParams {
  timeStamp: string;
  nonceStr: string;
  packageStr: string;
  signType: string;
  paySign: string;
}

type OnUser = (user: WeChatUser) => void;
type OnPayResult = (result: WeChatBridgeResult) => void;

const USER_KEY = 'userInfo';
/** Each trip to WeChat reloads the page, so the count has to be stored. */
const RETRIES_KEY = 'weChatSignInRetries';
const MAX_RETRIES = 2;

const goToWeChat = (returnAddress: string, retries: number) => {
  WeChatWebHelper.saveLocalStorageByKeyStr(RETRIES_KEY, retries);
  webPage.setAddress(authorizeAddress(returnAddress));
};

function retrySignIn() {
  const returnAddress = withoutCode(webPage.address());
  const retries = Number(WeChatWebHelper.getLocalStorageByKeyStr(RETRIES_KEY));
  if (returnAddress && retries < MAX_RETRIES) goToWeChat(returnAddress, retries + 1);
}

/** Sign-in, signature and pay for the web build inside WeChat's browser. */
export class WeChatWebHelper {
  /** Calls `onUser` once the WeChat user is known, and not at all while the browser leaves for WeChat. */
  static getWxAndInit(page: unknown, onUser: OnUser): void {
    const code = WeChatWebHelper.getQueryString('code');
    const stored = WeChatWebHelper.getLocalStorageByKeyStr<WeChatUser>(USER_KEY);
    if (stored?.openid && stored.openid !== 'null') onUser(stored);
    else if (code) WeChatWebHelper.queryWeChatUserInfo(page, code, onUser, retrySignIn);
    else goToWeChat(webPage.address(), 0);
  }

  /** A value of the query in front of the "#". */
  static getQueryString(name: string): string | null {
    const value = readQuery(addressToSign())[name];
    try {
      return value === undefined ? null : decodeURI(value);
    } catch {
      return value;
    }
  }

  static queryWeChatUserInfo(page: unknown, code: string, onUser: OnUser, onRetry: () => void): void {
    WeChatWebService.queryWeChatUserInfo(
      page,
      { code },
      ({ obj: user }) => {
        if (!user) return;
        if (!user.openid) return onRetry();
        WeChatWebHelper.saveLocalStorageByKeyStr(USER_KEY, user);
        WeChatWebHelper.saveLocalStorageByKeyStr(RETRIES_KEY, 0);
        onUser(user);
      },
      (failure) => {
        if (failure.code !== -1) onRetry();
      },
    );
  }

  static saveLocalStorageByKeyStr(key: string, value: unknown): void {
    webPage.store(key, JSON.stringify(value));
  }

  /** An unreadable record counts as none. */
  static getLocalStorageByKeyStr<Value = unknown>(key: string): Value | null {
    try {
      return JSON.parse(webPage.readStored(key) ?? 'null');
    } catch {
      return null;
    }
  }

  static init(page: unknown, jsApiList: string[]): void {
    if (!webPage.weChat()) return;
    WeChatWebService.meetSign(
      page,
      { shareUrl: addressToSign(), appId: setting('weChatAppId') },
      ({ obj }) => obj && WeChatWebHelper.config(obj, jsApiList),
      () => log('fail--'),
    );
  }

  static config = WeChatJsSdk.config;

  static weChatPay(params: WeChatPayParams, onResult: OnPayResult): void {
    const pay = () => WeChatWebHelper.onBridgeReady(params, onResult);
    if (webPage.weChatBridge()) pay();
    else webPage.onWeChatBridgeReady(pay);
  }

  static onBridgeReady(params: WeChatPayParams, onResult: OnPayResult): void {
    const { timeStamp, nonceStr, packageStr, signType, paySign } = params;
    const request = {
      appId: setting('weChatPayAppId'),
      timeStamp,
      nonceStr,
      package: packageStr,
      signType,
      paySign,
    };
    webPage.weChatBridge()?.invoke('getBrandWCPayRequest', request, onResult);
  }

  /** The values behind the route in the address, as written, merged with the page's navigation params. */
  static getAllParameters(page: {
    props: { navigation?: { state: { params?: object } } };
  }): Record<string, unknown> {
    const inAddress = Object.entries(readQuery(webPage.hash())).filter(([, value]) => value);
    return { ...Object.fromEntries(inAddress), ...page.props.navigation?.state.params };
  }
}

import { setting, webPage } from '@kelvra/platform';
import { NetUtil, Service } from '@/services';
import type { PageSignature } from './WeChatWebService';

/** WeChat signs a page by its address without the fragment. */
export const addressToSign = () => webPage.address().split('#')[0];

/** WeChat's web SDK works only once the service has signed the page's address. */
export class WeChatJsSdk {
  static isPrd = (): boolean => Service.host.includes(setting('productionApiHostName'));

  static init(jsApiList: string[]): void {
    if (!webPage.weChat()) return;
    const testAccount = { appId: setting('weChatTestAppId'), secret: setting('weChatTestSecret') };
    const body = { shareUrl: addressToSign(), ...(!WeChatJsSdk.isPrd() && testAccount) };
    // This client logs nothing, which keeps the test account out of the console.
    NetUtil.post<PageSignature>(Service.host + Service.activity.queryWxConfig.path, body, (reply) => {
      if (reply?.code === 1 && reply.obj) WeChatJsSdk.config(reply.obj, jsApiList);
    });
  }

  static config({ appid, timestamp, nonceStr, signature }: PageSignature, jsApiList: string[]): void {
    webPage.weChat()?.config({ debug: false, appId: appid, timestamp, nonceStr, signature, jsApiList });
  }
}

import { BaseService } from '@/services';

/** The service decides what else the record holds; it is stored and passed on whole. */
export interface WeChatUser {
  openid?: string;
  [field: string]: unknown;
}

export interface PageSignature {
  appid: string;
  timestamp: number | string;
  nonceStr: string;
  signature: string;
}

export class WeChatWebService extends BaseService {
  static queryWeChatUserInfo = BaseService.operation('/weixin/queryWeChatUserInfo')<
    { code: string },
    WeChatUser
  >();
  static meetSign = BaseService.operation('/weixin/meetSign')<
    { shareUrl: string; appId: string },
    PageSignature
  >();
}

declare global {
  interface ServiceCalls {
    WeChatWebService: typeof WeChatWebService;
  }
}

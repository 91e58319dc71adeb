interface WeChatConfig {
  debug: boolean;
  appId: string;
  timestamp: number | string;
  nonceStr: string;
  signature: string;
  jsApiList: string[];
}

export interface WeChatShare {
  title: string;
  link: string;
  imgUrl: string;
  desc?: string;
  success(): void;
  cancel(): void;
}

/** WeChat's web SDK, the `wx` of a page. */
export interface WeChatPage {
  config(config: WeChatConfig): void;
  ready(callback: () => void): void;
  onMenuShareTimeline(share: WeChatShare): void;
  onMenuShareAppMessage(share: WeChatShare): void;
  previewImage(album: { current: string; urls: string[] }): void;
  hideOptionMenu(): void;
  showOptionMenu(): void;
}

export interface WeChatBridgeResult {
  err_msg: string;
}

/** What WeChat's own browser puts into every page, some time after it has loaded. */
export interface WeChatBridge {
  invoke(name: string, params: object, onResult: (result: WeChatBridgeResult) => void): void;
}

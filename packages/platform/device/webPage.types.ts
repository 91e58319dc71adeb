/** What an app puts into the web view in which it shows the web build. */
export interface WebViewBridge {
  call(method: string, argument: string): void;
}

export interface WeChatPage {
  previewImage(album: { current: string; urls: string[] }): void;
}

/** The browser around the web build. Inside an app there is none, and nothing here has any effect. */
export interface WebPage {
  /** The part of the address from "#" on. */
  hash(): string;
  setAddress(url: string): void;
  callBridge(method: string): void;
  userAgent(): string;
  /** Only where the site has loaded WeChat's script. */
  weChat(): WeChatPage | undefined;
}

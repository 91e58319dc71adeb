import type { WeChatBridge, WeChatPage } from './weChat.types';

/** What an app puts into the web view in which it shows the web build. */
export interface WebViewBridge {
  call(method: string, argument: string): void;
}

/** The browser around the web build. Inside an app there is none, and nothing here has any effect. */
export interface WebPage {
  address(): string;
  /** The part of the address from "#" on. */
  hash(): string;
  setAddress(url: string): void;
  /** As `setAddress`, but a step back skips the address that was there. */
  replaceAddress(url: string): void;
  /** Returns to the app that shows this page in its web view, else to the page before, or closes the browser's tab. */
  leave(): void;
  title(): string;
  setTitle(title: string): void;
  /** Calls back on each step through the browser's history, but not on `setAddress`. Returns the cleanup. */
  onHistoryStep(listener: () => void): () => void;
  /** The browser's local storage. */
  readStored(key: string): string | null;
  store(key: string, text: string): void;
  callBridge(method: string): void;
  userAgent(): string;
  /** Only where the site has loaded WeChat's script. */
  weChat(): WeChatPage | undefined;
  weChatBridge(): WeChatBridge | undefined;
  onWeChatBridgeReady(listener: () => void): void;
}

/** What an app puts into the web view in which it shows the web build. */
export interface WebViewBridge {
  call(method: string, argument: string): void;
}

/** The browser around the web build. Inside an app there is none, and nothing here has any effect. */
export interface WebPage {
  /** The part of the address from "#" on. */
  hash(): string;
  setAddress(url: string): void;
  callBridge(method: string): void;
}

/**
 * Values that belong to an installation and not to the source: addresses, keys, a telephone number.
 * They come from `settings.json` at build time; a host page in a browser, or the site that serves the web build,
 * may put its own in their place.
 */
export interface Settings {
  /** Crash-report endpoint; without it crash reporting stays off. */
  crashDsn: string;
  /** 16 characters; without it the text cipher returns ''. */
  cipherKey: string;
  collectorHost: string;
  collectorKey: string;
  labelBrokerUrl: string;
  labelBrokerPassword: string;
  renderBrokerUrl: string;
  renderBrokerPreUrl: string;
  renderBrokerUser: string;
  renderBrokerPassword: string;
  /** The picture screens' broker: `ws://<host>:61623/mqtt`. */
  screenBrokerUrl: string;
  screenBrokerUser: string;
  screenBrokerPassword: string;
  apiHost: string;
  webHost: string;
  /** Without a path: uploads go to `<fileHost>/unifyfile/file/upload`. */
  fileHost: string;
  activityHost: string;
  staticHost: string;
  chatSocketHost: string;
  chatSocketPort: number;
  chatUploadHost: string;
  chatApiHost: string;
  /** Bytes above which the chat refuses a video; 50 MB without it. */
  chatVideoLimit: number;
  iopHost: string;
  /** Where the web build sends those who want the app. */
  appDownloadPage: string;
  serviceTel: string;
  /** The ids of the staff who may still use the 2.0 demand tool, separated by ",". */
  demandToolUsers: string;
  /** The number from which the lending bank sends its bills. */
  loanBankTel: string;
  /** The address at which our shop at the outside mall begins. */
  shopHome: string;
  /** Its order list: `https://<shop host>/wsctrade/order/list?kdt_id=<shop id>&type=all`. */
  shopOrders: string;
  /** The official account's application id. */
  weChatAppId: string;
  weChatPayAppId: string;
  /** WeChat's OAuth2 page, up to and including "/connect/oauth2/authorize". */
  weChatAuthorizeUrl: string;
  /** The test account signs pages on every host but production. Leave both out of a production build. */
  weChatTestAppId: string;
  weChatTestSecret: string;
  /** The host name of the production API. Without it every host counts as production. */
  productionApiHostName: string;
  /** dev, check or release */
  environment: string;
  /** '1' keeps the console of bundles that otherwise silence it. */
  keepConsole: string;
}

declare const __KELVRA_SETTINGS__: Partial<Settings> | undefined;

const built: Partial<Settings> = typeof __KELVRA_SETTINGS__ === 'undefined' ? {} : __KELVRA_SETTINGS__;

/** The setting's value, or '' when nobody set it. */
export function setting<Name extends keyof Settings>(name: Name): Settings[Name] | '' {
  const page = globalThis as {
    kelvraHost?: { settings: Partial<Settings> };
    kelvraSettings?: Partial<Settings>;
  };
  const own = page.kelvraHost?.settings ?? page.kelvraSettings;
  return own?.[name] ?? built[name] ?? '';
}

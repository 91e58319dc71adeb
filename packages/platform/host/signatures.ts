/*
 * Records which kinds of arguments each host operation takes, and has the compiler compare that
 * table with `HostModules`. The types turn an operation's parameters into a tuple of words such as
 * 'string' or 'callback', and `Signatures` demands that tuple, or one per phone, under each
 * operation's name. The table is made of literals checked with `satisfies`, so it keeps its exact
 * words for its readers, while a missing operation or a wrong kind fails to compile. A changed
 * parameter in `HostModules` therefore usually needs a change here too.
 */
import type { HostModules } from './modules';

/**
 * Distributes over unions, so literal types collapse to one word: `9 | 10` becomes 'number' and
 * `'true' | 'false'` becomes 'string'. Functions and arrays are objects too, so both must be
 * tested before the fallback to 'object'. Parameters of type `never[]` let a function with any
 * parameters match.
 */
type Bare<Value> = Value extends string
  ? 'string'
  : Value extends number
    ? 'number'
    : Value extends boolean
      ? 'boolean'
      : Value extends (...values: never[]) => unknown
        ? 'callback'
        : Value extends readonly unknown[]
          ? 'array'
          : 'object';

/** What not every host takes may be declared either way. */
type Mark<Value> = null extends Value ? '?' : undefined extends Value ? '' | '?' : '';
/** What a native method takes: `string?` may be null. */
type Argument<Value> = `${Bare<NonNullable<Value>>}${Mark<Value>}`;
/**
 * Mapping over a tuple keeps its length and its optional places, so the number of arguments is
 * checked as well as their kinds. For `deleteMessage(id: string, second?: string | null)` the
 * result is 'string' followed by an optional 'string?', which is why Android's single word and the
 * two words of iOS both fit.
 */
type Arguments<Values> = Values extends readonly unknown[]
  ? { readonly [Index in keyof Values]: Argument<Values[Index]> }
  : never;

// biome-ignore lint/suspicious/noExplicitAny: any operation at all
type Operation = (...values: any) => unknown;
/**
 * Only parameters count: an operation that starts to return a promise keeps its entry here
 * unchanged.
 */
type Signature<Run extends Operation> = Arguments<Parameters<Run>>;
/** On both phones the same, or each phone's own; a phone that isn't named has no such operation. */
type PhoneSignature<Run extends Operation> =
  Signature<Run> | { readonly android?: Signature<Run>; readonly ios?: Signature<Run> };

/**
 * Walks modules, then operations. `RNDarkMode` is a plain `object` without known keys, so its
 * entry is an empty object.
 */
type Signatures = {
  readonly [Module in keyof HostModules]: {
    /**
     * `-?` undoes the `Partial` of most modules: an operation may be absent from a host at run
     * time, but its entry here may not be left out. The lookup can still include undefined, so
     * `NonNullable` and `Extract` reduce it to the function that `Parameters` needs.
     */
    readonly [Name in keyof HostModules[Module]]-?: PhoneSignature<
      Extract<NonNullable<HostModules[Module][Name]>, Operation>
    >;
  };
};

/**
 * The `as const` around the table doesn't reach into a call's arguments, so the `const` type
 * parameter keeps the words as a tuple of literals. `androidOnly('string', 'callback')` gives `{
 * android: ['string', 'callback'] }`. With no arguments it gives `{ android: [] }`: the operation
 * exists and takes nothing, which differs from a phone that isn't named.
 */
const androidOnly = <const Kinds extends readonly string[]>(...android: Kinds) => ({ android });
/**
 * The result has no `android` key, which marks the operation as absent there.
 */
const iosOnly = <const Kinds extends readonly string[]>(...ios: Kinds) => ({ ios });

/**
 * Image and video messages share this order, that of `SizedMedia`. Width and height are the fourth
 * and fifth places and travel as strings, while the chat type after them is a number.
 */
const sizedMedia = ['number', 'string', 'string', 'string', 'string', 'number', 'string'] as const;
/**
 * Follows `SentLink`. Places two to six are all strings, so the compiler can't notice if, say, the
 * file's name and its address change places; only the order in `modules.ts` tells them apart.
 */
const sentLink = ['number', 'string', 'string', 'string', 'string', 'string', 'number', 'string'] as const;
/**
 * Serves `LoganModule` alone, whose lines start with a text tag. `LogCoreModule` starts with a
 * numeric level and so spells out its own kinds.
 */
const logLine = ['string', 'string'] as const;

/**
 * The arguments of each operation as the host's native method declares them. Android refuses a call with other ones:
 * an error in the bundle. It is plain data, for the compiler, the sandbox's host and the tools.
 */
export const signatures = {
  NativeUtil: {
    getBaseRequest: ['callback'],
    getHosts: [],
    getProductConfig: [],
    encrypt: ['string'],
    sign: ['string'],
    decrypt: ['string'],
    reLogin: iosOnly('object'),
    fetchToken: ['callback'],
    fetchTokenEvents: ['boolean', 'callback'],
    fetchTokenNoJumpIOS: iosOnly('callback'),
    fetchUserNick: ['callback'],
    getUserInfo: androidOnly('string', 'callback'),
    fetchUserInfo: iosOnly('callback'),
    updateUserInfo: ['string'],
    checkAuthorized: ['number', 'callback'],
    attestationed: ['callback'],
    jumpAttestation: ['boolean'],
    loginYouZan: ['string'],
    getCurrentLocation: [],

    jumpNative: ['number', 'string', 'callback'],
    skipToDnaDetail: iosOnly('string', 'string?'),
    skipToWebView: ['string', 'boolean', 'object'],
    openVrPage: iosOnly('string'),
    skipToBannerDetail: ['string'],
    startPage: ['string', 'number', 'string'],
    startMessageActivity: [],
    finish: androidOnly(),
    popViewController: iosOnly(),
    popToDetail: iosOnly('boolean'),
    popToHomeView: [],
    popToRootView: [],
    exitApp: [],
    switchHomeTab: ['number'],
    hideTabBar: ['boolean'],
    handleTabbar: iosOnly('boolean', 'boolean'),
    setScreenOrientation: ['string'],
    gesturesEnabled: ['boolean'],
    getStatusBarHeight: androidOnly('callback'),
    isNavigationBarExist: androidOnly(),
    showToast: ['string', 'string'],

    getMemoryCache: ['string'],
    setMemoryCache: ['string', 'string'],
    removeMemoryCache: ['string'],
    getHomeData: [],
    saveCache: ['string', 'string'],
    saveOrderId: ['string'],
    saveCustomerHouseId: ['string'],
    cacheHouseInfoOrderId: ['string'],

    updatePopView: ['object'],
    showDecorationPopView: ['string?', 'string?', 'string?'],
    refreshHome: [],
    refreshHomeRnFromOtherPage: [],
    refreshHomePage: androidOnly('callback'),
    refreshNodeStatus: androidOnly('callback'),
    popToTop: androidOnly('callback'),
    checkTimeLine: androidOnly('callback'),
    showDialogView: androidOnly('callback'),
    setMessageCount: androidOnly('callback'),
    getMainFrameData: [],
    refreshMessageCount: [],
    batchUpdateWorkProgressMessage: [],
    fetchUnreadMessageCount: ['callback'],
    resetAppUnreadCount: ['number'],

    pay: ['string', 'number', 'number', 'callback'],
    payOnline: ['number', 'string', 'number', 'number', 'string', 'string', 'string', 'number', 'string'],
    payResult: ['string', 'number', 'string', 'string', 'number'],
    getPayCallBack: androidOnly('callback'),

    sendPageTracker: ['string', 'string', 'number', 'number', 'string?', 'string?'],
    sendEventTracker: ['string', 'string', 'string', 'string'],
    popTracker: ['number'],
    popString: androidOnly(),
    clearPagePath: iosOnly(),

    share: ['number', 'string', 'callback'],
    shareImage: androidOnly('string', 'string'),
    shareImageToFriend: iosOnly('string'),
    showShareView: ['string', 'string'],
    shareDozVoucherPic: ['string'],
    save: ['string'],
    getFileSize: ['string', 'callback'],
    compressImage: ['string', 'callback'],
    deleteFolder: androidOnly(),
    getQRCode: ['string', 'number', 'number'],

    changeVideoState: {
      android: ['string', 'string', 'string', 'string'],
      ios: ['string', 'string', 'string', 'string', 'string', 'string'],
    },
    startVideoCallback: androidOnly('callback'),
    pauseVideoCallback: androidOnly('callback'),
    stopVideoCallback: androidOnly('callback'),
    stopDetailVideoCallback: androidOnly('callback'),
    isNetworkWifi: ['callback'],
    isNetworkConnected: ['callback'],
    showScreenUserGuide: iosOnly(),
    saveScreenGuideFlag: androidOnly(),
  },
  DovraDesign: { pushNative: ['string'], sendMessage: ['string', 'string'] },
  indexUtil: { getConvertProps: androidOnly('callback') },
  RNAnalyticsModule: {
    login: ['string'],
    logout: [],
    profileSet: ['object'],
    profileSetOnce: ['object'],
    registerSuperProperties: ['object'],
    clearSuperProperties: [],
    track: ['string', 'object'],
    trackTimerStart: ['string'],
    trackTimerEnd: ['string', 'object'],
    trackViewScreen: ['string', 'object'],
    trackEvent: ['string', 'string', 'object'],
    trackPageEvent: ['string', 'string', 'string', 'string'],
    trackEventName: ['string', 'string', 'object'],
  },
  ImCoreModule: {
    connect: ['string', 'number'],
    login: ['string', 'number', 'string'],
    logout: [],
    sendTextMessage: ['number', 'string', 'string', 'number', 'string'],
    sendImageMessage: sizedMedia,
    sendVideoMessage: sizedMedia,
    sendAudioMessage: ['number', 'string', 'string', 'string', 'number', 'string'],
    sendLinkImgMessage: sentLink,
    sendLinkTextMessage: sentLink,
    readMessage: ['string'],
  },
  ImDBModule: {
    queryChatBodys: ['number', 'number', 'boolean'],
    queryAllUnRead: [],
    deleteChatBodyData: [],
    deleteMessage: { android: ['string'], ios: ['string', 'string?'] },
    deleteUserMessage: ['string', 'string?'],
    insertMessage: ['array'],
    upDateAllUnRead: [],
  },
  ImNotifyModule: {
    areNotificationsEnabled: [],
    openNotification: [],
    needNotification: [],
    cancelNotification: [],
    cancelAllNotification: [],
  },
  LogCoreModule: { debug: ['number', 'string'], info: ['number', 'string'], error: ['number', 'string'] },
  LoganModule: { debug: logLine, info: logLine, error: logLine },
  CameraImagePicker: {
    showPicker: iosOnly('number', 'array'),
    showPickerForIM: iosOnly('number'),
    showCamera: iosOnly(),
    launchImageLibrary: ['object', 'callback'],
    launchCamera: ['object', 'callback'],
  },
  LianLianPay: { listen: ['callback'], securePay: ['string'], remove: [] },
  RNThumbnailModule: { get: ['string'] },
  MediaModule: { startVideoPlayPage: ['object'] },
  RNDarkMode: {},
  DocumentViewer: { open: ['array'] },
} as const satisfies Signatures;

/**
 * What the host application offers to the bundles, module by module. docs/host.md tells what each operation does, and
 * which ones no page uses. `signatures.ts` has the native side of each one's arguments.
 *
 * Every operation is optional: an older host lacks some, so callers test for presence
 * (`host.NativeUtil?.popTracker?.(1)`). A callback is called later, on the bundle's own thread.
 */
type Answer<T = void> = (value: T) => void;
type Done = () => void;

export interface NativeUtilModule {
  // Requests and the session
  getBaseRequest(callback: Answer<string>): void;
  getHosts(): Promise<string | null>;
  getProductConfig(): Promise<{ flavor?: string }>;
  encrypt(text: string): Promise<string>;
  sign(text: string): Promise<string>;
  decrypt(text: string): Promise<string>;
  reLogin(options: Record<string, never>): void;
  /** The callback receives the access token, '' for a signed-out visitor. */
  fetchToken(callback: Answer<string>): void;
  /** As `fetchToken`, but leads a signed-out visitor to the log-in page first. */
  fetchTokenEvents(quiet: false, callback: Answer<string>): void;
  fetchTokenNoJumpIOS(callback: Answer<string>): void;
  fetchUserNick(callback: Answer<string>): void;
  getUserInfo(flag: 'true' | 'false', callback: Answer<string>): void;
  fetchUserInfo(callback: Answer<string>): void;
  updateUserInfo(json: string): void;
  /** kind 1 camera, 2 photos */
  checkAuthorized(kind: 1 | 2, callback: Answer<boolean>): void;
  attestationed(callback: Answer<boolean>): void;
  jumpAttestation(flag: boolean): void;
  loginYouZan(openId: string): void;
  getCurrentLocation(): Promise<{ cityName: string }>;

  // Native pages
  jumpNative(code: number, text: string, callback: Done): void;
  skipToDnaDetail(dnaId: string, quoteId: string | null): void;
  skipToWebView(url: string, isVr: boolean, tracking: object): void;
  openVrPage(url: string): void;
  skipToBannerDetail(url: string): void;
  startPage(bundleOrLink: string, pageIndex: number, extra: string): void;
  startMessageActivity(): void;
  finish(): void;
  popViewController(): void;
  popToDetail(backProp: boolean): void;
  popToHomeView(): void;
  popToRootView(): void;
  exitApp(): void;
  /** 0 home, 1 mall */
  switchHomeTab(index: number): void;
  /** true hides the host's tab bar */
  hideTabBar(isHidden: boolean): void;
  handleTabbar(a: boolean, b: boolean): void;
  setScreenOrientation(orientation: 'landscape' | 'portrait'): void;
  gesturesEnabled(isEnabled: boolean): void;
  getStatusBarHeight(callback: Answer<number>): void;
  isNavigationBarExist(): Promise<{ value: boolean }>;
  showToast(text: string, position: string): void;

  // Memory that all bundles share while the host lives
  getMemoryCache(key: string): Promise<string | null>;
  setMemoryCache(key: string, text: string): void;
  removeMemoryCache(key: string): void;
  /** JSON text of {mainFrame, houseInfo, orderId}; the first two are JSON texts again. */
  getHomeData(): Promise<string>;
  saveCache(key: 'user_house_info', json: string): void;
  saveOrderId(id: string): void;
  saveCustomerHouseId(id: string): void;
  cacheHouseInfoOrderId(id: string): void;

  // The home and its hooks
  updatePopView(change: PopViewChange): void;
  /** The texts are unused. */
  showDecorationPopView(a: string | null, b: string | null, c: string | null): void;
  refreshHome(): void;
  refreshHomeRnFromOtherPage(): void;
  refreshHomePage(callback: Answer<string | undefined>): void;
  refreshNodeStatus(callback: Done): void;
  popToTop(callback: Done): void;
  checkTimeLine(callback: Done): void;
  showDialogView(callback: Done): void;
  setMessageCount(callback: Done): void;
  getMainFrameData(): void;
  refreshMessageCount(): void;
  batchUpdateWorkProgressMessage(): void;
  fetchUnreadMessageCount(callback: Answer<number>): void;
  resetAppUnreadCount(count: number): void;

  // Payment
  pay(orderId: string, orderKind: number, isFurther: 0 | 1, done: Done): void;
  payOnline(
    payType: number,
    orderId: string,
    amount: number,
    source: 9 | 10,
    cardNo: string,
    name: string,
    idNo: string,
    gradeId: number,
    localFrom: string,
  ): void;
  payResult(orderId: string, source: 9, json: string, localFrom: string, gradeId: number): void;
  getPayCallBack(callback: (a: string, b: string) => void): void;

  // Trackers
  sendPageTracker(
    name: string,
    attributes: string,
    seconds: number,
    start: number,
    previous?: string | null,
    id?: string | null,
  ): void;
  sendEventTracker(category: string, name: string, payload: string, flag: '0'): void;
  popTracker(count: number): void;
  popString(): void;
  clearPagePath(): void;

  // Sharing, files, pictures
  share(target: number, json: string, callback: Answer<boolean>): void;
  shareImage(file: string, channel: string): void;
  shareImageToFriend(file: string): void;
  showShareView(file: string, title: string): void;
  shareDozVoucherPic(orderId: string): void;
  save(pictureUrl: string): void;
  getFileSize(path: string, callback: Answer<number>): void;
  compressImage(uri: string, callback: Answer<string>): void;
  deleteFolder(): void;
  /** base64 PNG */
  getQRCode(text: string, width: number, height: number): Promise<string>;

  // Video and devices
  changeVideoState(
    state: string,
    cover: string,
    title: string,
    author: string,
    time?: string,
    length?: string,
  ): void;
  startVideoCallback(callback: Done): void;
  pauseVideoCallback(callback: Done): void;
  stopVideoCallback(callback: Done): void;
  stopDetailVideoCallback(callback: Done): void;
  isNetworkWifi(callback: Answer<boolean>): void;
  isNetworkConnected(callback: Answer<boolean>): void;
  showScreenUserGuide(): void;
  saveScreenGuideFlag(): void;
}

/** What becomes of the view with a render's progress. */
export type PopViewChange =
  | { type: 1; param: { msg: { status: number; text: string } } }
  | { type: 3; param: { isCurrentPage: boolean } }
  | { type: 2 | 4 | 5; param: Record<string, never> };

interface DovraDesignModule {
  /** Opens an rn://, native:// or http(s):// address. */
  pushNative(url: string): void;
  /** Carries a message to every running bundle, the sender's included; `data` is JSON text. */
  sendMessage(action: string, data: string): void;
}

interface IndexUtilModule {
  getConvertProps(callback: (orderId: string, accessToken: string) => void): void;
}

export interface AnalyticsModule {
  login(id: string): void;
  logout(): void;
  profileSet(properties: object): void;
  profileSetOnce(properties: object): void;
  registerSuperProperties(properties: object): void;
  clearSuperProperties(): void;
  track(name: string, properties: object): void;
  trackTimerStart(name: string): void;
  trackTimerEnd(name: string, properties: object): void;
  trackViewScreen(name: string, properties: object): void;
  trackEvent(id: string, name: string, properties: object): void;
  trackPageEvent(a: string, b: string, c: string, d: string): void;
  trackEventName(id: string, name: string, properties: object): void;
}

/** Which fields are set depends on the message's type. */
export interface ChatExtras {
  fileUrl?: string;
  uploadUrl?: string;
  thumbUrl?: string;
  imgWidth?: number | string;
  imgHeight?: number | string;
  /** Milliseconds. */
  voicelength?: number | string;
  fileName?: string;
  fileSize?: number | string;
  fileType?: string;
  description?: string;
  /** A card's picture; the service spells it in lower case. */
  thumburl?: string;
  appRouter?: string;
  regetMsgId?: string;
  regetMsgType?: number | string;
  regetMsgContent?: string;
}

/** A chat message as the host stores and delivers it. */
export interface ChatBody {
  /** Absent on an outgoing message until its delivery is reported. */
  id?: string;
  clientMsgId?: string;
  msgType?: number;
  appMsgType?: number;
  chatType?: number;
  cmd?: number;
  content?: string;
  createTime?: number;
  from?: string;
  to?: string;
  msgOrigin?: number;
  sendDirect?: number;
  localStatus?: number;
  readStatus?: number;
  msgStatus?: number;
  groupId?: string;
  target?: string;
  extras?: ChatExtras | null;
}

/** Empty when the log-in failed. */
export interface ChatLogIn {
  /** 1 while an earlier log-in is under way */
  loginStatus?: number;
  tessikUserId?: string;
  token?: string;
}

type SizedMedia = [
  msgOrigin: number,
  chatId: string,
  url: string,
  imgWidth: string,
  imgHeight: string,
  chatType: number,
  uuid: string,
];

type SentLink = [
  msgOrigin: number,
  chatId: string,
  fileName: string,
  fileUrl: string,
  description: string,
  thumbUrl: string,
  chatType: number,
  uuid: string,
];

export interface ImCoreModule {
  connect(host: string, port: number): Promise<{ value: boolean }>;
  login(api: string, kind: number, token: string): Promise<ChatLogIn>;
  logout(): void;
  sendTextMessage(
    msgOrigin: number,
    chatId: string,
    text: string,
    chatType: number,
    uuid: string,
  ): Promise<unknown>;
  sendImageMessage(...message: SizedMedia): Promise<unknown>;
  sendVideoMessage(...message: SizedMedia): Promise<unknown>;
  sendAudioMessage(
    msgOrigin: number,
    chatId: string,
    url: string,
    voiceLength: string,
    chatType: number,
    uuid: string,
  ): Promise<unknown>;
  sendLinkImgMessage(...message: SentLink): Promise<unknown>;
  sendLinkTextMessage(...message: SentLink): Promise<unknown>;
  readMessage(id: string): void;
}

export interface ImDBModule {
  /** Newest first. */
  queryChatBodys(beforeTime: number, count: number, flag: false): Promise<ChatBody[]>;
  /** Android returns {value}, iOS the bare number. */
  queryAllUnRead(): Promise<{ value: number } | number>;
  deleteChatBodyData(): Promise<unknown>;
  /** Deletes a message. The second id is for iPhones, whose `home` calls the two deletions by each other's name. */
  deleteMessage(id: string, second?: string | null): Promise<unknown>;
  /** Deletes what two people have written to each other. With null as the second id it deletes one message. */
  deleteUserMessage(id: string, second?: string | null): Promise<unknown>;
  insertMessage(messages: ChatBody[]): Promise<unknown>;
  upDateAllUnRead(): Promise<unknown>;
}

export interface ImNotifyModule {
  areNotificationsEnabled(): Promise<{ value: boolean }>;
  openNotification(): Promise<unknown>;
  needNotification(): Promise<unknown>;
  cancelNotification(): Promise<unknown>;
  cancelAllNotification(): Promise<unknown>;
}

export interface LogCoreModule {
  debug(level: number, text: string): void;
  info(level: number, text: string): void;
  error(level: number, text: string): void;
}

export interface LoganModule {
  debug(tag: string, text: string): void;
  info(tag: string, text: string): void;
  error(tag: string, text: string): void;
}

export interface PickedPicture {
  /** What the album holds: on an iPhone perhaps a raw picture. */
  uri: string;
  /** The copy for an upload. */
  uploadUri?: string;
  /** The same, from Android's album. */
  uploadUrl?: string;
  width?: number;
  height?: number;
  videoUri?: string;
  fileSize?: number;
}

/** One picture of the camera, or what was chosen: pictures (type 0) or a video (type 1). */
export type PickerAnswer = Partial<PickedPicture> & { type?: number; data?: PickedPicture[] };

export interface CameraImagePickerModule {
  showPicker(max: number, chosen: (string | PickedPicture)[]): Promise<PickedPicture[]>;
  showPickerForIM(max: number): Promise<PickedPicture[]>;
  showCamera(): Promise<PickedPicture[]>;
  launchImageLibrary(options: object, callback: Answer<PickerAnswer | undefined>): void;
  launchCamera(options: object, callback: Answer<PickerAnswer | undefined>): void;
}

export interface LianLianPayModule {
  listen(handler: Answer<{ value: string }>): void;
  securePay(gatewayUrl: string): void;
  remove(): void;
}

interface ShownDocument {
  url: string;
  fileName: string;
  fileType?: string;
  cache?: boolean;
}

export interface HostModules {
  NativeUtil: Partial<NativeUtilModule>;
  DovraDesign: Partial<DovraDesignModule>;
  indexUtil: Partial<IndexUtilModule>;
  RNAnalyticsModule: Partial<AnalyticsModule>;
  ImCoreModule: Partial<ImCoreModule>;
  ImDBModule: Partial<ImDBModule>;
  ImNotifyModule: Partial<ImNotifyModule>;
  LogCoreModule: LogCoreModule;
  LoganModule: LoganModule;
  CameraImagePicker: Partial<CameraImagePickerModule>;
  LianLianPay: LianLianPayModule;
  RNThumbnailModule: { get(path: string): Promise<{ path: string; width: number; height: number }> };
  MediaModule: { startVideoPlayPage(video: { videoUrl: string; videoName: string }): void };
  /** Its presence alone says that the phone knows a dark mode. */
  RNDarkMode: object;
  /** The document viewer, by its name on iOS ("文件") and on Android. */
  DocumentViewer: { open(documents: ShownDocument[]): void };
}

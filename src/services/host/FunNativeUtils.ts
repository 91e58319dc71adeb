import { bundleName, host, type NativeUtilModule, phoneOS } from '@kelvra/platform';
import { log, PlatformUtils, readQuery } from 'pre_box';
import { readBaseRequest } from '../session/baseRequest';
import { noteLogIn } from '../session/logInTurn';

type Operation = keyof NativeUtilModule;
type Values<Name extends Operation> = Parameters<NativeUtilModule[Name]>;
type Result<Name extends Operation> = ReturnType<NativeUtilModule[Name]> | undefined;
type Id = string | number | null | undefined;

/** Calls the host's operation; on a host that lacks it nothing happens. */
function call<Name extends Operation>(name: Name, ...values: Values<Name>): Result<Name> {
  const operation = host.NativeUtil?.[name] as ((...values: Values<Name>) => Result<Name>) | undefined;
  return operation?.apply(host.NativeUtil, values);
}

type Phones = 'both' | 'android' | 'ios';

/** Forwards the arguments unchanged to the host, on the platforms that have the operation. */
function forwards<Name extends Operation>(phones: Record<Name, Phones>) {
  const forward =
    ([name, phone]: [Name, Phones]) =>
    (...values: Values<Name>) =>
      phone === 'both' || phone === phoneOS() ? call(name, ...values) : undefined;
  const operations = (Object.entries(phones) as [Name, Phones][]).map((entry) => [entry[0], forward(entry)]);
  return Object.fromEntries(operations) as { [Own in Name]: (...values: Values<Own>) => Result<Own> };
}

const forwarded = forwards({
  openVrPage: 'both',
  skipToBannerDetail: 'both',
  startMessageActivity: 'both',
  hideTabBar: 'both',
  switchHomeTab: 'both',
  popToHomeView: 'both',
  popToRootView: 'both',
  popViewController: 'ios',
  finish: 'both',
  exitApp: 'both',
  setScreenOrientation: 'both',
  getPayCallBack: 'android',
  clearPagePath: 'ios',
  fetchUserNick: 'both',
  getUserInfo: 'both',
  fetchUserInfo: 'both',
  checkAuthorized: 'both',
  jumpAttestation: 'both',
  loginYouZan: 'both',
  resetAppUnreadCount: 'both',
  shareImage: 'both',
  shareImageToFriend: 'both',
  showShareView: 'both',
  save: 'both',
  getFileSize: 'both',
  compressImage: 'both',
  deleteFolder: 'both',
  refreshHome: 'both',
  refreshHomeRnFromOtherPage: 'both',
  getMainFrameData: 'both',
  refreshMessageCount: 'both',
  batchUpdateWorkProgressMessage: 'both',
  fetchUnreadMessageCount: 'both',
  // iOS sends events of these names instead.
  setMessageCount: 'android',
  refreshNodeStatus: 'android',
  popToTop: 'android',
  checkTimeLine: 'android',
  showDialogView: 'android',
  startVideoCallback: 'android',
  pauseVideoCallback: 'android',
  stopVideoCallback: 'android',
  stopDetailVideoCallback: 'android',
  showScreenUserGuide: 'ios',
  saveScreenGuideFlag: 'android',
  isNetworkWifi: 'both',
  isNetworkConnected: 'both',
});

/** The numbers by which the host knows its pages. */
const pages = { chat: 3, web: 4, pictures: 7, designCase: 8, video: 9, pay: 10, liveCamera: 11, tour: 13 };

function openPage(page: keyof typeof pages, text: string): void {
  call('jumpNative', pages[page], text, () => {});
}

/** The service has ids as numbers and as texts, the host takes texts alone. */
const idText = (id: Id): string => (!id || id === 'undefined' ? '' : String(id));
/** Of a membership, 0 for none. */
const gradeNumber = (id: Id): number => Number(id) || 0;

let appVersion = '';

/**
 * 6.3.1 gives "631"; empty while the host doesn't tell its version. Once it is known `act` runs at once, so
 * that the host is asked in the order of the calls.
 */
async function withAppVersion(act: (version: string) => void): Promise<void> {
  if (!appVersion) {
    const base = await readBaseRequest().catch(() => null);
    appVersion ||= (base?.appVersion ?? '').replaceAll('.', '');
  }
  act(appVersion);
}

interface PageInfo {
  page_from?: string;
  target_id?: string | number;
  target_url?: string;
  page_name?: string;
}

/** The host application's utilities in the argument forms that it expects. */
export const FunNativeUtils = {
  ...forwarded,

  redirectService: (text: string) => openPage('chat', text),
  redirectWebPage: (url: string) => openPage('web', url),
  redirectVRWebPage: (url: string) => openPage('tour', url),
  redirectPayPage: (text: string) => openPage('pay', text),
  redirectStuffLivePage: (json: string) => openPage('liveCamera', json),

  /** A text that can't be read opens nothing. */
  redirectLookBigImg(json: string): void {
    try {
      const album: { imgListBeen: { imgUrl: string }[] } = JSON.parse(json);
      const imgListBeen = album.imgListBeen.map((picture) => ({ ...picture, bigImgUrl: picture.imgUrl }));
      openPage('pictures', JSON.stringify({ ...album, imgListBeen }));
    } catch (error) {
      log('The host page was not opened:', error);
    }
  },

  redirectVideoPage(json: string): void {
    // A record of the service may lack its film.
    if (JSON.parse(json).videoUrl) openPage('video', json);
  },

  skipToDnaDetail(dnaId: string | number, quotePriceId?: Id): void {
    if (phoneOS() === 'ios') {
      call('skipToDnaDetail', String(dnaId), quotePriceId ? String(quotePriceId) : null);
      return;
    }
    // The host reads whole numbers without quotes, also those that arrive as text.
    const written = (id: string | number) => (/^(0|[1-9]\d*)$/.test(`${id}`) ? id : JSON.stringify(id));
    const quote = quotePriceId ? `, "quotePriceId":${written(quotePriceId)}` : '';
    openPage('designCase', `{"dnaId":${written(dnaId)}${quote} }`);
  },

  skipWebView(url: string, isTour: boolean, info: PageInfo): Promise<void> {
    return withAppVersion((version) => FunNativeUtils.showWebViewAndLogPage(version, url, isTour, info));
  },

  showWebViewAndLogPage(version: string | number, url: string, isTour: boolean, info: PageInfo): void {
    if (Number(version) >= 630) call('skipToWebView', url, isTour, info);
    else openPage(isTour && phoneOS() === 'ios' ? 'tour' : 'web', url);
  },

  startPage: (name: string) => call('startPage', name, 0, ''),
  /** Opens another bundle at a page index of its root. */
  startModulePage: (bundle: string, pageIndex: number, extra: string) =>
    call('startPage', bundle, pageIndex, extra),

  handleTabbar(a: boolean, b: boolean): void {
    const isKnown = phoneOS() === 'ios' && !['decoration', 'home'].includes(bundleName());
    if (isKnown) call('handleTabbar', a, b);
  },

  getAndroidStatusBarHeight(callback: (height: number) => void): void {
    if (phoneOS() === 'android') call('getStatusBarHeight', callback);
    else callback(0);
  },

  showToast: (text: string, position = 'center') => call('showToast', text, position),
  phone: PlatformUtils.callTel,

  /** `kind`: 0 first payment, 1 a further one of a part-paid order. */
  redirectNativePay(orderId: Id, orderType: number | undefined, kind: 0 | 1, callback?: () => void): void {
    call('pay', idText(orderId), Number(orderType) || 0, kind, () => callback?.());
  },

  redirectNativePayForDnaOrder(
    payType: number,
    orderId: Id,
    amount: number,
    cardNo: string | undefined,
    accountName: string | undefined,
    idNumber: string | undefined,
    gradeId: Id,
    localFrom: string,
  ): void {
    const ofCard = (text: string | undefined) => (payType === 3 && text ? text : '');
    const number = ofCard(cardNo).replace(/\s/g, '');
    call(
      'payOnline',
      payType,
      idText(orderId),
      amount,
      9,
      number,
      ofCard(accountName),
      ofCard(idNumber),
      gradeNumber(gradeId),
      localFrom,
    );
  },

  redirectNativePayForScreen(payType: number, orderId: Id): void {
    call('payOnline', payType, idText(orderId), 0, 10, '', '', '', 0, '');
  },

  payResult(orderId: Id, result: string, localFrom: string, gradeId: Id): void {
    call('payResult', idText(orderId), 9, result, localFrom, gradeNumber(gradeId));
  },

  sendPageTracker(
    name: string,
    attributes = '',
    seconds = 0,
    startTime = Date.now(),
    previous: string | null = null,
    id: string | null = null,
  ): Promise<void> {
    return withAppVersion((version) =>
      FunNativeUtils.pageEvent(version, name, attributes, seconds, startTime, previous, id),
    );
  },

  pageEvent(
    version: string | number,
    name: string,
    attributes: string,
    seconds: number,
    startTime: number,
    previous: string | null,
    id: string | null,
  ): void {
    if (Number(version) >= 601) call('sendPageTracker', name, attributes, seconds, startTime, previous, id);
    else call('sendPageTracker', name, attributes, seconds, startTime);
  },

  sendEventTracker(category: string, name: string, payload: string): void {
    call('sendEventTracker', String(category), String(name), String(payload), '0');
  },

  /** Does nothing: the page tracking already reports pages. */
  sendTracker(_path: string, _attributes?: unknown): void {},

  popTracker: (count?: number) => call('popTracker', count || 1),
  popAndroidTracker: () => (phoneOS() === 'android' ? call('popString') : undefined),

  /** The token is empty while nobody is logged in, as it is without a host. */
  fetchToken(callback: (token: string) => void): void {
    if (host.NativeUtil?.fetchToken) call('fetchToken', callback);
    else callback('');
  },

  /** As `fetchToken`, but a visitor is led to the log-in page first. */
  fetchTokenEvents: (callback: (token: string) => void) =>
    call('fetchTokenEvents', false, (token) => {
      if (!token) noteLogIn();
      callback(token);
    }),
  fetchTokenNoJumpIOS: (callback: (token: string) => void) => call('fetchTokenNoJumpIOS', callback),

  queryUserInfo(flag: 'true' | 'false', callback: (json: string) => void): void {
    if (phoneOS() === 'android') call('getUserInfo', flag, callback);
    else call('fetchUserInfo', callback);
  },

  /** Tells whether the user's identity is verified. */
  attestationed(callback: (isVerified: boolean) => void): void {
    call('attestationed', (isVerified) => {
      log('attestationed', isVerified);
      callback(isVerified === true);
    });
  },

  share(target: number, content: object, callback: (isShared: boolean) => void): void {
    call('share', target, JSON.stringify(content), callback);
  },

  shareDozVoucherPic: (orderId: Id) => call('shareDozVoucherPic', idText(orderId)),
  cacheHouseInfoOrderId: (orderId: Id) => call('cacheHouseInfoOrderId', idText(orderId)),
  saveOrderId: (id: Id) => call('saveOrderId', idText(id)),
  saveCustomerHouseId: (id: Id) => call('saveCustomerHouseId', idText(id)),
  updateUserInfo: (user: object) => call('updateUserInfo', JSON.stringify(user)),
  requestPosition: () => call('getCurrentLocation'),

  refreshHomePage(callback: (json?: string) => void): void {
    if (phoneOS() === 'android') call('refreshHomePage', callback);
    else callback();
  },

  changeVideoState(
    state: string,
    cover: string,
    title: string,
    author: string,
    time: string,
    length: string,
  ): void {
    if (phoneOS() === 'ios') call('changeVideoState', state, cover, title, author, time, length);
    else call('changeVideoState', state, cover, title, author);
  },

  getParamsToJson: (url: string) => readQuery(url),
};

export const { requestPosition, saveOrderId, saveCustomerHouseId, updateUserInfo } = FunNativeUtils;

/*
 * Answers a bundle's questions about the user, the phone and the service. User and phone details
 * are read from `host` at the moment of the call, so a changed login or setting shows up in the
 * next answer. `updateUserInfo` is the way back: it alters the session's user, runs the waiting
 * `getUserInfo` hook and redraws the screen.
 */
import type { NativeUtilModule } from '@kelvra/platform';
import type { Host, RunningBundle } from '../Host';
import { logInAgain } from '../messages/relay';

const DEVICE_TOKEN = 'sandbox-device';
const appNames: Record<string, string> = {
  kelvra: 'Kelvra',
  tessik: 'Tessik',
  orlin: 'Orlin',
  pavex: 'Pavex',
};

function baseRequest({ phone, session, options, isAndroid, model }: Host) {
  // Without a session the request still has all its fields, with '' for the token and the mobile
  // number.
  const { accessToken = '', user } = session ?? {};
  const device = {
    deviceToken: DEVICE_TOKEN,
    osType: isAndroid ? 1 : 2,
    appVersion: phone.appVersion,
    parterValue: '',
    width: model.width,
    cityCode: phone.location ? '310100' : '',
  };
  const person = {
    accessToken,
    location: phone.location ?? '',
    mobileNum: user?.mobile ?? '',
    sessionId: accessToken,
    appName: appNames[options.app] ?? options.app,
    appAlias: options.app,
  };
  // The split form is two JSON objects back to back, which `JSON.parse` can't read as one. The
  // merged form loses nothing, as the two share no key.
  return phone.splitBaseRequest
    ? JSON.stringify(device) + JSON.stringify(person)
    : JSON.stringify({ ...device, ...person });
}

export function session(host: Host, { hooks }: RunningBundle) {
  const userInfo = () => {
    const { accessToken, user } = host.session ?? {};
    if (!user) return '{}';
    // Android and iOS name this field differently; callers rely on Android's misspelling.
    const number = host.isAndroid ? { moblieNumber: user.mobile } : { bookPhoneNumber: user.mobile };
    // `sex` comes after the spread so that its text form replaces the stored value: 1 becomes "1".
    return JSON.stringify({ accessToken, ...user, sex: String(user.sex), ...number });
  };
  return {
    getBaseRequest: (callback) => callback(baseRequest(host)),
    getHosts: async () => JSON.stringify(host.service.hosts),
    getProductConfig: async () => ({ flavor: 'sandbox' }),
    encrypt: (text) => host.service.cipher.encrypt(text),
    sign: (text) => host.service.cipher.sign(text),
    decrypt: (text) => host.service.cipher.decrypt(text),
    reLogin: () => void logInAgain(host),
    fetchToken: (callback) => callback(host.token),
    fetchTokenEvents: (_quiet, callback) => void host.askForLogIn().then(callback),
    fetchTokenNoJumpIOS: (callback) => callback(host.token),
    fetchUserNick: (callback) => callback(host.session?.user.nickName ?? ''),
    // "false" asks for the next change instead of the present state.
    getUserInfo: (flag, callback) => {
      // The hook builds the info when it runs, not when it is registered, so it delivers the
      // updated user.
      if (flag === 'false') hooks.set('getUserInfo', () => callback(userInfo()));
      else callback(userInfo());
    },
    fetchUserInfo: (callback) => callback(userInfo()),
    updateUserInfo: (json) => {
      // Merging must precede the hooks, which read the session again. Fields missing from the JSON
      // keep their values.
      if (host.session) Object.assign(host.session.user, JSON.parse(json));
      host.callHooks('getUserInfo');
      host.screen.refresh?.();
    },
    checkAuthorized: (kind, callback) =>
      callback(kind === 1 ? host.phone.permissions.camera : host.phone.permissions.photos),
    attestationed: (callback) => callback(host.phone.verified),
    jumpAttestation: () => host.screen.openPage?.({ kind: 'verify' }),
    loginYouZan: (openId) => {
      // The event is sent only once the shop login has succeeded; an empty id starts none.
      if (openId) void host.service.logInToShop(openId).then(() => host.send('action_you_zan_login'));
    },
    getCurrentLocation: async () => {
      if (!host.phone.location) throw new Error('定位服务未开启');
      return { cityName: host.phone.location };
    },
    isNetworkWifi: (callback) => callback(host.phone.online && host.phone.wifi),
    isNetworkConnected: (callback) => callback(host.phone.online),
  } satisfies Partial<NativeUtilModule>;
}

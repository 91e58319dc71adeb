/*
 * Tests sign-in, page signing and payment in WeChat against a fake host. Before each test the
 * page's storage is replaced by a fresh map and its address setter by one that records into
 * `trips`, so a redirect is counted rather than followed. `signIn` plays one page load and returns
 * the user handed to the callback, and calling it repeatedly within a test acts as several visits
 * sharing that storage. What was requested is then read back with `asked`.
 */
import { setting, type WeChatPage, webPage } from '@kelvra/platform';
import { asked, host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BaseService, type Envelope, Service } from '@/services';
import { withoutCode } from './signInAddress';
import { WeChatJsSdk } from './WeChatJsSdk';
import { WeChatWebHelper } from './WeChatWebHelper';

const page = 'https://a.example/#/WebQuiz?x=1';
const returned = 'https://a.example/?code=c1&state=111#/WebQuiz?x=1';
const exchange = '/weixin/queryWeChatUserInfo';
let trips: string[];

beforeEach(async () => {
  await startHost({ os: 'web' });
  Service.host = setting('apiHost');
  const stored = new Map<string, string>();
  trips = [];
  // A key that was never stored reads as null, not undefined, as in browser storage.
  vi.spyOn(webPage, 'readStored').mockImplementation((key) => stored.get(key) ?? null);
  vi.spyOn(webPage, 'store').mockImplementation((key, text) => void stored.set(key, text));
  vi.spyOn(webPage, 'setAddress').mockImplementation((url) => void trips.push(url));
});
afterEach(() => vi.restoreAllMocks());

/** Loads the page at that address and waits for the end of its code exchange. */
async function signIn(address: string) {
  vi.spyOn(webPage, 'address').mockReturnValue(address);
  const onUser = vi.fn();
  // Taken before the spy is installed; the mock below calls it, and would otherwise call itself
  // without end.
  const { webRequest } = BaseService;
  // Stays undefined when the visit makes no request, so the await below goes straight on.
  let exchanged: Promise<unknown> | undefined;
  const spy = vi
    .spyOn(BaseService, 'webRequest')
    .mockImplementation((owner, api, body, onSuccess, onFail) => {
      // Both callbacks of the real request resolve the promise, so a failure never rejects it. The
      // envelope's code then picks the caller's callback, and since that call is part of the
      // awaited chain, `signIn` returns only after it has run.
      exchanged = new Promise<Envelope>((resolve) => webRequest(owner, api, body, resolve, resolve)).then(
        (envelope) => (envelope.code === 1 ? onSuccess : onFail)?.(envelope),
      );
    });
  WeChatWebHelper.getWxAndInit(null, onUser);
  await exchanged;
  spy.mockRestore();
  return onUser.mock.calls[0]?.[0];
}

// The third address has a code but no state and the last has neither, so both give undefined.
test.each([
  [returned, page],
  ['https://a.example/?&code=c1&state=111#/WebQuiz?x=1', page],
  ['https://a.example/?code=c1#/WebQuiz', undefined],
  [page, undefined],
])('the return address for %s is %s', (address, expected) => {
  expect(withoutCode(address)).toBe(expected);
});

test.each(['{"openid":"null"}', '{"openid":""}', '{broken'])(
  'the stored record %s counts as none',
  async (text) => {
    webPage.store('userInfo', text);
    expect(await signIn(page)).toBeUndefined();
    expect(trips).toEqual([
      expect.stringContaining(`&redirect_uri=${encodeURIComponent(page)}&response_type=code`),
    ]);
  },
);

test('an exchanged code signs the user in, and the next visit asks nobody', async () => {
  const user = { openid: 'o1', nickname: '小满' };
  await host.answers({ path: exchange, answer: { code: 1, obj: user } });
  expect(await signIn(returned)).toEqual(user);
  // This address carries no code, so the user can only come from what the first visit stored; the
  // single exchange request below confirms it.
  expect(await signIn(page)).toEqual(user);
  expect(await asked(exchange)).toMatchObject([{ code: 'c1' }]);
  expect(trips).toEqual([]);
});

test('refused codes lead back to WeChat twice, a transport failure never', async () => {
  await host.answers({ path: exchange, status: 500 });
  await signIn(returned);
  expect(trips).toEqual([]);
  // Four more visits with the same code yield two trips in total, so going back is bounded and
  // can't turn into an endless loop of redirects.
  for (let visit = 0; visit < 4; visit++) await signIn(returned);
  expect(trips).toHaveLength(2);
});

test('the page is signed without its fragment, and only inside WeChat', async () => {
  vi.spyOn(webPage, 'address').mockReturnValue(page);
  // `weChat` isn't mocked yet, so this call must neither ask for a signature nor configure
  // anything: the request list at the end holds just the two later calls.
  WeChatJsSdk.init(['ignored']);
  const config = vi.fn();
  vi.spyOn(webPage, 'weChat').mockReturnValue({ config } as unknown as WeChatPage);
  WeChatJsSdk.init(['previewImage']);
  await eventually(() =>
    expect(config.mock.calls).toMatchObject([[{ debug: false, jsApiList: ['previewImage'] }]]),
  );
  vi.spyOn(WeChatJsSdk, 'isPrd').mockReturnValue(true);
  WeChatJsSdk.init([]);
  await eventually(() => expect(config).toHaveBeenCalledTimes(2));
  expect(await asked('/weixin/sign')).toEqual([
    { shareUrl: 'https://a.example/', appId: expect.any(String), secret: expect.any(String) },
    { shareUrl: 'https://a.example/' },
  ]);
});

test('the helper signs for the official account, and a refusal leaves the SDK as it is', async () => {
  const path = '/weixin/meetSign';
  const config = vi.fn();
  vi.spyOn(webPage, 'address').mockReturnValue(page);
  vi.spyOn(webPage, 'weChat').mockReturnValue({ config } as unknown as WeChatPage);
  await host.answers({ path, answer: { code: 0 } });
  WeChatWebHelper.init(null, ['refused']);
  // Waiting for the first request fixes the order of the two, so index 1 below is surely the
  // second one. The single `config` call then shows that the refusal configured nothing.
  await eventually(async () => expect(await asked(path)).toHaveLength(1));
  WeChatWebHelper.init(null, ['chooseWXPay']);
  const appId = setting('weChatAppId');
  await eventually(() => expect(config.mock.calls).toMatchObject([[{ appId, jsApiList: ['chooseWXPay'] }]]));
  expect((await asked(path))[1]).toMatchObject({ shareUrl: 'https://a.example/', appId });
});

test.each([
  ['WeixinJSBridgeReady', 'onWeixinJSBridgeReady'],
  ['onWeixinJSBridgeReady', 'WeixinJSBridgeReady'],
])('a payment starts at %s, and not again at %s', (first, second) => {
  const invoke = vi.fn();
  const onResult = vi.fn();
  WeChatWebHelper.weChatPay(
    { timeStamp: '1', nonceStr: 'n', packageStr: 'p', signType: 'MD5', paySign: 's' },
    onResult,
  );
  // The bridge appears only after `weChatPay` was called, so the payment has to wait for an event.
  vi.spyOn(webPage, 'weChatBridge').mockReturnValue({ invoke });
  document.dispatchEvent(new Event(first));
  expect(invoke).toHaveBeenCalledOnce();
  // Both events fire once more; `invoke` must still have been called just once.
  for (const name of [first, second]) document.dispatchEvent(new Event(name));
  expect(invoke.mock.calls).toMatchObject([
    ['getBrandWCPayRequest', { package: 'p', paySign: 's' }, onResult],
  ]);
});

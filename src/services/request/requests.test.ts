import type { BundleName } from '@kelvra/platform';
import { startHost, type TestHostOptions } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Toast } from 'dovra-design';
import { NetUtil as FrameNetUtil } from 'pre_box';
import { Alert } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiConfigs } from '../address/ApiConfigs';
import { isLogInMissed } from '../session/baseRequest';
import { noteAct } from '../session/logInTurn';
import { BaseService } from './BaseService';
import { FetchData } from './FetchData';
import { HttpUtil } from './HttpUtil';
import { NetUtil } from './NetUtil';
import { PayloadHttpUtil } from './PayloadHttpUtil';
import { Util } from './Util';

const path = '/test/anything';
const url = () => ApiConfigs.host + path;

async function start(options: TestHostOptions = {}) {
  return startHost(options);
}

const queryAnything = BaseService.operation('/test/anything')<object>();

/** One call of each client, and what its caller gets: a value, or the failure of a promise. */
const clients = {
  HttpUtil: (params: object) => HttpUtil.post(url(), params),
  PayloadHttpUtil: (params: object) =>
    PayloadHttpUtil.post(url(), params).catch((error: Error) => ({ rejected: error.message })),
  BaseService: (params: object) =>
    new Promise((resolve) =>
      queryAnything(
        null,
        params,
        (answer) => resolve({ success: answer }),
        (answer) => resolve({ fail: answer }),
      ),
    ),
  Util: (params: object) => new Promise((resolve) => Util.post(url(), params, resolve)),
  NetUtil: (params: object) => new Promise((resolve) => NetUtil.post(url(), params, resolve)),
};

beforeEach(() => {
  noteAct();
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => void vi.restoreAllMocks());

test.each([
  { client: 'HttpUtil', bundle: 'decoration', cityCode: '310100', isAuthorized: false },
  { client: 'HttpUtil', bundle: 'home', cityCode: '310100', isAuthorized: true },
  { client: 'PayloadHttpUtil', bundle: 'home', cityCode: '310100', isAuthorized: false },
  { client: 'BaseService', bundle: 'home', cityCode: 'own', isAuthorized: false },
  { client: 'Util', bundle: 'decoration', cityCode: 'own', isAuthorized: false },
  { client: 'Util', bundle: 'home', cityCode: 'own', isAuthorized: true },
] as const)(
  '$client in $bundle joins the base request',
  async ({ client, bundle, cityCode, isAuthorized }) => {
    const host = await start({ bundle, splitBaseRequest: true });
    const params = { cityCode: 'own', orderId: 7, mobileNum: undefined };
    await clients[client](params);
    const [request] = await host.serviceLog();
    expect(request?.body).toMatchObject({
      cityCode,
      orderId: 7,
      accessToken: host.token,
      appVersion: '6.3.1',
      mobileNum: expect.stringMatching(/^1\d{10}$/),
    });
    expect(request?.headers.authorization).toBe(isAuthorized ? host.token : undefined);
    expect(request?.headers).not.toHaveProperty('x-tolvane-router-label');
    expect(params).toStrictEqual({ cityCode: 'own', orderId: 7, mobileNum: undefined });
  },
);

test('without a host, and through the bare client, only the params travel', async () => {
  const host = await start();
  await clients.NetUtil({ orderId: 7 });
  await HttpUtil.post(url());
  window.kelvraHost!.os = undefined as never;
  await clients.HttpUtil({ orderId: 7 });
  BaseService.baseFetch(null, { url: url() }, { orderId: 7 });
  await eventually(async () => expect(await host.serviceLog()).toHaveLength(4));
  const [bare, withoutParams, web, service] = (await host.serviceLog()).map(({ body }) => body);
  expect([bare, web]).toEqual([{ orderId: 7 }, { orderId: 7 }]);
  expect(withoutParams).toMatchObject({ accessToken: host.token });
  expect(service).toMatchObject({ orderId: 7, accessToken: '', osType: 0 });
});

const failed = { code: -1, error: expect.any(Error) };
const business = { code: 3, ext: { msg: '已售罄' } };
const outcomes = {
  'an error page': {
    forced: { status: 500, text: '<html>' },
    given: {
      HttpUtil: failed,
      PayloadHttpUtil: { rejected: expect.stringContaining('JSON') },
      BaseService: { fail: { code: -1 } },
      Util: { code: -1 },
      NetUtil: { code: -1 },
    },
  },
  'no envelope': {
    forced: { text: 'null' },
    given: {
      HttpUtil: failed,
      PayloadHttpUtil: { rejected: expect.any(String) },
      BaseService: { fail: { code: -1 } },
      Util: null,
      NetUtil: null,
    },
  },
  'an envelope with the status 500': {
    forced: { status: 500, text: JSON.stringify(business) },
    given: {
      HttpUtil: business,
      PayloadHttpUtil: { rejected: '网络异常' },
      BaseService: { fail: business },
      Util: business,
      NetUtil: business,
    },
  },
  'no answer': {
    forced: { noAnswer: true },
    given: {
      HttpUtil: failed,
      PayloadHttpUtil: { rejected: expect.any(String) },
      BaseService: { fail: { code: -1 } },
      Util: { code: -1 },
      NetUtil: { code: -1 },
    },
  },
  'a success without a payload': {
    forced: { answer: { code: 1, obj: 0 } },
    given: {
      HttpUtil: { code: 1, obj: 0 },
      PayloadHttpUtil: { rejected: '网络异常' },
      BaseService: { success: { code: 1, obj: 0 } },
      Util: { code: 1, obj: 0 },
      NetUtil: { code: 1, obj: 0 },
    },
  },
};

test.each(Object.entries(outcomes))('each client tells its caller of %s', async (_, { forced, given }) => {
  const host = await start();
  const names = Object.keys(clients) as (keyof typeof clients)[];
  await host.answers({ path, times: names.length, ...forced });
  const answers = [];
  for (const name of names) answers.push([name, await clients[name]({})]);
  expect(Object.fromEntries(answers)).toEqual(given);
});

test('a base request that cannot be read sends nothing and fails the call', async () => {
  const host = await start();
  window.kelvraHost!.modules.NativeUtil = { getBaseRequest: (callback) => callback('no JSON') };
  expect(await clients.HttpUtil({})).toEqual(failed);
  expect(await clients.BaseService({})).toEqual({ fail: { code: -1 } });
  expect(await host.serviceLog()).toEqual([]);
});

const login = ['pushNative', 'native://user/login'];
test.each([
  ['HttpUtil', 'decoration', 'android', [login]],
  ['HttpUtil', 'home', 'android', [['sendMessage', 'action_kickoff_reLogin', '{}'], ['logout']]],
  ['HttpUtil', 'home', 'ios', [['logout'], ['reLogin', {}]]],
  ['BaseService', 'home', 'ios', [login]],
  ['Util', 'home', 'android', [login]],
  ['PayloadHttpUtil', 'decoration', 'android', []],
] as const)('an expired log-in through %s in %s on %s', async (client, bundle, os, asked) => {
  const host = await start({ bundle: bundle as BundleName, os });
  await host.answers({ path, answer: { code: 102697 } });
  await clients[client]({});
  const calls = host.log.map(({ operation, args }) => [operation, ...args]);
  expect(calls.filter(([operation]) => !/^get/.test(String(operation)))).toEqual(asked);
});

test.each([
  ['a success', { answer: { code: 1 } }, true],
  ['a refusal for another reason', { answer: { code: 0 } }, false],
  ['an error page', { status: 500, text: '{"error":"Internal Server Error"}' }, false],
  ['no response', { noAnswer: true }, false],
])('after a refusal for want of a session comes %s', async (_, next, isExplained) => {
  const host = await start();
  await host.answers({ path, answer: { code: 102697 } }, { path, ...next });
  await clients.HttpUtil({});
  expect(isLogInMissed()).toBe(true);
  await clients.HttpUtil({});
  expect(isLogInMissed()).toBe(isExplained);
});

/** Holds back the response to the next request. */
function holdResponse(): () => void {
  const { fetch } = window;
  let deliver = () => {};
  const held = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  vi.spyOn(window, 'fetch').mockImplementationOnce(async (...request) => {
    const response = await fetch(...request);
    await held;
    return response;
  });
  return () => deliver();
}

test('a late response for an ended session leaves the next user alone', async () => {
  const host = await start({ bundle: 'home', user: 'owner' });
  await host.answers({ path, answer: { code: 102697 } });
  const deliver = holdResponse();
  const late = clients.HttpUtil({});
  await eventually(async () => expect(await host.serviceLog()).toHaveLength(1));
  await host.set({ user: 'new' });
  await clients.HttpUtil({});
  deliver();
  expect(await late).toMatchObject({ code: -1 });
  expect(host.log.map(({ operation }) => operation)).not.toContain('logout');
});

test.for([
  ['left', false],
  ['used', true],
] as const)('a log-in that was %s does not open again for a response from before', async ([, isUsed]) => {
  const host = await start({ user: 'owner' });
  await host.answers({ path, answer: { code: 102697 }, times: 4 });
  const logIns = () => host.log.filter(({ operation }) => operation === 'pushNative').length;
  const deliver = holdResponse();
  const late = clients.HttpUtil({});
  await eventually(async () => expect(await host.serviceLog()).toHaveLength(1));
  await clients.HttpUtil({});
  if (isUsed) for (const user of ['none', 'owner']) await host.set({ user });
  deliver();
  expect(await late).toMatchObject({ code: 102697 });
  await clients.HttpUtil({});
  expect(logIns()).toBe(1);
  noteAct();
  await clients.HttpUtil({});
  expect(logIns()).toBe(2);
});

test('a required update is offered before the caller gets the response', async () => {
  const host = await start();
  const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
  await host.answers({ path, answer: { code: 102698 }, times: 2 });
  expect(await clients.BaseService({})).toEqual({ fail: { code: 102698 } });
  const [title, , buttons, options] = alert.mock.calls[0]!;
  expect([title, options]).toEqual(['抱歉，系统遇到点小问题', { cancelable: false }]);
  const press = (label: string) => buttons?.find(({ text }) => text === label)?.onPress?.();
  press('立即更新');
  expect(host.log.at(-1)).toMatchObject({ operation: 'pushNative', args: ['native://user/update'] });

  press('暂不更新');
  expect(await clients.BaseService({})).toEqual({ fail: { code: 102698 } });
  expect(alert).toHaveBeenCalledOnce();
});

test.each([
  ['HttpUtil', 'decoration', 3, 5, true],
  ['HttpUtil', 'screen', 1, 5, false],
  ['HttpUtil', 'decoration', 1, 0, false],
  ['BaseService', 'decoration', 1, 5, true],
  ['BaseService', 'decoration', 3, 5, false],
] as const)('%s in %s: code %i with %i points', async (client, bundle, code, awardIntegral, isAnnounced) => {
  const host = await start({ bundle });
  const info = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  await host.answers({ path, answer: { code, ext: { awardIntegral, taskName: '签到' } } });
  await clients[client]({});
  await eventually(() => expect(info.mock.calls).toEqual(isAnnounced ? [['签到Kel积分+5']] : []));
  expect(host.log.some(({ args }) => args[0] === 'KelIntegralRefresh')).toBe(isAnnounced);
});

test('a private request travels enciphered both ways', async () => {
  const host = await start();
  const fetch = vi.spyOn(window, 'fetch');
  const answer = await HttpUtil.post_private(ApiConfigs.host + path, { idNo: '3101' }, () => {});
  expect(answer.ext?.msg).toContain(path);
  expect(String(fetch.mock.calls[0]?.[1]?.body)).not.toContain('idNo');
  expect((await host.serviceLog())[0]?.body).toEqual({ idNo: '3101' });
});

test('the caller of a private request gets the response before the app reacts to it', async () => {
  const host = await start();
  const text = await window.kelvraHost!.modules.NativeUtil!.encrypt!('{"code":102697}');
  await host.answers({ path, text });
  const hasReacted = () => host.log.some(({ operation }) => operation === 'pushNative');
  const seen: boolean[] = [];
  await HttpUtil.post_private(url(), {}, () => seen.push(hasReacted()));
  expect([...seen, hasReacted()]).toEqual([false, true]);
});

test('without the cipher a private request fails instead of leaving in the clear', async () => {
  const host = await start();
  const broken = new Error('broken');
  window.kelvraHost!.modules.NativeUtil = { encrypt: () => Promise.reject(broken) };
  const callback = vi.fn();
  await expect(HttpUtil.post_private(url(), { idNo: '3101' }, callback)).rejects.toBe(broken);
  expect(callback).not.toHaveBeenCalled();
  await FrameNetUtil.post_private(url(), { idNo: '3101' }, callback);
  expect(callback).toHaveBeenCalledExactlyOnceWith({ code: -1 });
  expect(await host.serviceLog()).toEqual([]);
});

test('each client writes its own trace, without the token', async () => {
  const host = await start();
  const lines: string[] = [];
  for (const level of ['log', 'info', 'warn'] as const)
    vi.spyOn(console, level).mockImplementation((line) => void lines.push(line));
  const titles = async (request: Promise<unknown>) => {
    await request;
    const text = lines.splice(0).join('\n');
    expect(text).not.toContain(host.token);
    return text.match(/(Post)?(接口|请求|响应|耗时)\p{Script=Han}*/gu) ?? [];
  };
  await host.answers({ path, times: 5, answer: { code: 1, obj: {} } });
  const whole = '接口请求耗时 耗时接口 Post请求 请求地址 Post请求参数 Post响应数据 请求结束'.split(' ');
  expect(await titles(clients.HttpUtil({}))).toEqual(whole);
  expect(await titles(clients.PayloadHttpUtil({}))).toEqual(whole);
  expect(await titles(clients.BaseService({}))).toEqual(whole);
  expect(await titles(clients.Util({}))).toEqual(['Post请求地址', 'Post请求数据']);
  expect(await titles(clients.NetUtil({}))).toEqual([]);
  expect(await titles(HttpUtil.post_private(url(), {}, () => {}))).toEqual(['Post请求地址', 'Post响应数据']);
});

test.each([
  ['home', ['getBaseRequest']],
  ['life', []],
] as const)('an older read in %s asks the host for %j', async (bundle, asked) => {
  const host = await start({ bundle });
  const before = host.log.length;
  await new Promise((resolve) => Util.get(url(), { q: 1 }, resolve));
  expect(host.log.slice(before).map(({ operation }) => operation)).toEqual(asked);
  expect((await host.serviceLog())[0]?.headers.authorization).toBe(asked.length ? host.token : undefined);
});

test('the older clients call back with (code, envelope), and (0, null) for nothing', async () => {
  const host = await start();
  const userHouses = '/productprogram/queryUserHouseList';
  await host.answers({ path: userHouses, text: 'null' }, { path: userHouses, answer: { code: 102697 } });
  const callback = vi.fn();
  FetchData.queryUserHouseList(callback);
  await eventually(() => expect(callback).toHaveBeenCalledWith(0, null));
  FetchData.queryUserHouseList(callback);
  await eventually(() => expect(callback).toHaveBeenCalledWith(102697, { code: 102697 }));
});

test('a query is added to the address as it is, and a failed read calls nothing back', async () => {
  const host = await start();
  const callback = vi.fn();
  const fetch = vi.spyOn(window, 'fetch');
  await host.answers({ path, text: 'broken' });
  NetUtil.get(`${url()}?x=1`, { q: 'a b' }, callback);
  await eventually(async () => expect(await host.serviceLog()).toHaveLength(1));
  expect(fetch).toHaveBeenCalledWith(`${url()}?x=1?q=a%20b`, expect.anything());
  expect(callback).not.toHaveBeenCalled();
});

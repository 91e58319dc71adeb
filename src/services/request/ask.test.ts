import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { ApiConfigs } from '../address/ApiConfigs';
import { type AskOptions, ask } from './ask';
import { BaseService } from './BaseService';
import type { Call } from './Call';
import { failText } from './failText';
import { HttpUtil } from './HttpUtil';
import { PayloadHttpUtil } from './PayloadHttpUtil';
import { ServiceError } from './ServiceError';
import { Util } from './Util';

const path = '/homeBuilding/queryHouseAddEditCount';
type Params = { customerHouseId: number };
const systemError = '系统异常，请稍后再试...';

async function start() {
  const host = await startHost();
  await ApiConfigs.changeHosts();
  return host;
}

test.each<[string, Call<Params>]>([
  ['BaseService', BaseService.operation(path)<Params>()],
  ['BaseService, private', BaseService.operation(path, { isPrivate: true })<Params>()],
  ['HttpUtil', HttpUtil.operation(path)<Params>()],
  ['PayloadHttpUtil', PayloadHttpUtil.operation(path)<Params>()],
  ['Util', Util.operation(path)<Params>()],
])('a call of %s gives its payload, or an error with the envelope', async (_, call) => {
  const host = await start();
  expect(await ask(call, { customerHouseId: 7001 })).toEqual({ remainEditCount: 2 });

  const refusal = await ask(call, { customerHouseId: 1 }).catch((error) => error);
  expect(refusal).toBeInstanceOf(ServiceError);
  expect(refusal).toMatchObject({ message: '房产不存在', envelope: { code: 0 } });

  await host.answers({ path, status: 500, text: 'no JSON' });
  await expect(ask(call, { customerHouseId: 7001 })).rejects.toMatchObject({
    message: systemError,
    envelope: { code: -1 },
  });
});

test('a private call and a GET from another server arrive', async () => {
  const host = await start();
  const styles = HttpUtil.operation('/homeBuilding/getStyleInfo', { method: 'post_private' })<null>();
  expect(await ask(styles, null)).toHaveProperty('styleList');
  expect((await host.serviceLog()).at(-1)?.headers).toHaveProperty('sign');

  const rights = HttpUtil.operation('/saas-war-zone/customer/rights', { method: 'get', server: 'iop' })<
    null,
    unknown,
    { data: { wzOrderDetailVos: unknown[] } }
  >();
  expect((await rights()).data?.wzOrderDetailVos).toHaveLength(1);
});

test.each<[object, AskOptions, object]>([
  [{ code: 1, obj: false }, {}, { payload: false }],
  [{ code: 1, obj: null }, {}, { message: systemError }],
  [{ code: 1, obj: null }, { mayBeEmpty: true }, { payload: undefined }],
  [{ code: 0, obj: {} }, { mayBeEmpty: true, otherwise: '失败' }, { message: '失败' }],
  [{ code: 7, ext: { msg: '不行' } }, { otherwise: '失败' }, { message: '不行' }],
  [{ code: 7, ext: { msg: '不行' } }, { explain: ({ code }) => `错误${code}` }, { message: '错误7' }],
])('%j asked with %j', async (envelope, options, expected) => {
  const call: Call<null> = { path, send: async () => ({ code: 0, ...envelope }) };
  const outcome = await ask(call, null, options).then(
    (payload) => ({ payload }),
    ({ message }) => ({ message }),
  );
  expect(outcome).toStrictEqual(expected);
});

test.each([
  [{ code: 0, ext: { msg: '不行' } }, '不行'],
  [{ code: 0, ext: { msg: '' } }, '失败'],
  [{ code: -1 }, '失败'],
  [null, '失败'],
  [new TypeError('x is undefined'), '失败'],
  [new ServiceError({ code: 0 }, '不行'), '不行'],
  [new ServiceError({ code: -1 }, systemError), '失败'],
])('the text for %o is %s', (failure, text) => {
  expect(failText(failure, '失败')).toBe(text);
});

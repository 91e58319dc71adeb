import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { UserSession } from './UserSession';

async function start(user: string) {
  return startHost({ bundle: 'home', user });
}

test('a visitor has no houses to ask for, but a personal centre', async () => {
  const host = await start('none');
  expect(await UserSession.getUserInfo()).toEqual({ isLogin: false });
  await expect(UserSession.getHouseList()).rejects.toThrow('token 不存在');
  expect(await host.serviceLog()).toEqual([]);
  await UserSession.getPersonalCenter({ version: 2 }).catch(() => {});
  expect((await host.serviceLog())[0]?.body).toMatchObject({ version: 2, accessToken: '' });
});

test('a user is the profile of the host, and gets the payload alone', async () => {
  const host = await start('owner');
  expect(await UserSession.getUserInfo()).toMatchObject({ isLogin: true, accessToken: host.token });
  const path = '/personalCenter/queryUserOrderIdList';
  await host.answers({ path, answer: { code: 1, obj: [{ orderId: 7 }] } });
  expect(await UserSession.getHouseList()).toEqual([{ orderId: 7 }]);
});

import { album, type EventName, events, host, type PhoneOS } from '@kelvra/platform';
import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Linking } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { callFault } from './nativeCalls';

let phone: TestHost;
const subscriptions: { remove(): void }[] = [];

afterEach(() => {
  for (const subscription of subscriptions.splice(0)) subscription.remove();
});

function hear(event: EventName) {
  const heard = vi.fn();
  subscriptions.push(events.addListener(event, heard));
  return heard;
}

async function firstOrder() {
  const { apiServer } = JSON.parse((await host.NativeUtil!.getHosts!())!);
  const body = JSON.stringify({ accessToken: phone.token });
  const answer = await fetch(`${apiServer}productprogram/queryUserHouseList`, { method: 'POST', body });
  return (await answer.json()).obj.houseList[0].orderId;
}

test.each([true, false])(
  'whether an order is paid (%s) is booked first, and then broadcast',
  async (paymentSucceeds) => {
    phone = await startHost({ paymentSucceeds });
    const heard = hear('dovra.message');
    const orderId = String(await firstOrder());
    host.NativeUtil!.payOnline!(2, orderId, 100, 9, '', '', '', 3, 'HomePage');
    await eventually(() => expect(heard).toHaveBeenCalled());
    expect(heard.mock.lastCall![0].action).toBe('payResult');
    expect(JSON.parse(heard.mock.lastCall![0].data)).toMatchObject({
      isSuccess: paymentSucceeds,
      orderId,
      gradeId: 3,
    });
  },
);

test('Android calls what a bundle left with it, once; iOS sends the event', async () => {
  phone = await startHost({ os: 'android' });
  const reload = vi.fn();
  const heard = hear('refreshHomeRn');
  host.NativeUtil!.refreshHomePage!(reload);
  for (const time of [1, 2]) {
    host.NativeUtil!.refreshHome!();
    await eventually(() => expect(heard).toHaveBeenCalledTimes(time));
  }
  await eventually(() => expect(reload).toHaveBeenCalledOnce());

  phone = await startHost({ os: 'ios' });
  expect(host.NativeUtil!.refreshHomePage).toBeUndefined();
  host.NativeUtil!.refreshHome!();
  await eventually(() => expect(heard).toHaveBeenCalledTimes(3));
});

test.for<[PhoneOS, unknown[], refusal?: string]>([
  ['android', [1, 'json', () => {}]],
  ['android', [1, 'json'], 'takes 3 arguments, not 2'],
  ['ios', [1, 'json'], 'takes 3 arguments, not 2'],
  ['ios', [1, 'json', () => {}, 4], 'takes 3 arguments, not 4'],
  ['android', ['1', 'json', () => {}], 'takes number, not string, as argument 1'],
  [
    'ios',
    [Number.NaN, null, () => {}],
    'takes number, not NaN, as argument 1, takes string, not null, as argument 2',
  ],
])('%s takes or refuses a call with %j', ([os, values, refusal]) => {
  expect(callFault('NativeUtil', 'share', values, { os, phone: { appVersion: '6.3.1' } })).toBe(refusal);
});

test('a chat message is reported as delivered, answered, and kept until it is read', async () => {
  phone = await startHost({ os: 'ios' });
  const status = hear('Message.onMessageStatus');
  const received = hear('Message.onMessageReceive');
  const { tessikUserId } = await host.ImCoreModule!.login!('', 3, phone.token);
  await host.ImCoreModule!.sendTextMessage!(3, 'xiaoKel', '方案什么时候好？', 2, 'mine');
  await eventually(() => expect(received).toHaveBeenCalled());

  expect(status).toHaveBeenCalledWith({ msgId: 'mine', id: expect.any(String), localStatus: 2 });
  expect(received).toHaveBeenCalledWith(
    expect.objectContaining({ from: 'xiaoKel', to: tessikUserId, msgType: 1 }),
  );
  expect(await host.ImDBModule!.queryAllUnRead!()).toBe(1);
  await host.ImDBModule!.upDateAllUnRead!();
  expect(await host.ImDBModule!.queryAllUnRead!()).toBe(0);
  const [newest, own] = await host.ImDBModule!.queryChatBodys!(Date.now() + 1000, 20, false);
  expect([newest.from, own.content]).toEqual(['xiaoKel', '方案什么时候好？']);
});

test("the chat's log-in drops what the phone has kept of another person's conversation", async () => {
  phone = await startHost();
  await host.ImDBModule!.insertMessage!([
    { id: 'own', from: 'xiaoKel', to: '1001', createTime: 1 },
    { id: 'foreign', from: '1010', to: 'xiaoKel', createTime: 2 },
  ]);
  await host.ImCoreModule!.login!('', 3, phone.token);
  expect(await host.ImDBModule!.queryChatBodys!(3, 20, false)).toMatchObject([{ id: 'own' }]);
});

test('the album is read in pages, and a saved picture is its newest', async () => {
  phone = await startHost({ album: 700 });
  const first = await album.read({ first: 500 });
  const rest = await album.read({ first: 500, after: first.endCursor });
  expect([first.items.length, first.hasNext, rest.items.length, rest.hasNext]).toEqual([
    500,
    true,
    200,
    false,
  ]);
  expect(new Set([...first.items, ...rest.items].map(({ uri }) => uri)).size).toBe(700);

  const uri = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="30" height="20"/>')}`;
  await album.save(uri);
  expect((await album.read({ first: 1 })).items).toMatchObject([
    { uri: expect.stringMatching(/^blob:/), width: 30, height: 20 },
  ]);
});

test('a telephone number is dialled on the phone', async () => {
  const { log } = await startHost();
  await Linking.openURL('tel:4001234567');
  expect(log).toEqual([{ module: 'Linking', operation: 'openURL', args: ['tel:4001234567'] }]);
});

test('a private request is read by the service, and its response by the host', async () => {
  phone = await startHost();
  const { encrypt, sign, decrypt, getHosts } = host.NativeUtil!;
  const { apiServer } = JSON.parse((await getHosts!())!);
  const body = await encrypt!(JSON.stringify({ accessToken: phone.token }));
  const answer = await fetch(`${apiServer}productprogram/queryUserHouseList`, {
    method: 'POST',
    body,
    headers: { sign: await sign!(body) },
  });
  expect(JSON.parse(await decrypt!(await answer.text()))).toMatchObject({ code: 1 });
});

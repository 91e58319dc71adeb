/*
 * Tests the phone that `startHost` hands out, through the same platform interface that the client
 * uses. Each test starts a host, calls it as the client would, and compares callbacks, logs or the
 * service's records. The expected logs hold just the test's own calls, because `startHost` empties
 * the host's log before it returns.
 */
import { events, host, phoneOS, textStore } from '@kelvra/platform';
import { eventually } from '@sandbox/testing/eventually';
import { expect, test, vi } from 'vitest';
import { startHost, type TestHost } from '.';

let phone: TestHost;

const ask = <T>(call: (callback: (value: T) => void) => void) => new Promise<T>((resolve) => call(resolve));

test('calls are logged as copies, and call back after they return', async () => {
  phone = await startHost();
  const answer = vi.fn();
  host.NativeUtil!.fetchToken!(answer);
  host.NativeUtil!.popTracker!(2);
  // Must stay ahead of the first await, since it proves that the call returned before its callback
  // ran.
  expect(answer).not.toHaveBeenCalled();
  await eventually(() => expect(answer).toHaveBeenCalledWith(phone.token));
  expect(phone.log).toEqual([
    { module: 'NativeUtil', operation: 'fetchToken', args: [] },
    { module: 'NativeUtil', operation: 'popTracker', args: [2] },
  ]);
});

test('a call that makes no sense is reported and leaves the host standing', async () => {
  phone = await startHost();
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  host.NativeUtil!.jumpNative!(7, 'no JSON', () => {});
  expect(warned).toHaveBeenCalledOnce();
  // A later call that still gets a response shows that the host survived the bad one.
  expect(await ask(host.NativeUtil!.fetchUserNick!)).not.toBe('');
});

test.each(['android', 'ios', 'web'] as const)('the client runs on %s', async (os) => {
  phone = await startHost({ os });
  expect(phoneOS()).toBe(os);
  expect(host.NativeUtil === undefined).toBe(os === 'web');
});

test('a log-in resolves pending token requests and notifies every listener', async () => {
  phone = await startHost({ user: 'none' });
  const heard: unknown[] = [];
  const subscription = events.addListener('dovra.message', (message) => heard.push(message));
  // Not awaited yet: nobody is signed in, so the token can come only after the log-in below, and
  // waiting here would block it.
  const token = ask<string>((callback) => host.NativeUtil!.fetchTokenEvents!(false, callback));
  await phone.set({ user: 'new' });
  expect(await token).toBe(phone.token);
  expect(phone.token).not.toBe('');
  expect(heard).toEqual([{ action: 'action_user_login', data: '{}' }]);
  subscription.remove();
});

test('each host has a service world and a text store of its own', async () => {
  phone = await startHost();
  await textStore.setItem('house', '7');
  await phone.answers({ path: '/any', answer: { code: 1, obj: 5 } });
  const { apiServer } = JSON.parse((await host.NativeUtil!.getHosts!())!);
  expect(await (await fetch(`${apiServer}any`, { method: 'POST', body: '{"a":1}' })).json()).toMatchObject({
    obj: 5,
  });
  expect(await phone.serviceLog()).toMatchObject([{ path: '/any', body: { a: 1 } }]);

  // Starting again within the same test replaces the phone, so neither the stored item nor the
  // logged request of the first may show up.
  phone = await startHost();
  expect(await textStore.getItem('house')).toBeNull();
  expect(await phone.serviceLog()).toEqual([]);
});

test('without network requests fail, and the test still reaches the service', async () => {
  phone = await startHost({ online: false });
  await expect(fetch('/')).rejects.toThrow('Network request failed');
  // Being offline cuts the page's own `fetch`, while the test's reading of the log still gets
  // through.
  expect(await phone.serviceLog()).toEqual([]);
});

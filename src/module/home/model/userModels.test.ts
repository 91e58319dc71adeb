/*
 * Checks the chat and user models of the home bundle against a simulated phone whose options
 * choose the user, the system and the network. A test opens the phone, dispatches effects, then
 * compares the host's call log and the store's state. The phone sits in one shared variable, so it
 * has to be opened before anything reads its log, and it is closed after the test.
 */
import { setBundleName, textStore } from '@kelvra/platform';
import { startHost, type TestHost, type TestHostOptions } from '@sandbox/testing';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ApiConfigs } from '@/services';
import { store } from '../store';

const { imModel, userModel } = store.dispatch;
const state = () => store.getState();

let host: TestHost;
beforeAll(() => setBundleName('home'));
beforeEach(() => {
  // Silences three console levels for the test; errors still show.
  for (const level of ['log', 'info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});
// Closing needs a host, so a test that fails before its phone has started would fail here as well.
afterEach(() => {
  host.close();
  vi.restoreAllMocks();
});

async function open(options: TestHostOptions = {}): Promise<void> {
  // The options come last, so a test could even replace the bundle.
  host = await startHost({ bundle: 'home', ...options });
  // Waited for, so that the service addresses are set before a model sends its first request.
  await ApiConfigs.changeHosts();
}
const calls = (module: string) =>
  host.log.filter((call) => call.module === module).map(({ operation }) => operation);

// The last two columns are the expected calls to the chat core and to its notifications: without a
// network the log-in stops after connect, and a visitor doesn't even get that far.
test.each([
  ['a visitor', { user: 'none' }, [], []],
  ['a phone without network', { online: false }, ['connect'], []],
  ['a user', {}, ['connect', 'login'], ['needNotification']],
] as const)('%s logs in to the chat as far as it goes', async (_, options, chat, notices) => {
  await open(options);
  await imModel.imLogin();
  expect([calls('ImCoreModule'), calls('ImNotifyModule')]).toEqual([chat, notices]);
  expect(Boolean(state().imModel.imUser)).toBe(notices.length > 0);
});

test.each(['android', 'ios'] as const)(
  'on %s the log-in brings the unread count, the log-out clears the chat',
  async (os) => {
    await open({ os });
    await imModel.imLogin();
    expect(state().imModel.imUnreadMessageCount).toEqual(expect.any(Number));
    // A record that exists beforehand makes the null after the log-out meaningful.
    await textStore.setItem('im_chat_owner', '{}');
    await imModel.imLogout();
    expect(await textStore.getItem('im_chat_owner')).toBeNull();
    expect(calls('ImDBModule').at(-1)).toBe('deleteChatBodyData');
  },
);

test('the host gets the member record, the store the user', async () => {
  await open();
  await userModel.loadUserInfo();
  const { userInfo } = state().userModel;
  expect(userInfo).toMatchObject({ isLogin: true, nickName: '沈知远' });
  await userModel.queryUserMemberInfo();
  // Takes the latest such call, since loading the user may already have told the host something.
  expect(host.log.findLast(({ operation }) => operation === 'updateUserInfo')?.args[0]).toContain('沈知远');
  expect(state().userModel.userInfo).toBe(userInfo);

  // Going offline after a success shows that the query passes its failure on to the caller.
  await host.set({ online: false });
  await expect(userModel.queryUserMemberInfo()).rejects.toThrow();
});

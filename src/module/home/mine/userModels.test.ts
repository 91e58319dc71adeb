/*
 * Runs the chat and user models through the real store on a simulated phone, then checks what
 * reached the host and what stayed in the state. Each test opens its phone first, because the
 * models act on whatever user and network that phone has. The model modules are imported for their
 * effect alone; the tests reach them through the dispatchers of the store.
 */
import { textStore } from '@kelvra/platform';
import { host, told } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { openPhone } from '../phone.testing';
import { store } from '../store';
import '../message/imModel';
import './userModel';

const { imModel, userModel } = store.dispatch;
const state = () => store.getState();

/**
 * Keeps the order of the calls, so the expectations below also fix the sequence, such as connect
 * before login.
 */
const calls = (module: string) =>
  host.log.filter((call) => call.module === module).map(({ operation }) => operation);

test.each([
  ['a visitor', { user: 'none' }, [], []],
  ['a phone without network', { online: false }, ['connect'], []],
  ['a user', {}, ['connect', 'login'], ['needNotification']],
] as const)('%s logs in to the chat as far as it goes', async (_, options, chat, notices) => {
  await openPhone(options);
  await imModel.imLogin();
  expect([calls('ImCoreModule'), calls('ImNotifyModule')]).toEqual([chat, notices]);
  // Only the row with a notice completes the log-in, so its notice list doubles as the sign that a
  // chat user must exist.
  expect(Boolean(state().imModel.imUser)).toBe(notices.length > 0);
});

test.each(['android', 'ios'] as const)(
  'on %s the log-in brings the unread count, the log-out clears the chat',
  async (os) => {
    await openPhone({ os });
    await imModel.imLogin();
    expect(state().imModel.imUnreadMessageCount).toEqual(expect.any(Number));
    // Planted by hand, so that finding null later proves the log-out removed it.
    await textStore.setItem('im_chat_owner', '{}');
    await imModel.imLogout();
    expect(await textStore.getItem('im_chat_owner')).toBeNull();
    expect(calls('ImDBModule').at(-1)).toBe('deleteChatBodyData');
  },
);

test('the host gets the member record, the store the user', async () => {
  await openPhone();
  await userModel.loadUserInfo();
  const { userInfo } = state().userModel;
  expect(userInfo).toMatchObject({ isLogin: true, nickName: '沈知远' });
  await userModel.queryUserMemberInfo();
  expect(told('updateUserInfo').at(-1)?.[0]).toContain('沈知远');
  // Compares identity: the member query must not replace the user object in the store.
  expect(state().userModel.userInfo).toBe(userInfo);

  await host.set({ online: false });
  await expect(userModel.queryUserMemberInfo()).rejects.toThrow();
});

import { events, host, setBundleName } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { ImCore } from './ImCore';
import { ImDB } from './ImDB';

afterEach(() => setBundleName('decoration'));

test('each kind of event has one handler, and only a new one of its kind replaces it', () => {
  const [first, second, kicked, assigned, direct] = [vi.fn(), vi.fn(), vi.fn(), vi.fn(), vi.fn()];
  ImCore.listen('Message.onMessageReceive')(direct);
  ImCore.toReceived(first);
  ImCore.toReceived(second);
  ImCore.toKickOther(kicked);
  ImCore.toAssignXiaoKel(assigned);
  for (const name of ['onMessageReceive', 'kickOther', 'onAssignXiaoKel'] as const)
    events.emit(`Message.${name}`);
  expect(first).not.toHaveBeenCalled();
  for (const handler of [second, kicked, assigned, direct]) expect(handler).toHaveBeenCalledOnce();

  ImCore.toReceived();
  events.emit('Message.onMessageReceive');
  expect(second).toHaveBeenCalledOnce();
  expect(direct).toHaveBeenCalledTimes(2);
});

test('the host gets the fields of a message in its own order', async () => {
  const phone = await startHost();
  const message = { msgOrigin: 3, chatId: '8', chatType: 2, uuid: 'u1' };
  ImCore.sendTextMessage({ ...message, text: '你好' });
  ImCore.sendImageMessage({ ...message, url: 'a.png', imgWidth: '10', imgHeight: '20' });
  ImCore.sendAudioMessage({ ...message, url: 'a.amr', voiceLength: '900' });
  ImCore.readMessage(7);
  expect(phone.log.map(({ operation, args }) => [operation, ...args])).toEqual([
    ['sendTextMessage', 3, '8', '你好', 2, 'u1'],
    ['sendImageMessage', 3, '8', 'a.png', '10', '20', 2, 'u1'],
    ['sendAudioMessage', 3, '8', 'a.amr', '900', 2, 'u1'],
    ['readMessage', '7'],
  ]);
});

test('listeners read the count again before the host has marked anything read', async () => {
  const phone = await startHost();
  const asked: (string | undefined)[] = [];
  const subscription = ImCore.onMessageCount(() => asked.push(phone.log.at(-1)?.operation));
  await ImDB.upDateAllUnRead();
  expect(asked).toEqual([undefined]);
  expect(phone.log.at(-1)?.operation).toBe('upDateAllUnRead');
  ImCore.off(subscription);
});

test.each([
  ['home', 'ios', 'deleteUserMessage', ['7', null]],
  ['home', 'android', 'deleteMessage', ['7']],
  ['im', 'ios', 'deleteMessage', ['7', null]],
] as const)('%s on %s deletes a message with %s', async (bundle, os, operation, args) => {
  const phone = await startHost({ bundle, os });
  // As a service gives it that numbers its messages.
  await ImDB.deleteMessage(7);
  expect(phone.log).toEqual([{ module: 'ImDBModule', operation, args }]);
});

test('a host without the chat modules returns nothing', () => {
  expect(host.ImCoreModule).toBeUndefined();
  expect(ImCore.readMessage('m1')).toBeUndefined();
});

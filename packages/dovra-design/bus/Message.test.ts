import { events } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { afterEach, expect, test, vi } from 'vitest';
import { type BusMessage, Message, type MessageListener } from './Message';

const registered: MessageListener[] = [];
function listen(listener: MessageListener) {
  registered.push(listener);
  Message.register(listener);
}

afterEach(() => {
  for (const listener of registered.splice(0)) Message.unregister(listener);
});

test.each(['android', 'web'] as const)('on %s a sender receives its own message', async (os) => {
  await startHost({ os });
  const heard: BusMessage[] = [];
  listen((message) => heard.push(message));
  Message.sendMessage('home_page_tab_change', { tab: 'Life' });
  Message.sendMessage('refreshHomeRn');
  await eventually(() => expect(heard).toHaveLength(2));
  expect(heard).toEqual([
    { action: 'home_page_tab_change', data: '{"tab":"Life"}' },
    { action: 'refreshHomeRn', data: '{}' },
  ]);
});

test('a failing listener and broken messages keep nothing from the others', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const heard: BusMessage[] = [];
  listen(({ data }) => JSON.parse(data).deep.field);
  listen((message) => heard.push(message));
  const arriving: [unknown, string?][] = [
    [undefined],
    [null],
    ['text'],
    [{ data: '{}' }],
    [{ action: 'a', data: '{broken' }, '{broken'],
    [{ action: 'a' }, '{}'],
    [{ action: 'a', data: { orderId: 7 } }, '{"orderId":7}'],
  ];
  for (const [message] of arriving) events.emit('dovra.message', message as never);
  expect(heard.map(({ data }) => data)).toEqual(arriving.flatMap(([, data]) => data ?? []));
});

test('an unregistered listener is silent at once, also when another one removes it meanwhile', () => {
  const second = vi.fn();
  const first = vi.fn(() => Message.unregister(second));
  for (const listener of [first, first, second]) listen(listener);
  events.emit('dovra.message', { action: 'payResult', data: '{}' });
  expect(first).toHaveBeenCalledTimes(1);
  expect(second).not.toHaveBeenCalled();
});

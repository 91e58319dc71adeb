import { events } from '@kelvra/platform';
import { Message } from 'dovra-design';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { hearEvents } from './hearEvents';
import { hearMessages } from './hearMessages';
import { useEvent } from './useEvent';
import { useMessage } from './useMessage';

/** Never called: the type check fails when a line marked as an error compiles. */
function checkedByTheCompiler() {
  // @ts-expect-error wrong action
  Message.sendMessage('refreshHome');
  // @ts-expect-error missing payload
  Message.sendMessage('action_message_read');
  // @ts-expect-error wrong key
  Message.sendMessage('action_message_read', { id: 1 });
  // @ts-expect-error an event, not a message
  hearMessages({ refreshPay() {} });
  // @ts-expect-error wrong payload
  events.emit('getDuration', '3');
  // @ts-expect-error wrong name
  hearEvents({ refreshPays() {} });
}
void checkedByTheCompiler;

const arrive = (data: string) => events.emit('dovra.message', { action: 'action_message_read', data });

test('a payload that is no JSON object arrives empty', () => {
  const heard: unknown[] = [];
  const messages = hearMessages({ action_message_read: (payload) => heard.push(payload) });
  for (const data of ['{"msgId":7}', '{broken', 'null']) arrive(data);
  messages.remove();
  expect(heard).toEqual([{ msgId: 7 }, {}, {}]);
});

function Listening({ label, heard }: { label: string; heard: string[] }) {
  useMessage('action_message_read', ({ msgId }) => heard.push(`${label} ${msgId}`));
  useEvent('getDuration', (seconds) => heard.push(`${label} ${seconds}`));
  return null;
}

test('the hooks call the handlers of the last render, and none after unmount', () => {
  const heard: string[] = [];
  const send = () => {
    arrive('{"msgId":7}');
    events.emit('getDuration', 3);
  };
  const root = createRoot(document.createElement('div'));
  for (const label of ['old', 'new']) flushSync(() => root.render(<Listening label={label} heard={heard} />));
  send();
  root.unmount();
  send();
  expect(heard).toEqual(['new 7', 'new 3']);
});

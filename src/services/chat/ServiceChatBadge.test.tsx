import { setBundleName } from '@kelvra/platform';
import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Dimens } from 'dovra-design';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { ImDB } from './ImDB';
import { ServiceChatBadge } from './ServiceChatBadge';

const unread = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ id: `${id}`, readStatus: 0, createTime: id }));

let phone: TestHost;
let root: Root;
const element = document.body.appendChild(document.createElement('div'));

async function show(messages: number, os: 'android' | 'ios' = 'android') {
  phone = await startHost({ os });
  await ImDB.deleteChatBodyData();
  await ImDB.insertMessage(unread(messages));
  root.render(<ServiceChatBadge />);
}

const shows = (text: string) => eventually(() => expect(element.textContent).toBe(text));

beforeEach(() => {
  root = createRoot(element);
});
afterEach(() => {
  root.unmount();
  setBundleName('decoration');
});

test.each([
  [9, '9', Dimens.p30],
  [10, '10', Dimens.p40],
  [99, '99', Dimens.p40],
  [100, '···', Dimens.p40],
])('%i unread messages show as %s', async (count, text, width) => {
  await show(count);
  await shows(text);
  const badge = element.firstElementChild!.lastElementChild!;
  const box = badge.getBoundingClientRect();
  expect(box.width).toBeCloseTo(width, 1);
  const texts = document.createRange();
  texts.selectNodeContents(badge);
  for (const { left, right } of texts.getClientRects()) {
    expect(left).toBeGreaterThanOrEqual(box.left);
    expect(right).toBeLessThanOrEqual(box.right);
  }
});

test('the count follows the host, on iOS as well', async () => {
  await show(0, 'ios');
  await eventually(() => expect(phone.log.at(-1)?.operation).toBe('queryAllUnRead'));
  expect(element.textContent).toBe('');
  await ImDB.insertMessage(unread(3));
  await phone.send('message_on_receive');
  await shows('3');
  await phone.send('action_clear_message_num');
  await shows('');
});

test.each([
  ['home', ''],
  ['life', '2'],
] as const)('after a log-out the badge of %s shows "%s"', async (bundle, text) => {
  setBundleName(bundle);
  await show(2);
  await shows('2');
  await phone.send('action_user_logout');
  await new Promise(requestAnimationFrame);
  await shows(text);
});

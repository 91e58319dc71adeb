import { host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import UserBroadcastPage from './UserBroadcastPage';

const path = '/delivery/queryOrderRoadworkBroadcastList';
const days = () => page.getByText(/整洁度/).elements().length;

const scrollTo = (text: string) =>
  eventually(() => {
    page
      .getByText(/整洁度/)
      .elements()
      .at(-1)
      ?.scrollIntoView();
    expect(document.body.textContent).toContain(text);
  });

test('a failed first page loads by a tap, and a failed further page leaves the days that are there', async () => {
  await startHost();
  await host.answers({ path, noAnswer: true }, { path, delay: 1 }, { path, noAnswer: true });
  await openScreen(UserBroadcastPage, { params: { orderId: 10012987 } });
  await page.getByText('网络不好').click();
  await scrollTo('加载失败，点击重试');
  const before = days();
  expect(before).toBeGreaterThan(0);
  await page.getByText('加载失败，点击重试').click();
  await expect.poll(days).toBeGreaterThan(before);
});

import { host, startHost } from '@sandbox/testing';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import UserBroadcastPage from './UserBroadcastPage';

const path = '/delivery/queryOrderRoadworkBroadcastList';
const PAGE_SIZE = 15;
const days = () => page.getByText(/整洁度/).elements().length;

test('a failed first page loads by a tap, and a failed further page leaves the days that are there', async () => {
  await startHost();
  await host.answers({ path, noAnswer: true }, { path, delay: 1 }, { path, noAnswer: true });
  await openScreen(UserBroadcastPage, { params: { orderId: 10012987 } });
  await page.getByText('网络不好').click();
  await expect.poll(days).toBe(PAGE_SIZE);
  page
    .getByText(/整洁度/)
    .elements()
    .at(-1)
    ?.scrollIntoView();
  await page.getByText('加载失败，点击重试').click();
  await expect.poll(days).toBeGreaterThan(PAGE_SIZE);
});

test('a day that a newer one has moved to the next page shows once, also without a date', async () => {
  await startHost();
  const answer = (...marks: string[]) => {
    const stage = { statusName: '水电阶段', broadcastDayDataVos: marks.map((confusion) => ({ confusion })) };
    return { path, answer: { code: 1, obj: { totalCount: 5, roadworkBroadcastStage: [stage] } } };
  };
  await host.answers(answer('优', '良'), answer('良', '中'));
  await openScreen(UserBroadcastPage, { params: { orderId: 10012987 } });
  await expect.element(page.getByText('整洁度中')).toBeVisible();
  expect(days()).toBe(3);
});

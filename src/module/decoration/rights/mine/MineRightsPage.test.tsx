import { host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import MineRightsPage from './MineRightsPage';

test('who wants to pay before the house is known is not asked to complete it', async () => {
  await startHost();
  await host.answers({ path: '/productprogram/queryUserHouseList', status: 500, text: '' });
  const params = { orderId: 10014210 };
  const routes = await openScreen(MineRightsPage, { params, others: ['OptPayOrderPage'], isAbove: true });
  await page.getByRole('button', { name: /交定金/ }).click();
  await eventually(() => expect(routes().at(-1)?.routeName).toBe('OptPayOrderPage'));
  expect(page.getByText('请先完善房产信息').elements()).toHaveLength(0);
});

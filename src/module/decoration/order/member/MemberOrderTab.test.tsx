import { startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { MemberOrderTab } from './MemberOrderTab';

test('only a service that answers says that there are no orders', async () => {
  const host = await startHost();
  const path = '/saas-war-zone/customer/rights';
  const none = { code: 1, data: { wzOrderDetailVos: [] } };
  await host.answers({ path, status: 500 }, { path, answer: none });
  await openScreen(MemberOrderTab);
  await expect.element(page.getByTestId('page-state')).toBeVisible();
  await hides('你还没有相关的订单哦');
  await page.getByTestId('page-state').click();
  await shows('你还没有相关的订单哦');
});

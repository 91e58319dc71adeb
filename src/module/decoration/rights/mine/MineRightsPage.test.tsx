/*
 * Mounts the rights page against a faked host and checks two paths through it. The first follows
 * isCustomRightVersion from the main frame's answer to the bank card strip, the second follows a
 * tap on the deposit button to the cashier although the house query was answered with an error.
 */
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import MineRightsPage from './MineRightsPage';

test.for<[isCustom: boolean, times: number]>([
  [true, 0],
  [false, 1],
])('with rights of the order’s own (%s) a bank card is asked for %i times', async ([isCustom, times]) => {
  await startHost({ user: 'landlord' });
  const masterOrderInfo = { orderId: 10015004, isCustomRightVersion: isCustom };
  await host.answers(
    { path: '/mainPage/v530/mainFrame', answer: { code: 1, obj: { contentResponse: { masterOrderInfo } } } },
    { path: '/bankCard/getBankCardDetail', answer: { code: 1, obj: {} } },
  );
  await openScreen(MineRightsPage, { params: { orderId: 10015004 } });
  // An expected count of 0 would also hold on a page still loading, so the rights text and the
  // frame request are awaited before the strip is counted.
  await shows('如何升级');
  await eventually(async () => expect(await asked('/mainPage/v530/mainFrame')).toHaveLength(1));
  await eventually(() => expect(page.getByText('绑定银行卡').elements()).toHaveLength(times));
});

test('who wants to pay before the house is known is not asked to complete it', async () => {
  await startHost();
  await host.answers({ path: '/productprogram/queryUserHouseList', status: 500, text: '' });
  const params = { orderId: 10014210 };
  const routes = await openScreen(MineRightsPage, { params, others: ['OptPayOrderPage'], isAbove: true });
  await page.getByRole('button', { name: /交定金/ }).click();
  await eventually(() => expect(routes().at(-1)?.routeName).toBe('OptPayOrderPage'));
  expect(page.getByText('请先完善房产信息').elements()).toHaveLength(0);
});

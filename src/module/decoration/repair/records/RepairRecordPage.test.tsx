import { host, startHost } from '@sandbox/testing';
import { openScreen } from '@sandbox/testing/openScreen';
import { NavigatorStack } from 'pre_box';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import RepairRecordPage from './RepairRecordPage';

test('the list shows what happened to a repair while it was read in its detail page', async () => {
  await startHost({ user: 'resident' });
  await openScreen(RepairRecordPage, { others: ['RepairInfoPage'] });
  await page.getByText('申请已提交，客服将在24小时内与您联系').click();
  await host.staff('Take on repair BX860106');
  NavigatorStack.currentNavigator()?.goBack();
  await expect.element(page.getByText('申请已提交，客服将在24小时内与您联系')).not.toBeInTheDocument();
  await expect.element(page.getByText('客服已受理，正在为您安排维修师傅').nth(1)).toBeVisible();
});

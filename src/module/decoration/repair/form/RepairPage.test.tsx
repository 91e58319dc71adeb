import { host, startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import RepairPage from './RepairPage';

const notice = '您的订单款项尚未结清';

test('an owner who has paid is not told otherwise by an answer without a payload', async () => {
  await startHost({ user: 'resident' });
  await host.answers({ path: '/maintain/getMaintainUserInfo', answer: { code: 1 } });
  await openScreen(RepairPage);
  await shows('点击屏幕重试');
  expect(document.body.textContent).not.toContain(notice);
});

test('a failed form loads by a tap, and an unpaid house leads back to the one before', async () => {
  await startHost({ user: 'resident' });
  await host.answers({ path: '/maintain/getMaintainUserInfo', noAnswer: true });
  await openScreen(RepairPage);
  await page.getByText('网络不好').click();
  const problem = page.getByPlaceholder('请简单描述您的问题');
  await problem.fill('水龙头漏水');

  const address = page.getByText('维修地址：');
  await address.click();
  await page.getByText('湖畔名邸').click();
  await page.getByText('完成', { exact: true }).click();
  await shows(notice);
  await page.getByText('知道了').click();
  await hides(notice);
  await expect.element(problem).toHaveValue('水龙头漏水');
  expect(document.body.textContent).toContain('浦江晴川');
});

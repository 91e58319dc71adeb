import { expect, test } from './journey';

test('an owner looks after two houses, and gives one of them another design', async ({ phone, page }) => {
  // So the news of the member's rights comes first.
  await phone.force({ path: '/owner/v5/getUnhandledTimeChange', delay: 4000, times: 2 });
  await phone.start({ open: 'rn://decoration/HomePage' });
  const home = phone.bundle('decoration');
  const button = (name: string | RegExp) => home.getByRole('button', { name, exact: true });
  await expect(home.getByText('方案已选定，核对清单后即可签约')).toBeVisible();

  await button(/^切换房产/).click();
  await button(/梧桐里小区/).click();
  await expect(home.getByText('新家正在施工中')).toBeVisible();
  await expect(home.getByText('方案已选定，核对清单后即可签约')).toHaveCount(0);
  await button('关闭').click();
  await button('我知道了').click();
  await expect(home.getByRole('dialog')).toHaveCount(0);

  await button(/^切换房产/).click();
  await button(/云栖澜庭/).click();
  await button('关闭').click();
  await button('换成它').click();
  await home.getByRole('dialog').getByRole('button', { name: '换成它' }).click();
  await expect(button('换成它')).toHaveCount(0);
  const asked = (await phone.serviceLog()).map(({ path }) => path);
  expect(asked.indexOf('/programOrder/cancelOrderProgram')).toBeGreaterThan(
    asked.indexOf('/productprogram/v5/querySolutionDraft'),
  );

  await button('核对并确认清单').click();
  await expect(home.getByText('检查更新')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Kel商城' })).toBeHidden();
  await phone.back();
  await expect(home.getByText('方案已选定，核对清单后即可签约')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Kel商城' })).toBeVisible();
});

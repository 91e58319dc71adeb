import { expect, test } from './journey';

test('an owner looks after two houses, and gives one of them another design', async ({ phone, page }) => {
  // So the news of the member's rights comes first.
  await phone.force({ path: '/owner/v5/getUnhandledTimeChange', delay: 4000, times: 2 });
  await phone.start({ open: 'rn://decoration/HomePage' });
  const home = phone.bundle('decoration');
  await home.see('方案已选定，核对清单后即可签约');
  const total = home.getByText('全屋总价').first().locator('xpath=preceding-sibling::*');
  expect(await total.evaluate((price) => price.scrollWidth <= price.clientWidth), 'all digits').toBe(true);

  await home.tap(/^切换房产/);
  await home.tap(/梧桐里小区/);
  await home.see('新家正在施工中');
  await home.seeNo('方案已选定，核对清单后即可签约');
  await home.tap('关闭');
  await home.tap('我知道了');
  await expect(home.getByRole('dialog')).toHaveCount(0);

  await home.tap(/^切换房产/);
  await home.tap(/云栖澜庭/);
  await home.tap('关闭');
  await home.tap('换成它');
  await home.getByRole('dialog').getByRole('button', { name: '换成它' }).click();
  await expect(home.button('换成它')).toHaveCount(0);
  const asked = (await phone.serviceLog()).map(({ path }) => path);
  expect(asked.indexOf('/programOrder/cancelOrderProgram')).toBeGreaterThan(
    asked.indexOf('/productprogram/v5/querySolutionDraft'),
  );

  // The new order reloads the home once more.
  await expect.poll(() => phone.asked('/programOrder/v5/createFamilyOrder')).toHaveLength(1);
  await phone.tapAtRest(home.button('核对并确认清单'));
  await home.see('合同签约方案');
  await expect(page.getByRole('button', { name: 'Kel商城' })).toBeHidden();
  await phone.back();
  await home.see('方案已选定，核对清单后即可签约');
  await expect(page.getByRole('button', { name: 'Kel商城' })).toBeVisible();
});

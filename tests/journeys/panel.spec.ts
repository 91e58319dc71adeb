import { expect, test } from './journey';

test('the panel offers the next step of the house in view, and the home follows', async ({ phone, page }) => {
  await phone.start();
  const home = phone.bundle('home');
  await home.tapText(/客服系统全新升级/);
  await expect(phone.panel.button('Prepare the contract')).toHaveClass('next');

  await home.tap(/^切换房产/);
  await home.tap(/金鸡湖畔雅苑/);
  await phone.panel.tap('For the customer: pay the deposit');
  await home.see('定金已支付');
  await phone.staff('For the customer: submit a design request');
  await expect(phone.panel.button('Designer starts')).toHaveClass('next');

  await page.getByRole('combobox', { name: 'Order' }).selectOption('10012987');
  await expect(phone.panel.button('Complete the construction stage')).toHaveClass('next');
});

test('a sample link is found by the filter and opens as its person', async ({ phone, page }) => {
  await phone.start({ open: 'native://user/info' });
  await page.getByPlaceholder('Filter by route').fill('submitapartmentpage new');
  await phone.panel.tap(/^SubmitApartmentPage/);
  await phone.bundle('decoration').see('所在小区');
  expect(await page.evaluate(() => window.host.phone.user)).toBe('new');
});

/*
 * Switches the home to another house and checks that its deposit button opens the payment page for
 * that house. The deposit is then paid through the demonstration menu, the home must show it as
 * received, and a last start with a failing feed must still show that state.
 */
import { expect, test } from './journey';

test('an owner moves a house on from the home, and the home goes with it', async ({ phone, page }) => {
  await phone.start();
  const home = phone.bundle('home');
  const service = home.getByRole('button', { name: '联系客服' });
  await home.getByText('客服系统全新升级').click();

  await home.tap('切换房产，云栖澜庭');
  await home.tap(/金鸡湖畔雅苑/);
  await home.see('待交定金');
  await home.tap('交定金');
  await home.tap('好的');
  // The host log is read once without retrying, so the test first waits for the opened page.
  await expect(phone.bundle('decoration').locator('.root')).toBeVisible();
  // Other fields of the log record may differ, but the route with its order and house must match
  // exactly.
  expect(await phone.hostLog()).toContainEqual(
    expect.objectContaining({
      operation: 'pushNative',
      args: ['rn://decoration/OptPayOrderPage?orderId=10014210&customerHouseId=7003'],
    }),
  );
  await phone.back();

  // A long press starts the demonstration, which plays the cashier's part here.
  await service.click({ delay: 4200 });
  await home.tap('演示功能');
  await home.tap('支付定金');
  await expect(home.getByText('定金已支付', { exact: true })).toBeVisible();
  await expect(home.getByRole('button', { name: /定金已到账/ })).toBeVisible();

  await home.tap('交付案例', 'tab');
  await home.tap(/云栖澜庭 · 收得住的家/);
  await expect(page.getByRole('heading', { name: /案例/ })).toBeVisible();
  await phone.back();

  // The next start shows this cached feed when the service fails.
  await phone.force({ path: '/message/getMessageFlowTabList', status: 503, times: 9 });
  await phone.start();
  await expect(home.getByRole('button', { name: /定金已到账/ })).toBeVisible();
});

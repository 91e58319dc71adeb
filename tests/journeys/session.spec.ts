/*
 * Changes who is logged in, or ends the session, and checks what the open pages then show. The
 * first test runs once with `bundles` as 'ended' and once as 'kept', going through nobody and the
 * owner to a partner. The second ends the session for each of seven links, opens the link, and
 * logs the owner in again under it.
 */
import type { BundleName } from '@kelvra/platform';
import { expect, test } from './journey';

for (const [bundles, ending] of [
  ['ended', 'the phone begins anew'],
  ['kept', 'the open page says so'],
]) {
  test(`a page stays for its person; when somebody else logs in, ${ending}`, async ({ phone, page }) => {
    const [home, app] = [phone.bundle('home'), phone.bundle('decoration')];
    const person = page.getByRole('combobox', { name: 'Person' });
    await phone.start({ bundles });
    await home.tapText(/客服系统全新升级/);
    await home.see('森林晨光');
    await page.evaluate(
      (app_router) => window.host.screen.openBundle?.('decoration', { extra_int_rn: 100, app_router }),
      'rn://decoration/HousePropertyPage',
    );
    await app.see(/云栖澜庭/);

    await person.selectOption('none');
    await home.getByText('登录').first().waitFor({ state: 'attached' });
    await person.selectOption('owner');
    await expect.poll(() => page.evaluate(() => window.host.token)).not.toBe('');
    await app.see(/云栖澜庭/);

    await person.selectOption('partner');
    // Only the 'kept' run leaves the page up with a notice, so only there is a step back needed to
    // reach the home.
    if (bundles === 'kept') {
      await app.see('账号已切换，请重新打开此页面');
      await phone.back();
    }
    await home.see('告诉设计师，您想住进怎样的家');
    await home.seeNo('森林晨光');
    // A count of zero also rejects a hidden leftover of the page, which a check of visibility
    // would let through.
    await expect(app.locator('.root')).toHaveCount(0);
  });
}

test('what an ended session was refused loads once its person has logged in again', async ({
  phone,
  page,
  request,
}, { testId: world }) => {
  for (const [link, text] of [
    ['rn://decoration/MyOrderRightsPage?orderId=10013633', '装修补贴'],
    ['rn://decoration/HardComparePage?orderId=10013633', '合同签约方案'],
    ['rn://decoration/MyBankPage', '添加银行卡'],
    ['rn://decoration/MineRightsPage?orderId=10012987', /已付款/],
    ['rn://decoration/RightsDetailPage?gradeId=3&orderNum=10012987', '贷款利息立减'],
    ['rn://im/chat', '合同在哪里签？'],
    ['rn://user/UserHomePage', '施工中'],
  ] as const) {
    await phone.start({ bundles: 'kept' });
    const accessToken = await page.evaluate(() => window.host.token);
    await request.delete(`/worlds/${world}/session`, { data: { accessToken } });
    await phone.openOver(link);
    const bundle = phone.bundle(link.split('/')[2] as BundleName);
    // Holds the log-in back until one of these texts is in the page; 'attached' accepts it even
    // while it's covered or hidden.
    await bundle
      .getByText(/登录已过期|请先登录|Tavora/)
      .first()
      .waitFor({ state: 'attached' });
    await page.evaluate(() => window.host.logIn('owner'));
    await bundle.see(text);
  }
});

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
    if (bundles === 'kept') {
      await app.see('账号已切换，请重新打开此页面');
      await phone.back();
    }
    await home.see('告诉设计师，您想住进怎样的家');
    await home.seeNo('森林晨光');
    await expect(app.locator('.root')).toHaveCount(0);
  });
}

/*
 * Takes a visitor through a log-in that a tap on the contracts calls for, then through the message
 * counts and a purchase in the outside mall. The home stays the starting point: messages open over
 * it, and the mall runs in a frame inside it, with a back button that belongs to the home.
 */
import { expect, test } from './journey';

for (const os of ['android', 'ios']) {
  test(`a visitor logs in, reads the messages and buys at the outside mall, on ${os}`, async ({
    phone,
    page,
  }) => {
    await phone.start({ os, user: 'none' });
    const home = phone.bundle('home');
    const tab = (name: string) => home.getByRole('tab', { name });
    // Lists the routes opened so far, oldest first, as read at the moment of the call.
    const opened = async () =>
      (await phone.hostLog())
        .filter(({ operation }) => operation === 'pushNative')
        .map(({ args }) => args[0]);

    await home.tapText('好的');
    await tab('我的').click();
    await home.tap(/我的合同/);
    await phone.host.tap(/沈知远/);
    await home.see('1268分');
    await expect(home.getByRole('button', { name: '我的合同 待签' })).toBeVisible();
    await expect(tab('消息')).toContainText('3');

    // The new message must raise the count from 3 to 4 without a reload.
    await phone.panel.tap('Message from Kel');
    await expect(tab('消息')).toContainText('4');
    await tab('消息').click();
    await expect(home.getByRole('button', { name: /^1 小Kel.*设计方案有新的进展/ })).toBeVisible();
    await home.tap(/系统消息/);
    // The log doesn't wait for the tap to take effect, so it is polled until its last route fits.
    await expect
      .poll(async () => (await opened()).at(-1))
      .toMatch(/^rn:\/\/user\/HomeSystemMessage\?localFrom=HomeMessage&orderId=\d+$/);
    await expect(phone.bundle('user').locator('.root')).toBeVisible();
    // Returns to the home first, then sends the event that lowers the count on the tab.
    await page.evaluate(() => {
      window.host.screen.popToHome?.();
      return window.host.send('action_message_all_read');
    });
    await expect(tab('消息')).toContainText('1');

    await tab('Kel商城').click();
    const shop = home.frameLocator('iframe');
    const back = home.getByRole('button', { name: '返回' });
    await expect(shop.getByText('你好，沈知远')).toBeVisible();
    // The mall's first page has nothing to go back to, so the button must be absent here and again
    // at the end.
    await expect(back).toHaveCount(0);
    await shop.getByText('云感三人位布艺沙发').click();
    await shop.getByRole('button', { name: '立即购买' }).click();
    await expect(shop.getByText('待发货')).toBeVisible();
    await back.click();
    await shop.getByRole('button', { name: '分享' }).click();
    await expect(page.getByText('已分享到微信好友')).toBeVisible();
    await back.click();
    await expect(shop.getByText('你好，沈知远')).toBeVisible();
    await expect(back).toHaveCount(0);
  });
}

import { expect, test } from './journey';

test('an owner chats with the assistant', async ({ phone, page }) => {
  await phone.start();
  const home = phone.bundle('home');
  const chat = phone.bundle('im');
  const say = async (text: string) => {
    await chat.type('消息', text);
    await chat.tap('发送');
  };
  await page.evaluate(() => window.host.chat.askForNews());
  await home.tapText('好的');
  await home.tap(/消息/, 'tab');
  await home.tap(/设计方案有新的进展/);
  await chat.see(/设计方案有新的进展/);
  await expect.poll(() => page.evaluate(() => window.host.chat.countUnread())).toBe(0);

  await page.getByLabel('Delivery fails').check();
  await say('工地几点开工');
  await chat.button('重新发送').waitFor();
  await page.getByLabel('Delivery fails').uncheck();
  await chat.tap('重新发送');
  await chat.see(/施工进度每天更新/);

  await chat.getByText('工地几点开工').click({ delay: 1600 });
  await chat.tap('撤回');
  await chat.tap('重新编辑');
  await expect(chat.getByLabel('消息', { exact: true })).toHaveValue('工地几点开工');

  await chat.tap('语音');
  await chat.getByLabel('按住说话').click({ delay: 3000 });
  await chat.see(/收到啦/);
  await chat.button('播放语音').first().click();
  await chat.button('停止播放').waitFor();

  await chat.tap('键盘');
  await say('发个文件');
  await chat.tap(/新家入住保养指南/);
  const download = page.waitForEvent('download');
  await chat.tap('下载');
  expect((await download).suggestedFilename()).toBe('新家入住保养指南.pdf');
  await chat.tap('分享');
  await chat.see('分享到');
  await phone.back();
  await chat.seeNo('分享到');
  await phone.back();

  await phone.panel.tap('Log in on another phone');
  await chat.see('当前网络未连接，无法收发消息，请检查一下');
  await phone.back();
  await home.see('[文件]');
});

test('a link with the token of somebody else opens the own chat', async ({ phone }) => {
  await phone.start({ open: 'rn://im/chat?token=of-somebody-else' });
  await phone.bundle('im').see('合同在哪里签？');
});

test('a chat that starts over a sideways page fits the upright phone', async ({ phone }) => {
  await phone.start({
    user: 'partner',
    open: 'rn://decoration/VisualSelectPage?orderId=10013902&solutionId=3031',
  });
  const chat = phone.bundle('im');
  const width = (bundle: typeof chat) => bundle.locator('body').evaluate(() => window.innerWidth);
  await expect.poll(() => width(phone.bundle('decoration'))).toBe(812);
  await phone.openOver('rn://im/ChatRoom');
  await chat.see(/装修路上的问题都可以问我/);
  expect(await width(chat)).toBe(375);
  const rightEnd = await chat
    .getByText(/装修路上的问题都可以问我/)
    .evaluate((message) => message.getBoundingClientRect().right);
  expect(rightEnd).toBeLessThan(375);
});

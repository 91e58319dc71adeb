import { expect, test } from './journey';

const unknownPage = 'rn://decoration/Nowhere';

test('pages lie above each other, and the back key uncovers them again', async ({ phone, page }) => {
  await phone.start({ open: unknownPage });
  await phone.bundle('decoration').getByText('检查更新').click();
  await expect(page.getByText('已是最新版本')).toBeVisible();
  await expect(phone.bundle('decoration').getByText('检查更新')).toBeHidden();

  await page.getByRole('button', { name: '返回键' }).click();
  await expect(page.getByText('已是最新版本')).toHaveCount(0);
  await expect(phone.bundle('decoration').getByText('检查更新')).toBeVisible();

  await page.getByRole('button', { name: '返回键' }).click();
  await expect(phone.bundle('home').locator('.root')).toBeVisible();
  await expect(phone.bundle('decoration').locator('.root')).toHaveCount(0);
});

test('a tapped notification brings the application back from behind the home screen', async ({
  phone,
  page,
}) => {
  await phone.start({ open: unknownPage });
  const text = phone.bundle('decoration').getByText('检查更新');
  await text.waitFor();
  await page.getByRole('button', { name: '主屏幕键' }).click();
  await expect(page.getByRole('button', { name: 'Kelvra' })).toBeVisible();
  await page.evaluate(() => window.host.notify({ title: '小Kel', text: '您好', open() {} }));
  await page.getByRole('button', { name: '您好' }).click();
  await expect(page.getByRole('button', { name: 'Kelvra' })).toBeHidden();
});

test('two pages of one bundle share its frame, and each closes alone', async ({ phone }) => {
  await phone.start({ open: unknownPage });
  const roots = phone.bundle('decoration').locator('.root');
  await expect(roots).toHaveCount(1);
  await phone.openOver(unknownPage);
  await expect(roots).toHaveCount(2);
  await expect(roots.first()).toBeHidden();
  await phone.back();
  await expect(roots).toHaveCount(1);
  await expect(roots).toBeVisible();
});

test('turning the phone gives the bundle another window size, not another start', async ({ phone, page }) => {
  await phone.start({ open: unknownPage });
  await expect(phone.bundle('decoration').getByText('检查更新')).toBeVisible();
  const frame = page.frame('decoration')!;
  await frame.evaluate(() => Object.assign(window, { isSameWindow: true }));
  await frame.evaluate(() => window.kelvraHost?.modules.NativeUtil?.setScreenOrientation?.('landscape'));
  await expect
    .poll(() => frame.evaluate(() => [innerWidth, innerHeight, 'isSameWindow' in window]))
    .toEqual([812, 375, true]);
  expect((await page.locator('.panel').first().boundingBox())!.x).toBeGreaterThan(0);
});

test('a page of the larger iPhone begins below its status bar', async ({ phone, page }) => {
  await phone.start({ os: 'ios-large', open: unknownPage });
  const title = phone.bundle('decoration').getByText('系统异常');
  await expect(title).toBeVisible();
  expect(await page.frame('decoration')!.evaluate(() => [innerWidth, innerHeight])).toEqual([430, 932]);
  expect(await title.evaluate((element) => element.getBoundingClientRect().top)).toBeGreaterThan(59);
});

test('a visitor is led to the log-in page, and goes on as the chosen person', async ({ phone, page }) => {
  await phone.start({ user: 'none', open: 'native://user/login' });
  await page.getByRole('button', { name: /小满/ }).click();
  await expect(page.getByText('欢迎来到Kelvra')).toHaveCount(0);
  expect(await page.evaluate(() => window.host.session?.user.nickName)).toBe('小满');
});

test("a dialog ends above the host's tab bar, which leads away from it", async ({ phone, page }) => {
  await phone.start({ open: 'rn://decoration/HomePage' });
  const decoration = phone.bundle('decoration');
  await decoration.getByRole('button', { name: /^切换房产/ }).click();
  const dialog = decoration.getByRole('dialog');
  await expect(dialog).toBeVisible();
  const tab = page.getByRole('button', { name: 'Kel商城' });
  const [{ y, height }, bar] = [(await dialog.boundingBox())!, (await tab.boundingBox())!];
  expect(y + height).toBeLessThanOrEqual(bar.y + 1);
  await tab.click();
  await expect(dialog).toHaveCount(0);
});

test('the built client keeps what its modules only do while they load', async ({ phone }) => {
  await phone.start({ open: unknownPage });
  const title = phone.bundle('decoration').getByText('系统异常');
  await expect(title).toBeVisible();
  const [top, statusBar, fonts] = await title.evaluate((element) => [
    element.getBoundingClientRect().top,
    window.kelvraHost?.statusBarHeight,
    [...document.fonts].map(({ family }) => family),
  ]);
  expect(statusBar).toBeGreaterThan(0);
  expect(top).toBeGreaterThan(statusBar as number);
  expect(fonts).toContain('PingFangSC-Regular');
});

test('a double tap on the back arrow closes one page of the host', async ({ phone }) => {
  await phone.start({ open: unknownPage });
  const decoration = phone.bundle('decoration');
  await decoration.see('检查更新');
  await phone.openOver(unknownPage);
  const roots = decoration.locator('.root');
  await expect(roots).toHaveCount(2);
  await expect(roots.first()).toBeHidden();
  await decoration.button('返回').dblclick();
  await expect(roots).toHaveCount(1);
  await expect(roots).toBeVisible();
  expect((await phone.hostLog()).filter(({ operation }) => operation === 'finish')).toHaveLength(1);
});

test('an SMS shows on the panel, and a call on the phone', async ({ phone, page }) => {
  // As in Safari.
  await page.addInitScript(() => Reflect.deleteProperty(window, 'requestIdleCallback'));
  await phone.start({ open: unknownPage });
  await phone.bundle('decoration').see('检查更新');
  const world = await page.evaluate(() => window.host.service.url);
  await page.request.post(`${world}/api/account/sendlogsms`, { data: { mobile: '13800138001', smsType: 3 } });
  await expect(page.getByRole('group', { name: 'SMS inbox' })).toContainText(await phone.smsCode());

  await page.frame('decoration')!.evaluate(() => window.kelvraHost?.dial?.('4001234567'));
  await phone.host.see('正在呼叫');
  await phone.host.tap('挂断');
  await phone.bundle('decoration').see('检查更新');
});

test('the feed still follows the wheel after a page above it has closed', async ({ phone, page }) => {
  await phone.start();
  const home = phone.bundle('home');
  await home.tapText(/客服系统全新升级/);
  await home.see('家装精选');
  await page.evaluate(() => window.host.screen.openPage?.({ kind: 'setting' }));
  await expect(home.getByText('家装精选')).toBeHidden();
  await phone.back();
  // The feed often renders while the page above slides away.
  await page.frame('home')!.evaluate(async () => {
    const { style } = document.body;
    style.zoom = '1.01';
    await new Promise(requestAnimationFrame);
    style.zoom = '';
  });
  const feed = home.getByText('家装精选');
  const { x, y } = (await feed.boundingBox())!;
  await page.mouse.move(x, y + 80);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 100);
      return (await feed.boundingBox())?.y;
    })
    .toBeLessThan(y - 50);
});

test("the mouse turns the host's pictures, and an iPhone's swipe closes pages of the host and of bundles", async ({
  phone,
  page,
}) => {
  await phone.start({ os: 'ios', open: unknownPage });
  const app = phone.bundle('decoration');
  await app.see('检查更新');
  const { x, y } = (await page.locator('.screen').boundingBox())!;
  const drag = async (from: number, to: number) => {
    await page.mouse.move(x + from, y + 400);
    await page.mouse.down();
    await page.mouse.move(x + to, y + 400, { steps: 10 });
    await page.mouse.up();
  };
  await page.evaluate(() => {
    const pictures = ['living', 'bedroom'].map((room) => window.host.service.picture(`room/nordic-${room}`));
    window.host.screen.openPage?.({ kind: 'pictures', pictures, index: 0 });
  });
  await phone.host.see('1/2');
  await expect.poll(() => drag(300, 60).then(() => page.locator('.count').innerText())).toBe('2/2');
  await phone.back();

  await page.evaluate(() => window.host.screen.openPage?.({ kind: 'setting' }));
  await phone.host.see('当前版本');
  await expect.poll(() => drag(10, 300).then(() => page.getByText('当前版本').count())).toBe(0);
  await expect.poll(() => drag(10, 300).then(() => app.locator('.root').count())).toBe(0);
});

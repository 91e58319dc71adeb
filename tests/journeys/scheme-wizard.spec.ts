import { expect, test } from './journey';

const open = 'rn://decoration/DNACaseList?buildingId=510101&customerHouseId=7004&orderId=10013902';

test('an owner takes a scheme, changes a room, furniture and materials, and orders at the shown price', async ({
  phone,
}) => {
  await phone.start({ user: 'partner', open });
  const app = phone.bundle('decoration');
  const total = async () =>
    Number.parseFloat(
      await app
        .getByText(/^\d+\.\d\d元$/)
        .locator('visible=true')
        .last()
        .innerText(),
    );

  await app.tap(/都市留白/);
  await app.see('设计理念');
  await app.tap('商品清单');
  await app.see(/^客厅软装/);
  await app.tap('返回');
  await app.seeNo(/^客厅软装/);
  await app.see('设计效果图');
  await phone.back();
  await app.tap('选这个');

  await app.tap(/^客厅.*种空间设计供选择/);
  await app.tap('奶油时光客厅');
  await app.tap('客厅采用此设计');
  await app.see('+6099元');
  await app.tap('下一步');

  await app.tap(/^客厅沙发/);
  await app.tap(/^拾趣转角沙发/);
  await app.see('141313.00元');
  // The back key leaves the room without confirming; the choice stays, and the total follows.
  await app.tap(/可视化选配/);
  await app.tap('茶几');
  await app.tap('拾趣储物茶几');
  await phone.back();
  await app.see('141803.00元');
  await app.tap('下一步');

  await app.tap(/^木地板升级/);
  await app.tap('多层实木地板');
  await app.tap('黑胡桃');
  await app.tap('升级');
  await app.tap(/^新风系统/);
  await phone.back();
  await app.see('退回到上一步，所有更改将不会被保存，确定吗？');
  await app.tap('取消');
  const price = await total();
  expect(price).toBeGreaterThan(141803 + 9299);
  await app.tap('下一步');

  await app.see('请确认您的方案明细');
  await app.see(`${price}元`);
  await app.tap('确认提交');
  await app.see(`方案总价${price}元`);
  await app.getByRole('link', { name: '我的-我的订单' }).click();
  await app.seeNo('提交成功');
  await expect
    .poll(async () =>
      (await app.getByText(/\d/).locator('visible=true').allInnerTexts()).join(' ').replaceAll(',', ''),
    )
    .toContain(String(price));
  expect(await phone.asked('/programOrder/createOrder')).toHaveLength(1);
});

test('a scheme that was given up makes room for another one', async ({ phone }) => {
  await phone.start({ user: 'partner' });
  await phone.staff('Placed by staff', 10013902);
  await phone.openOver('rn://decoration/ValetWholeProjectOrderPage?orderId=10013902');
  const app = phone.bundle('decoration');
  const take = async (scheme: RegExp, steps: string[]) => {
    await app.tap('去选方案');
    await app.tap(scheme);
    await app.see('设计理念');
    await phone.back();
    await app.tap('选这个');
    for (const step of steps) {
      await app.see(step);
      await app.tap('下一步');
    }
    await app.tap('确认提交');
    await app.see('提交成功');
    await app.getByRole('link', { name: '我的-我的订单' }).click();
  };
  await take(/旧日唱片/, ['换换空间', '换换家具']);
  await app.tap('重选方案');
  await app.getByRole('dialog').getByRole('button', { name: '确认' }).click();
  await take(/森林晨光/, ['换换空间', '换换家具', '高级选配']);
  expect(await phone.asked('/programOrder/createOrder')).toEqual([
    expect.objectContaining({ suitId: 3038 }),
    expect.objectContaining({ suitId: 3032 }),
  ]);
});

test('schemes of another house that a link opens over the order leave it as it is', async ({ phone }) => {
  const listOf = (houseId: number) =>
    `rn://decoration/DNACaseList?buildingId=330101&customerHouseId=${houseId}`;
  await phone.start({ user: 'landlord', open: listOf(7103) });
  const app = phone.bundle('decoration');
  const lookAt = async (scheme: RegExp) => {
    await app.tap(scheme);
    await app.see('设计理念');
    await phone.back();
    await app.see('选择方案');
  };
  await lookAt(/云山雅集/);
  await app.tap('选这个');
  await app.see('换换家具');
  await app.tap('下一步');
  await app.see('高级选配');
  await app.tap('下一步');
  await app.see('请确认您的方案明细');

  await phone.openOver(listOf(7102));
  await lookAt(/森林晨光/);
  await phone.back();
  await app.see('云山雅集');
  await phone.force({ path: '/programOrder/createOrder', status: 502, afterWork: true });
  await app.tap('确认提交');
  await app.see('方案总价205340元');
  await app.getByRole('link', { name: '我的-我的订单' }).click();
  await app.see('4-1-401');
  await app.see('订单总价：205340元');
  expect(await phone.asked('/programOrder/createOrder')).toHaveLength(1);
});

test("a friend reads the shared schemes in a browser, and the page follows the browser's history", async ({
  phone,
  page,
}) => {
  await phone.start({ user: 'partner', open });
  const app = phone.bundle('decoration');
  await app.tap('分享');
  await app.tap('朋友圈');
  await expect.poll(async () => JSON.stringify(await phone.hostLog())).toContain('WebDNACasePage');
  const [link] = /http[^"\\]+WebDNACasePage[^"\\]+/.exec(JSON.stringify(await phone.hostLog()))!;
  expect(link).toMatch(/&accessToken=$/);

  await page.goto(link);
  await page.getByRole('button', { name: /都市留白/ }).click();
  await expect(page.getByText('设计理念')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('设计理念')).toHaveCount(0);
  await page.goForward();
  await page.getByRole('button', { name: '商品清单' }).click();
  await expect(page.getByText(/^客厅软装/)).toBeVisible();
  await page.goBack();
  await expect(page.getByText('设计理念')).toHaveCount(0);
  await expect(page.getByText('选择方案')).toBeVisible();
});

import { expect, test } from './journey';

test("a visitor finds a building, opens a solution for its house type and reads a room's goods", async ({
  phone,
}) => {
  await phone.start({ open: 'rn://decoration/ProjectCaseListPage' });
  const app = phone.bundle('decoration');

  await app.tap('所有地区');
  await app.getByRole('menuitem', { name: '南京公司' }).click();
  await app.seeNo('云栖澜庭');
  await app.type('请输入您要搜索的项目名称', '紫居');
  await app.getByRole('menuitem', { name: '紫麓山居' }).click();

  await app.tap('所有户型');
  await app.getByRole('menuitem', { name: 'B1户型' }).click();
  await app.seeNo('118㎡');
  const row = app.button(/森林晨光/);
  const [, price] = /￥(\d+)/.exec(await row.innerText())!;
  await row.click();
  await app.see('设计理念');
  await app.see(new RegExp(`^${price}$`));

  await app.tap('商品清单');
  await app.tap('厨房', 'tab');
  await expect(app.getByText(/^厨房硬装/)).toBeInViewport();
  await expect(app.getByRole('tab', { name: '厨房' })).toHaveAttribute('aria-selected', 'true');
  await app.tap(/^烟机灶具/);
  await expect.poll(() => phone.asked('/sku/detail')).toHaveLength(1);
});

test('an owner who likes no scheme asks for a design of their own, once', async ({ phone }) => {
  const open = 'rn://decoration/DNACaseList?buildingId=510101&customerHouseId=7004&orderId=10013902';
  await phone.start({ user: 'partner', open });
  const app = phone.bundle('decoration');

  await app.see('观看选方案教程');
  // The footer opens at the end of the list.
  await app.getByText('都市留白').first().hover({ force: true });
  await expect(async () => {
    await phone.page.mouse.wheel(0, 5000);
    await app.button('个性化设计定制').click({ timeout: 2000 });
  }).toPass();
  await app.tap('北欧风情', 'checkbox');
  await app.tap('品质型', 'radio');
  await app.tap('20-30万', 'radio');
  await app.tap('提交需求');
  await app.see('未填写');
  await app.see('20-30万');
  await phone.back();
  await expect(app.button('我的个性化定制')).toBeVisible();
});

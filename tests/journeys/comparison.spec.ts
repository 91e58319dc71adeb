import { expect, test } from './journey';

test('an owner picks three drafts, jumps to a room and looks at what differs', async ({ phone }) => {
  await phone.start({ open: 'rn://decoration/HardComparePage?orderId=10013633' });
  const app = phone.bundle('decoration');
  const row = (name: string) => app.getByRole('row').filter({ hasText: name }).first();

  await app.tap(/历史签约/, 'checkbox');
  await expect(app.getByRole('checkbox', { checked: true })).toHaveCount(3);
  await app.tap(/森林晨光 V1\.1/, 'checkbox');
  await app.tap(/历史签约/, 'checkbox');
  await app.tap('开始对比');
  await app.see('此商品已下架');

  await app.tap('基础信息');
  await app.tap('厨房');
  await expect(app.getByRole('heading', { name: '厨房' })).toBeInViewport();
  await expect(app.button(/^各空间清单明细/)).toBeVisible();

  await row('定制橱柜').getByRole('button').first().click();
  await app.see('门板');
  await phone.back();
  await app.seeNo('所属方案：');

  await row('开关插座').getByRole('button').first().click();
  await app.tap(/五孔插座/);
  await app.see('商品详情');
  await phone.back();
  await app.see('该组合套装下包含了这些商品');
  expect(await phone.asked('/productprogram/querySkuListGroupById')).toHaveLength(3);
});

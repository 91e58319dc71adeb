/*
 * Covers two orders of the same landlord: one goes from the checklist to the start of the work,
 * the other gets cheaper through promotions. Both open the order page directly by its link.
 */
import { expect, test } from './journey';

const openOrder = (orderId: number) => ({
  user: 'landlord',
  open: `rn://decoration/WholeProjectOrderPage?orderId=${orderId}`,
});

test('an owner who has paid confirms the checklist and starts the work', async ({ phone }) => {
  await phone.start(openOrder(10015014));
  const app = phone.bundle('decoration');

  await app.tap('查看方案');
  await app.tap('清单导航');
  await app.getByRole('dialog').getByRole('button', { name: '软装清单' }).click();
  // The heading may exist further down all along; being in the viewport shows that the navigation
  // has scrolled to it.
  await expect(app.getByRole('heading', { name: '软装清单' })).toBeInViewport();

  await app.tap('确认方案');
  await app.tap('确认');
  await app.see('您的订单已进入交付阶段');
  await app.tap('查看订单');
  await app.see('施工排期');
  await phone.back();

  await app.tap('确认开工');
  await app.tap('同意开工');
  await app.see('恭喜您，已完成在线开工确认！');
  await phone.back();
  await app.tap('返回首页');
  await app.see(/^硬装开工\d{4}-\d\d-\d\d$/);
  expect(await phone.asked('/programOrder/demandConfirmation')).toHaveLength(1);
});

test('joined promotions lower the price of the order', async ({ phone }) => {
  await phone.start(openOrder(10015024));
  const app = phone.bundle('decoration');

  await app.tap(/立即参与/);
  await app.tap('全款立减', 'checkbox');
  // Choosing 全款立减 rules this promotion out, while App下单专享 can still be added to it.
  await expect(app.getByRole('checkbox', { name: '邻里同装礼' })).toBeDisabled();
  await app.tap('App下单专享', 'checkbox');
  await app.tap('确定');
  await app.see('支付剩余时间：');
  await app.see('-5,800元');
});

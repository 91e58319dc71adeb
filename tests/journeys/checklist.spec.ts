import { expect, test } from './journey';
import { consentToStart } from './steps/delivery';

test('an owner reads the checklist, confirms it, starts the work and accepts a product change', async ({
  phone,
}) => {
  const orderId = 10013633;
  const app = phone.bundle('decoration');
  await phone.start({ open: 'rn://decoration/HomePage' });

  // The stored draft uses only a part of the owner's upgrade rights.
  await app.tap('换成它');
  await app.getByRole('dialog').getByRole('button', { name: '换成它' }).click();
  await expect(app.button('换成它')).toHaveCount(0);

  await app.tap('核对并确认清单');
  await app.getByRole('button', { name: /沙发/ }).first().click();
  await app.see('商品详情');
  await phone.back();
  await app.tap('确认方案清单');
  await app.see('Kel升级权益使用提醒');
  await app.tap('确认提交');
  await app.tap('确认方案');
  await app.see('清单已确认，付清款项即可排期开工');

  // The payment has a journey of its own.
  await phone.staff('For the customer: pay in full', orderId);
  await phone.staff('Propose a product change', orderId);

  await phone.start({ open: `rn://decoration/WholeProjectOrderPage?orderId=${orderId}` });
  await app.tap('商品变更');
  await app.see(String(orderId));
  await app.tap('《商品变更协议》');
  await app.see('电子合同');
  await phone.back();
  await app.tap('确认变更');
  await app.see('共 1 条变更信息');

  await phone.start();
  const home = phone.bundle('home');
  await home.tapText(/客服系统全新升级/);
  await consentToStart(phone);
  await home.see('硬装施工中');
  expect(await phone.asked('/programOrder/demandConfirmation')).toHaveLength(1);
});

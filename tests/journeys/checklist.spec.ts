import { expect, test } from './journey';

test('an owner reads the checklist, confirms it, starts the work and accepts a product change', async ({
  phone,
}) => {
  const orderId = 10013633;
  await phone.start({ open: 'rn://decoration/HomePage' });
  const app = phone.bundle('decoration');

  await app.tap('核对并确认清单');
  await app.tap(/晨光木框沙发/);
  await app.see('品牌');
  await phone.back();
  await app.tap('确认方案清单');
  await app.tap('确认方案');
  await app.see('清单已确认，请签署合同');

  // The signature and the payment have journeys of their own.
  await phone.staff(undefined, orderId);
  await phone.staff(undefined, orderId);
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
  await phone.bundle('home').tap('确认开工');
  await app.tap('清单确认无误，我同意开工');
  await app.tap('同意开工');
  await app.tap('我知道了');
  await phone.bundle('home').see('硬装施工中');
  expect(await phone.asked('/programOrder/demandConfirmation')).toHaveLength(1);
});

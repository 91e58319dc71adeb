import { expect, test } from './phone.mts';

test('a payment whose answer is lost is no failure, and shows once it is booked', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/OptPayOrderPage?orderId=10013633');
  await phone.type('支付金额', '6000');
  await phone.force({ path: '/payments', noAnswer: true });
  await phone.press('支付');
  await phone.pay();
  await phone.see('支付结果待确认');
  expect(phone.texts()).not.toContain('重新支付');

  const payment = { accessToken: phone.host.token, orderId: 10013633, amount: 6000, way: 1 };
  await fetch(`${phone.service}/payments`, { method: 'POST', body: JSON.stringify(payment) });
  await phone.see('本笔支付成功');
  await phone.see('￥16000');
});

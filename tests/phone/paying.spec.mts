/*
 * Pays 6000 on an order and checks what the phone says when the outcome is lost, comes late or
 * concerns a page below. The first two tests step in at the service, by a forced loss and by a
 * replaced `payByCard`, and supply the outcome themselves afterwards.
 */
import { expect, test } from './phone.mts';

test('a payment whose answer is lost is no failure, and shows once it is booked', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/OptPayOrderPage?orderId=10013633');
  await phone.type('支付金额', '6000');
  await phone.force({ path: '/payments', noAnswer: true });
  await phone.press('支付');
  await phone.pay();
  await phone.see('支付结果待确认');
  // The payment may still be booked, so the page must not offer to pay again.
  expect(phone.texts()).not.toContain('重新支付');

  // Books by hand the payment whose answer was lost. The order had 10000 before, so the page ends
  // at 16000.
  const payment = { accessToken: phone.host.token, orderId: 10013633, amount: 6000, way: 1 };
  await fetch(`${phone.service}/payments`, { method: 'POST', body: JSON.stringify(payment) });
  await phone.see('本笔支付成功');
  await phone.see('￥16000');
});

test('whoever has gone home learns that the bank has refused the card', async ({ openPhone, os }) => {
  const phone = await openPhone();
  await phone.openLink('rn://decoration/OptPayOrderPage?orderId=10013633');
  await phone.type('支付金额', '6000');
  await phone.press(/尾号0002/, 'radio');
  // Does nothing until the bank is asked. `payByCard` then puts the promise's `resolve` here, so
  // the answer has to be given after `pay`.
  let answer = (_: object) => {};
  const payByCard = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  Object.assign(phone.host.service, { payByCard });
  await phone.press('支付');
  await phone.pay();
  await phone.leavePage();
  answer({ ret_code: '1100', ret_msg: '余额不足' });
  // Android lets a bundle sleep that nobody sees.
  if (os === 'android') phone.app.openLink('rn://decoration/GuaranteePolicyPage');
  // The refusal may come as a toast or as a text on a page, and either will do.
  await phone.until(() => [...phone.app.toasts, ...phone.texts()].includes('余额不足'), 'no refusal appears');
});

test('the rights know of a payment that a notification has led to', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/MyOrderRightsPage?orderId=10013633');
  await phone.see('10000 元');
  await phone.openLink('rn://decoration/OptPayOrderPage?orderId=10013633');
  await phone.type('支付金额', '6000');
  await phone.press('支付');
  await phone.pay();
  await phone.see('本笔支付成功');
  await phone.leavePage();
  // The page below has to ask again on return: 10000 + 6000 = 16000.
  await phone.see('16000 元');
});

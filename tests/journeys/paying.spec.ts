import { idNumbers, testCards } from '../../sandbox/service/bankCard/banks';
import { expect, test } from './journey';
import { payByWeChat } from './steps/paying';

test('an owner pays the deposit by WeChat, adds to it with a typed card and moves up a grade', async ({
  phone,
}) => {
  await phone.start({ open: 'rn://decoration/OptPayOrderPage?orderId=10014210&customerHouseId=7003' });
  const app = phone.bundle('decoration');

  await app.tap('同意签订', 'checkbox');
  await payByWeChat(phone);
  await app.tap('查看我的权益');

  await app.tap(/铂金权益.*去升级/);
  await app.see('您已缴纳Tavora定金');
  await app.type('支付金额', '10000.109');
  await app.tap('同意签订', 'checkbox');
  await app.tap('绑定其他银行卡支付');
  await app.type('银行卡号', '6222020012345678901');
  await app.button('下一步').dblclick();
  await phone.host.tap('确认支付');
  await expect(app.button('查看我的权益')).toBeVisible();
  await app.tap('关闭');
  await app.see('￥20000.1');
  expect(await phone.asked('/pay/common')).toHaveLength(1);

  await app.tap('查看订单');
  await app.see('20,000.1元');
});

test('an owner binds a card with an SMS code', async ({ phone }) => {
  await phone.start({ open: 'rn://decoration/MyBankPage?localFrom=UserHomePage' });
  const app = phone.bundle('decoration');

  await app.tap('添加银行卡');
  await app.type('借记卡卡号', testCards.passes);
  await app.tap('下一步');
  await app.type('持卡人身份证号', String(idNumbers.owner));
  await app.type('银行预留手机号', '13800138001');
  await app.tap('检验信息并发送验证码');
  await app.type('手机验证码', await phone.smsCode());
  await app.button('下一步').last().click();
  await app.see('**** **** **** 5678');
});

test('an owner on a bad line pays once, though every answer to the payment is lost or late', async ({
  phone,
}) => {
  await phone.start({ open: 'rn://decoration/OptPayOrderPage?orderId=10013633' });
  const app = phone.bundle('decoration');
  await app.type('支付金额', '6000');
  await app.tap(/尾号5678/, 'radio');

  // The pay order never arrives.
  await phone.force({ path: '/pay/common', afterWork: true, noAnswer: true });
  await app.tap('支付');
  await app.see('系统出现异常，请稍后再试');
  // The bank charges the card, and its answer is lost; then the service is slow to tell.
  await phone.force({ path: '/gateway', afterWork: true, noAnswer: true });
  await phone.force({ path: '/programOrder/v5/queryFamilyOrderPayInfo', delay: 1000, times: 2 });
  await expect(async () => {
    // The host's page may already lie over the button.
    await app
      .button('支付')
      .click({ timeout: 1000 })
      .catch(() => {});
    await expect(phone.host.button('确认支付')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await phone.host.tap('确认支付');
  await app.see('本笔支付成功');
  await app.see('￥16000');

  await app.tap('完成支付');
  await app.tap('支付明细');
  await app.see('-6000');
  await expect(app.getByText('-6000')).toHaveCount(1);
});

test('a typed card pays once, though other pages cover its page when the bank answers', async ({ phone }) => {
  await phone.start({ open: 'rn://decoration/OptPayOrderPage?orderId=10014210' });
  const app = phone.bundle('decoration');
  async function payWhile(cover: () => Promise<unknown>) {
    await app.tap('同意签订', 'checkbox');
    await app.tap('绑定其他银行卡支付');
    await app.type('银行卡号', testCards.passes);
    await app.tap('下一步');
    await phone.force({ path: '/gateway', delay: 2000 });
    await phone.host.tap('确认支付');
    await cover();
    await app.see('支付成功');
    await phone.back();
    await app.see('累计已付金额');
  }

  await app.type('支付金额', '12000');
  await payWhile(() => app.tap('银行及限额说明'));
  await app.tap('关闭');
  await app.tap('完成');
  await app.see('您已缴纳Tavora定金');
  await expect(app.getByRole('textbox', { name: '支付金额' })).toHaveValue('');

  await app.type('支付金额', '1000');
  await payWhile(() => phone.openOver('rn://decoration/LimitInfoPage'));
  await app.see('￥13000');
  await app.tap('完成');
  await app.tap('支付明细');
  await expect(app.getByText(/^-\d+$/)).toHaveText(['-1000', '-12000']);
});

test('an owner who pays right after choosing a discount pays the new price', async ({ phone }) => {
  await phone.start({ open: 'rn://decoration/WholeProjectOrderPage?orderId=10015004', user: 'landlord' });
  const app = phone.bundle('decoration');
  await phone.force({ path: '/promotion/joinPromotion', delay: 4000 });
  await app.tap(/限时活动/);
  await app.tap('全款立减', 'checkbox');
  await app.tap('确定');
  await app.tap('去支付');
  await app.tap('支付');
  await phone.host.see('¥133686.00');
  await phone.host.tap('确认支付');
  await app.see('￥143686');
});

import { expect, test } from './journey';
import { payByWeChat } from './steps/paying';

test('an owner follows the upgrade guide, pays, and has the higher grade everywhere', async ({ phone }) => {
  await phone.start({ user: 'partner', open: 'rn://decoration/MineRightsPage?orderId=10013902' });
  const app = phone.bundle('decoration');
  await app.see('情义无价特权 5项');
  await app.tap(/Kel洁士/);
  await app.see('特权如何使用？');
  await app.tap('关闭');

  await app.tap(/铂金权益.*去升级/);
  await app.type('支付金额', '10000');
  await app.tap('同意签订', 'checkbox');
  await payByWeChat(phone);
  await app.tap('查看我的权益');
  await app.see('情义无价特权 8项');
  await app.see('20,000');

  await app.tap('等级说明');
  const platinum = app.button(/当前等级/);
  await expect(platinum).toContainText('任选8项');
  await platinum.click();
  await app.see('Tavora立减特权');
});

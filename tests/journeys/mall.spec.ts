/*
 * Buys a painting directly, then has it put on a mug and pays for that through the cart. The
 * mall's pages run in a frame, but the cart and the payment belong to the host page, so the steps
 * change between the two.
 */
import { expect, test } from './journey';

test('the owner finds a painting, buys it, and has it printed on a mug', async ({ phone }) => {
  await phone.start({ open: 'rn://mall/Home' });
  const app = phone.bundle('mall');
  // A search from the page doesn't enter frames, so this finds the host's buttons and not the
  // mall's.
  const hostButton = (name: string | RegExp) => phone.page.getByRole('button', { name });

  await app.tap(/^查看更多/);
  await app.tap('搜索');
  await app.type('搜索关键词', '潮');
  await app.tap('潮生');
  await app.see('90×64cm/版画/库存10件');

  await app.tap(/^直接购买原作/);
  await app.getByRole('radio', { name: '黑色' }).click();
  await app.tap('增加');
  await app.tap('立即购买');
  await expect(phone.page.getByText('¥3240.00')).toBeVisible();
  await hostButton('确认支付').click();

  await app.tap(/^用于艺术定制/);
  await app.tap('骨瓷马克杯');
  await app.tap('加入购物车');
  await app.see('加入购物车成功');
  await app.tap('关闭');
  await app.seeNo('购买数量');
  await app.tap('返回');
  await expect(app.button('购物车')).toHaveText('1');
  await app.tap('购物车');
  await expect(phone.page.getByText('《潮生》骨瓷马克杯')).toBeVisible();
  await hostButton('去结算 ¥79.00').click();
  await hostButton('确认支付').click();
  // Paying must also clear the cart.
  await expect(phone.page.getByText('购物车还是空的')).toBeVisible();
});

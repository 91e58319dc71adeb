import { expect, type Journey } from '../journey';

/** Pays what the open cashier shows. The amount must raise the member's grade: its window stays open. */
export async function payByWeChat(phone: Journey) {
  const app = phone.bundle('decoration');
  await app.tap('微信支付', 'radio');
  await app.button('支付').dblclick();
  await phone.host.tap('确认支付');
  await expect(app.button('查看我的权益')).toBeVisible();
}

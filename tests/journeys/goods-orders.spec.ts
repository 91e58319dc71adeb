/*
 * Follows one goods order from payment through delivery to a review with nine pictures, and then
 * reads that review back. The owner's steps run in the app's pages, while staff actions move the
 * order on in between, so the order list is opened anew before its new state is used.
 */
import { expect, test } from './journey';

test('an owner pays for a painting, follows its parcel and reviews it', async ({ phone }) => {
  await phone.start();
  const home = phone.bundle('home');
  await home.tapText('好的');
  await home.tap('我的', 'tab');
  await home.tap('我的订单');

  const app = phone.bundle('decoration');
  // A locator is looked up at each use, so this one still finds the card after the list has been
  // reopened.
  const card = app.getByRole('listitem').filter({ hasText: '《虞美人》水彩原作' }).first();
  const reload = async () => {
    await phone.back();
    await home.tap('我的订单');
    await app.tap('艺术品');
  };
  await app.tap('艺术品');
  await app.tapText('需付 ￥ 1380');
  await app.see(/^剩余付款时间/);
  await app.tap('去支付');
  await phone.host.tap('确认支付');
  await app.see('已付款');
  await phone.back();

  await phone.staff('Accept goods order 20010001');
  await phone.staff('Ship a parcel of goods order 20010001');
  await phone.staff('Deliver goods order 20010001');
  await reload();
  await card.getByText('已完成').click();
  await app.tapText(/快件已签收/);
  await app.see('物流单号：SF2001000101');
  await phone.back();
  // The parcel page must be gone before the next step back.
  await app.seeNo('物流单号：SF2001000101');
  await phone.back();

  await card.getByRole('button', { name: '评价晒单' }).click();
  await app.getByRole('radio', { name: '4星' }).click();
  await app.getByPlaceholder('你喜欢吗？').fill('挂在客厅正合适');
  await app.tap('添加图片');
  // Takes the checkboxes with a dot in their name, at positions 0 to 8, which makes the nine
  // pictures counted below.
  for (let index = 0; index < 9; index++) await app.getByRole('checkbox', { name: /\./ }).nth(index).click();
  await app.tap(/^确定/);
  await expect(app.button('删除图片9')).toBeVisible();
  await app.tap('发表');
  await app.see('感谢您的评价~');
  await phone.back();

  await card.getByRole('button', { name: '查看评价' }).click();
  await app.see('挂在客厅正合适');
  await expect(app.getByRole('img', { name: '4星' })).toBeVisible();
  await expect(app.getByLabel(/^图片\d$/)).toHaveCount(9);
});

/*
 * Takes an order from a design request to a signed solution, with staff steps in between to
 * deliver the design. After the guide, the pictures and the product list, the price is read once
 * from the bar and must come back in the signing dialog, the order request and the order page.
 */
import { expect, test } from './journey';
import { agreeAndSign, finishDesignGuide, openFirstDesign, priceBar } from './steps/design';

const ORDER = '/solutionVersionOrder/createFamilyOrder';

test('an owner goes from the home card through the guide to a signed solution', async ({ phone }) => {
  await phone.start({ user: 'partner' });
  const home = phone.bundle('home');
  await home.tapText('好的');
  await phone.staff('For the customer: submit a design request');
  await phone.staff('Deliver the design');
  await openFirstDesign(phone);

  const app = phone.bundle('decoration');
  await app.see('周敏的新房');
  await app.tap('设计概念');
  await app.tap('点击收听，设计师想对你说');
  await app.see('设计师正在为你讲述设计概念');
  await finishDesignGuide(phone);

  await app.tap('图片', 'tab');
  await app.tap('方案图片');
  await expect(app.getByRole('tab', { name: /^客厅\(/, selected: true })).toBeVisible();
  await phone.back();
  await app.tap('查看商品');
  await app.tap('主卧', 'tab');
  await expect(app.getByRole('tab', { name: '主卧', selected: true })).toBeInViewport();
  await app.getByRole('button', { name: /^软装/ }).last().scrollIntoViewIfNeeded();
  await app.tap('回到顶部');
  // 主卧 was selected before, so 全屋 being selected shows that the jump to the top moved the tabs as
  // well.
  await expect(app.getByRole('tab', { name: '全屋', selected: true })).toBeAttached();

  const bar = priceBar(phone);
  // Keeps the leading figure with its comma: '312,000元 选配明细' gives '312,000'.
  const price = /^[\d,.]+/.exec(await bar.innerText())![0];
  await bar.click();
  await app.see('您没有做过软硬装选配的操作');

  await app.tap('提交签约');
  await expect(app.getByRole('dialog', { name: '提交签约' })).toContainText(`${price}元`);
  await agreeAndSign(phone);
  await app.see('保价期还剩 7 天');
  // The expected array has one element, so the double click in `agreeAndSign` must have led to a
  // single order.
  expect(await phone.asked(ORDER)).toMatchObject([{ solutionVersionPrice: Number(price.replace(',', '')) }]);

  await app.tapText('返回');
  await expect(app.getByRole('button', { name: /签约时间/ })).toContainText(price);
  await app.see('保价期');
});

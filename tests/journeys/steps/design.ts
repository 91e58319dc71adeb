import { expect, type Journey } from '../journey';

/** From the home's card to the store's second package, which is chosen but not submitted yet. */
export async function choosePackage(phone: Journey, store: RegExp) {
  const app = phone.bundle('decoration');
  await phone.bundle('home').tap('提交设计需求');
  await app.tap('知道了，去提交');
  await app.tap(store, 'radio');
  await app.tap('下一步');
  await app.see('硬装套餐');
  await expect(app.button('确认选择')).toBeDisabled();
  await app.button('选这套').nth(1).click();
  await app.tap('确认选择');
}

/** From the home's card to the guide that a new design opens with. */
export async function openFirstDesign(phone: Journey) {
  await phone.bundle('home').tapText('查看方案');
  await phone.bundle('decoration').getByRole('button', { name: /\d元$/ }).first().click();
}

export async function finishDesignGuide(phone: Journey) {
  const app = phone.bundle('decoration');
  await app.tap('空间');
  await app.tap('查看方案详情');
  await app.tap('知道了');
}

/** The price at the foot of a solution's page and of the editor. */
export const priceBar = (phone: Journey) => phone.bundle('decoration').button(/元 选配明细$/);

export const shownPrice = async (phone: Journey) =>
  Number((await priceBar(phone).innerText()).replace(/,|元.*/gs, ''));

/** Takes the first alternative for a row of the editor; returns its name and what it adds to the price. */
export async function exchangeInEditor(phone: Journey, rowName: string, link = '替换') {
  const app = phone.bundle('decoration');
  const row = app.getByRole('group', { name: rowName, exact: true });
  await row.getByText(link).click();
  const other = app.getByRole('radio', { checked: false }).first();
  const name = (await other.getAttribute('aria-label'))!.replace(/^选择/, '');
  await other.click();
  await app.tap('保存');
  await expect(row).toContainText('元');
  return { name, difference: Number(/([+-][\d.]+)元/.exec(await row.innerText())![1]) };
}

/** In the sideways room: takes an item's third product and waits for its picture. */
export async function exchangeInRoom(phone: Journey, item: string) {
  const app = phone.bundle('decoration');
  await app.tap(item);
  const product = app.getByRole('radio').nth(2);
  const picture = await product.locator('img[src*="/sku/"]').getAttribute('src');
  const skuId = Number(/sku\/(\d+)/.exec(picture ?? '')?.[1]);
  const name = (await product.getAttribute('aria-label'))!;
  await product.click();

  await app.tap('看看效果');
  await expect(app.locator(`[aria-label=效果图] img[src*="${skuId}"]`)).toBeAttached();
  await app.tap('显示选配面板');
  return { name, skuId };
}

/** In the open signing dialog. */
export async function agreeAndSign(phone: Journey) {
  const app = phone.bundle('decoration');
  await expect(app.button('确认提交')).toBeDisabled();
  await app.getByRole('checkbox').click();
  await app.button('确认提交').dblclick();
  await app.see('恭喜您成功签约KelvraTavora！');
}

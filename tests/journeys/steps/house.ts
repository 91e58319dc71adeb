import { expect, type Journey } from '../journey';

/** Fills the open house form with flat 4-2-1102 of 紫麓山居 in 南京, without saving it. */
export async function fillHouseForm(phone: Journey) {
  const app = phone.bundle('decoration');
  await app.tap(/^装修地址/);
  await app.tap('南京市');
  await app.tap(/^小区名称/);
  const search = app.getByRole('textbox', { name: '搜索小区' });
  await search.fill('紫麓');
  await search.press('Enter');
  await app.see('根据输入为您匹配如下小区，请选择');
  // Until the page with the search has slid away, it shows the same communities.
  await expect(search).toBeHidden();
  await app.tap('紫麓山居一期');

  await app.tap(/^楼栋房号/);
  for (const name of ['4栋', '2单元', '1102']) await app.tap(name);
  await app.see('4栋 2单元 1102');
  await app.tap(/^户型格局/);
  await app.tap(/^B2户型·118㎡/);
  await app.tap('确定');
  await app.type('业主姓名', '小满');
}

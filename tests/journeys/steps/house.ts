import { expect, type Journey } from '../journey';

/** Chooses a flat of 紫麓山居 in 南京 in the open house form. */
export async function chooseFlat(phone: Journey, flat: string[]) {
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
  for (const name of flat) await app.tap(name);
  await app.see(flat.join(' '));
  await app.tap(/^户型格局/);
  await app.tap(/^B2户型·118㎡/);
  await app.tap('确定');
}

/** Fills the open house form of somebody without a house, and doesn't save it. */
export async function fillHouseForm(phone: Journey) {
  await chooseFlat(phone, ['4栋', '2单元', '1102']);
  await phone.bundle('decoration').type('业主姓名', '小满');
}

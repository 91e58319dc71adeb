import { expect, test } from './journey';

const SAVE = '/homeBuilding/addOrUpdateHouseInfo';

test('a new owner adds a flat of a listed community and finds it in the list', async ({ phone }) => {
  await phone.start({ user: 'new', open: 'rn://decoration/HousePropertyPage?localFrom=UserHomePage' });
  const app = phone.bundle('decoration');

  await app.see('您名下尚无相关房产');
  await app.tap('添加房产');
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
  await app.tap('4栋');
  await app.tap('2单元');
  await app.tap('1102');
  await app.see('4栋 2单元 1102');
  await app.tap(/^户型格局/);
  await app.tap(/^B2户型·118㎡/);
  await app.tap('确定');
  await app.type('业主姓名', '小满');

  // Reopening the city list and leaving it keeps the form's values.
  await app.tap(/^装修地址/);
  await app.see('当前定位城市:上海市');
  await phone.back();
  await app.see('B2户型·118㎡·3室2厅1厨2卫1阳台');

  await phone.force({ path: SAVE, delay: 500 });
  await app.getByRole('button', { name: '保存' }).dblclick();
  await app.see('小满 4-2-1102');
  await app.see('南京市紫麓山居·B2户型');
  expect(await phone.asked(SAVE)).toHaveLength(1);
});

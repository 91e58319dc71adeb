import { expect, test } from './journey';

const SAVE = '/homeBuilding/addOrUpdateHouseInfo';

test('a new owner adds a flat of a listed community and finds it in the list', async ({ phone }) => {
  await phone.start({ user: 'new', open: 'rn://decoration/HousePropertyPage?localFrom=UserHomePage' });
  const app = phone.bundle('decoration');
  const tap = (name: string | RegExp) => app.getByRole('button', { name, exact: true }).click();

  await expect(app.getByText('您名下尚无相关房产')).toBeVisible();
  await tap('添加房产');
  await tap(/^装修地址/);
  await tap('南京市');
  await tap(/^小区名称/);
  const search = app.getByRole('textbox', { name: '搜索小区' });
  await search.fill('紫麓');
  await search.press('Enter');
  await expect(app.getByText('根据输入为您匹配如下小区，请选择')).toBeVisible();
  // Until the page with the search has slid away, it shows the same communities.
  await expect(search).toBeHidden();
  await tap('紫麓山居一期');

  await tap(/^楼栋房号/);
  await tap('4栋');
  await tap('2单元');
  await tap('1102');
  await expect(app.getByText('4栋 2单元 1102')).toBeVisible();
  await tap(/^户型格局/);
  await tap(/^B2户型·118㎡/);
  await tap('确定');
  await app.getByRole('textbox', { name: '业主姓名' }).fill('小满');

  // Who looks at the cities again and leaves them has lost nothing.
  await tap(/^装修地址/);
  await expect(app.getByText('当前定位城市:上海市')).toBeVisible();
  await phone.back();
  await expect(app.getByText('B2户型·118㎡·3室2厅1厨2卫1阳台')).toBeVisible();

  await phone.force({ path: SAVE, delay: 500 });
  await app.getByRole('button', { name: '保存' }).dblclick();
  await expect(app.getByText('小满 4-2-1102')).toBeVisible();
  await expect(app.getByText('南京市紫麓山居·B2户型')).toBeVisible();
  expect((await phone.serviceLog()).filter(({ path }) => path === SAVE)).toHaveLength(1);
});

/*
 * Adds a flat through the shared form steps, starting from an empty list, and checks that it is
 * saved once and then listed.
 */
import { expect, test } from './journey';
import { fillHouseForm } from './steps/house';

const SAVE = '/homeBuilding/addOrUpdateHouseInfo';

test('a new owner adds a flat of a listed community and finds it in the list', async ({ phone }) => {
  await phone.start({ user: 'new', open: 'rn://decoration/HousePropertyPage?localFrom=UserHomePage' });
  const app = phone.bundle('decoration');

  await app.see('您名下尚无相关房产');
  await app.tap('添加房产');
  await fillHouseForm(phone);

  // Reopening the city list and leaving it keeps the form's values.
  await app.tap(/^装修地址/);
  await app.see('当前定位城市:上海市');
  await phone.back();
  await app.see('B2户型·118㎡·3室2厅1厨2卫1阳台');

  // The half-second delay keeps the first save pending while the second press arrives, so the page
  // itself has to ignore it.
  await phone.force({ path: SAVE, delay: 500 });
  await app.getByRole('button', { name: '保存' }).dblclick();
  await app.see('小满 4-2-1102');
  await app.see('南京市紫麓山居·B2户型');
  expect(await phone.asked(SAVE)).toHaveLength(1);
});

import { asked, startHost, type TestHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { press, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { NavigatorStack } from 'pre_box';
import { flushSync } from 'react-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import EditApartmentPage from './EditApartmentPage';
import SubmitApartmentPage from './SubmitApartmentPage';
import SubmitApartmentSuccessPage from './SubmitApartmentSuccessPage';
import { sortProvinces } from './sortProvinces';

const ZONE = '/homeBuilding/queryBuildingUnitListAndHouseTypeListByZoneId';
const SAVE = '/homeBuilding/addOrUpdateHouseInfo';

let host: TestHost;
beforeEach(async () => {
  host = await startHost();
});
afterEach(() => {
  vi.useRealTimers();
});

/** Rows of the form are called after their label and what they show. */
function openRow(name: RegExp) {
  const row = page.getByRole('button', { name }).element() as HTMLElement;
  flushSync(() => row.click());
}
/** No sheet covers the form, and nothing is being waited for. */
const settles = () => eventually(() => expect(page.getByRole('dialog').elements()).toHaveLength(0));
const saved = async () => (await host.serviceLog()).filter(({ path }) => path === SAVE);

async function pickCommunity(...names: string[]) {
  openRow(/^所在小区/);
  const [first] = page.getByRole('tab').elements() as HTMLElement[];
  flushSync(() => first.click());
  for (const name of names) press(name);
  await settles();
}

async function pickHouseType(name: RegExp) {
  openRow(/^户型/);
  openRow(name);
  press('确定');
  await settles();
}

test('provinces stand in the order of their initials, as these are read in the name', () => {
  const names = ['重庆市', '浙江省', '河南省', '北京市', '河北省', '安徽省', '黑龙江省'];
  const provinces = names.map((provinceName) => ({ provinceName, provinceId: 0, cityList: [] }));
  expect(sortProvinces(provinces).map(({ provinceName }) => provinceName)).toEqual([
    '安徽省',
    '北京市',
    '重庆市',
    '河南省',
    '河北省',
    '黑龙江省',
    '浙江省',
  ]);
});

test('the form shows also when the service has neither communities nor styles', async () => {
  const nothing = { code: 1, obj: {} };
  await host.answers(
    { path: '/homeBuilding/getBuildingInfo', answer: nothing },
    { path: '/homeBuilding/getStyleInfo', answer: nothing },
  );
  await openScreen(SubmitApartmentPage);
  await shows('请选择您所在的小区');
});

test('another community takes the house types of the former one away, also when its own fail', async () => {
  await openScreen(SubmitApartmentPage);
  await shows('风格偏好');
  openRow(/^户型/);
  await shows('请先选择您的小区');

  await pickCommunity('浙江省', '杭州市', '云栖澜庭', '一期');
  await pickHouseType(/^A2户型/);
  await shows('A2户型·89㎡·2室2厅1厨1卫1阳台');
  await host.answers(
    { path: ZONE, answer: { code: 0, ext: { msg: '系统繁忙' } } },
    { path: ZONE, noAnswer: true },
  );
  await pickCommunity('广东省', '深圳市', '前海星河湾畔', '一期');
  await shows('系统繁忙');
  await hides('A2户型');
  // An empty sheet would say that the service knows no house types there.
  openRow(/^户型/);
  await shows('系统异常');
  await settles();
  expect(document.body.textContent).not.toContain('没有我家的户型');
  openRow(/^户型/);
  await shows('没有我家的户型');
});

test('a failed submission can be sent again, and a running one only once', async () => {
  const routes = await openScreen(SubmitApartmentPage, { others: ['SubmitApartmentSuccessPage'] });
  await shows('风格偏好');
  await pickCommunity('江苏省', '南京市', '紫麓山居', '一期');
  await pickHouseType(/^B2户型/);
  await userEvent.fill(page.getByRole('textbox', { name: '姓名' }), '沈知远');
  await host.answers({ path: SAVE, answer: { code: 0, ext: { msg: '系统繁忙' } } });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  press('提交');
  await shows('系统繁忙');
  wait(1500);
  press('提交');
  press('提交');
  // Nothing leads back into the sent form.
  await eventually(() =>
    expect(routes().map(({ routeName }) => routeName)).toEqual(['SubmitApartmentSuccessPage']),
  );
  expect(routes().at(-1)?.params).toMatchObject({ orderId: expect.any(Number), orderStatus: 1 });
  const requests = await saved();
  expect(requests).toHaveLength(2);
  expect(requests[1].body).toMatchObject({
    customerName: '沈知远',
    buildingId: 320101,
    zoneId: 3201011,
    houseTypeId: 320101105,
    styleIds: [],
    ...{ buildingNo: '', unitNo: '', roomNo: '', handoverDate: '' },
  });
});

test.each([
  [4, '祝生活愉快', '回到首页'],
  ['4', '多套方案供您选择', '返回首页'],
  [1, '多套方案供您选择', '返回首页'],
])('after a submission with the order status %j the owner reads "%s"', async (orderStatus, text, button) => {
  const params: object = { orderId: 10014210, orderStatus };
  const routes = await openScreen<object>(SubmitApartmentSuccessPage, { params, isAbove: true });
  await shows(text);
  press(button);
  expect(routes()).toHaveLength(1);
  expect(host.log).toContainEqual({ module: 'NativeUtil', operation: 'hideTabBar', args: [false] });
});

const CHECK = '/crm/house/checkCanUpdateHouse';
const edit = (params: object) =>
  openScreen(EditApartmentPage, {
    params,
    others: ['HomePage', 'PerfectApartmentSuccessPage', 'OptPayOrderPage', 'DNACaseList', 'NonApartmentPage'],
  });

test('a house under construction keeps its address, and the owner reads why', async () => {
  await edit({ customerHouseId: 7002 });
  await shows('江苏省南京市梧桐里小区');
  await userEvent.fill(page.getByRole('textbox', { name: '单元' }), '2');
  press('提交');
  await shows('您的新家已进入施工交付阶段');
  const { body } = (await host.serviceLog()).find(({ path }) => path === CHECK)!;
  expect(JSON.parse((body as { buildingInfo: string }).buildingInfo)).toEqual({
    type: 2,
    ...{ province: '江苏省', city: '南京市', community: '梧桐里小区国际花园东苑' },
    ...{ buildNo: '12', unitNo: '2', roomNo: '502', area: '128' },
  });
  expect(await saved()).toEqual([]);
});

test('a changed house type costs the design only with the owner’s consent', async () => {
  const routes = await edit({ customerHouseId: '7001' });
  await shows('2栋 1单元 1201');
  await pickHouseType(/^B2户型/);
  press('提交');
  await shows('当前设计方案将失效');
  press('确定');
  await eventually(() => expect(routes().at(-1)?.routeName).toBe('DNACaseList'));
  expect((await saved())[0].body).toMatchObject({
    customerHouseId: 7001,
    houseTypeId: 330101105,
    handoverDate: expect.stringMatching(/^\d{4}-\d\d-\d\d 00:00:00$/),
    styleIds: [2, 4],
    ...{ buildingNo: '2', unitNo: '1', roomNo: '1201' },
  });
  await eventually(async () => expect(await asked('/programOrder/v5/deleteSolutionCraft')).toHaveLength(1));
});

test('a house keeps its styles when it is saved before they could be loaded', async () => {
  await host.answers(
    { path: '/homeBuilding/getStyleInfo', status: 500 },
    { path: CHECK, answer: { code: 1, obj: { checkResultType: 1 } } },
  );
  await edit({ customerHouseId: 7001 });
  await shows('2栋 1单元 1201');
  press('提交');
  await eventually(async () => expect(await saved()).toMatchObject([{ body: { styleIds: [2, 4] } }]));
});

test('the sheet of house types opens only once these are there', async () => {
  await host.answers({ path: ZONE, delay: 500, times: 2 });
  await edit({ customerHouseId: '7001' });
  await shows('2栋 1单元 1201');
  await pickHouseType(/^B2户型/);
  await pickCommunity('江苏省', '南京市', '紫麓山居', '一期');
  await pickHouseType(/^B2户型/);
  await shows('B2户型·');
});

test.each([0, -1, undefined])(
  'a typed address with the house type %s keeps its design',
  async (houseTypeId) => {
    const buildingInfo = JSON.stringify({
      type: 2,
      ...{ province: '江苏省', city: '南京市', community: '梧桐里小区' },
      ...{ buildNo: '12', unitNo: '1', roomNo: '502', area: '128' },
    });
    const house = { orderId: 10014210, customerName: '沈知远', houseTypeId, buildingInfo };
    await host.answers(
      { path: '/homeBuilding/queryHouseInfoById', answer: { code: 1, obj: house } },
      { path: CHECK, answer: { code: 1, obj: { checkResultType: 1 } } },
    );
    const routes = await edit({ customerHouseId: 7003, finishAction: 3 });
    await shows('江苏省南京市梧桐里小区');
    press('提交');
    await eventually(() => expect(routes()).toHaveLength(2));
    expect(await asked('/programOrder/v5/deleteSolutionCraft')).toEqual([]);
  },
);

test.each([
  [{ finishAction: 1, localFrom: 'HomePage' }, 'OptPayOrderPage'],
  [{ finishAction: '3', localFrom: 'HomePage' }, 'PerfectApartmentSuccessPage'],
])('with %j a saved house leads to %s', async (params, next) => {
  const routes = await edit({ customerHouseId: 7003, ...params });
  await shows('金鸡湖畔雅苑·一期');
  await userEvent.fill(page.getByRole('textbox', { name: '姓名' }), '沈知远');
  press('提交');
  await eventually(() => expect(routes().at(-1)?.routeName).toBe(next));
  expect(routes().at(-1)?.params).toEqual({
    orderId: 10014210,
    fromLocal: 'PerfectApartmentPage',
    localFrom: 'HomePage',
  });
});

test('a community that is not listed is typed, and the house is registered once under it', async () => {
  const routes = await edit({ finishAction: 3 });
  const type = (name: string, text: string) =>
    userEvent.fill(page.getByRole('textbox', { name, exact: true }), text);
  const submitCommunity = () => {
    const button = page.getByRole('dialog').getByRole('button', { name: '提交', exact: true });
    flushSync(() => (button.element() as HTMLElement).click());
  };
  await eventually(() => openRow(/^所在小区/));
  press('浙江省');
  press('手工填写');
  submitCommunity();
  await shows('请输入省市以及小区名称');
  await type('市', '湖州市');
  await type('小区名称', '太湖人家');
  submitCommunity();
  await shows('浙江省湖州市太湖人家');
  await settles();

  const flat = { 姓名: '沈知远', 栋: ' 9 ', 单元: '2号', 室: '502', 户型面积: '2001' };
  for (const [name, text] of Object.entries(flat)) await type(name, text);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  press('提交');
  await shows('户型面积不能大于2000m²');
  await type('户型面积', '128');
  wait(1500);
  press('提交');
  await eventually(() => expect(routes()).toHaveLength(2));
  const [{ body }] = (await saved()) as { body: { buildingInfo: string } }[];
  expect(JSON.parse(body.buildingInfo)).toMatchObject({ buildNo: '9', unitNo: '2', area: '128' });

  NavigatorStack.currentNavigator()?.goBack();
  wait(1500);
  await eventually(() => press('提交'));
  await eventually(async () => expect(await saved()).toHaveLength(2));
  expect((await saved())[1].body).toMatchObject({ customerHouseId: expect.any(Number) });
});

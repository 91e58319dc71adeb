import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PageScope } from '@/component/page/PageScope';
import { HouseApi } from './HouseApi';
import type { Building, City } from './HouseInfo';
import { houseName } from './houseForm';
import { type EditorPage, emptyEditor, PerfectApartmentAction } from './PerfectApartmentAction';

const BUILDINGS = '/homeBuilding/queryBuildingUnitListByZoneId';
const SAVE = '/homeBuilding/addOrUpdateHouseInfo';
const CHECK = '/crm/house/checkCanUpdateHouse';

let host: TestHost;
beforeEach(async () => {
  host = await startHost();
});
afterEach(() => {
  vi.restoreAllMocks();
});

function openEditor() {
  const page = {
    scope: new PageScope(),
    state: emptyEditor,
    update(change) {
      page.state = { ...page.state, ...change(page.state) };
    },
    showToast: vi.fn<(text: string) => void>(),
    showPreloading: vi.fn(),
    dismissPreloading: vi.fn(),
    redirectPage: vi.fn(),
    finish: vi.fn(),
  } satisfies EditorPage;
  return { page, action: new PerfectApartmentAction(page) };
}

const nanjing: City = { cityId: 320100, cityName: '南京市', provinceId: 320000, provinceName: '江苏省' };
const zone = (zoneId: number) => ({
  type: 1 as const,
  building: { zoneId, buildingId: 1, zoneName: '小区' },
});
const asked = async (path: string) =>
  (await host.serviceLog()).filter((request) => request.path === path).map(({ body }) => body);

test('a location that comes late does not replace the chosen city', async () => {
  const { page, action } = openEditor();
  const located = action.locate();
  action.takeCity({ type: 1, city: { data: nanjing } });
  await located;
  expect(page.state.cityInfo).toBe(nanjing);
});

test('a phone in none of the cities is told so', async () => {
  await host.set({ location: '巴黎' });
  const { page, action } = openEditor();
  await action.locate();
  expect(page.state.positionIsInvalid).toBe(true);
});

test('the buildings of the community before are dropped, whenever they come', async () => {
  const { page, action } = openEditor();
  let answerLate = (_: Building[]) => {};
  const late = new Promise<Building[]>((resolve) => {
    answerLate = resolve;
  });
  vi.spyOn(HouseApi, 'getBuildingNumByZoneId').mockReturnValueOnce(late);
  const houseTypes = vi.spyOn(HouseApi, 'getHouseTypeListByZoneId');
  action.takeCommunity(zone(3201011));
  action.takeCommunity(zone(3205011));
  await eventually(() => expect(page.state.housingEstateData).toBeDefined());
  const own = page.state.housingEstateData;
  expect(own?.[0].buildingNoId).toBe(320501101);

  answerLate([]);
  await houseTypes.mock.results[0].value;
  await new Promise((resolve) => setTimeout(resolve));
  expect(page.state.housingEstateData).toBe(own);
});

test('buildings that failed to load are asked for again when they are needed', async () => {
  const { page, action } = openEditor();
  await host.answers({ path: BUILDINGS, answer: { code: 0, ext: { msg: '系统繁忙' } }, times: 2 });
  action.takeCommunity(zone(3201011));
  await eventually(async () => expect(await asked(BUILDINGS)).toHaveLength(1));
  await action.housePress();
  expect(page.showToast).toHaveBeenCalledWith('系统繁忙');
  expect(page.state.showBuildingNumModel).toBe(false);
  await action.housePress();
  expect(page.state.showBuildingNumModel).toBe(true);
});

test('the city of a house is found for its save when that has failed before', async () => {
  const { page, action } = openEditor();
  await host.answers(
    { path: '/homeBuilding/V6/getBuildingInfoStartForCity', status: 500 },
    { path: CHECK, answer: { code: 1, obj: { checkResultType: 1 } } },
  );
  await action.loadHouse(7001);
  await action.save();
  expect(page.showToast).not.toHaveBeenCalled();
  expect(await asked(SAVE)).toMatchObject([{ customerHouseId: 7001, city: '杭州市' }]);
});

test('another house type keeps the room of the loaded flat', async () => {
  const { page, action } = openEditor();
  await action.loadHouse(7001);
  const [houseType] = page.state.houseTypeList!;
  action.onPickApartment(houseType);
  await host.answers({ path: CHECK, answer: { code: 1, obj: { checkResultType: 1 } } });
  await action.save();
  expect(await asked(SAVE)).toMatchObject([
    {
      customerHouseId: 7001,
      buildingNo: '2',
      unitNo: '1',
      roomNo: '1201',
      houseTypeId: houseType.houseTypeId,
    },
  ]);
  expect(page.finish).toHaveBeenCalledOnce();
});

test('a flat is shown although its house tells no house type', async () => {
  const { page, action } = openEditor();
  const { houseInfo } = await HouseApi.getHouseInfo(7001);
  const obj = { ...houseInfo, houseTypeId: -1, houseTypeName: null };
  await host.answers({ path: '/homeBuilding/queryHouseInfoById', answer: { code: 1, obj } });
  await action.loadHouse(7001);
  expect(houseName(page.state)).toBe('2栋 1单元 1201');
});

test.for<[answer: object, isOpen: boolean]>([
  [{ answer: { code: 1, obj: null } }, true],
  [{ answer: { code: 0, ext: { msg: '小区已下架' } } }, true],
  [{ status: 500 }, false],
  [{ status: 500, text: '{"error":"Internal Server Error"}' }, false],
])('a house whose buildings are answered with %j can be changed: %s', async ([answer, isOpen]) => {
  const { page, action } = openEditor();
  await host.answers({ path: BUILDINGS, ...answer });
  const isLoaded = await action.loadHouse(7001).then(
    () => true,
    () => false,
  );
  expect([isLoaded, houseName(page.state)]).toEqual([isOpen, '']);
});

test('a typed house under contract can still be told its layout', async () => {
  const { page, action } = openEditor();
  await action.loadHouse(7002);
  expect(page.state.canEdit).toBe(false);
  await action.layoutPress();
  expect(page.state.isShowPicker).toBe(true);
});

test('a house of which the service tells nothing is still saved under its id', async () => {
  const { page, action } = openEditor();
  await host.answers({ path: '/homeBuilding/queryHouseInfoById', answer: { code: 1, obj: {} } });
  await action.loadHouse(7001);
  expect(page.state.houseInfo).toEqual({ customerHouseId: 7001 });
});

test('a house whose change costs a design is saved after the consent only', async () => {
  const { page, action } = openEditor();
  await action.loadHouse(7001);
  await host.answers({
    path: CHECK,
    answer: { code: 1, obj: { checkResultType: 2, resultMessage: '确定吗？' } },
  });
  await action.save();
  expect(page.state.canUpdateHouseModal).toBe(true);
  expect(await asked(SAVE)).toEqual([]);
  await action.confirmUpdate();
  expect(page.state.canUpdateHouseModal).toBe(false);
  expect(await asked(SAVE)).toHaveLength(1);
});

test.for([
  ['stays', 1],
  ['has left', 0],
] as const)(
  'a double press saves once, and an owner who %s is taken back %i times',
  async ([owner, exits]) => {
    const { page, action } = openEditor();
    const unmount = page.scope.attach();
    await action.loadHouse(7001);
    await host.answers({ path: CHECK, answer: { code: 1, obj: { checkResultType: 2 } } });
    await action.save();
    const presses = [action.confirmUpdate(), action.confirmUpdate()];
    if (owner === 'has left') unmount();
    await Promise.all(presses);
    expect(await asked(SAVE)).toHaveLength(1);
    expect(page.finish).toHaveBeenCalledTimes(exits);
  },
);

test('a failed check and a failed save are told, and leave the page as it is', async () => {
  const { page, action } = openEditor();
  await action.loadHouse(7001);
  const before = page.state;
  await host.answers(
    { path: CHECK, status: 500, text: '' },
    { path: CHECK, answer: { code: 1, obj: { checkResultType: 1 } } },
    { path: SAVE, answer: { code: 102610 } },
  );
  await action.save();
  expect(page.showToast).toHaveBeenCalledWith('网络异常');
  await action.save();
  expect(page.showToast).toHaveBeenCalledWith('该房产已存在，请勿重复添加。');
  expect(page.state).toEqual(before);
  expect(page.finish).not.toHaveBeenCalled();
  expect(page.dismissPreloading).toHaveBeenCalledTimes(page.showPreloading.mock.calls.length);
});

import { startHost, type TestHost } from '@sandbox/testing';
import { beforeEach, expect, test } from 'vitest';
import { HouseApi } from './HouseApi';

let host: TestHost;
beforeEach(async () => {
  host = await startHost();
});

const refusal = (code: number) => ({ code, ext: { msg: '系统维护中' } });
const noNetwork = '网络异常';
const unreadable = '数据解析异常';

type Case = [
  name: string,
  call: () => Promise<unknown>,
  path: string,
  texts: { empty: string; refused: string; offline: string },
];

/** What the owner reads: for a success without content, a refusal, and no response at all. */
const usual = { empty: unreadable, refused: '系统维护中', offline: noNetwork };

test.for<Case>([
  ['buildings', () => HouseApi.getBuildingNumByZoneId(3201011), 'queryBuildingUnitListByZoneId', usual],
  [
    'house types',
    () => HouseApi.getHouseTypeListByZoneId(3201011),
    'queryBuildingUnitListAndHouseTypeListByZoneId',
    usual,
  ],
  ['cities', HouseApi.getAllCityData, 'V6/getBuildingInfoStartForCity', usual],
  ['layouts', HouseApi.getHousePattern, 'queryHousePatternConfig', usual],
  [
    'rooms',
    () => HouseApi.queryRoomListByZoneIdAndBuildingIdAndUnitId(3201011, 320101101, '1'),
    'queryRoomListByZoneIdAndBuildingIdAndUnitId',
    { ...usual, refused: noNetwork },
  ],
  [
    'status',
    HouseApi.getUserHouseStatus,
    'queryUserIsHasCodeNewAndAgentHouseInfo',
    { empty: unreadable, refused: unreadable, offline: unreadable },
  ],
  ['save', () => HouseApi.submitHouseInfo({}), 'addOrUpdateHouseInfo', { ...usual, empty: '请稍后' }],
])('failures of %s', async ([, call, action, texts]) => {
  const path = `/homeBuilding/${action}`;
  await host.answers(
    { path, answer: { code: 1, ext: { msg: '请稍后' } } },
    { path, answer: refusal(0) },
    { path, status: 500, text: '' },
  );
  await expect(call()).rejects.toThrow(texts.empty);
  await expect(call()).rejects.toThrow(texts.refused);
  await expect(call()).rejects.toThrow(texts.offline);
});

test.for<[name: string, call: () => Promise<unknown>, action: string]>([
  ['buildings', () => HouseApi.getBuildingNumByZoneId(3201011), 'queryBuildingUnitListByZoneId'],
  ['layouts', HouseApi.getHousePattern, 'queryHousePatternConfig'],
])('a response without its list of %s fails as one without content', async ([, call, action]) => {
  await host.answers({ path: `/homeBuilding/${action}`, answer: { code: 1, obj: {} } });
  await expect(call()).rejects.toThrow(unreadable);
});

test('a house that is there already is named so, whatever the service says', async () => {
  await host.answers({ path: '/homeBuilding/addOrUpdateHouseInfo', answer: refusal(102610) });
  await expect(HouseApi.submitHouseInfo({})).rejects.toThrow('该房产已存在，请勿重复添加。');
});

test('no house can be chosen without a room, but without a living room', async () => {
  const [rooms, livingRooms] = await HouseApi.getHousePattern();
  expect(rooms.optionList[0]).toBe(1);
  expect(livingRooms.optionList[0]).toBe(0);
});

test('a visitor has no user record', async () => {
  await host.set({ user: 'none' });
  await expect(HouseApi.getUserInfo()).rejects.toThrow('no user');
});

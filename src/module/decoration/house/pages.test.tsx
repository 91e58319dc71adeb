import { type EventName, events } from '@kelvra/platform';
import { startHost, type TestHost, told } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { press, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages, refreshPages } from '@/component/page';
import { houseListCall } from '@/services/request/FetchData';
import { store } from '../store';
import CityPick from './community/CityPick';
import HousePropertyPage from './HousePropertyPage';
import PerfectApartmentPage from './PerfectApartmentPage';
import PerfectApartmentSuccessPage from './PerfectApartmentSuccessPage';

const HOUSES = '/productprogram/queryUserHouseList';
const CITIES = '/homeBuilding/V6/getBuildingInfoStartForCity';

let host: TestHost;
afterEach(() => {
  vi.restoreAllMocks();
});

async function start(options: Parameters<typeof startHost>[0] = {}) {
  host = await startHost(options);
}

const operations = () => host.log.map(({ operation }) => operation);

test('a house that was just saved stays in the list, though an older response comes later', async () => {
  await start();
  const first = pendingCalls<Awaited<ReturnType<typeof houseListCall.send>>>();
  vi.spyOn(houseListCall, 'send').mockImplementationOnce(first.request);
  await openScreen(HousePropertyPage);
  await host.send('action_save_house_property', { customerHouseId: 7001 });
  await shows('云栖澜庭');
  await first.resolve(0, { code: 1, obj: { houseList: [] } });
  await new Promise(requestAnimationFrame);
  expect(document.body.textContent).toContain('云栖澜庭');
});

test('an answer without a list leaves the houses where they are', async () => {
  await start();
  await openScreen(HousePropertyPage);
  await shows('云栖澜庭');
  for (const obj of [undefined, {}]) {
    await host.answers({ path: HOUSES, answer: { code: 1, obj } });
    await refreshPages();
    expect(document.body.textContent).toContain('云栖澜庭');
  }
});

test('the list that failed to load is asked for again by a press', async () => {
  await start();
  await host.answers({ path: HOUSES, status: 500, text: '' });
  await openScreen(HousePropertyPage);
  await shows('网络不好');
  await page.getByText('网络不好').click();
  await shows('云栖澜庭');
});

test.for<['android' | 'ios', string | undefined, string[]]>([
  ['ios', 'UserHomePage', ['hideTabBar', 'popViewController']],
  ['ios', undefined, ['popViewController']],
  ['android', 'UserHomePage', ['finish']],
])('on %s the list opened by %s leaves with %o', async ([os, localFrom, calls]) => {
  await start({ os });
  await openScreen(HousePropertyPage, { params: { localFrom } });
  await shows('云栖澜庭');
  host.log.length = 0;
  press('返回');
  expect(operations()).toEqual(calls);
});

test.for<[localFrom: string, event: string | undefined]>([
  ['HomePage', 'refreshHomeRn'],
  ['OrderHomeListPage', 'refreshOrderList'],
  ['HousePropertyPage', 'refreshHouseList'],
  ['RightsRulePage', undefined],
])('after a house saved from %s: %s', async ([localFrom, event]) => {
  await start();
  const heard = vi.fn();
  const subscription = events.addListener((event ?? 'refreshHomeRn') as EventName, heard);
  const routes = await openScreen(PerfectApartmentSuccessPage, {
    params: { orderId: 12, fromLocal: 'PerfectApartmentPage', localFrom },
    others: ['First', 'OptPayOrderPage'],
    isAbove: true,
  });
  await shows('您的房产维护成功');
  press('支付定金');
  await eventually(() => expect(routes()).toHaveLength(3));
  expect(routes()[2].params).toEqual({
    orderId: 12,
    fromLocal: 'PerfectApartmentSuccessPage',
    localFrom: 'OrderList',
  });
  expect(heard).toHaveBeenCalledTimes(event ? 1 : 0);
  subscription.remove();
});

test('a phone that tells no location is asked for it once, not at every tap', async () => {
  await start({ location: undefined });
  await openScreen(PerfectApartmentPage, { store });
  await eventually(() => expect(told('getCurrentLocation')).toHaveLength(1));
  await new Promise(requestAnimationFrame);
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  recoverPages();
  wait(0);
  vi.useRealTimers();
  expect(told('getCurrentLocation')).toHaveLength(1);
});

test('cities: a failed load can be tried again, and a located city without communities says so', async () => {
  await start({ location: '三亚市' });
  await host.answers({ path: CITIES, answer: { code: 0, ext: { msg: '系统繁忙' } } });
  const routes = await openScreen(CityPick, { store, others: ['PerfectApartmentPage'], isAbove: true });
  await shows('系统繁忙');
  await page.getByText('网络不好').click();
  await shows('当前定位城市:三亚市');
  await page.getByText('当前定位城市:三亚市').click();
  await eventually(() => expect(routes()).toHaveLength(1));
  expect(routes()[0].params).toMatchObject({
    localFrom: 'CityPick',
    data: { type: 3, city: { data: { cityId: 460200 } } },
  });
});

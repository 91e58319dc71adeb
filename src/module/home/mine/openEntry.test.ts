import { startHost, type TestHost } from '@sandbox/testing';
import { Toast } from 'dovra-design';
import { beforeEach, expect, test, vi } from 'vitest';
import type { MenuNode } from '@/services/session/PersonalCenter';
import { store } from '../store';
import { gotoWorkSit } from './gotoWorkSit';
import { checkLoginStatus, openFunction } from './openEntry';
import '../feed/model/homeModel';

let host: TestHost;
beforeEach(async () => {
  host = await startHost({ bundle: 'home' });
});

const node = (key: string, openUrl: string | null, mustLogin = 3) =>
  ({ id: 1, key, openUrl, mustLogin }) as MenuNode;
const opened = () =>
  host.log.splice(0).flatMap(({ operation, args }) => (operation === 'pushNative' ? args : []));
const house = { orderId: 7, houseId: 9, needComplete: false };
const noHouse = { needComplete: true };
const asks = '(asks for the house)';

test.each([
  [
    'KVF',
    'native://user/integral',
    house,
    'native://user/integral?orderId=7&localFrom=UserHomePage&customerHouseId=9',
  ],
  ['KVF', 'rn://a/B?c=1', house, 'rn://a/B?c=1&orderId=7&localFrom=UserHomePage&customerHouseId=9'],
  ['KVF', 'rn://a/B?localFrom=C', house, 'rn://a/B?localFrom=C&orderId=7&customerHouseId=9'],
  ['KVF', 'rn://a/B', { ...house, needComplete: true }, asks],
  ['KVF', 'rn://a/B', noHouse, asks],
  ['USER_SHOPPING_CART', 'rn://a/B', noHouse, 'rn://a/B?orderId=&localFrom=UserHomePage'],
  [
    'CHECKOUT',
    'rn://a/B',
    { ...house, needComplete: true },
    'rn://a/B?orderId=7&localFrom=UserHomePage&customerHouseId=9',
  ],
  ['CHECKOUT', 'rn://a/B', { orderId: 7, needComplete: false }, asks],
  ['KVF', null, house, undefined],
])('in the header %s at %s with %o opens %s', async (key, openUrl, ofHouse, result) => {
  const ask = vi.fn();
  await checkLoginStatus(node(key, openUrl), ofHouse, ask);
  expect(ask.mock.calls.length ? [asks] : opened()).toEqual(result ? [result] : []);
});

test.each([
  ['MY_ORDER', house, 'rn://a/B?c=1&orderId=7&customerHouseId=9'],
  ['MY_ORDER', noHouse, 'rn://a/B?c=1'],
  ['MY_CONTRACT', { ...house, needComplete: true }, 'rn://a/B?c=1&orderId=7&customerHouseId=9'],
  ['MY_CONTRACT', noHouse, asks],
  ['MY_WORK_SITE', house, '(work site) rn://a/B?c=1&orderId=7&customerHouseId=9'],
])('below it %s with %o opens %s', async (key, ofHouse, result) => {
  const ask = vi.fn();
  const goto = vi.fn();
  const orderSize = ofHouse === noHouse ? 0 : 1;
  await openFunction(node(key, 'rn://a/B?c=1'), { ...ofHouse, orderSize }, goto, ask);
  const asked = ask.mock.calls.map(() => asks);
  expect([...asked, ...goto.mock.calls.map(([url]) => `(work site) ${url}`), ...opened()]).toEqual([result]);
});

test('a visitor logs in first, but for what is open to all', async () => {
  await host.set({ user: 'none' });
  const ask = vi.fn();
  opened();
  await checkLoginStatus(node('MY_ORDER', 'rn://a/B'), noHouse, ask);
  await openFunction(node('MY_WORK_SITE', 'rn://a/B'), { orderSize: 0 }, ask, ask);
  await openFunction(node('ART_GALLERY', 'rn://a/C', 2), { orderSize: 0 }, ask, ask);
  await checkLoginStatus(node('KVF', 'rn://a/D', 2), noHouse, ask);
  const logIn = 'native://user/login';
  expect(opened()).toEqual([logIn, logIn, 'rn://a/C', 'rn://a/D?orderId=&localFrom=UserHomePage']);
  expect(ask).not.toHaveBeenCalled();
});

const path = '/personalCenter/queryOrderDeliverAndOrderSaleType';
const query = '?localFrom=UserHomePage&orderId=7';

test.each([
  [1, { startWork: true, orderSaleType: 1 }, [`rn://decoration/SoftProgressPage${query}`]],
  [1, { startWork: true }, [`rn://decoration/HardProgressPage${query}`]],
  [1, { startWork: false, orderSaleType: 1 }, [`rn://user/MyPlantPage${query}`]],
  [1, undefined, []],
  [2, undefined, ['rn://list']],
])('the work site of %i house with %o is at %o', async (count, obj, result) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const houseList = Array.from({ length: count }, (_, id) => ({ customerHouseId: id }));
  store.dispatch.homeModel.setHouseListAndInfo({ houseList });
  store.dispatch.homeModel.setOrderId(7);
  await host.answers({ path, answer: { code: obj ? 1 : 0, obj }, times: 1 });
  opened();
  const toast = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  await gotoWorkSit('rn://list');
  expect([opened(), toast.mock.calls.length]).toEqual([result, result.length ? 0 : 1]);
  toast.mockRestore();
});

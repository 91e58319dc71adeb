import { type BundleName, setBundleName } from '@kelvra/platform';
import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Router } from 'dovra-design';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiConfigs } from '../address/ApiConfigs';
import { ChatEntry } from '../chat';
import { UrlDispatcher } from './UrlDispatcher';

let phone: TestHost;
beforeEach(async () => {
  phone = await startHost();
  ApiConfigs.activityHostWeb = 'https://activity.example';
});
afterEach(() => {
  setBundleName('decoration');
});

const asked = () => phone.log.map(({ operation, args }) => [operation, ...args]);

const cameraLink = 'native://placeVideo?token=a&sn=b&type=c&orderId=9&deviceVersion=d';
const openCamera = ['jumpNative', 11, '{"token":"a","sn":"b","type":"c","deviceVersion":"d"}'];
const cameraClick = (orderId: string) => ['sendEventTracker', '按钮点击', '打开摄像头', orderId, '0'];

test.each<[BundleName, string, ...unknown[][]]>([
  ['life', 'h5://activity/detail?id=7', ['jumpNative', 4, 'https://activity.example/#/activity/detail?id=7']],
  ['home', 'tab://Life?x=1', ['sendMessage', 'home_page_tab_change', '{"tab":"Life"}']],
  ['life', 'tab://Life?x=1', ['sendMessage', 'home_page_tab_change', '{"tab":"Life?x=1"}']],
  ['home', 'https://a.example/b?c=1', ['jumpNative', 4, 'https://a.example/b?c=1']],
  ['mall', 'https://a.example/b?c=1', ['pushNative', 'https://a.example/b?c=1']],
  ['decoration', cameraLink, openCamera],
  ['life', cameraLink, openCamera, cameraClick('{"orderId":"9"}')],
  ['home', 'native://placeVideo?sn=b', ['jumpNative', 11, '{"sn":"b"}'], cameraClick('{"orderId":0}')],
  ['decoration', 'native://placeVideo'],
  ['decoration', 'native://ServiceChat', ['jumpNative', 3, '{chatSkillGroup:0}']],
  [
    'decoration',
    'rn://user/FamilyListPage?localFrom=Home',
    ['pushNative', 'rn://user/FamilyListPage?localFrom=Home'],
  ],
  ['decoration', 'native://user/login', ['pushNative', 'native://user/login']],
  ['decoration', 'OrderList'],
])('%s opens %s', async (bundle, url, ...operations) => {
  setBundleName(bundle);
  UrlDispatcher.push(url);
  await eventually(() => expect(asked()).toEqual(operations));
});

test('a bare name is a route of the given navigation', () => {
  const navigate = vi.fn();
  const params = { localFrom: 'Mine' };
  UrlDispatcher.push('OrderList', { navigate }, params);
  expect(navigate).toHaveBeenCalledWith('OrderList', { localFrom: 'Mine' });
  expect(navigate.mock.calls[0]![1]).not.toBe(params);
  expect(asked()).toEqual([]);
});

test('the kit opens rn:// links whatever they carry, and leaves other links to the dispatcher', () => {
  const article = 'rn://life/EssayDetailPage?jsonObj={"text":"ServiceChat://"}';
  Router.push(article);
  Router.push('h5://sun');
  expect(asked()).toEqual([
    ['pushNative', article],
    ['jumpNative', 4, 'https://activity.example/#/sun'],
  ]);
});

test('the chat opens with the token of the signed-in person', async () => {
  ChatEntry.push('我的订单');
  await eventually(() =>
    expect(asked()).toEqual([
      ['fetchTokenEvents', false],
      ['sendEventTracker', '按钮点击', '聊天入口-我的订单', '', '0'],
      ['pushNative', `rn://im/chat?token=${phone.token}`],
    ]),
  );
});

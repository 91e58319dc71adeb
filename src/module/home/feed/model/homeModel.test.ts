import type { TestHostOptions } from '@sandbox/testing';
import { asked, host, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Toast } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import type { HomeHouseInfo } from '@/component/common/house/HomeHouseInfo';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { OverlayToast } from '@/component/toast/OverlayToast';
import { ApiConfigs } from '@/services';
import { openPhone } from '../../phone.testing';
import { store } from '../../store';
import type { CoreOperationAreaInfo } from './CoreOperationAreaInfo';
import { CustomAction } from './CustomAction';
import { HomeApi } from './HomeApi';
import type { HomeState } from './homeState';
import './homeModel';

const home = store.dispatch.homeModel;
const state = (): HomeState => store.getState().homeModel;
const firstHouse = { orderId: 10013633, customerHouseId: 7001 };
const secondHouse = { orderId: 10012987, customerHouseId: 7002 };
const thirdHouse = { orderId: 10014210, customerHouseId: 7003 };

const CORE = '/mainPage/v600/mainCore';
const FEED = '/message/getMessageFlowTabList';
const HOUSES = '/productprogram/queryUserHouseList';

/** A phone whose home has loaded everything, as after a log-in. */
async function open(options: TestHostOptions = {}): Promise<void> {
  await openPhone(options);
  home.clearStoreModalOrCacheAndLoadData();
  await eventually(() => expect(state().feedMessage.every((list) => list.length)).toBe(true));
  await eventually(() => expect(state().refreshMainCard).toBe(false));
}

const cardTitle = () => {
  const area: CoreOperationAreaInfo = state().coreOperationAreaInfo || {};
  return area.headInfo?.copywritingLeft?.leftSecond;
};

test.each([
  ['owner', 3, '方案已确认，待签约', false, firstHouse],
  ['new', 0, '全屋装修一站到家', false, { orderId: '', customerHouseId: '' }],
  ['none', 0, '全屋装修一站到家', false, { orderId: '', customerHouseId: '' }],
  ['partner', 1, '定金已支付', true, { orderId: 10013902, customerHouseId: 7004 }],
] as const)('the home of %s', async (user, houses, title, isThird, selection) => {
  await open({ user });
  expect(cardTitle()).toBe(title);
  await eventually(() => expect(state()).toMatchObject({ isThird, ...selection }));
  expect(state().houseList).toHaveLength(houses);
  expect(state().storeInfo.length > 0).toBe(isThird);
  expect([told('saveOrderId').at(-1), told('saveCustomerHouseId').at(-1)]).toEqual(
    Object.values(selection).map((id) => [String(id)]),
  );
  const kept = await CacheStorage.get<HomeHouseInfo>('homeHouseInfo');
  expect(kept?.customerHouseId).toBe(houses ? selection.customerHouseId : undefined);
});

test.each([
  ['the selected house stays', 7002, 7003, 7002],
  ['a selected house that has left gives way to the first', 99, 7003, 7001],
  ['after a start the one of the last time is selected', '', 7003, 7003],
  ['a house of the last time that has left is not', '', 99, 7001],
])('%s', async (_, selected, kept, expected) => {
  await open();
  home.setCustomerHouseId(selected);
  CacheStorage.save('homeHouseInfo', { customerHouseId: kept, orderId: 5, houseInfo: {}, houseList: [] });
  await home.queryUserHouseList(false);
  expect(state().customerHouseId).toBe(expected);
  expect(state().houseInfo).toMatchObject({ customerHouseId: expected, orderId: state().orderId });
});

test('what was asked for one house never shows under another', async () => {
  await open();
  await host.answers({ path: CORE, delay: 300 }, { path: FEED, delay: 300 });
  home.onSelectHouse(thirdHouse);
  await eventually(async () => expect((await asked(FEED)).length).toBeGreaterThan(4));
  home.onSelectHouse(secondHouse);
  await eventually(() => expect(cardTitle()).toBe('硬装施工中'));
  const newest = () => state().feedMessage[0][0].title;
  await eventually(() => expect(newest()).toBe('新家开工大吉'));
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect([cardTitle(), newest()]).toEqual(['硬装施工中', '新家开工大吉']);
  expect(told('updatePopView')).toEqual([2, 5, 2, 5].map((type) => [{ type, param: {} }]));
});

test('a reload that another one replaces still brings the feed', async () => {
  await open();
  const before = (await asked(FEED)).length;
  home.queryUserHouseList(true);
  await home.queryUserHouseList(false);
  await eventually(async () => expect((await asked(FEED)).length).toBe(before + 4));
  expect(await asked(HOUSES)).toHaveLength(3);
});

test('the next user sees nothing of the last one', async () => {
  await open({ user: 'partner' });
  await eventually(() => expect(state().isThird).toBe(true));
  await host.set({ user: 'none' });
  await host.answers({ path: CORE, answer: { code: 0 } }, { path: FEED, answer: { code: 0 } });
  home.clearStoreModalOrCacheAndLoadData();
  await eventually(async () => expect((await asked(FEED)).length).toBe(5));
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(state()).toMatchObject({
    feedMessage: [[], [], [], []],
    coreOperationAreaInfo: '',
    houseInfo: {},
    isThird: false,
    storeInfo: [],
  });
});

test('without a network the home shows what it showed last', async () => {
  await open();
  home.onSelectHouse(secondHouse);
  await eventually(() => expect(cardTitle()).toBe('硬装施工中'));
  await eventually(() => expect(state().feedMessage[0][0].title).toBe('新家开工大吉'));
  const { feedMessage, coreOperationAreaInfo, houseList } = state();
  home.cleanAll();
  await host.set({ online: false });
  await home.queryUserHouseList(true);
  await eventually(() => expect(state()).toMatchObject({ feedMessage, coreOperationAreaInfo }));
  expect(state()).toMatchObject({ ...secondHouse, houseList, isRefreshing: false });
});

test('a service that names no partner shops changes nothing', async () => {
  await open({ user: 'partner' });
  await eventually(() => expect(state().isThird).toBe(true));
  const { storeInfo, tenantId } = state();
  const obj = { tenantId: null, storeInfolist: null };
  await host.answers({ path: '/store/queryStoreListByToken', answer: { code: 1, obj } });
  await home.queryStoreInfo();
  expect(state()).toMatchObject({ isThird: true, storeInfo, tenantId });
});

test('pages follow one another, each once, until the list ends', async () => {
  await open();
  const { orderId } = state();
  await Promise.all([home.getMessageFlowListMore({ orderId }), home.getMessageFlowListMore({ orderId })]);
  expect(state().feedMessage[0]).toHaveLength(20);
  expect((await asked(FEED)).filter(({ pageNo }) => pageNo === 2)).toHaveLength(1);
  await host.answers({ path: FEED, answer: { code: 0, ext: { msg: '稍后再试' } } });
  const info = vi.spyOn(OverlayToast, 'info');
  await home.getMessageFlowListMore({ orderId });
  expect(info).toHaveBeenCalledWith('稍后再试');
  expect([state().pageNo[0], state().hasMore[0]]).toEqual([3, true]);
  while (state().hasMore[0]) await home.getMessageFlowListMore({ orderId });
  const numbers = state().feedMessage[0].map(({ messageNum }) => messageNum);
  expect(numbers.length).toBeGreaterThan(25);
  expect(new Set(numbers).size).toBe(numbers.length);
});

test('a card that news has moved to the next page shows once, and each without a number too', async () => {
  await open();
  const { orderId, feedMessage } = state();
  const [moved, one, other] = [feedMessage[0][9], { title: '一' }, { title: '二' }];
  for (const obj of [[moved, one], [other]]) {
    await host.answers({ path: FEED, answer: { code: 1, obj } });
    await home.getMessageFlowListMore({ orderId });
  }
  expect(state().feedMessage[0].slice(9)).toEqual([moved, one, other]);
});

test('a list without news shows each further card, also those of one number', async () => {
  await open();
  home.setTabIndex(1);
  await eventually(() => expect(state().hasMore[1]).toBe(true));
  const shown = state().feedMessage[1];
  const further = ['一', '二'].map((title) => ({ title, messageNum: 1 }));
  await host.answers({ path: FEED, answer: { code: 1, obj: further } });
  await home.getMessageFlowListMore({ orderId: state().orderId });
  expect(state().feedMessage[1]).toEqual([...shown, ...further]);
});

test('after a refresh that failed, the list stays and goes on without a gap', async () => {
  await open();
  const { orderId } = state();
  const numbers = () => state().feedMessage[0].map(({ messageNum }) => messageNum);
  while (numbers().length < 25) await home.getMessageFlowListMore({ orderId });
  const before = numbers();
  await host.answers({ path: FEED, answer: { code: 0 } });
  await home.getMessageFlowList({ orderId });
  await home.getMessageFlowListForCache();
  expect(numbers()).toEqual(before);
  await home.getMessageFlowListMore({ orderId });
  expect(numbers().slice(0, before.length + 1)).toEqual([...before, expect.any(Number)]);
  expect(new Set(numbers()).size).toBe(numbers().length);
});

test('lists that a failed reload has cut off come with the next tap', async () => {
  await open();
  await CacheStorage.remove(CustomAction.HOME_FEED_MESSAGE);
  home.cleanAll();
  const load = HomeApi.getMessageFlowList;
  const calls = vi
    .spyOn(HomeApi, 'getMessageFlowList')
    .mockImplementation((query) => (query.tabFlag === 1 ? load(query) : new Promise(() => {})));
  await home.getMessageFlowList();
  calls.mockResolvedValueOnce({ code: 0 });
  await home.getMessageFlowList();
  calls.mockRestore();
  home.loadMissingLists();
  await eventually(() => expect(state().feedMessage.map(({ length }) => length > 0)).not.toContain(false));
});

test('the feed stays while the home asks for its houses in vain, unless somebody pulls it', async () => {
  await open();
  const houses = vi.spyOn(HomeApi, 'queryUserHouseList').mockResolvedValue({ code: 0 });
  const feed = vi.spyOn(HomeApi, 'getMessageFlowList');
  await home.queryUserHouseList();
  expect(feed).not.toHaveBeenCalled();
  await home.queryUserHouseList(true);
  expect(feed).toHaveBeenCalled();
  for (const spy of [houses, feed]) spy.mockRestore();
});

test('a push waits under a tip when it brings news for the selected order', async () => {
  await open();
  const { orderId, feedMessage } = state();
  const known = feedMessage[0][0];
  const news = { messageNum: 1, content: '新案例' };
  const push = (json: object | string) =>
    home.messageAction(typeof json === 'string' ? json : JSON.stringify(json));

  push({ orderId: 5, refreshType: 2, feedMessage: [[news]] });
  push({ orderId, refreshType: 2, feedMessage: [[known]] });
  push({ orderId, refreshType: 2 });
  push('{broken');
  expect(state().showOrHiddenPushMessageTip).toBe(false);

  push({ orderId, refreshType: 2, feedMessage: [[null, news, known]] });
  expect(state()).toMatchObject({
    showOrHiddenPushMessageTip: true,
    pushOrderId: orderId,
    pushMessage: [news],
    pushRefreshMainCard: false,
  });
  home.getPushMessageToFlowList();
  expect(state().feedMessage[0].slice(0, 2)).toEqual([{ ...news, animation: true }, known]);
  expect(state()).toMatchObject({ showOrHiddenPushMessageTip: false, pushMessage: [] });
});

test('links take along what their pages need, and the token goes only to our own', async () => {
  await open({ user: 'partner' });
  await eventually(() => expect(state().isThird).toBe(true));
  const ids = 'customerHouseId=7004&tenantId=88&isThird=true';
  const activity = `${ApiConfigs.activityHostWeb}/#/`;
  const opened: [string, string | undefined][] = [
    ['rn://decoration/OrderList', `rn://decoration/OrderList?${ids}`],
    ['rn://decoration/OrderList?a=1', `rn://decoration/OrderList?a=1&${ids}`],
    ['h5://WebRequestDetailPage?id=3', `${activity}WebRequestDetailPage?id=3&token=${host.token}&${ids}`],
    ['h5://WebStyleSubmitDetailPage', `${activity}WebStyleSubmitDetailPage?token=${host.token}&${ids}`],
    ['https://example.com/WebRequestDetailPage', `https://example.com/WebRequestDetailPage?${ids}`],
    ['action://unknown', undefined],
    ['action://payDeposit?a=1', undefined],
    ['OrderList', undefined],
    ['', undefined],
  ];
  for (const [url, expected] of opened) {
    const before = host.log.length;
    await home.pushAndAction(url);
    const calls = host.log.slice(before).filter(({ operation }) => /pushNative|jumpNative/.test(operation));
    expect(calls.flatMap(({ args }) => args).find((value) => typeof value === 'string')).toBe(expected);
  }
  expect(state().modelInfo.visible).toBe(false);
});

test('a link of the service asks before it acts for the order', async () => {
  await open();
  const success = vi.spyOn(OverlayToast, 'success');
  const error = vi.spyOn(OverlayToast, 'error');
  await home.pushAndAction('action://payDeposit');
  expect(state().modelInfo).toMatchObject({
    visible: true,
    title: '交定金',
    actionType: 'action://payDeposit',
  });
  home.closeModel();
  expect(state().modelInfo).toMatchObject({ visible: false, title: '', leftText: '取消' });

  await home.pushAndAction('action://designDemandUrged');
  await eventually(() => expect(error).toHaveBeenCalledWith('当前没有进行中的设计任务'));
  await home.demoQuickButtonPost({ url: `${ApiConfigs.host}/demo/advance`, jsonObj: thirdHouse });
  await home.demoQuickButtonPost({ url: `${ApiConfigs.host}/demo/advance`, jsonObj: thirdHouse });
  home.onSelectHouse(thirdHouse);
  await home.pushAndAction('action://designDemandUrged');
  await eventually(() => expect(success).toHaveBeenCalledWith('催单成功', '设计师会加快出图，请耐心等待'));

  await host.set({ online: false });
  await home.designDemandUrge();
  expect(error).toHaveBeenLastCalledWith('网络异常');
});

test.for([
  ['is refused', { answer: { code: 0, ext: { msg: '尚未完工' } } }, '尚未完工'],
  ['gets no response', { afterWork: true, noAnswer: true }, '网络异常，可能已提交成功，请先确认'],
] as const)('an acceptance that %s is sent once, and told', async ([, answer, text]) => {
  await open();
  const [error, info] = [vi.spyOn(OverlayToast, 'error'), vi.spyOn(Toast, 'info')];
  await host.answers({ path: '/delivery/finalCheck', ...answer });
  await Promise.all([home.passAcceptance(), home.passAcceptance()]);
  expect([...error.mock.calls, ...info.mock.calls]).toEqual([[text]]);
  expect(await asked('/delivery/finalCheck')).toHaveLength(1);
});

test('the demonstration mode is switched by whoever asks for its buttons', async () => {
  await open();
  const info = vi.spyOn(OverlayToast, 'info');
  const press = () => home.queryDemoQuickButton({ ...firstHouse, showToast: true });
  await host.set({ online: false });
  await press();
  expect(state().demoVisible).toBe(false);
  await host.set({ online: true });
  await host.answers({ path: '/demo/queryButtonList', answer: { code: 0, ext: { msg: '暂未开放' } } });
  for (const isOn of [false, true, false]) {
    await press();
    expect(state().demoVisible).toBe(isOn);
  }
  expect(info.mock.calls.flat()).toEqual(['暂未开放', '演示功能开启', '演示功能关闭']);
  expect(state().demoButtonInfo.buttonList).not.toEqual([]);
});

test('a demonstration button of another server gets no token', async () => {
  await open();
  const sent = vi.spyOn(window, 'fetch').mockResolvedValue(new Response('{"code":0}'));
  await home.demoQuickButtonPost({ url: 'https://example.com/move', jsonObj: { step: '2' } });
  expect(sent.mock.calls[0]).toMatchObject(['https://example.com/move', { body: '{"step":"2"}' }]);
  expect(JSON.stringify(sent.mock.calls[0])).not.toContain(host.token);
});

test('what keeps the home from loading is said once, and again to whoever asks', async () => {
  await open();
  const info = vi.spyOn(OverlayToast, 'info');
  const refusal = (msg: string) => ({ code: 0, ext: { msg } });
  const failing = [
    vi.spyOn(HomeApi, 'queryHomeInfo').mockResolvedValue(refusal('系统繁忙')),
    vi.spyOn(HomeApi, 'getMessageFlowList').mockResolvedValue(refusal('暂无推荐')),
  ];
  const ask = () => home.queryUserHouseList(true);
  for (const [load, times] of [
    [ask, 2],
    [home.renewHouses, 2],
    [home.loadMissingLists, 2],
    [ask, 4],
  ] as const) {
    CacheStorage.remove(CustomAction.HOME_FEED_MESSAGE);
    home.setFeedMessage([[], [], [], []]);
    await load();
    expect(info).toHaveBeenCalledTimes(times);
  }
  for (const spy of failing) spy.mockRestore();
});

test('a new house is opened without a name that stands for none', async () => {
  await open();
  for (const house of [firstHouse, thirdHouse]) {
    home.onSelectHouse(house);
    home.goAddHousePage();
    await eventually(() => expect(told('pushNative')).toHaveLength(house === firstHouse ? 1 : 2));
  }
  const page = 'rn://decoration/PerfectApartmentPage?localFrom=home';
  expect(told('pushNative')).toEqual([[`${page}&customerName=沈知远`], [page]]);
});

const push = (orderId: number, ...numbers: number[]) =>
  home.messageAction(
    JSON.stringify({ orderId, refreshType: 2, feedMessage: [numbers.map((messageNum) => ({ messageNum }))] }),
  );

test('a card pushed twice is added once', async () => {
  await open();
  push(firstHouse.orderId, 71, 71);
  push(firstHouse.orderId, 72, 71);
  home.getPushMessageToFlowList();
  const numbers = state().feedMessage[0].map(({ messageNum }) => messageNum);
  expect(numbers.filter((number) => number === 71 || number === 72)).toEqual([72, 71]);
});

test('waiting and cached cards stay with their house', async () => {
  await open();
  push(firstHouse.orderId, 71);
  const failure = { answer: { code: 0 }, times: 1 };
  await host.answers({ path: CORE, ...failure }, { path: FEED, ...failure });
  home.onSelectHouse(secondHouse);
  await eventually(() => expect(state().isRefreshing).toBe(false));
  await Promise.all([home.getMessageFlowListForCache(), home.queryHomeInfoForCache()]);
  home.getPushMessageToFlowList();
  expect(state()).toMatchObject({ feedMessage: [[], [], [], []], coreOperationAreaInfo: '' });
});

test.each([
  [4, 3],
  [1, 0],
])('when the shop tab goes, tab %i becomes tab %i', async (before, after) => {
  await open({ user: 'partner' });
  await eventually(() => expect(state().isThird).toBe(true));
  home.setTabIndex(before);
  await host.answers({ path: '/store/queryStoreListByToken', answer: { code: 0 } });
  await home.queryStoreInfo();
  expect(state()).toMatchObject({ isThird: false, tabIndex: after });
});

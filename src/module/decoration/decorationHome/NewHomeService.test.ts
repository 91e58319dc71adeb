/*
 * Drives the home's loading service against a started test host and checks the resulting page
 * state and the requests that the host has logged. A typical test calls `start`, then `openHome`,
 * which loads a first home and waits for it to settle; after that it prepares answers, calls the
 * service again and polls with `eventually`, since the loads finish in callbacks. `phone` is
 * shared by the whole file and replaced by `start`, so `openHome`, `told` and `asked` need `start`
 * to have run.
 */
import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, onTestFinished, test, vi } from 'vitest';
import { saveHouseDataAction } from '@/component/common/house/saveHouseDataAction';
import { MainFrameService } from '../mainFrame/MainFrameService';
import { headerHeight } from './core/headerMotion';
import { testHome } from './home.testing';
import { NewHomeService } from './NewHomeService';

const HOUSES = '/productprogram/queryUserHouseList';
const FRAME = '/mainPage/v530/mainFrame';

let phone: TestHost;
/**
 * The user selects the scenario: 'owner' has several houses, 'new' is expected to have none, and
 * with 'none' the home must not even ask for houses.
 */
async function start(user = 'owner') {
  phone = await startHost({ user });
}

/**
 * Reads the log anew on each call, so a count taken earlier can be compared with a later one.
 */
const told = () => phone.log.filter(({ operation }) => operation === 'saveCache').map(({ args }) => args[1]);
const asked = async (path: string) =>
  (await phone.serviceLog()).filter((request) => request.path === path).map(({ body }) => body);

async function openHome() {
  const { home, ...rest } = testHome();
  NewHomeService.loadHomeData(home);
  // These values arrive through separate requests. Waiting for all of them keeps leftovers of the
  // opening from using up answers that a test prepares later.
  await eventually(() =>
    expect(home.state).toMatchObject({ focusNodeId: 3, rightMine: {}, hasActivity: true }),
  );
  // The host has asked for the frame too.
  await eventually(async () => expect(await asked(FRAME)).toHaveLength(2));
  return { home, ...rest };
}

test('a late response for one house never shows under another', async () => {
  await start();
  const { home } = await openHome();
  const [first, second] = home.state.houseList;
  // The delayed answer goes to the second house's frame, so the first house's frame, asked for
  // afterwards, overtakes it.
  await phone.answers({ path: FRAME, delay: 600 });
  NewHomeService.selectHouse(home, second!);
  expect(home.state).toMatchObject({ data: null, orderId: second!.orderId });
  // The pending response for the second house arrives after the one for the first.
  NewHomeService.selectHouse(home, first!);
  await eventually(() => expect(home.state.focusNodeId).toBe(3));
  // 800 ms outlast the delay of 600 ms. Without this wait the checks below would pass before the
  // late response had a chance to do harm.
  await new Promise((resolve) => setTimeout(resolve, 800));
  expect(home.state.data?.contentResponse?.masterOrderInfo?.orderId).toBe(first!.orderId);
  expect(home.state.houseInfo).toBe(first);
});

test('after a scrolled panel, another house begins under an open header and can be pulled', async () => {
  await start();
  const { home } = await openHome();
  // Imitates a panel that was scrolled up: the header is closed and pulling is switched off.
  home.state.swiperHeight.setValue(0);
  home.update({ isCanRefresh: false });
  NewHomeService.selectHouse(home, home.state.houseList[1]!);
  expect(home.state.isCanRefresh).toBe(true);
  // An animated value serializes to its current number, which makes it readable here without a
  // private getter.
  await eventually(() => expect(Number(JSON.stringify(home.state.swiperHeight))).toBe(headerHeight));
});

test('a failed house list hides no house and stores nothing', async () => {
  await start();
  const { home } = await openHome();
  const houses = home.state.houseList;
  const stored = told().length;
  // The host may ask for the houses too.
  await phone.answers({ path: HOUSES, status: 500, text: 'no JSON', times: 2 });
  // Marks a pull as running, so that the wait for false below really observes its end.
  home.update({ isRefreash: true });
  NewHomeService.refreshHomeData(home);
  await eventually(() => expect(home.state.isRefreash).toBe(false));
  // The house request fails, but a house is still in the state. Its frame is therefore loaded, and
  // that success ends the pull with the good title.
  expect(home.state).toMatchObject({ houseList: houses, refreashTitle: '刷新成功' });
  expect(told()).toHaveLength(stored);
});

test('a visitor sees the home of nobody', async () => {
  await start('none');
  const { home } = testHome({ orderId: 10013633 });
  NewHomeService.loadHomeData(home);
  await eventually(() => expect(home.state.focusNodeId).toBe(1));
  expect(await asked(HOUSES)).toEqual([]);
  // The state holds order 10013633, but `mainFrame` sends null when there is no token.
  expect(await asked(FRAME)).toEqual([expect.objectContaining({ orderId: null, version: 2 })]);
  expect(told()).toEqual([]);
});

test('who has no house is not shown the order of whoever was here before', async () => {
  await start('new');
  const { home } = testHome({ orderId: 10013633 });
  // When no house is found, `fetchHouseInfo` sets the order to null before it loads the frame, so
  // the old order 10013633 is not asked for.
  NewHomeService.refreshHomeData(home);
  await eventually(() => expect(home.state.focusNodeId).toBe(1));
  expect(home.state.houseInfo).toBeNull();
});

test('a failed frame ends the pull and leaves what was shown', async () => {
  await start();
  const { home, toasts } = await openHome();
  // An earlier frame that is still on its way would end the pull too.
  await NewHomeService.renew(home);
  // Taken after `renew` has resolved, because the frame of that load replaces the data.
  const { data } = home.state;
  await phone.answers({ path: FRAME, answer: { code: 0, ext: {} } });
  home.update({ isRefreash: true });
  NewHomeService.refreshHomeData(home);
  await eventually(() => expect(toasts()).toEqual(['刷新失败，请稍后再试']));
  expect(home.state).toMatchObject({ data, isRefreash: false });
});

test('without a frame there is nothing to fill; later blocks fill gaps only', () => {
  const { home } = testHome();
  const later = {
    solutionInfo: { solutionId: 1 },
    loanInfo: { loanId: 2 },
    mainPageExtData: { hasProgramRecord: true },
  };
  // Without data in the state the method returns early, so late blocks alone can't create a frame.
  NewHomeService.fillMainFrameModel(home, later);
  expect(home.state.data).toBeNull();
  home.update({ data: { contentResponse: { loanInfo: { loanId: 1 } } } });
  NewHomeService.fillMainFrameModel(home, later);
  // Loan 1 was there first and stays, loan 2 is dropped, and the two missing blocks are added.
  expect(home.state.data?.contentResponse).toEqual({
    solutionInfo: { solutionId: 1 },
    loanInfo: { loanId: 1 },
    mainPageExtData: { hasProgramRecord: true },
  });
});

const frameOf = (nodeId: number, masterOrderInfo: object) => ({
  code: 1,
  obj: { mainNodeResponse: { focusNode: { nodeId } }, contentResponse: { masterOrderInfo } },
});
// The last column is the node expected from the kept frame. A frame without an order counts as
// belonging to the shown house, so node 5 appears; order 1 differs from the house's order, and a
// missing payload has nothing to fill, so both leave the node undefined.
test.for([
  ['as it came', undefined, 4],
  ['that names no order', frameOf(5, {}), 5],
  ['of another order', frameOf(5, { orderId: 1 }), undefined],
  ['without a payload', { code: 1 }, undefined],
] as const)(
  'while the service is silent the home shows the kept house; a kept frame %s',
  async ([, frame, focusNodeId]) => {
    await start();
    const { home } = await openHome();
    NewHomeService.selectHouse(home, home.state.houseList[1]!);
    await eventually(() => expect(home.state.focusNodeId).toBe(4));

    // The mock calls neither callback, so `fetchHouseInfo` gets no further and whatever the home
    // shows must come from what was kept.
    const silent = vi.spyOn(MainFrameService, 'loadHouseInfo').mockReturnValue(undefined);
    onTestFinished(() => silent.mockRestore());
    // Often enough that other requests for the frame can't use them up.
    if (frame) await phone.answers({ path: FRAME, answer: frame, times: 10 });
    const { home: next } = testHome();
    NewHomeService.loadHomeData(next);
    await eventually(() =>
      expect(next.state.houseInfo).toMatchObject({ buildingName: '梧桐里小区国际花园东苑' }),
    );
    // No further wait is needed: the kept frame is filled in the same run that shows the house.
    expect(next.state.focusNodeId).toBe(focusNodeId);
  },
);

// The kept list below ends before house 7003, so the first two cases must wait for the service's
// list, while 7002 can be shown from the kept one.
test.for([
  ['the house that its link names', { linkedHouse: '7003' }, 7003],
  ['the house of the order that its link names', { orderId: '10014210' }, 7003],
  ['the house that was shown last', {}, 7002],
] as const)('the home begins with %s', async ([, link, customerHouseId]) => {
  await start();
  const { home } = await openHome();
  // The host's list is from before the newest house was added.
  saveHouseDataAction(home.state.houseList.slice(0, 2), home.state.houseList[1]!.orderId);
  const { home: next } = testHome(link);
  const shown: unknown[] = [];
  next.onChange = ({ houseInfo }) => houseInfo && shown.push(houseInfo.customerHouseId);
  NewHomeService.loadHomeData(next);
  await eventually(() => expect(next.state.data).not.toBeNull());
  expect(next.state.data?.contentResponse?.masterOrderInfo?.orderId).toBe(next.state.orderId);
  // Each change was recorded, so a brief appearance of another house, such as 7002 before 7003,
  // would fail here.
  expect([...new Set(shown)]).toEqual([customerHouseId]);
});

test('as long as the houses are not known, the home is not that of a visitor', async () => {
  await start();
  // The host asks for them too.
  await phone.answers({ path: HOUSES, status: 500, text: 'no JSON', times: 2 });
  const { home } = testHome();
  const stop = vi.fn();
  home.refs.loading = { stop } as never;
  NewHomeService.loadHomeData(home);
  await eventually(() => expect(stop).toHaveBeenCalled());
  expect(home.state.data).toBeNull();
  NewHomeService.refreshHomeData(home);
  await eventually(() => expect(home.state.focusNodeId).toBe(3));
});

test.each(['/owner/v5/getUnhandledTimeChange', '/right/mine', '/bankCard/getBankCardDetail'])(
  'the next load asks again for what %s has not told',
  async (path) => {
    await start();
    const { home } = await openHome();
    expect(home.failure).toBeUndefined();
    await phone.answers({ path, status: 500, text: 'no JSON' });
    await NewHomeService.renew(home);
    // `renew` resolves with the frame, and the failing request may end later, hence the polling.
    await eventually(() => expect(home.failure).toBeDefined());
    await NewHomeService.renew(home);
    // Every load clears the failure when it begins, so it stays undefined only if nothing fails
    // again.
    expect(home.failure).toBeUndefined();
  },
);

test('dates that were confirmed do not come back with an older answer', async () => {
  await start();
  const { home } = await openHome();
  const path = '/owner/v5/getUnhandledTimeChange';
  const before = (await asked(path)).length;
  await phone.answers({ path, answer: { code: 1, obj: { itemList: [{ name: '水电' }] } }, delay: 400 });
  NewHomeService.getUnhandledTimeChange(home, home.state.orderId);
  // The request must be under way before the dates are confirmed; otherwise there would be no
  // older answer to ignore.
  await eventually(async () => expect(await asked(path)).toHaveLength(before + 1));
  const update = vi.spyOn(home, 'update');
  NewHomeService.confirmTimeChange(home, home.state.orderId);
  await new Promise((resolve) => setTimeout(resolve, 600));
  // After 600 ms the answer delayed by 400 ms has come in, yet closing the dates is the only
  // update.
  expect(update.mock.calls).toEqual([[{ workData: null }]]);
});

test('dates stay closed though the service refuses to note that they were seen', async () => {
  await start();
  const { home } = await openHome();
  onTestFinished(home.scope.attach());
  // With this in place, a refusal that was handled like a failed write would reload the home and
  // fetch the prepared dates, which would open the dialog again.
  onTestFinished(home.scope.keepFresh(() => NewHomeService.renew(home)));
  const answer = { code: 1, obj: { itemList: [{ name: '水电' }] } };
  const path = '/owner/v5/confirmTimeChange';
  await phone.answers({ path: '/owner/v5/getUnhandledTimeChange', answer }, { path, answer: { code: 0 } });
  NewHomeService.confirmTimeChange(home, home.state.orderId);
  await eventually(async () => expect(await asked(path)).toHaveLength(1));
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(home.state.workData).toBeNull();
});

test('a reload does not swallow the news that came with another house', async () => {
  await start();
  const { home } = await openHome();
  // Holds the voucher back for 500 ms, so that the refresh begins while the request made for the
  // other house is still pending.
  await phone.answers({ path: '/doz/getValidVoucher', delay: 500 });
  NewHomeService.selectHouse(home, home.state.houseList[1]!);
  await eventually(async () => expect(await asked('/doz/getValidVoucher')).toHaveLength(1));
  NewHomeService.refreshHomeData(home);
  await eventually(() => expect(home.state.isShowRightsModal).toBe(true));
});

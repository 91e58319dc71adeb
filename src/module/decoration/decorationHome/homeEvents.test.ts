import { events } from '@kelvra/platform';
import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { afterEach, expect, test, vi } from 'vitest';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { leaveHome } from './core/homeEvents';
import { endRefresh } from './core/refreshing';
import { DecorationHomeService } from './DecorationHomeService';
import { HomeEventController } from './HomeEventController';
import { HomeMessageHandler } from './HomeMessageHandler';
import { testHome, testNodeHome } from './home.testing';
import { NewHomeService } from './NewHomeService';

let phone: TestHost;
async function start(os: 'android' | 'ios') {
  phone = await startHost({ os });
}
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.each([
  ['android', 0],
  ['ios', 1],
] as const)('on %s the older home reloads %i times before the host calls for it', async (os, times) => {
  await start(os);
  const load = vi.spyOn(DecorationHomeService, 'loadData').mockImplementation(() => {});
  const { home } = testNodeHome({ orderId: 7 });
  HomeEventController.willMountInit(home);
  load.mockClear();
  events.emit(TypeCode.EMIT_REFRESH_HOME, { resetHouseIndex: true });
  await Promise.resolve();
  expect([load.mock.calls.length, home.state.orderId]).toEqual([times, null]);
  phone.callHooks('refreshHomePage', '{}');
  await eventually(() => expect(load).toHaveBeenCalledOnce());
  leaveHome(home);
});

test('the home reloads at once, returns after a payment, and stops listening on unmount', async () => {
  await start('android');
  const load = vi.spyOn(NewHomeService, 'refreshHomeData').mockImplementation(() => {});
  const { home } = testHome({ orderId: 7 });
  HomeMessageHandler.handleHomeMsg(home);
  events.emit(TypeCode.EMIT_REFRESH_HOME);
  expect([load.mock.calls.length, home.state.orderId]).toEqual([1, 7]);
  events.emit(TypeCode.EMIT_POP_TO_TOP);
  expect(load).toHaveBeenCalledTimes(2);
  expect(home.props.navigation.popToTop).toHaveBeenCalledOnce();
  await phone.send('refreshHomeRn');
  expect(load).toHaveBeenCalledTimes(3);
  leaveHome(home);
  events.emit(TypeCode.EMIT_REFRESH_HOME);
  phone.callHooks('refreshHomePage');
  await phone.send('refreshHomeRn');
  await new Promise((resolve) => setTimeout(resolve));
  expect(load).toHaveBeenCalledTimes(3);
});

test('a pull ends after ten seconds, unless a response has ended it', async () => {
  await start('android');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { home, toasts } = testHome({ isRefreash: true });
  HomeEventController.handleRefreshTimer(home);
  vi.advanceTimersByTime(10_000);
  expect(home.state).toMatchObject({ isRefreash: false, refreashTitle: '刷新失败' });

  home.update({ isRefreash: true });
  HomeEventController.handleRefreshTimer(home);
  endRefresh(home, '刷新成功');
  vi.advanceTimersByTime(20_000);
  expect(home.state.refreashTitle).toBe('刷新成功');
  expect(toasts()).toEqual(['刷新失败', '刷新成功']);
});

test('on Android the header closes for a panel that is scrolled by more than 50', async () => {
  await start('android');
  const move = vi.spyOn(HomeMessageHandler, 'handleSwiperHeightAnimate');
  const { home } = testHome();
  const heightAfter = async (moved: number) => {
    Object.assign(home.atRest, { swiperScroll: true, messageScroll: true });
    HomeMessageHandler.handleMoveAction(home, 150, moved);
    await eventually(() => expect(home.atRest.swiperScroll).toBe(true));
    return Number(JSON.stringify(home.state.swiperHeight));
  };
  expect([await heightAfter(-50), await heightAfter(-51)]).toEqual([150, 0]);
  move.mockRestore();
});

const rights = (...states: number[]) => ({
  loan: { consumeStatus: states[0] },
  cash: states[1] ? { consumeStatus: states[1] } : null,
});
test.for([
  ['a right is unused and no card bound', rights(1), { name: '王' }, true],
  ['one of two rights is unused', rights(2, 1), { name: '王' }, true],
  ['every right is in use', rights(3, 4), { name: '王' }, false],
  ['a card is bound', rights(1), { name: '王', cardNumber: '62' }, undefined],
  ['there are no rights', null, { name: '王' }, undefined],
] as const)('bank card: %s', async ([, rightMine, bankCardDetail, isReminded]) => {
  await start('ios');
  for (const before of [true, false]) {
    const houseList = [{ customerHouseId: 1 }];
    const { home } = testHome({ houseList, rightMine, bankCardDetail, isShowBindBankCardModal: before });
    HomeMessageHandler.adjustBankCard(home);
    expect(home.state.isShowBindBankCardModal).toBe(isReminded ?? before);
    home.update({ houseList: [] });
    HomeMessageHandler.adjustBankCard(home);
    expect(home.state.isShowBindBankCardModal).toBe(false);
  }
});

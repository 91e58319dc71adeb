import { clipboard, events } from '@kelvra/platform';
import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { mount, press, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { OverlayHost } from 'dovra-design/core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PageScope, recoverPages } from '@/component/page';
import InviteRewardPage from './friends/InviteRewardPage';
import MyInviteRewardPage from './friends/MyInviteRewardPage';
import { InviteAction, type LandingState } from './InviteAction';
import { maskFriendPhone, maskName, mobileNumberFormatter } from './masks';
import OpenRedPackagePage from './redPacket/OpenRedPackagePage';
import MyWelfarePage from './welfare/MyWelfarePage';
import NewWelfarePage from './welfare/NewWelfarePage';
import WelfareListPage from './welfare/WelfareListPage';

const DRAW = '/toc/doOldUserLuckyDraw';
const BIND = '/toc/bindInviteCodeAndUser';

beforeEach(() => void mount(<OverlayHost />));
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const tap = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

test.each([
  [maskName('😀小满'), '😀**'],
  [maskName(''), ''],
  [maskFriendPhone(13800138001), '138 **** 8001'],
  [maskFriendPhone(null), ''],
  [mobileNumberFormatter('13800138001'), '138****8001'],
  [mobileNumberFormatter('1380013'), ''],
])('the mask "%s"', (masked, expected) => expect(masked).toBe(expected));

test.each([
  [{ old: true, binding: true, residueNum: 1 }, '你还没有相关福利'],
  [{ old: false, binding: true, residueNum: 4 }, '500元装修红包'],
  [{ old: false, binding: true }, '500元装修红包'],
  [{ old: false, binding: true, residueNum: 5 }, '快来领取新人福利'],
  [{ old: false, binding: false, residueNum: 0 }, '快来领取新人福利'],
  [null, '快来领取新人福利'],
])('my welfare for %j shows "%s"', async (obj, text) => {
  await startHost({ user: 'family' });
  await host.answers({ path: '/toc/queryCurrentUserIsOldOrNew', answer: { code: 1, obj } });
  await openScreen(MyWelfarePage);
  await shows(text);
});

test('the way to the draws that are left comes with the next tap when its request has failed', async () => {
  await startHost({ user: 'family' });
  await host.answers({ path: '/toc/getLuckDrawOrNotInformation', status: 500 });
  await openScreen(WelfareListPage);
  await shows('500元装修红包');
  await eventually(() => {
    recoverPages();
    expect(document.body.textContent).toContain('继续领取新人福利');
  });
});

test('an empty or refused code keeps the entry box', async () => {
  await startHost({ user: 'new' });
  await openScreen(NewWelfarePage);
  await tap('激活');
  await shows('请输入邀请码');
  await hides('请输入邀请码');
  await page.getByRole('textbox').fill('KV1002');
  await tap('激活');
  await shows('不能使用自己的邀请码');
  await shows('我有好友邀请码');
  expect(await asked(BIND)).toMatchObject([{ inviteCode: 'KV1002', mobileNum: null }]);
});

test('a code whose response got lost counts, and is sent once', async () => {
  await startHost({ user: 'new' });
  await host.answers({ path: BIND, afterWork: true, noAnswer: true });
  await openScreen(NewWelfarePage);
  await page.getByRole('textbox').fill('KV1001');
  await tap('激活');
  await hides('我有好友邀请码');
  expect(await asked(BIND)).toHaveLength(1);
});

test('the share panel copies the code, stays after a cancelled share and closes after a done one', async () => {
  await startHost({ shareSucceeds: false });
  const copy = vi.spyOn(clipboard, 'setString').mockResolvedValue();
  await openScreen(InviteRewardPage);
  await tap('立即邀请亲友');
  await tap(/我的邀请码/);
  await shows('复制成功');
  expect(copy).toHaveBeenCalledWith('KV1001');
  await tap('QQ');
  await host.set({ shareSucceeds: true });
  await tap('好友');
  await shows('立即邀请亲友');
  expect(told('share').map(([channel]) => channel)).toEqual([3, 1]);
  const { mUrl, shareContent } = JSON.parse(told('share')[1][1] as string);
  expect(mUrl).toContain(`/#/WebNewWelfarePage?inviteCode=KV1001&nickName=${encodeURI('沈知远')}`);
  expect(shareContent.desc).toMatch(/^沈\*\*忍不住/);
});

test.each([
  [{ code: 0 }, '网络不好，小Kel迷路啦！'],
  [{ code: 1, obj: null }, '邀请注册(0)'],
])('my invitations show after %j: %s', async (answer, text) => {
  await startHost();
  await host.answers({ path: '/toc/getInviteInformation', answer, times: 2 });
  await openScreen(MyInviteRewardPage);
  await eventually(async () => expect(await asked('/toc/getInviteInformation')).toHaveLength(2));
  await page.getByText(text).click();
  if (!answer.code) await shows('邀请注册(4)');
});

test('the share panel of my invitations asks again for a code that failed to load', async () => {
  await startHost({ user: 'new' });
  await host.answers({ path: '/toc/getInviteCode', status: 500 });
  await openScreen(MyInviteRewardPage);
  await tap('邀请好友');
  await shows('KV1002');
});

test('who may not invite is told why', async () => {
  await startHost({ user: 'new' });
  await openScreen(InviteRewardPage);
  await tap('立即邀请亲友');
  await shows('客户后即可邀请好友');
  await hides('我的邀请码');
});

test('a failed draw can be repeated; leaving asks until no draw is possible', async () => {
  await startHost();
  const refreshed = vi.fn();
  const subscription = events.addListener('refreshTocInviteCode', refreshed);
  const routes = await openScreen(OpenRedPackagePage, {
    params: { info: { userId: 2103, times: 3 } },
    isAbove: true,
  });
  const refusal = { path: DRAW, answer: { code: 0, ext: { msg: '活动太火爆了' } } };
  await host.answers(refusal);
  await tap('拆红包');
  await shows('活动太火爆了');
  await tap('拆红包');
  await shows('您有2次拆红包机会');

  await host.answers({ path: DRAW, status: 500 }, { path: DRAW, answer: { code: 1 } });
  await tap('继续拆红包');
  await shows('系统异常');
  await tap('返回');
  await shows('您还有2次抽奖机会未使用哦');
  await tap('继续抽奖');
  await tap('继续拆红包');
  await shows('您的抽奖机会已用完');
  press('返回');
  await eventually(() => expect(refreshed).toHaveBeenCalledOnce());
  expect(routes()).toHaveLength(1);
  expect(await asked(DRAW)).toHaveLength(4);
  subscription.remove();
});

test('a draw whose response got lost shows what it has won', async () => {
  await startHost();
  await openScreen(OpenRedPackagePage, { params: { info: { userId: 2103, times: 3 } } });
  await host.answers({ path: DRAW, afterWork: true, noAnswer: true });
  await tap('拆红包');
  await shows('您有2次拆红包机会');
  expect(await asked(DRAW)).toHaveLength(1);
});

test('the question before leaving closes when the last draw ends meanwhile', async () => {
  await startHost();
  await openScreen(OpenRedPackagePage, { params: { info: { userId: 2103, times: 1 } } });
  await host.answers({ path: DRAW, answer: { code: 1, obj: { times: 0, money: 8, moneyTotal: 8 } } });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  press('拆红包');
  press('返回');
  await shows('您还有1次抽奖机会未使用哦');
  await eventually(() => {
    wait(1500);
    expect(document.body.textContent).toContain('红包已全部拆开啦');
    expect(document.body.textContent).not.toContain('抽奖机会未使用哦');
  });
});

test('the landing page binds a visitor by SMS code, and may send again after 60 seconds', async () => {
  await startHost({ user: 'none' });
  const state: LandingState = { inviteCode: 'KV1001' };
  const landing = {
    state,
    scope: new PageScope(),
    setState: (change: unknown) => void Object.assign(state, change),
  };
  await InviteAction.bindInviteCodeForWeb(landing);
  expect(await asked(BIND)).toEqual([]);

  state.mobileNum = '13900002222';
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  await InviteAction.sendSMS(landing);
  vi.advanceTimersByTime(59_000);
  expect(state).toMatchObject({ beginCount: true, lastSecond: 1 });
  vi.advanceTimersByTime(1000);
  expect(state).toMatchObject({ beginCount: false, lastSecond: 60 });
  vi.useRealTimers();

  state.verifyCode = await host.smsCode();
  await InviteAction.bindInviteCodeForWeb(landing);
  expect(state).toMatchObject({ verifySuccess: true, showLoading: false, data: { mobile: '13800138001' } });
});

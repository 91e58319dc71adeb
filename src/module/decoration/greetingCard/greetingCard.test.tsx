/*
 * Runs the greeting-card pages in a browser against a simulated host: the maker, the winners'
 * place, recovery from failed loads and the lottery entry. Each test starts the host, opens a
 * screen, works it through its visible labels, and then checks the page and, in most cases, the
 * requests that the host received. A failing answer is set up by path before the step that should
 * meet it.
 */
import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages } from '@/component/page';
import CardMakePage from './CardMakePage';
import MainCustomCardPage from './MainCustomCardPage';
import WebMainCustomCardPage from './WebMainCustomCardPage';

const MAKE = '/activity/makeGreetingCard';

const tap = (name: string) => page.getByRole('button', { name, exact: true }).click();

/** The buttons ignore a second press for a while, so this presses until the text shows. */
const tapUntil = (name: string, text: string) =>
  eventually(async () => {
    // Looks before each press, so that a text already on the page does not bring another press and
    // with it another request. The short timeout lets a blocked press fail and the next round
    // begin.
    if (!document.body.textContent?.includes(text))
      await page.getByRole('button', { name }).click({ timeout: 1000 });
    // Throws while the text is missing, which is what makes `eventually` try again.
    expect(document.body.textContent).toContain(text);
  });

test('the maker refuses empty texts, keeps them after a failure, records a save and goes back', async () => {
  await startHost();
  // Opened above another route, so that the way back at the end has somewhere to go and leaves one
  // route.
  const routes = await openScreen(CardMakePage, { params: { rowData: { picId: 6101 } }, isAbove: true });
  await tapUntil('完成', '请输入祝福语');
  await page.getByPlaceholder('请输入您想说的话').fill('生日快乐');
  await tapUntil('完成', '请输入署名');
  // Eight characters, exactly the limit, so the toast appears although nothing is cut off.
  await page.getByPlaceholder('请输入您的署名').fill('一二三四五六七八');
  await shows('署名不能多于8个字哦');

  await host.answers({ path: MAKE, status: 500 });
  await tapUntil('完成', '我的贺卡');
  const card = { picId: 6101, blessingWords: '生日快乐', signature: '一二三四五六七八' };
  // One request met the failure and one succeeded. Both carry the same texts, which shows that the
  // form kept them.
  expect(await asked(MAKE)).toMatchObject([card, { ...card, mobileNum: '13800138001' }]);

  await tap('保存图片');
  // The record names picture 900001, not the painting's 6101, and has type 1 for a local save.
  await eventually(async () =>
    expect(await asked('/activity/shareGreetingCard')).toMatchObject([
      { ...card, picId: 900_001, recordType: 1 },
    ]),
  );
  expect(told('save')).toHaveLength(1);
  await tap('返回');
  await eventually(() => expect(routes()).toHaveLength(1));
});

test('winners lead the list, but not in front of a shared card', async () => {
  await startHost();
  await host.staff('Announce the greeting-card winners');
  await openScreen(MainCustomCardPage);
  await shows('随机抽奖结果公布');
  await shows('****');
  await openScreen(WebMainCustomCardPage, { params: { cardId: 88001 } });
  // The second query shows that the web page did ask for the winners. A single headline in the
  // document then means that the shared card kept it from adding its own.
  await eventually(async () => expect(await asked('/activity/queryCardWinningResult')).toHaveLength(2));
  await expect.element(page.getByRole('button', { name: '好友的贺卡' })).toBeInTheDocument();
  expect(page.getByText('随机抽奖结果公布').elements()).toHaveLength(1);
});

test.each([
  ['the app', MainCustomCardPage],
  ['the web', WebMainCustomCardPage],
])('paintings that failed to load come with the next tap, in %s', async (_, Screen) => {
  await startHost();
  await host.answers({ path: '/activity/queryGreetingCardList', status: 500 });
  await openScreen(Screen);
  await eventually(() => {
    // Repeated in each round, because the first call may come before the failed load has settled.
    recoverPages();
    expect(document.body.textContent).toContain('《晨光》');
  });
});

test('the lottery entry logs only a phone number, and stays after a failure', async () => {
  await startHost();
  const routes = await openScreen(WebMainCustomCardPage, { others: ['WebCardMakePage'] });
  await tap('用《晨光》制作贺卡');
  await page.getByRole('textbox').fill('12345');
  await tapUntil('完成', '请输入正确的手机号');
  await page.getByRole('textbox').fill('13900001111');
  // Set only after the short number was refused, so that the first valid one meets the failure.
  await host.answers({ path: '/log/addLog', status: 500 });
  await eventually(async () => {
    // Presses only while the list is the sole route; once the maker is open, the modal's button is
    // gone.
    if (routes().length === 1) await page.getByRole('button', { name: '完成' }).click({ timeout: 1000 });
    expect(routes()[1]?.params).toMatchObject({ mobileNum: '13900001111', positionRowData: { picId: 6101 } });
  });
  await hides('请留下您的手机号码参与抽奖');
  // The failed attempt and its repeat make two entries. Had `12345` been sent, there would be a
  // third.
  expect(await asked('/log/addLog')).toMatchObject(
    Array(2).fill({ mobileNum: '13900001111', visitType: 10 }),
  );
});

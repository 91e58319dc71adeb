/*
 * Makes the service slow or silent and checks that pages can still be left, that they come by
 * themselves later, and how often they ask meanwhile. Each test opens `below` first and the tested
 * link above it, so an empty `phone.pages` means that the tested page is gone. An answer has to be
 * forced before the step that asks for it, or the request gets the usual one.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { expect, type Phone, test } from './phone.mts';

const below = 'native://user/info';
const plan = 'rn://decoration/HardPlanPage?orderId=10012987';
/**
 * Names every path. Spread before another `path`, as for the sort rules below, it silences that
 * path alone, because the later key wins.
 */
const noAnswer = { path: '*', noAnswer: true, times: 1000 };
/**
 * The promise is returned, so that a caller can wait until the forced answers are gone before it
 * looks for the text.
 */
const endForced = ({ service }: Phone) => fetch(`${service}/answers`, { method: 'DELETE' });

for (const [link, path, hasSwipe] of [
  ['DnaDetailImagePage?dnaId=8001', '/homeCard/getDnaDetailById', true],
  ['TheSecondStepComponent', '/designDemand/queryStyleColorLabel', true],
  ['VisualSelectPage?orderId=10013633&solutionId=3042', '/solutionVersion/querySolutionVersionDetail', false],
] as const) {
  test(`${link.split('?')[0]} is left while it loads`, async ({ openPhone, os }) => {
    const phone = await openPhone(below);
    const isLoading = () => {
      const { engine } = phone;
      return Boolean(engine.find((node: object) => engine.nameOf(node) === '加载中'));
    };
    for (const way of ['arrow', 'key or swipe']) {
      // On iOS the second round needs the swipe. VisualSelectPage has none, so it is left twice on
      // Android and once on iOS.
      if (way !== 'arrow' && os === 'ios' && !hasSwipe) continue;
      // A minute outlasts the poll for the loading mark by far, so the page is left before its
      // data comes.
      await phone.force({ path, delay: 60_000 });
      await phone.openLink(`rn://decoration/${link}`);
      await expect.poll(isLoading).toBe(true);
      await (way === 'arrow' ? phone.press('返回') : phone.leavePage());
      // The empty list also gives the next round the same start.
      expect(phone.pages).toEqual([]);
    }
  });
}

test('the home of the chosen packages is left while it loads', async ({ openPhone }) => {
  const phone = await openPhone(below);
  await phone.openLink('rn://decoration/VisualSchemeChoosePage');
  await phone.press('都市简约硬装包');
  await phone.press('下一步');
  await phone.press('森林晨光软装包');
  // Forced only before the last step, as it would also hold up an earlier request to this path.
  await phone.force({ path: '/solutionVersion/querySolutionVersionDetail', delay: 60_000 });
  await phone.press('下一步');
  await phone.press('返回');
  expect(phone.pages).toEqual([]);
});

test('a room that is pressed while the questions load opens with them', async ({ openPhone }) => {
  const phone = await openPhone(below);
  // For these 6000 ms the room can be pressed without its questions. The press has to be
  // remembered until they come.
  await phone.force({ path: '/designDemand/queryAllQuestionsLabels', delay: 6000 });
  await phone.openLink('rn://decoration/TheThirdComplexStepComponent?orderId=10014210');
  await phone.press('客厅');
  await phone.see('希望客厅具备哪些功能？');
});

for (const [link, text] of [
  [plan, /开工日期/],
  ['rn://decoration/RightsRulePage?orderId=10013633&orderGradeId=2', '权益等级介绍'],
  ['rn://decoration/HardSkuDetailPage?skuId=2101020', '工艺'],
] as const) {
  test(`${link.split('?')[0]} comes by itself after its answer was lost`, async ({ openPhone }) => {
    const phone = await openPhone(below);
    await phone.force(noAnswer);
    await phone.openLink(link);
    await endForced(phone);
    await phone.see(text);
  });
}

test('cases come by themselves while their sort rules go on failing', async ({ openPhone }) => {
  const phone = await openPhone(below);
  // The board is forced without `times`, the sort rules with 1000 of them. So the board gets its
  // answer on a later try while the rules stay silent, and the cases must not wait for the rules.
  await phone.force({ path: '/homeCard/getProductBoard', noAnswer: true });
  await phone.force({ ...noAnswer, path: '/dna/getDnaListSortRule' });
  await phone.openLink('rn://decoration/TheThirdStepComponent');
  await phone.see('选这套');
});

for (const [what, path, text] of [
  ['large card', '/mainPage/v600/mainCore', '去签约'],
  ['feed', '/message/getMessageFlowTabList', '每日精选'],
]) {
  test(`the ${what} of the home comes by itself after its answer was lost`, async ({ openPhone }) => {
    const phone = await openPhone(below);
    await phone.force({ path, noAnswer: true });
    await phone.openLink('rn://home/HomeTab');
    await phone.see(text);
  });
}

test('a page that goes on loading asks once on return, and not below another one', async ({ openPhone }) => {
  const phone = await openPhone(below);
  const countRequests = async () => {
    const log: { path: string }[] = await (await fetch(`${phone.service}/log`)).json();
    return log.filter(({ path }) => path.endsWith('/getHardSchedule')).length;
  };
  await phone.force(noAnswer);
  await phone.openLink(plan);
  // Three requests have gone out before the phone is put away, which gives the count a fixed
  // start.
  await expect.poll(countRequests, { timeout: 20_000 }).toBe(3);
  phone.goAway();
  phone.comeBack();
  // A second request on return would show within this pause. One is right: 3 + 1 = 4.
  await sleep(2500);
  expect(await countRequests()).toBe(4);
  await phone.openLink('rn://decoration/GuaranteePolicyPage');
  // Counted only after the other page has opened, as a last request may go out until then. The
  // 7000 ms that follow must add none.
  const before = await countRequests();
  await sleep(7000);
  expect(await countRequests()).toBe(before);
});

test('a page that asks again by itself opens no log-in', async ({ openPhone }) => {
  const phone = await openPhone(below, { user: 'owner' });
  await phone.force(noAnswer);
  await phone.openLink(plan);
  // The log-in ends while answers are still withheld, so the first request that gets one is
  // already refused for its token.
  await phone.host.service.logOut(phone.host.token);
  await endForced(phone);
  await phone.see('登录已过期，请重新登录');
  // The one page is the plan itself, and a log-in above it would make two. Only the press on the
  // message may open that.
  expect(phone.pages).toHaveLength(1);
  await phone.press('登录已过期，请重新登录');
  await phone.logIn();
  await phone.see(/开工日期/);
});

/*
 * Runs the info pages in a browser against a test host and checks sharing, leaving, missing
 * pictures, visit reports and the contest button. A test calls `start` first, sets special answers
 * with `host.answers` before it opens the screen, and then reads the outcome from the page or from
 * the calls in `host.log`. Since pages load and report asynchronously, most checks are wrapped in
 * `eventually`, which repeats them until they hold.
 */
import { uncheckedRoute } from '@kelvra/platform';
import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { NavigatorStack } from 'pre_box';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import AboutPage from './AboutPage';
import AboutUsPage from './AboutUsPage';
import ActivityTemplatePage from './ActivityTemplatePage';
import CompareAdInfoPage from './CompareAdInfoPage';
import ProductServicePage from './ProductServicePage';
import ServiceProcessPage from './process/ServiceProcessPage';
import UserStoryPage from './UserStoryPage';

/**
 * These paths tell `host.answers` which request gets the prepared answer.
 */
const ABOUT = '/staticPageData/getAboutKelvraData';
const CONTEST = '/compare/ad/queryCompareAdInfo';
const STORIES = '/staticPageData/getUserStoryData';

/**
 * Shared by the helpers and the tests, and replaced by each `start`. `callsOf` reads it, so it
 * fails before the first `start`.
 */
let host: TestHost;

async function start(options: Parameters<typeof startHost>[0] = {}) {
  host = await startHost(options);
}

const button = (name: string) => page.getByRole('button', { name });
/**
 * `exact` demands the whole text, so a longer text that merely contains these words does not count
 * as the sheet.
 */
const isSheetOpen = () => page.getByText('分享到', { exact: true }).elements().length > 0;
/**
 * Keeps the order of the log, which lets tests compare calls by position.
 */
const callsOf = (name: string) => host.log.filter(({ operation }) => operation === name);

/** The sheet belongs to the content, so it opens only when that is there. */
const openShareSheet = () =>
  eventually(() => {
    // The callback may run many times. It presses again as long as no sheet is there, and leaves
    // an open one alone.
    if (!isSheetOpen()) press('分享');
    expect(isSheetOpen()).toBe(true);
  });

const slogan = '别人装修跑断腿，选择Tavora，你只需要动动嘴';

// Each row holds a label, the screen, the web page its shared address must end in, the title a
// friend gets and the title everybody gets.
test.for([
  ['about', AboutPage, 'WebAboutPage', '省心、审美、省钱', '省心、审美、省钱'],
  [
    'about us',
    AboutUsPage,
    'WebAboutUsPage',
    '一站式置家服务平台',
    '只为给你更好的家，一起走进Kelvra了解一下吧。',
  ],
  [
    'products',
    ProductServicePage,
    'WebProductServicePage',
    '省心、审美、省钱',
    'Kelvra生活Tavora，给你更好的置家服务体验',
  ],
  [
    'stories',
    UserStoryPage,
    'WebUserStoryPage',
    '23省，400余楼盘，已为逾20万业主提供家装方案',
    '23省，400余楼盘，已为逾20万业主提供家装方案',
  ],
  ['process', ServiceProcessPage, 'WebserviceProcess', '轻松5步，告别装修麻烦', slogan],
  ['contest', CompareAdInfoPage, 'WebCompareAdInfo?id=2', '方案大比拼', '方案大比拼'],
  ['activity', ActivityTemplatePage, 'WebActivityTemplate?templateId=2', '方案大比拼', '方案大比拼'],
] as const)('%s is shared with a friend and with everybody', async ([, Screen, twin, ofFriend, ofAll]) => {
  await start();
  // All screens get the same id, but only the contest and the activity carry it into their
  // address, as `?id=2` and `?templateId=2`.
  await openScreen<object>(Screen, { params: { id: 2 } });
  // This order decides the order of the logged calls: the friend is target 1 and everybody is
  // target 2 in the expected list.
  for (const target of ['好友', '朋友圈']) {
    await openShareSheet();
    await button(target).click();
    // Only the first of the pages leaves the sheet open when it is done.
    await eventually(() => expect(isSheetOpen()).toBe(Screen === AboutPage));
  }
  // The second argument of `share` is JSON. Of its address only the part after `/#/` is compared,
  // so `a/#/WebAboutPage` yields `WebAboutPage` whatever the server in front of it.
  const shared = callsOf('share').map(({ args: [target, json] }) => {
    const { mUrl, shareContent } = JSON.parse(String(json));
    return [target, mUrl.split('/#/')[1], shareContent.title];
  });
  expect(shared).toEqual([
    [1, twin, ofFriend],
    [2, twin, ofAll],
  ]);
});

test('a share that the user breaks off leaves the sheet open', async () => {
  await start({ shareSucceeds: false });
  await openScreen(UserStoryPage);
  await openShareSheet();
  await button('好友').click();
  // The host must have been asked before the sheet's state means anything.
  await eventually(() => expect(callsOf('share')).toHaveLength(1));
  // A sheet that closes late would still be open right after the call, so the test gives it 300 ms
  // before it looks.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(isSheetOpen()).toBe(true);
});

test('only who is logged in shares the service process', async () => {
  await start({ user: 'none' });
  await openScreen(ServiceProcessPage);
  // Waits for a step's text, because the share button has nothing to open until the content is
  // there.
  await eventually(() => expect(page.getByText('选方案').elements()).not.toHaveLength(0));
  press('分享');
  // The press has asked for a token, yet without a user none comes, so the sheet must stay shut.
  await eventually(() => expect(callsOf('fetchTokenEvents')).toHaveLength(1));
  expect(isSheetOpen()).toBe(false);
  // Logging in completes the request that is still waiting: the sheet opens without a second
  // press.
  await host.set({ user: 'owner' });
  await eventually(() => expect(isSheetOpen()).toBe(true));
});

test('without a response there is nothing to share, and the back button stays', async () => {
  await start();
  // Code 0 stands for a refused request here; the other prepared answers carry code 1 and an
  // `obj`.
  await host.answers({ path: STORIES, answer: { code: 0, ext: { msg: '活动已结束' } } });
  const routes = await openScreen(UserStoryPage, { isAbove: true });
  await eventually(() => expect(page.getByRole('progressbar').elements()).toHaveLength(1));
  // Makes sure that the request has gone out before the press, so the test does not merely look at
  // a page that never asked.
  await eventually(async () => expect(await host.serviceLog()).not.toHaveLength(0));
  press('分享');
  expect(isSheetOpen()).toBe(false);
  press('返回');
  // `isAbove` puts the screen on top of another route, so going back takes the stack from two
  // routes to one.
  await eventually(() => expect(routes()).toHaveLength(1));
});

test('the back key leaves the bundle from above another page', async () => {
  await start();
  const routes = await openScreen<{ backPressed?: () => void }>(UserStoryPage, { isAbove: true });
  // The page places its handler in the params of its own route only after it has opened, hence the
  // wait.
  await eventually(() => expect(routes().at(-1)?.params?.backPressed).toBeTypeOf('function'));
  (routes().at(-1)!.params!.backPressed as () => void)();
  expect(callsOf('finish')).toHaveLength(1);
  // The handler ends the bundle through `finish` and does not pop the stack: both routes are still
  // there.
  expect(routes()).toHaveLength(2);
});

// The answer has no top picture and a bottom one that cannot load, which covers both cases at
// once.
test('pictures that are missing or fail leave no hole', async () => {
  await start();
  const lost = `${location.origin}/no/such/picture.png`;
  await host.answers({
    path: STORIES,
    answer: { code: 1, obj: { bottomImage: { url: lost, proportion: 0.5 } } },
  });
  await openScreen(UserStoryPage);
  const standIns = () =>
    [...document.querySelectorAll('img')]
      .filter(({ src }) => /default_img|^data:image\/png/.test(src))
      .map((img) => img.getBoundingClientRect())
      .filter(({ width }) => width === innerWidth)
      .map(({ width, height }) => height / width);
  // The missing top picture falls back to a square, 1, while the failed one keeps the proportion
  // it was sent with, 0.5.
  await eventually(() => expect(standIns()).toEqual([1, 0.5]));
});

test('an about page without pictures is empty', async () => {
  await start();
  await host.answers({ path: ABOUT, answer: { code: 1, obj: { imageList: [] } } });
  await openScreen(AboutUsPage);
  // An open sheet proves that the content has arrived; without this step the check below could
  // pass on a page still loading.
  await openShareSheet();
  expect([...document.querySelectorAll('img')].filter(({ width }) => width === innerWidth)).toEqual([]);
});

test('each report of a visit tells which contest it was, also when the host started the bundle with it', async () => {
  await start();
  // Here the id comes through `screenProps` and not through the route's params, as when the host
  // starts the bundle on this page.
  await openScreen(CompareAdInfoPage, { screenProps: { id: 2 } });
  const reported = () => callsOf('trackViewScreen').map(({ args }) => args[1]);
  await eventually(() => expect(reported()).toMatchObject([{ param: { id: 2 } }]));
  // Going to another route triggers the second report, which must name the contest just as the
  // first did.
  NavigatorStack.currentNavigator()?.navigate(uncheckedRoute('Other'));
  await eventually(() => expect(reported()).toMatchObject([{}, { param: { id: 2 } }]));
});

const elsewhere = 'https://shop.example/offer';

// Each row gives the button's link, whether it needs a log-in, the user, and the link that must
// reach `pushNative`. The token joins with `?` or, after an existing query, with `&`; a web
// address gets none. `undefined` means that nothing may open.
test.for<[url: string, isNeedToken: boolean, user: 'owner' | 'none', opened: string | undefined]>([
  ['rn://im/chat', true, 'owner', 'rn://im/chat?token=TOKEN'],
  ['rn://user/Vote?id=3', true, 'owner', 'rn://user/Vote?id=3&token=TOKEN'],
  [elsewhere, true, 'owner', elsewhere],
  ['rn://im/chat', false, 'none', 'rn://im/chat'],
  ['rn://im/chat', true, 'none', undefined],
  ['ChatRoom', false, 'owner', undefined],
])('the button to %s, log-in needed: %s, for %s opens %s', async ([url, isNeedToken, user, opened]) => {
  await start({ user });
  const buttonInfo = { buttonImgUrl: 'button.png', isNeedToken, buttonOpenUrlForApp: url };
  await host.answers({ path: CONTEST, answer: { code: 1, obj: { title: '', buttonInfo } } });
  await openScreen(CompareAdInfoPage, { params: { id: 2 } });
  // Waits until there are more than two buttons, since the contest's own button is the last to
  // appear and is then picked as the last one. `expect.fail` throws, which makes `eventually` try
  // again.
  await eventually(() => page.getByRole('button').elements().length > 2 || expect.fail('no button yet'));
  (page.getByRole('button').elements().at(-1) as HTMLElement).click();
  await eventually(() => expect(callsOf('trackEvent')).not.toHaveLength(0));
  // The tracked event shows that the press was handled. The pause then lets a late link turn up,
  // which matters for the rows where none may open.
  await new Promise((resolve) => setTimeout(resolve, 50));
  // Swaps the run's token for a fixed word. An empty token would match at the very start of a link
  // and put the word there, so `-` is searched for instead.
  const links = callsOf('pushNative').map(({ args }) => String(args[0]).replace(host.token || '-', 'TOKEN'));
  expect(links).toEqual(opened ? [opened] : []);
});

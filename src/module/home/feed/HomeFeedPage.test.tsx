/*
 * Runs the whole feed page in a browser against the fake host, covering broken cards, recovery
 * after failed requests, pushed cards, the confirmation popups and empty categories. A test first
 * prepares the host's answers, then mounts the page with the real store, and checks the screen,
 * the requests received (`asked`) and the native calls made (`told`). The store is shared between
 * tests, so `home.cleanAll` has to run before each mount.
 */
import { asked, host, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { recoverPages } from '@/component/page';
import { OverlayToast } from '@/component/toast/OverlayToast';
import { openPhone } from '../phone.testing';
import { store } from '../store';
import HomeFeedPage from './HomeFeedPage';
import { CustomAction } from './model/CustomAction';
import { home } from './useHome';
import './model/homeModel';
import { failures } from './model/requests';

const CORE = '/mainPage/v600/mainCore';
const FEED = '/message/getMessageFlowTabList';

/**
 * The special feed answer holds for one request and has to be in place before the screen opens,
 * since mounting starts the loading.
 */
async function open(answer?: object): Promise<void> {
  await openPhone();
  if (answer) await host.answers({ path: FEED, answer, times: 1 });
  CacheStorage.save('com.kelvra.cs.guide.cache.key2', true, null);
  home.cleanAll();
  await openScreen(HomeFeedPage, { store });
}

const card = (name: string) => page.getByRole('button', { name });

test('a card that makes no sense is left out, one without fields or a usable link does nothing', async () => {
  // The first title is an object, which React can't render as text, so that card throws while
  // rendering. The second has an unusable link and an unfamiliar type but can still be drawn.
  const obj = [
    { messageNum: 1, title: { text: '读不懂' }, content: '读不懂' },
    { messageNum: 2, title: '没有去处', openUrl: 'nowhere', cardType: 77, imgList: null },
    {},
    { messageNum: 4, title: '还在', content: '下一张卡片' },
  ];
  // React logs the error caught from the broken card, which would clutter the output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await open({ code: 1, obj });
  await expect.element(card('没有去处')).toBeVisible();
  await expect.element(card('下一张卡片')).toBeVisible();
  expect(document.body.textContent).not.toContain('读不懂');

  // Counted before the click and compared after the tracking event has arrived. By then the press
  // has been handled, so an unchanged count means that no page was opened.
  const opened = told('pushNative').length;
  (card('没有去处').element() as HTMLElement).click();
  await eventually(() =>
    expect(told('trackEvent').at(-1)).toEqual(['action_home_feed_card', '信息流卡片-没有去处', { msgId: 2 }]),
  );
  expect(told('pushNative')).toHaveLength(opened);
});

// The number is how many requests to the path are answered normally before two fail: with 2, the
// third and fourth feed requests are the ones that fail.
test.for([
  ['/productprogram/queryUserHouseList', 0],
  [CORE, 0],
  [FEED, 0],
  [FEED, 2],
] as const)(
  'what the first home is missing, as %s has failed after %i responses, comes with a later tap',
  async ([path, earlier]) => {
    await openPhone();
    await CacheStorage.remove(CustomAction.HOME_FEED_MESSAGE);
    if (earlier) await host.answers({ path, times: earlier });
    await host.answers({ path, status: 500, text: '', times: 2 });
    home.cleanAll();
    await openScreen(HomeFeedPage, { store });
    await eventually(() => {
      // Repeated on every poll, because the first recovery may meet the second of the two failures
      // and need another try.
      recoverPages();
      expect(document.body.textContent).toContain('去签约');
      expect(store.getState().homeModel.feedMessage.map(({ length }) => length > 0)).not.toContain(false);
    });
    // A dialog of the home may lie over it by then, so it isn't looked for as a button.
    await expect.element(page.getByText('方案已确认').first()).toBeVisible();
  },
);

test.for(['none', 'new'])('the large card of "%s" comes later without a new feed', async (user) => {
  await openPhone({ user });
  await host.answers({ path: CORE, status: 500, text: '' });
  home.cleanAll();
  await openScreen(HomeFeedPage, { store });
  // Waits for the failure to be recorded and the lists to be filled, so that no first feed request
  // is still to come when they are counted below.
  await eventually(() => {
    expect(failures.homeInfo).toBeTruthy();
    expect(store.getState().homeModel.feedMessage.map(({ length }) => length > 0)).not.toContain(false);
  });
  const before = (await asked(FEED)).length;
  recoverPages();
  await eventually(() => expect(store.getState().homeModel.coreOperationAreaInfo).toBeTruthy());
  // The same count as before shows that recovery fetched the missing card alone and left the
  // loaded feed as it was.
  expect(await asked(FEED)).toHaveLength(before);
});

test('pushed cards come in on top, and only the first of them slides', async () => {
  await open();
  await expect.element(card('方案已确认')).toBeVisible();
  // The push names the order currently selected in the store.
  const { orderId } = store.getState().homeModel;
  const feedMessage = [
    [
      { messageNum: 71, title: '新一' },
      { messageNum: 72, title: '新二' },
    ],
  ];
  await host.send('message.action.home.push', { orderId, refreshType: 2, feedMessage });
  await expect.element(card('有新推荐')).toBeVisible();
  press('有新推荐');

  const names = ['新一', '新二', '方案已确认'];
  for (const name of names) await expect.element(card(name)).toBeInTheDocument();
  const elements = names.map((name) => card(name).element());
  // A card that slides has an ancestor whose style holds `translateY`; only the first pushed card
  // may have one.
  expect(elements.map((element) => Boolean(element.closest('[style*=translateY]')))).toEqual([
    true,
    false,
    false,
  ]);
  // The first card may still be moving, so only the two resting ones are compared: the second
  // pushed card must stand above the old one.
  const tops = elements.map((element) => element.getBoundingClientRect().top);
  expect(tops[1]).toBeLessThan(tops[2]);
  expect(card('有新推荐').elements()).toHaveLength(0);
});

const order = { orderId: 10013633, customerHouseId: 7001 };
const cashier = `rn://decoration/OptPayOrderPage?orderId=${order.orderId}&customerHouseId=${order.customerHouseId}`;

test.each([
  ['action://payDeposit', '稍后交纳', '好的', 'action_home_design_requirements_deposit_alert'],
  ['action://feedbackProblem', '取消', '确定', 'action_home_question_feedback_alert'],
  ['action://passAcceptance', '暂不', '确认', 'action_home_question_check_pass'],
])('%s asks first', async (url, no, yes, id) => {
  await open();
  await expect.element(card('方案已确认')).toBeVisible();
  const clicks = () => told('trackEvent').map(([name]) => name);
  const checks = () => asked('/delivery/finalCheck');

  await home.pushAndAction(url);
  press(no);
  await eventually(() => expect(clicks()).toContain(`${id}_cancel`));
  await eventually(() => expect(page.getByRole('dialog').elements()).toHaveLength(0));
  // Declining sends nothing to the host.
  expect(await checks()).toEqual([]);

  await home.pushAndAction(url);
  const field = page.getByPlaceholder('请输入反馈问题');
  // Only the feedback popup has a text field; the other two are confirmed as they are.
  if (field.elements().length) {
    await field.click();
    await field.fill('踢脚线开裂');
  }
  press(yes);
  // The deposit leads to a native page and sends no check, so its case ends here.
  if (url === 'action://payDeposit') {
    await eventually(() => expect(told('pushNative')).toContainEqual([cashier]));
    return;
  }
  const isAccepted = url === 'action://passAcceptance';
  // Feedback and acceptance share one endpoint: `confirm` is 1 with an empty comment for
  // acceptance, and 0 with the typed text for a problem.
  const body = {
    orderId: order.orderId,
    comment: isAccepted ? '' : '踢脚线开裂',
    confirm: isAccepted ? 1 : 0,
  };
  await eventually(async () => expect(await checks()).toEqual([expect.objectContaining(body)]));
});

test('a report that could not be sent is there when the popup opens again', async () => {
  await open();
  await expect.element(card('方案已确认')).toBeVisible();
  const ask = () => home.pushAndAction('action://feedbackProblem');
  const field = page.getByPlaceholder('请输入反馈问题');
  // A toast can go early, with the timer of one before it.
  const toasts = { error: vi.spyOn(OverlayToast, 'error'), success: vi.spyOn(OverlayToast, 'success') };
  onTestFinished(() => {
    for (const toast of Object.values(toasts)) toast.mockRestore();
  });
  const send = async (kind: keyof typeof toasts, text: string) => {
    press('确定');
    await eventually(() => expect(toasts[kind]).toHaveBeenCalledWith(text));
    // The popup has to be gone before it is opened again, or the next look at the field could find
    // the old one.
    await eventually(() => expect(field.elements()).toHaveLength(0));
  };
  // Code 0 makes the report fail, and the host's own message becomes the error toast.
  await host.answers({ path: '/delivery/finalCheck', answer: { code: 0, ext: { msg: '提交失败' } } });
  await ask();
  await field.fill('踢脚线开裂');
  await send('error', '提交失败');
  await ask();
  await expect.element(field).toHaveValue('踢脚线开裂');
  await host.answers({ path: '/delivery/finalCheck', answer: { code: 1, ext: { msg: '已收到' } } });
  await send('success', '已收到');
  await ask();
  await expect.element(field).toHaveValue('');
});

test('an empty category keeps the category bar', async () => {
  await open();
  const lists = () => store.getState().homeModel.feedMessage;
  // Waits until each list has cards, so that a late response can't overwrite the lists set next.
  await eventually(() => expect(lists().every((list) => list.length)).toBe(true));
  // Only the first category keeps its cards. Going to an empty one and back works only if the bar
  // is still drawn there.
  home.setFeedMessage([lists()[0], [], [], []]);
  await page.getByRole('tab', { name: '每日精选' }).click();
  await expect.element(card('方案已确认')).not.toBeInTheDocument();
  await page.getByRole('tab', { name: '家装精选' }).click();
  await expect.element(card('方案已确认')).toBeVisible();
});

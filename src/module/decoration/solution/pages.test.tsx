/*
 * Drives the pages of a design through a browser against a simulated host: signing, paying,
 * sharing, progress, plan lists and the stacking of several designs. A test first calls `start`,
 * then prepares answers, spies or cached messages, and only then opens a page, because the page
 * asks for its data as it loads. Checks read the screen, the shared design state, the depth of the
 * navigator or the requests and messages the host recorded. Most of these settle late, so they are
 * polled with `eventually` or `shows`.
 */
import { textStore } from '@kelvra/platform';
import { asked, host, startHost, told } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { Message } from 'dovra-design';
import { NavigatorStack, type Params } from 'pre_box';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { decrypt } from '@/component/common/utils/DesUtil';
import { recoverPages } from '@/component/page';
import { ApiConfigs, type Envelope } from '@/services';
import { solutionCalls } from '../decorate/api/solutionCalls';
import { saveVersion, shown as solutionState, solutions } from '../decorate/decorate.testing';
import type { OrderedDesign, OrderRights, Solution } from '../decorate/types';
import { openRoute, start } from './openDesign.testing';
import MyPlanRecordPage from './plans/MyPlanRecordPage';
import { routes } from './routes';

const DETAIL = '/solutionVersion/querySolutionVersionDetail';
const PRE_SIGN = '/solutionVersionOrder/queryPreSignInfo';
const ORDER = '/solutionVersionOrder/createFamilyOrder';
const orderId = 10013633;
/**
 * A string on purpose: `version(5)` has 19 digits, more than a JavaScript number can hold exactly,
 * so as a number its last digits would be lost.
 */
const version = (number: number) => `730000000000000000${number}`;
const newest = { programId: 3042, orderId, solutionVersionId: version(5) };

/**
 * Stands in for screens that a test only has to reach. It renders nothing, yet the navigator can
 * push it and count it.
 */
const emptyPage = { name: '', screen: async () => ({ default: () => null }) };
const others = {
  VisualSelectPage: emptyPage,
  DecoratePlanGuidePage2: emptyPage,
  OptPayOrderPage: emptyPage,
};

/**
 * `others` is spread last, so its empty pages win over real routes of the same name.
 */
const open = (params: Params, routeName = 'SolutionDetailPage') =>
  openRoute({ ...routes, ...others }, { routeName, params });

/**
 * The exact match matters: without it, '知道了' would also find the button '我知道了', and the two belong
 * to different notices.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });
const tap = (name: string) => button(name).click();
/**
 * Gives undefined as long as there are no routes, so a poll simply tries again.
 */
const depth = () => NavigatorStack.currentRoutes()?.length;
const holds = (id: string) =>
  eventually(() => expect(solutionState().solutionData?.solutionVersionId).toBe(id));

/**
 * Fetches the regular detail, alters it and sets it as the answer for the detail request. The
 * fetch has to come before `host.answers`, or it would meet the altered answer itself. Call this
 * after the host has started and before the page opens.
 */
async function changeSolution(change: (solution: Solution) => Solution) {
  const { obj } = await solutionCalls.querySolutionDetail({
    solutionId: 3042,
    orderNum: orderId,
    solutionVersionId: version(5),
  });
  await host.answers({ path: DETAIL, answer: { code: 1, obj: change(obj!) } });
}

test('a design over another one leaves it as it is, and only the one in front obeys the host', async () => {
  await start();
  open({ programId: 3042, orderId, solutionVersionId: version(4) });
  await tap('点击查看 >');
  await shows('去支付');
  await host.send('ACTION_DECORATION_IS_SOLUTIONDETAIL_PAGE', {
    orderId,
    solutionId: 3044,
    solutionVersionId: version(3),
  });
  await holds(version(3));
  // The three pages are version 4, the order opened by the tap, and version 3 from the host. Had
  // both lower designs obeyed the message, there would be four.
  expect(depth()).toBe(3);

  // From here on reloads fail, so what the state holds after each step back has to come from what
  // was kept for that page, not from a new answer.
  await host.answers({ path: DETAIL, status: 500, times: 9 });
  await tap('返回');
  expect(solutionState()).toMatchObject({ dataType: 'order', solutionVersionId: version(5) });
  // Covered pages stay in the document, so two back buttons mean that the third page is really
  // gone and the next tap meets the right one.
  await eventually(() => expect(page.getByLabelText('返回').elements()).toHaveLength(2));
  await tap('返回');
  expect(solutionState()).toMatchObject({ dataType: 'solution', solutionVersionId: version(4) });
  await shows('提交签约');
});

test('a design that is scrolled to its end marks its last space, however short that is', async () => {
  await start();
  open({ ...newest, dataType: 'order' });
  const pictures = page.getByLabelText('空间效果图');
  // Waits for the full set, because `last()` would otherwise pick whichever picture happened to be
  // the last one so far.
  await eventually(() => expect(pictures.elements()).toHaveLength(8));
  pictures.last().element().scrollIntoView();
  await expect
    .element(page.getByRole('tab', { name: '阳台', exact: true }))
    .toHaveAttribute('aria-selected', 'true');
});

test('two quick taps on a picture of the design open one page', async () => {
  await start();
  open(newest);
  await page.getByRole('tab', { name: '图片', exact: true }).click();
  const picture = page.getByLabelText('方案图片').first().element() as HTMLElement;
  // Native clicks run directly one after the other. Awaited locator clicks would leave time for
  // the page to open in between.
  picture.click();
  picture.click();
  await eventually(() => expect(depth()).toBe(2));
});

test('a version saved on a stacked page keeps its bar, and is signed at the price shown', async () => {
  await start();
  open({ ...newest, isFromSelf: true });
  await shows('168,812.85');
  const { draftContent } = solutionState().draftData!;
  // The draft is saved with this price, so the same figure can be followed from the bar to the
  // order request.
  const totalPrice = solutionState().solutionData!.originalSolutionTotalSalePrice;
  const draft = { ...draftContent, spaceDesignSelected: [], totalPrice };
  await saveVersion({ saver: 'editor', draft });
  await eventually(() => expect(solutionState().solutionData?.secondVersionNum).toBe(3));
  await shows(`${AppUtils.formatCurrency(totalPrice)}元`);

  // The rights have to be there before the tap, since a tap without them leads to a wait first.
  await eventually(() => expect(solutionState().rightsData).toBeTruthy());
  await tap('提交签约');
  await shows('您有价值 3000元 Kel升级权益');
  await tap('确认提交');
  await page.getByText('同意签订').click();
  await tap('确认提交');
  await shows('恭喜您成功签约');
  // Compares with the state after the save, so an order for the version that was opened at first
  // would fail here.
  expect(await asked(ORDER)).toMatchObject([
    { solutionVersionPrice: totalPrice, solutionVersionId: solutionState().solutionVersionId },
  ]);
});

test('after a save above it, a design learns that it is not the latest, and shows its content until then', async () => {
  await start();
  open(newest);
  await shows('自助搭配');
  // Pushes the same design again past the page's own buttons, which leaves two pages on the same
  // version, one covering the other.
  NavigatorStack.currentNavigator()?.dispatch({
    type: 'PUSH',
    routeName: 'SolutionDetailPage',
    params: newest,
  });
  await holds(version(5));
  const { draftContent } = solutionState().draftData!;
  const { originalSolutionTotalSalePrice: totalPrice } = solutionState().solutionData!;
  // Two failures: one for the reload after the save, one for the reload on the return. Each page
  // has to keep its content through its own.
  await host.answers({ path: DETAIL, status: 500, times: 2 });
  const draft = { ...draftContent, spaceDesignSelected: [], totalPrice };
  await saveVersion({ saver: 'editor', draft });
  // The two pages account for two detail requests, so a third shows that the save has caused a
  // reload. The step back below waits for a fourth in the same way.
  await eventually(async () => expect((await asked(DETAIL)).length).toBeGreaterThan(2));
  await shows(`${AppUtils.formatCurrency(totalPrice)}元`);

  await tap('返回');
  await eventually(async () => expect((await asked(DETAIL)).length).toBeGreaterThan(3));
  await shows('自助搭配');
  // Recovery is asked for on each try, because the failed reload has to be repeated before the
  // page can learn of the newer version and drop its button.
  await eventually(() => {
    recoverPages();
    expect(button('自助搭配').elements()).toEqual([]);
  });
  await shows('168,812.85');
});

test('the way to the signing shows that it waits for the rights', async () => {
  await start();
  const rights = pendingCalls<Envelope<OrderRights>>();
  const query = vi.spyOn(solutionCalls, 'queryRightsInfoByOrderId').mockImplementation(rights.request);
  onTestFinished(() => query.mockRestore());
  open(newest);
  // Call 0 may not have been made yet, so resolving it is retried. Code 0 leaves the page without
  // rights, and the tap has to ask again.
  await eventually(() => rights.resolve(0, { code: 0 }));
  await tap('提交签约');
  await expect.element(page.getByLabelText('加载中')).toBeVisible();
  // Call 1 is the one the tap waits for. It is held open until the loading sign has been seen, and
  // only its answer lets the signing go on.
  await rights.resolve(1, { code: 1, obj: {} });
  await shows('您的方案总价为');
});

test('a tap that asks again for what was ordered leaves the page free', async () => {
  await start();
  const orders = pendingCalls<Envelope<OrderedDesign>>();
  const query = vi.spyOn(solutionCalls, 'queryFamilyOrderList').mockImplementation(orders.request);
  onTestFinished(() => query.mockRestore());
  open({ ...newest, dataType: 'order' });
  await eventually(() => orders.resolve(0, { code: 0 }));
  // The first request was answered without success, so recovering the page sends another. Two
  // recorded calls prove that it is under way.
  await eventually(() => {
    recoverPages();
    expect(orders.args()).toHaveLength(2);
  });
  // The second request stays unanswered, and so would its overlay.
  await eventually(() => expect(page.getByLabelText('加载中').elements()).toEqual([]));
});

test('a design that the host opens above the editor of another one is changed in its own', async () => {
  await start();
  open(newest);
  await tap('自助搭配');
  await eventually(() => expect(depth()).toBe(2));
  const other = { orderId, solutionId: 3044, solutionVersionId: version(3) };
  await host.send('ACTION_DECORATION_IS_SOLUTIONDETAIL_PAGE', other);
  await holds(version(3));
  // The covered design still has a button of the same name in the document; the last one belongs
  // to the page in front.
  await eventually(() => button('自助搭配').last().click());
  // The stack is now design, editor, design from the host, and that design's editor: four pages.
  // The parameters of the top one tell whose editor it is.
  await eventually(() => expect(depth()).toBe(4));
  expect(NavigatorStack.currentRoutes()?.at(-1)?.params).toMatchObject({ solutionId: 3044 });
});

test('a design whose reload has failed is signed in the version on show', async () => {
  await start();
  open({ programId: 3042, orderId });
  await eventually(() => expect(solutionState().rightsData).toBeTruthy());
  // Read before the reload fails. The page was opened without a version, so this id came with the
  // first answer.
  const { solutionVersionId } = solutionState();
  await host.answers({ path: DETAIL, status: 500 });
  await solutions.queryDataForSolution({ programId: 3042, orderId });
  await tap('提交签约');
  await eventually(async () => expect(await asked(PRE_SIGN)).toMatchObject([{ solutionVersionId }]));
  // Makes sure that a real id was compared above; two missing values would agree as well.
  expect(solutionVersionId).toMatch(/^73/);
});

// The last value is the depth after going back. Guide and design alone: both close and the host is
// told to finish once, written as 0. With the payment page between them there are three pages, and
// back leaves two.
test.for([
  ['led to the design', [], 0],
  ['lies below the page that did', ['OptPayOrderPage'], 2],
] as const)('back closes a guide only if it %s', async ([, between, open_]) => {
  await start();
  open({}, 'DecoratePlanGuidePage2');
  await eventually(() => expect(depth()).toBe(1));
  for (const routeName of [...between, 'SolutionDetailPage'] as const)
    NavigatorStack.currentNavigator()?.dispatch({ type: 'PUSH', routeName, params: newest });
  await shows('提交签约');
  await tap('返回');
  // The depth is checked first, because a count of zero 'finish' messages would also hold before
  // the tap had any effect.
  if (open_) await eventually(() => expect(depth()).toBe(open_));
  await eventually(() => expect(told('finish')).toHaveLength(open_ ? 0 : 1));
});

test("the heating's row in the selection detail counts its boiler", async () => {
  await start();
  open(newest);
  await page.getByText('选配明细').click();
  await shows('晨光冷凝壁挂炉+1360元');
});

test('the selection detail of an order stays in reach while its home is being built', async () => {
  await start();
  open({ programId: 3065, orderId: 10012987, solutionVersionId: version(6), dataType: 'order' });
  await tap('查看选配明细');
  await shows('开关插座');
});

test('a refused signing says why and can be tried again', async () => {
  await start();
  // Both refusals are set up in advance: the first tap meets the one for the signing details, the
  // second gets past it and meets the one for the order.
  await host.answers(
    { path: PRE_SIGN, answer: { code: 2, ext: { msg: '价格已变' } } },
    { path: ORDER, answer: { code: 2 } },
  );
  open(newest);
  await eventually(() => expect(solutionState().rightsData).toBeTruthy());
  await tap('提交签约');
  await shows('价格已变');
  // The first message has to be gone before the second try.
  await hides('价格已变');
  await tap('提交签约');
  await page.getByRole('checkbox').click();
  await tap('确认提交');
  await shows('服务异常');
  expect(document.body.textContent).not.toContain('恭喜');
});

test('a signing whose response is lost leads on to the payment', async () => {
  const tell = vi.spyOn(Message, 'sendMessage');
  await start();
  // The order is carried out although its response is an error, so the page cannot tell from the
  // response alone whether it was signed.
  await host.answers({ path: ORDER, status: 500, text: '', afterWork: true });
  open(newest);
  await eventually(() => expect(solutionState().rightsData).toBeTruthy());
  await tap('提交签约');
  await page.getByRole('checkbox').click();
  await tap('确认提交');
  await shows('恭喜您成功签约');
  expect(tell).toHaveBeenCalledWith('refreshHomeRn', {});
  // One request only: the page must find out that the order exists without sending it again, which
  // could order twice.
  expect(await asked(ORDER)).toHaveLength(1);
  await tap('立即支付');
  await eventually(() => expect(NavigatorStack.currentRoutes()?.at(-1)?.routeName).toBe('OptPayOrderPage'));
});

// Each row holds the end of the test's name, the change to the regular solution and a text that
// must still appear. The second row drops everything but id, name and status, so every list and
// price is missing.
test.for<[string, (solution: Solution) => Solution, string]>([
  ['is off sale', (solution) => ({ ...solution, solutionStatus: 5 }), '该设计方案已下架'],
  [
    'has no rooms and no prices',
    () => ({ solutionId: 3042, solutionName: '空方案', solutionStatus: 4 }),
    '空方案',
  ],
  [
    'has an unknown kind of item',
    (solution) => ({
      ...solution,
      spaceDesignList: solution.spaceDesignList?.map((space) => ({
        ...space,
        hardItemList: [{ itemType: 999 }],
      })),
    }),
    '商品清单',
  ],
])('a solution that %s still shows', async ([, change, text]) => {
  await start();
  await changeSolution(change);
  open(newest);
  await shows(text);
  // Missing numbers and texts tend to surface as these two words when they are formatted or
  // joined.
  expect(document.body.textContent).not.toMatch(/NaN|undefined/);
});

test('a solution that is off sale does not use up the guide to its bar', async () => {
  // Calls `startHost` directly, because `start` would mark the guide as seen and the last check
  // could not tell who had set the mark.
  await startHost();
  await changeSolution((solution) => ({ ...solution, solutionStatus: 5 }));
  open(newest);
  await tap('我知道了');
  // The notice that was closed has the button '我知道了', while '知道了' would be the guide's.
  expect(button('知道了').elements()).toHaveLength(0);
  expect(await textStore.getItem('HAS_SHOW_SOLUTION_GUIDE')).toBeNull();
});

test('a failed load offers no bar, and a retry', async () => {
  await start();
  await host.answers({ path: DETAIL, answer: { code: 2 } });
  open(newest);
  await eventually(() => expect(solutionState().orderStatus).toBe(16));
  // The answer did arrive, with code 2, so the state tells it as a business error.
  expect(solutionState().indicator.status).toBe('business_error');
  expect(page.getByText('提交签约', { exact: true }).elements()).toEqual([]);
  // The last button is the retry. Its request gets the regular answer, as the price shows.
  await page.getByRole('button').last().click();
  await shows('168,812.85');
});

test('the shared link holds the long version id and the phone number only enciphered', async () => {
  await start();
  open(newest);
  await tap('分享');
  await page.getByText('好友').click();
  await eventually(() => expect(told('share')).toHaveLength(1));
  // The second argument of the share message is JSON text, and its `mUrl` is the link whose query
  // is examined.
  const query = new URL(JSON.parse(String(told('share')[0][1])).mUrl).searchParams;
  const read = (name: string) => decrypt(query.get(name)!);
  expect([read('solutionId'), read('solutionVersionId')]).toEqual(['3042', version(5)]);
  // The deciphered name is a phone number, a 1 and ten more digits. Reading it first gives the
  // next check the plain text to look for.
  expect(read('app_userName')).toMatch(/^1\d{10}$/);
  expect(String(query)).not.toContain(read('app_userName'));
  // Passes the same enciphered query to the content address, to prove that the receiving side can
  // read it and finds the right design.
  const content = await fetch(`${ApiConfigs.hostweb.replace(/site$/, 'content')}?page=program&${query}`);
  expect(await content.json()).toMatchObject({ title: '森林晨光' });
});

test("the progress page takes over the host's float and follows the render", async () => {
  await start();
  // Both entries have to be in the cache before the page opens; they stand for messages that came
  // in earlier.
  AppUtils.setMemoryCache('MQTT_RENDER_PROGRESS', '3042');
  AppUtils.setMemoryCache(
    'MQTT_DECORATION_RECORD',
    JSON.stringify({ code: 3, message: { remainQueueCount: 3 } }),
  );
  open(newest, 'SolutionProgressDetailPage');
  // Comes from `remainQueueCount: 3` in the cached record, before any live message is sent.
  await shows('3人');
  expect(told('updatePopView')).toMatchObject([[{ type: 3 }], [{ type: 2 }]]);
  await host.send('MQTT_HOME_DECORATION_MESSAGE', { code: 1, message: { expectRatio: 35 } });
  // This message carries no ratio, so the 35 of the one before has to stay on show.
  await host.send('MQTT_HOME_DECORATION_MESSAGE', { code: 4, message: {} });
  await shows('35%');
});

// The number after the name is the code of the cached message, the last one the depth after the
// tap. The first and third rows share code 1 and differ only in the clock.
test.for([
  ['waits for', 1, 1],
  ['opens after', 2, 2],
  ['opens after the silence of', 1, 2],
] as const)("the visual selection %s another solution's render", async ([name, code, pages]) => {
  await start();
  // Sets the clock six minutes ahead. Only `Date` is faked, so timers go on running and the
  // polling below still works.
  if (name.includes('silence')) vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 6 * 60_000 });
  onTestFinished(() => void vi.useRealTimers());
  AppUtils.setMemoryCache('MQTT_RENDER_PROGRESS', '3044');
  AppUtils.setMemoryCache('MQTT_DECORATION_RECORD', JSON.stringify({ code, message: {} }));
  open(newest);
  await tap('自助搭配');
  // A depth of 1 is already true before the tap, so the notice is what proves that the tap was
  // handled and held back.
  if (pages === 1) await shows('您有其他方案正在排队出图中，待完成后再进行选配吧');
  await eventually(() => expect(depth()).toBe(pages));
});

test.for([
  [true, '去完善', 'EditApartmentPage', { customerHouseId: 7003, finishAction: 4 }],
  [false, '确认', 'OptPayOrderPage', { orderId: 10014210, localFrom: 'MyPlanRecordPage' }],
] as const)(
  "without a deposit and with needComplete %s, the neighbours' plans lead over %s to %s",
  async ([needComplete, answer, routeName, params]) => {
    await start();
    const houseInfo = { orderId: 10014210, customerHouseId: 7003, needComplete };
    // Names the target as a further route, so that the screen under test can navigate to it.
    const stack = await openScreen(MyPlanRecordPage, { params: { houseInfo }, others: [routeName] });
    await tap('看看邻居家的设计方案');
    await tap(answer);
    await eventually(() => expect(stack().at(-1)).toMatchObject({ routeName, params }));
  },
);

test('the list learns that a plan was opened when the owner returns, so its guide does not show again', async () => {
  await start();
  open({ orderId, isNeighbourMode: true }, 'MyPlanRecordPage');
  await page.getByRole('button', { name: /都市留白/ }).click();
  await eventually(() => expect(depth()).toBe(2));
  // Looks only at the latest entry of the log, so the order of the requests counts: opening the
  // plan first, then asking for the list on the return.
  const newestRequest = (path: string) =>
    eventually(async () => expect((await host.serviceLog()).at(-1)?.path).toBe(path));
  solutions.openSolution({ solutionId: 3041 });
  await newestRequest('/productprogram/openSolution');
  NavigatorStack.currentNavigator()?.goBack();
  await newestRequest('/solutionVersion/querySolutionList');
});

test('an offline sheet over a design leaves it its buttons', async () => {
  await start();
  open(newest);
  await shows('提交签约');
  NavigatorStack.currentNavigator()?.navigate('SolutionExcelPage', { orderNum: orderId });
  await shows('方案清单');
  NavigatorStack.currentNavigator()?.goBack();
  await hides('方案清单');
  await shows('提交签约');
});

test.for<[string, Params]>([
  ['SolutionExcelPage', { orderNum: orderId }],
  ['SolutionDetailPage', { ...newest, dataType: 'order' }],
])('%s offers no payment any more once the order was paid in the cashier', async ([route, params]) => {
  await start();
  open(params, route);
  await tap('去支付');
  await eventually(() => expect(depth()).toBe(2));
  // Set while the payment page covers the first one. The payment button can only go if the page
  // asks for the order again when it comes back to the front.
  await host.answers({
    path: '/programOrder/queryOrderSolutionInfo',
    answer: { code: 1, obj: { orderStatus: 17 } },
  });
  NavigatorStack.currentNavigator()?.goBack();
  await hides('去支付');
});
